/*
 * Takes a service title and a store, and opens the matching screen with what it needs. Values kept
 * in the app's store are dispatched before the navigation, the image services go through a shared
 * controller, and the KYC screens get their facts as route params. An analytics event is posted
 * after the navigation call.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { AppThunk } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { updateEditFlowType } from '../../onboarding/shared/actions/currentMerchantSetters';
import type { MerchantRecord } from '../../onboarding/shared/actions/getMerchantDetails';
import { updatePageType } from '../../onboarding/shared/actions/qrListActions';
import { ImageUploadController } from '../../storeImages/shared/ImageUploadController';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { serviceEntries } from './serviceRows';

const { openAnew } = NavigationHelper;
/**
 * Passed under this name to the KYC screens that are told which route opened them.
 */
const parentScreen = ROUTERS.ServiceOptions;

/**
 * The merchant record travels with the ids because its fields pick the KYC screen and fill its
 * params; the image attributes are for the image services alone.
 */
export interface ServicedStore extends StoreIds {
  merchant: MerchantRecord;
  storeImageAdditionalAttributes: UnknownRecord;
}

const openImageUpload = (
  title: string,
  { merchantId, storeId, storeImageAdditionalAttributes }: ServicedStore,
): void => {
  // The caller has just a title, while the controller wants the whole configured entry. If the
  // configuration no longer holds that title, nothing opens.
  const entry = serviceEntries().find((service) => service.title === title);
  if (!entry) return;
  const controller = ImageUploadController.getInstance();
  // The controller is a shared instance, so it has to be given this store before it navigates;
  // otherwise the category list could work with an earlier one.
  controller.setStoreDetails({ merchantId, storeId, storeImageAdditionalAttributes });
  controller.navigateToCategoryList(title, entry);
};

export const onResubmitKYCSelected = (
  { merchantId: MID, storeId: SID }: StoreIds,
  { nonPanConsent, idAttempted, impsAllowed }: MerchantRecord,
): void => {
  openAnew(ROUTERS.KYCHistoryList, { nonPanConsent, idAttempted, impsAllowed });
  postBulkEvent(AnalyticsEvents.RESUBMIT_KYC_SELECTED, { MID, SID });
};

/** Opens the screen of a service by its title. One that has no screen of its own here opens nothing. */
export const openService =
  (title: string, store: ServicedStore): AppThunk =>
  (dispatch) => {
    const { merchantId: MID, storeId: SID } = store;
    const { nonPanConsent, idAttempted, impsAllowed, panVerified } = store.merchant;
    switch (title) {
      case AppConstants.MANAGE_STORE_DISPLAY_NAME:
        openAnew(ROUTERS.StoreNameUpdate);
        postBulkEvent(AnalyticsEvents.MANAGE_STORE_DISPLAY_NAME_SELECTED, { MID });
        break;
      case AppConstants.MANAGE_CATEGORY:
        openAnew(ROUTERS.CategoryUpdate);
        postBulkEvent(AnalyticsEvents.MANAGE_CATEGORY_SELECTED, { MID });
        break;
      case AppConstants.MANAGE_SHOP_IMAGES:
        // Both values are set before the page opens, so that its first render finds them.
        dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
        dispatch(updateEditFlowType(true));
        openAnew(ROUTERS.Branding);
        postBulkEvent(AnalyticsEvents.UPDATE_SHOP_IMAGES_SELECTED);
        break;
      case AppConstants.QC_OQC_VERIFICATION:
      case AppConstants.CATEGORY_ELIGIBILITY:
        openImageUpload(title, store);
        postBulkEvent(AnalyticsEvents.CATEGORY_ELIGIBILITY_SELECTED);
        break;
      case AppConstants.MANAGE_QR_CODES:
        dispatch(updateEditFlowType(true));
        openAnew(ROUTERS.AddQRPOS);
        postBulkEvent(AnalyticsEvents.UPDATE_QR_SELECTED);
        break;
      case AppConstants.COMPLETE_MERCHANT_KYC:
        // Only an explicit true leads to the account details; false and a missing impsAllowed both
        // go to the business types.
        openAnew(impsAllowed === true ? ROUTERS.AddAccountDetails : ROUTERS.BusinessTypeList, {
          parentScreen,
          nonPanConsent,
          idAttempted,
        });
        postBulkEvent(AnalyticsEvents.MERCHANT_KYC_SELECTED, { MID, SID });
        break;
      case AppConstants.ADDRESS_VERIFICATION:
        openAnew(ROUTERS.AddPOADetails, { parentScreen, migrationStep: 'POA_KYC' });
        postBulkEvent(AnalyticsEvents.POA_SUBMIT_DOC, { MID, SID });
        break;
      case AppConstants.PoB_COLLECTION:
        // The same screen also serves merchants without impsAllowed; isPoBFlow marks this use of
        // it.
        openAnew(ROUTERS.BusinessTypeList, {
          parentScreen,
          panVerified,
          isPoBFlow: true,
          migrationStep: 'POB_KYC',
        });
        postBulkEvent(AnalyticsEvents.POB_SUBMIT_DOC, { MID, SID });
        break;
    }
  };
