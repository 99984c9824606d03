/*
 * Decides by which of two ways the agent changes a store's address, and opens it. start follows
 * the config for the switch, checkEligibility fetches what the server allows, and usesFramework
 * joins the two. addressFlowNavigation reads that at the moment the agent sets out, so start and a
 * check should have come before it. Both the result of a check and the way taken are posted as
 * analytics events.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { ServiceConfig } from '../../../config/families/ServiceConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import { updateEditFlowType } from '../../onboarding/shared/actions/currentMerchantSetters';
import { followConfig } from '../followConfig';
import { isSuccess } from '../readFields';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';

/**
 * Goes into the eligibility request and on to the correction screen, so that both speak of the
 * same workflow.
 */
const WORKFLOW_TYPE = 'ZUB_APP';

const AddressNetworkHelper = {
  eligibilityCheck: (workflowType: string, merchantId: string, storeId: string) =>
    NetworkApiService.get(
      apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v1/address/merchant/${merchantId}/store/${storeId}/update/eligibility?workflowType=${workflowType}`,
    ),
};

/** "Manage Address": through the address framework where settings and server allow it, else on the older form. */
export class AddressService {
  /**
   * Off until the config has been read, so an agent who sets out earlier gets the older form.
   */
  private addressFrameworkEnabled = false;
  /** The last answer that succeeded. */
  private eligibility: UnknownRecord = {};

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly ids: StoreIds,
  ) {}

  start(): void {
    void followConfig(this.life, ServiceConfig.clazz.getInstance(), (config) => {
      this.addressFrameworkEnabled = readFlag(config, 'enableAddressFramework');
    });
  }

  /** The framework needs no passcode of the menu. */
  get usesFramework(): boolean {
    return this.addressFrameworkEnabled && readFlag(this.eligibility, 'workflowAllowed');
  }

  /** Whether the server has answered; nothing when a newer check has overtaken this one. */
  async checkEligibility(): Promise<boolean | undefined> {
    // Taken before the request, so that a check started later makes this one outdated.
    const isNewest = this.life.newest('eligibility');
    const result = await AddressNetworkHelper.eligibilityCheck(
      WORKFLOW_TYPE,
      this.ids.merchantId,
      this.ids.storeId,
    );
    // An overtaken check changes nothing and posts no event. The undefined tells it apart from
    // false, which stands for a failed check.
    if (!isNewest()) return undefined;
    const answer = getObjectValue(result.data, 'data');
    // A success whose data is no record counts as a failure too. The eligibility from an earlier
    // check then stays in force.
    if (!isSuccess(result) || !isRecord(answer)) {
      postBulkEvent(AnalyticsEvents.ADDRESS_UPDATE_ELIGIBILTY_FAILED);
      return false;
    }
    this.eligibility = answer;
    const { workflowAllowed, addressUpdateAllowed } = answer;
    postBulkEvent(AnalyticsEvents.ADDRESS_UPDATE_ELIGIBILTY_SUCCESS, {
      workflowAllowed,
      ...this.ids,
      addressUpdateAllowed,
    });
    // True says only that an answer came: its workflowAllowed may still be false.
    return true;
  }

  /** The flow ends on the screen that opened the menu, but for the store page: from there it ends on the menu. */
  addressFlowNavigation(previousScreen: string): void {
    // Coming from ZubDashboard the flow ends on ZubDashboard. Coming from StoreDetail, or with an
    // empty name, it ends on ServiceOptions.
    const redirectRoute =
      previousScreen && previousScreen !== ROUTERS.StoreDetail ? previousScreen : ROUTERS.ServiceOptions;
    this.dispatch(updateEditFlowType(true));
    if (!this.usesFramework) {
      NavigationHelper.openAnew(ROUTERS.AddAddress, { successNavigation: redirectRoute });
      postBulkEvent(AnalyticsEvents.UPDATE_ADDRESS_SELECTED_FROM_OLD_FLOW, this.ids);
      return;
    }
    const timer = new TimerDataProvider();
    // Only the framework's way clears a running timer; the older form returned above without
    // touching it.
    if (timer.isTimerRunning()) timer.clearTimer();
    NavigationHelper.openAnew(ROUTERS.AddressCorrection, {
      workflowType: WORKFLOW_TYPE,
      // Success shows a page of its own first, which is handed redirectRoute. The error screen's
      // footer goes to that route directly.
      addressUpdateSuccessCallback: () =>
        NavigationHelper.openAnew(ROUTERS.AddressUpdateSuccess, {
          title: 'Address Updated Successfully',
          footerText: 'Proceeding to previous page',
          redirectRoute,
        }),
      errorScreenFooterCallback: () => NavigationHelper.navigate(redirectRoute),
      ...this.ids,
      addressUpdateAllowed: this.eligibility.addressUpdateAllowed,
      ineligibilityReason: this.eligibility.ineligibilityReason,
    });
    postBulkEvent(AnalyticsEvents.UPDATE_ADDRESS_SELECTED_FROM_FRAMEWORK, this.ids);
  }
}
