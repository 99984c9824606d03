/*
 * Takes a scanned competitor code through a location check and a duplicate check, reports it, and
 * decides where the agent goes on leaving. onScanResult passes a good scan to processQR under the
 * isReporting flag, while goBackHandler works under isLeaving. Both paths use the merchant and
 * store ids fixed at construction, so a later change of current merchant does not redirect a
 * report. The visit's codes live in the app store and are cleared on opening and again on leaving.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import type { Point } from '../../../device/distance';
import { pointValidationWithInRadius } from '../../../device/distance';
import { awaitAgentFix, enableLocation } from '../../../device/locationActions';
import { scanResult } from '../../../device/scan/scanResult';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { getTurnmossFormUrlAndUserId } from '../../../forms/getTurnmossFormUrlAndUserId';
import { showSurveyFormForMeta } from '../../../forms/showSurveyFormForMeta';
import { showLongToast, showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { AppStore } from '../../../store/AppStore';
import { lastAgentFix } from '../../../store/locationActions';
import { isRecord } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import {
  clearCompetitionQR,
  loadCompetitionQR,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { addCompetitorQR } from '../../onboarding/shared/actions/qrCodeActions';
import { leaveOnboarding } from '../../onboarding/shared/leaveOnboarding';
import { merchantFacts } from '../merchantFacts';

/**
 * These are route params that a link may fill, so the declared types are no proof of what arrives;
 * hence the runtime check in goBackHandler.
 */
export interface CompetitionQRProps {
  parentScreen?: unknown;
  /** Serves when no merchant is current. */
  merchantInfo?: unknown;
  addStoreFlow?: boolean;
  /** Ends the add-store flow. */
  submitAddedCompetitionQR?: () => void;
}

const AQR_CHECKLIST = 'AQR_CHECKLIST';

/**
 * Depends on neither the provider nor its screen, so it still works as the survey's back handler
 * once this screen is gone.
 */
const turnmossSurveyBackHandler = (): void => AppStore.dispatch(leaveOnboarding());

/** Records the other providers' codes that a store displays. */
export class CompetitionQRProvider {
  readonly state = new ViewState({ isScannerOpen: true, isReporting: false, isLeaving: false });
  private readonly ids: { merchantId: string; storeId: string };

  constructor(
    private readonly life: ScreenLife,
    private readonly props: () => CompetitionQRProps,
  ) {
    const { merchantId, storeId } = merchantFacts();
    const { merchantInfo } = props();
    // Each id falls back on its own: if the current merchant has an id but no store is known, only
    // storeId is taken from merchantInfo.
    this.ids = {
      merchantId: merchantId || readText(merchantInfo, 'merchantId'),
      storeId: storeId || readText(merchantInfo, 'storeId'),
    };
  }

  /** A visit that a push has ended has left its codes behind. */
  readonly open = (): void => void AppStore.dispatch(clearCompetitionQR());

  readonly openScanner = (): void => this.state.update({ isScannerOpen: true });

  readonly closeScanner = (): void => this.state.update({ isScannerOpen: false });

  readonly onScanResult = (scan: unknown): void => {
    // Closed before the result is read, so a rejected code also returns the agent to the list,
    // where the toast explains it.
    this.closeScanner();
    const {
      success,
      category = '',
      data,
      code,
      errorMsg,
    } = scanResult(scan, [AppConstants.COMPETITION_QRCODE]);
    if (success)
      void this.state.oneAtATime('isReporting', () => this.processQR(category, String(data), String(code)));
    else showShortToast(getErrorMsg({ errorMsg }));
  };

  /**
   * Three exits are tried in order: the add-store callback, then wayOut if the merchant is active
   * or no merchant id is known, and last the checklist survey. Activity is read afresh here, while
   * the id is the one fixed at construction.
   */
  readonly goBackHandler = () =>
    this.state.oneAtATime('isLeaving', async () => {
      const { addStoreFlow, submitAddedCompetitionQR } = this.props();
      AppStore.dispatch(clearCompetitionQR());
      // A link can name the flow, but not its next step: the screen would have no way out.
      if (addStoreFlow && typeof submitAddedCompetitionQR === 'function') submitAddedCompetitionQR();
      else if (merchantFacts().isActive || !this.ids.merchantId) wayOut(this.life);
      else await this.openAqrChecklistSurvey();
    });

  /**
   * Location is checked before duplicates, so a repeated code scanned away from the store gets the
   * location message, not 'QR Already Added'.
   */
  private async processQR(providerName: string, qrContent: string, vpa: string): Promise<void> {
    if (!(await this.locationCheck())) return;
    if (AppStore.getState().currentMerchantDetails.competitionQR.includes(vpa)) {
      showLongToast('QR Already Added');
      return;
    }
    const { merchantId, storeId } = this.ids;
    const code = { providerName, qrContent, vpa };
    await AppStore.dispatch(
      addCompetitorQR({ merchantId, storeId, ...code, ...lastAgentFix() }, (success) => {
        // A failed report leaves the address out of the list, so the same code can be scanned
        // again.
        if (!success) return;
        // If the screen closed during the request, its list has already been left behind, and
        // adding now could put this code into another visit. The toast and the event still go out,
        // because the report itself succeeded.
        if (this.life.isOpen) AppStore.dispatch(loadCompetitionQR(vpa));
        showLongToast('QR Added');
        postBulkEvent(AnalyticsEvents.COMPETITION_QR_ADDED, { MID: merchantId, SID: storeId, ...code });
      }),
    );
  }

  /** Whether the agent is at the store; tells the agent when not. */
  private async locationCheck(): Promise<boolean> {
    // Before the wait, in which the agent may turn to another store.
    const store = this.storePoint();
    const agent = await awaitAgentFix();
    // Only a fix with both coordinates zero or missing counts as absent. Latitude 0 with longitude
    // 32.5 is a real point on the equator and goes on to the radius check.
    if (!agent.latitude && !agent.longitude) {
      showShortToast(AppConstants.LOCATION_ERROR);
      void AppStore.dispatch(enableLocation());
      return false;
    }
    const radius = Number(getGeneralConfigValue(GeneralConfigKeys.RADIUS));
    // Without a store point the check fails as if the agent were too far away, and the same dialog
    // is shown.
    if (store && pointValidationWithInRadius(agent, store, radius)) return true;
    const { HEADER, TEXT } = AppConstants.COMP_QR_STATUS;
    askAgent({ heading: HEADER, primaryMsg: TEXT, primaryBtnTxt: AppConstants.BUTTON_OK });
    return false;
  }

  /** The store page's record outlives its page, so it counts only when it is this store's. */
  private storePoint(): Point {
    const { storeDetails, currentMerchantDetails } = AppStore.getState();
    const stores = currentMerchantDetails.storeDetails.filter(isRecord);
    // The page's record is tried first, then the merchant's stores. An entry with the right id but
    // a zero or missing coordinate is skipped, so a later one that has both can still match.
    const own = [readRecord(storeDetails, 'storeDetails'), ...stores].find(
      ({ storeId, latitude, longitude }) => storeId === this.ids.storeId && latitude && longitude,
    );
    // With no match, the merchant's first store is used. If there are no stores this is undefined,
    // which locationCheck handles.
    return own ?? stores[0];
  }

  private async openAqrChecklistSurvey(): Promise<void> {
    const { merchantId, storeId } = this.ids;
    const { uri, userId } = await getTurnmossFormUrlAndUserId(AQR_CHECKLIST);
    // Without a userId from the form lookup, the two ids are joined: merchant M1 at store S7 gives
    // 'M1|S7'.
    const context = {
      storeId,
      merchantId,
      location: await awaitAgentFix(),
      userId: userId || `${merchantId}|${storeId}`,
      formType: AQR_CHECKLIST,
    };
    // Two waits have passed by now and another page may cover this one, so the step goes through
    // whenOnTop rather than running at once. With no form address, the survey's own back handler
    // runs directly, so the agent is not left stranded here.
    this.life.whenOnTop(() => {
      if (uri)
        showSurveyFormForMeta({
          uri,
          context,
          formId: AQR_CHECKLIST,
          backHandler: turnmossSurveyBackHandler,
        });
      else turnmossSurveyBackHandler();
    });
  }
}
