/*
 * Finds the vendor for a store and then loads the plans that this vendor offers. A switch in the
 * app preferences decides how the vendor is found: by the merchant and store ids alone, or by a
 * request that also validates the agent's position. Vendor, plans and suggestion id are written to
 * the state in one update, so they belong together. Without a vendor the step fails and is left;
 * without plans an error is shown, and closing it leaves the step.
 */
import { RnAppPrefsConfig } from '../../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { AppLocation } from '../../../../context/AppContext';
import { LocationHelper } from '../../../../device/LocationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { getObjectValue } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { answerOf } from '../../../shared/DeviceAnswer';
import type { DevicePlan } from '../../../shared/plan/DevicePlan';
import { readPlan } from '../../../shared/plan/DevicePlan';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

interface PlanState {
  plans: DevicePlan[];
  /** The chosen plan's id. */
  rentalPlan: string;
  planSuggestionId: string;
  vendor: string;
  isLoading: boolean;
}

/**
 * An empty vendor stands for each kind of failure, with `errorMsg` as the reason if there is one.
 */
interface VendorAnswer {
  vendor: string;
  errorMsg: string | undefined;
}

/**
 * Wraps the callback in a promise; null means that no location could be had.
 */
const takeLocation = () =>
  new Promise<AppLocation | null>((resolve) => void LocationHelper.enableLocation(resolve));

export class PosPlanDetailsDataProvider extends PosRegistrationProvider {
  readonly state = new ViewState<PlanState>({
    plans: [],
    rentalPlan: '',
    planSuggestionId: '',
    vendor: '',
    isLoading: false,
  });

  /** The plans are those of the vendor that will supply the machine. */
  readonly fetchInitialData = (): Promise<void> =>
    this.state.oneAtATime('isLoading', async () => {
      const { merchantId, storeId } = this;
      // Without both ids there is nothing to ask for, so the list stays empty and no error is
      // shown.
      if (!merchantId || !storeId) return;
      const { vendor, errorMsg } = await this.fetchVendorSelected(merchantId, storeId);
      // The vendor lookup does not go through `ask`, so a screen closed in the meantime has to be
      // caught here. This also swallows the location error that the lookup returns for a closed
      // screen.
      if (!this.life.isOpen) return;
      if (!vendor) return this.failAndLeave(errorMsg, 'fetchVendorSelected=>onError');

      const answer = await this.ask(
        PosRegistrationDataSource.fetchEligibilePlans({ merchantId, storeId, vendor }),
      );
      if (!answer) return;
      // A refused answer and an accepted one with no plans end alike, in the error below.
      const plans = answer.success ? readList(answer.data, 'plans').map(readPlan) : [];
      if (plans.length > 0)
        return this.state.update({
          vendor,
          plans,
          planSuggestionId: readText(answer.data, 'planSuggestionId'),
        });
      this.moves.showError('fetchEligibilePlans=>onError', {
        body: answer.errorMsg,
        onClose: () => wayOut(this.life, undefined, { meta: { funcName: 'onClose' } }),
      });
    });

  readonly choosePlan = (rentalPlan: string): void => {
    this.state.update({ rentalPlan });
    this.post(AnalyticsEvents.POS_SETUPFEES_SELECTED_PLAN, {
      selectedPlan: rentalPlan,
      flowIdentifier: this.flowIdentifier,
    });
  };

  /** The merchant's details may have arrived after this step opened. */
  readonly showRateCard = (): void =>
    this.open(ROUTERS.RateCardModal, 'SHOW_RATE_CARD=>onPress', {
      posMerchantDetails: this.store.getPosMerchantDetails(),
    });

  private async fetchVendorSelected(merchantId: string, storeId: string): Promise<VendorAnswer> {
    const prefs = await RnAppPrefsConfig.clazz.getInstance().getConfig();
    // With the switch on, no location is requested. The vendor is then read from the answer's
    // `body`, while the validating request further down has it in `data`.
    if (getObjectValue(prefs, 'killSwitchPosLocationValidation')) {
      const { success, body, errorMsg } = await answerOf(
        PosRegistrationDataSource.fetchVendor(merchantId, storeId),
        { isBare: true },
      );
      return { vendor: success ? readText(body, 'tenant') : '', errorMsg };
    }

    const location = await takeLocation();
    if (!location || !this.life.isOpen) return { vendor: '', errorMsg: AppConstants.LOCATION_ERROR };
    const request = PosRegistrationDataSource.fetchVendorAndValidation({
      integrationMode: PosFlowConstants.VENDOR_INTEGRATION_MODE,
      agentSaleCoordinate: { longitude: location.lon, latitude: location.lat },
      merchantId,
      storeId,
      sourceType: PosFlowConstants.VENDOR_SOURCE_TYPE,
    });
    const { success, data, errorMsg } = await answerOf(request, { isBare: true });
    return { vendor: success ? readText(data, 'tenant') : '', errorMsg };
  }
}
