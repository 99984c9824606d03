/*
 * Turns taps on the store page into navigation, calls, map opening and analytics events. The
 * object holds no state: its functions work from the record or ids they are given and shape the
 * parameters for their target. The simple ones go straight to a push, openApproval fills a shared
 * controller first, and generateLead waits for a location and can stop at a check before it
 * navigates.
 */
import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { pointValidationWithInRadius } from '../../../device/distance';
import { awaitAgentFix, enableLocation } from '../../../device/locationActions';
import { openGoogleMap } from '../../../device/openOutside';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AppStore } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { addStoreWithStep } from '../../onboarding/shared/addStoreWithStep';
import { ImageApprovalsController } from '../../storeImages/shared/ImageApprovalsController';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { entityIdOf } from '../shared/StoreDetailsNetworkHelper';
import { trackAgentCalls } from '../shared/trackAgentCalls';
import type { CategoryForm, StoreDetailsRecord } from './storeRecords';

const parentScreen = ROUTERS.StoreDetail;
const workFlowType = AppConstants.WORKFLOW_TYPE.STORE_DETAILS;

/**
 * Sends with bulk: false, whereas the other links post through postBulkEvent; a link picks its way
 * of sending by the helper it calls.
 */
const postAtOnce = (event: string, eventData: object): void => postEvent(event, { bulk: false, eventData });

/** Where the store page's buttons lead. Each is given the store that the page shows. */
export const storePageLinks = {
  // The event is posted before the call is started, and void drops the result, so the handler ends
  // without waiting for the call.
  onCallClick({ merchantId, phoneNumber }: StoreDetailsRecord): void {
    postBulkEvent(AnalyticsEvents.MERCHANT_CALL_SELECTED, { MID: merchantId });
    void trackAgentCalls(phoneNumber, { merchantId });
  },

  onDirectionsClick({ position }: StoreDetailsRecord): void {
    openGoogleMap({ lat: position.latitude, lon: position.longitude });
  },

  onAddOtherQRClick({ attributes }: StoreDetailsRecord): void {
    NavigationHelper.push(ROUTERS.CompetitionQR, { parentScreen, merchantInfo: attributes });
  },

  navigateToServiceFlow({ merchantId, storeId }: StoreIds): void {
    NavigationHelper.push(ROUTERS.ServiceOptions, { merchantInfo: { storeId, merchantId }, parentScreen });
  },

  addNewStoreAction(merchantId: string): void {
    addStoreWithStep(AppConstants.STORE_ATTRIBUTE.CREATE_STORE, { merchantId });
  },

  // The details go in before navigateToCategoryList, so that the list does not start from those of
  // an earlier store. Keys such as PhoneNumber, CBSname and storeName differ from the record's
  // phoneNumber, cbsName and displayName, which is why the record is not passed whole.
  openApproval(store: StoreDetailsRecord, option: UnknownRecord): void {
    const controller = ImageApprovalsController.getInstance();
    controller.setStoreDetails({
      merchantId: store.merchantId,
      storeId: store.storeId,
      sectorId: store.sectorId,
      PhoneNumber: store.phoneNumber,
      address: store.address,
      storeName: store.displayName,
      storeImageAdditionalAttributes: store.storeImageAdditionalAttributes,
      CBSname: store.cbsName,
      category: store.category,
      superCategory: store.superCategory,
      subCategory: store.subCategory,
    });
    // An option without a title falls back to CATEGORY_ELIGIBILITY; the option itself is passed on
    // unchanged.
    controller.navigateToCategoryList(readText(option, 'title') || AppConstants.CATEGORY_ELIGIBILITY, option);
  },

  async generateLead(store: StoreDetailsRecord, life: ScreenLife): Promise<void> {
    // The agent may leave the page while the fix is awaited. The isOnTop test right after it keeps
    // a late answer from showing a toast or pushing a screen over another page.
    const agent = await awaitAgentFix();
    if (!life.isOnTop) return;
    // Only a fix with both coordinates zero or missing counts as no location: latitude 0 with
    // longitude 77 goes on to the radius check. enableLocation is dispatched without waiting, and
    // the agent has to tap again afterwards.
    if (!agent.latitude && !agent.longitude) {
      showLongToast(AppConstants.LOCATION_ERROR);
      void AppStore.dispatch(enableLocation(undefined, true));
      return;
    }
    // Number turns a configured text such as '200' into 200 before the distance check.
    const radius = Number(getGeneralConfigValue(GeneralConfigKeys.RADIUS_FOR_LEAD_GENERATE));
    if (!pointValidationWithInRadius(store.position, agent, radius)) {
      showLongToast(AppConstants.GENERATE_LOAD_NOT_IN_STORE_LOCATION_ERROR);
      return;
    }
    // Reached only when both checks pass, so the event counts openings of the lead screen, not
    // taps on the button.
    const { merchantId, storeId, displayName } = store;
    postBulkEvent(AnalyticsEvents.STORE_DETAILS_PAGE_GENERATE_LEAD);
    NavigationHelper.push(ROUTERS.GenerateLeadFromStore, {
      merchantId,
      storeId,
      displayName,
      entityMeta: { entityId: entityIdOf(store), name: displayName, storeId, merchantId },
      parentScreen,
    });
  },

  onPressCategoryFormItem({ merchantId, storeId }: StoreIds, { formType, title }: CategoryForm): void {
    NavigationHelper.navigate(ROUTERS.ViewMerchantForm, {
      formType,
      title,
      merchant: { merchantId, storeId },
    });
  },

  // The ids are nested under entityMeta.storeData for this route, while the lead history takes
  // them flat.
  viewOrderList({ merchantId, storeId }: StoreIds): void {
    postAtOnce(AnalyticsEvents.STORE_DETAILS_VIEW_ORDERS, { workFlowType, SID: storeId, MID: merchantId });
    NavigationHelper.push(ROUTERS.OrderList, { entityMeta: { storeData: { merchantId, storeId } } });
  },

  navigateToLeadHistory({ merchantId, storeId }: StoreIds): void {
    NavigationHelper.push(ROUTERS.LeadHistoryList, { merchantId, storeId });
    postBulkEvent(AnalyticsEvents.CLICK_LEAD_HISTORY_LIST);
  },

  // position is itself the parameter object, so the target finds latitude and longitude at the top
  // level.
  viewServiceableAgents({ position }: StoreDetailsRecord): void {
    postAtOnce(AnalyticsEvents.STORE_DETAILS_VIEW_ALL_SERVICEABLE_AGENT, { workFlowType });
    NavigationHelper.push(ROUTERS.ServiceableAgent, position);
  },

  viewTickets({ merchantId }: StoreIds): void {
    postAtOnce(AnalyticsEvents.MERCHANT_TICKETS_CLICKED, { merchantId });
    NavigationHelper.push(ROUTERS.MerchantTickets, { merchantId });
  },
};
