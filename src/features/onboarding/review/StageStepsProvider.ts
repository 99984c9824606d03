/*
 * Carries out the step that a merchant's onboarding stage calls for. handleOnboardingStage picks
 * one step per stage: some steps replace the screen, some send a request through the store, and
 * scanning and activation stay on the hub and show their progress through `state`. The ids of the
 * merchant and store are read from the store when a step begins. When an answer shows that the
 * stage has moved, the hub is asked to load again, and steps that go on after an answer use `life`
 * to allow for another screen having covered the hub.
 */
import { postEvent } from '../../../analytics/postEvent';
import { MerchantOnboardingVelistoHelper } from '../../../config/families/merchantOnboarding/MerchantOnboardingVelistoHelper';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { invalidQR } from '../../../device/scan/invalidQR';
import type { QRAndPsp } from '../../../device/scan/paymentLink';
import { scanResult } from '../../../device/scan/scanResult';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { toastFailure } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { AppStore } from '../../../store/AppStore';
import { successToStatus } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { currentMerchantPhone } from '../../merchantPasscode/shared/currentMerchantPhone';
import { ImageUploadController } from '../../storeImages/shared/ImageUploadController';
import {
  activateMerchant,
  getRefreshedMxState,
  getZVInitMeta,
} from '../shared/actions/currentMerchantActions';
import {
  loadCurrentMerchantOnboardingStage,
  updateMerchantReviewedStage,
} from '../shared/actions/currentMerchantSetters';
import { addNewQRPOS } from '../shared/actions/qrCodeActions';
import { listAssignedQRCode, updatePageType } from '../shared/actions/qrListActions';
import { startMerchantVerification, ZvWorkflowConstants } from '../shared/startMerchantVerification';
import { currentMerchant } from '../storeReaders';

const STAGE = AppConstants.MO_STAGES_MAP;
const PAGE = AppConstants.PAGE_NAVIGATION_TYPES;

/** What the steps need of the hub. */
interface Hub {
  load(): Promise<void>;
  /** A step has been opened over the hub, and may move the stage. */
  loadOnReturn(): void;
}

/** The step that each onboarding stage calls for. Some open a screen; scan and activation run on the hub itself. */
export class StageStepsProvider {
  /**
   * openQRScanner is switched directly by the steps below; the other two names are handed to
   * oneAtATime, which runs the assignment and the activation under them.
   */
  readonly state = new ViewState({ openQRScanner: false, assigningQR: false, isActivating: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly hub: Hub,
  ) {}

  /** Ends when the step's own request has. */
  async handleOnboardingStage(stage: string): Promise<unknown> {
    switch (stage) {
      case STAGE.CREATED:
        return this.openShopPhotos();
      case STAGE.BRANDING_ADDED:
      case STAGE.VERIFICATION_INITIATED:
        return this.initZVFlow();
      case STAGE.VERIFICATION_CALLBACK_RECEIVED:
        return this.refreshMxState();
      case STAGE.ACCOUNT_LINKED:
        // With the flag set the agent enters account details; without it that screen is passed
        // over and the KYC flow opens at once. buttonTextOf tests the same flag to choose its
        // text, so the two conditions have to change together.
        return readFlag(currentMerchant().merchantDetails, 'impsAllowed')
          ? this.openKycStep(ROUTERS.AddAccountDetails)
          : this.goToAddKycFlow();
      case STAGE.PENNY_INIT:
      case STAGE.PAN_CAPTURED:
      case STAGE.GST_CAPTURED:
      case STAGE.AUTO_KYC_SUBMITTED:
        return this.goToAddKycFlow();
      case STAGE.ID_PROOF_ADDED:
      case STAGE.VERIFICATION_CALLBACK_PROCESSED:
        // Opens no screen and sends nothing: the step goes on in processQR once the camera reports
        // a code.
        return this.state.update({ openQRScanner: true });
      case STAGE.MAPPED:
        // Both this step and openShopPhotos can lead to the Branding route, so the page type is
        // what tells the two visits apart, and it is set before the screen opens.
        this.dispatch(updatePageType(PAGE.QR));
        return NavigationHelper.replace(ROUTERS.Branding);
      case STAGE.QR_DOC_ADDED:
        return this.onboardMerchant();
      default:
        // A stage without a step, such as ACTIVE, ends quietly: no screen, no request and no
        // error.
        return undefined;
    }
  }

  /**
   * An arrow property keeps `this` when the function is passed on as a bare callback; processQR is
   * one for the same reason.
   */
  readonly closeScanner = (): void => this.state.update({ openQRScanner: false });

  readonly processQR = (rawScan: unknown): void => {
    // The camera may report the same sticker again before it has closed.
    if (!this.state.value.openQRScanner) return;
    this.closeScanner();
    const { qrCode } = AppStore.getState().currentMerchantQRDetails;
    // The defaults let the code below treat category and errorMsg as text even when the scan
    // result leaves them out.
    const {
      success,
      category = '',
      data,
      errorMsg = '',
    } = scanResult(rawScan, [AppConstants.INTERNAL_QRCODE], qrCode);
    // Success alone is not enough: the assignment takes `code` and `psp` out of data, so a
    // successful scan that yields only a string is turned away as invalid too.
    if (success && typeof data === 'object') {
      void this.state.oneAtATime('assigningQR', () => this.assignNewQRCode(category, data));
    } else {
      invalidQR(errorMsg);
    }
  };

  private openShopPhotos(): void {
    const images = ImageUploadController.getInstance();
    const { merchantId, currentStoreId: storeId } = currentMerchant();
    this.dispatch(updatePageType(PAGE.BRANDING));
    // In the first branch the upload opens over the hub, which stays alive and must load again
    // when the agent comes back. In the other the hub itself is replaced, so there is nothing to
    // reload. The store details are set before navigating, so that they are in place when the
    // upload screen opens.
    if (images.getNewQCAndOQCFlow()) {
      images.setStoreDetails({ merchantId, storeId });
      images.navigateToBrandingImageUpload(true);
      this.hub.loadOnReturn();
    } else {
      NavigationHelper.replace(ROUTERS.Branding);
    }
  }

  private goToAddKycFlow(): void {
    this.openKycStep(ROUTERS.BusinessTypeList);
  }

  private openKycStep(route: string): void {
    // Without merchantDetails the fallback object makes both parameters undefined, where
    // destructuring would otherwise throw.
    const { nonPanConsent, idAttempted } = currentMerchant().merchantDetails ?? {};
    NavigationHelper.replace(route, { parentScreen: ROUTERS.ReviewDetails, nonPanConsent, idAttempted });
  }

  private initZVFlow() {
    const { merchantId } = currentMerchant();
    const { WORKFLOW_TYPE: type, WORKFLOW_CLIENT: workflowClient } = ZvWorkflowConstants;
    const body = { merchantId, type, appVersion: String(AppConstants.APP_VERSION), workflowClient };
    // The dispatch is returned so that handleOnboardingStage ends with this request. For example,
    // an answer with stage VERIFICATION_INITIATED and an id starts the verification if the hub is
    // on top, and does nothing if another screen covers it.
    return this.dispatch(
      getZVInitMeta(body, (answer) => {
        const stage = readText(answer, 'onboardingStage');
        const verificationId = readText(answer, 'verificationId');
        // The service already has a journey's outcome, of which the hub has not heard.
        if (
          stage === STAGE.VERIFICATION_CALLBACK_RECEIVED ||
          stage === STAGE.VERIFICATION_CALLBACK_PROCESSED
        ) {
          // Tested before the id, so that an answer carrying both a finished stage and a
          // verificationId reloads the hub and does not start another journey.
          void this.hub.load();
        } else if (verificationId && this.life.isOnTop) {
          // merchantId is the one for which the request was sent, so the id in the answer stays
          // paired with its own merchant.
          this.startVerification(verificationId, merchantId);
        }
      }),
    );
  }

  private startVerification(verificationId: string, merchantId: string): void {
    const phoneNumber = currentMerchantPhone(AppStore.getState());
    // An error thrown by the call is reported and goes no further, which leaves the agent on the
    // hub.
    try {
      startMerchantVerification({
        verificationId,
        merchantId,
        phoneNumber,
        role: AppConstants.ACQUIRER,
        returnRoute: ROUTERS.ReviewDetails,
      });
    } catch (error) {
      void AppExceptionLogger.captureException('initZVFlow', error);
    }
  }

  private refreshMxState() {
    return this.dispatch(
      getRefreshedMxState(currentMerchant().merchantId, (answer) => {
        // The same stage again means that nothing has moved, and a reload would show the same hub.
        // Any other stage makes the hub load.
        if (readText(answer, 'onboardingStage') !== STAGE.VERIFICATION_CALLBACK_RECEIVED)
          void this.hub.load();
      }),
    );
  }

  /** After a refusal too the QR screen opens: there the agent can scan again. */
  private assignNewQRCode(type: string, { code, psp }: QRAndPsp) {
    // The ids and the codes already listed are read once, before the request, so the assignment is
    // sent for the merchant that was current at the scan.
    const { currentMerchantQRDetails } = AppStore.getState();
    const { merchantId, currentStoreId: storeId } = currentMerchant();
    const assignment = { merchantId, storeId, psp };
    return this.dispatch(
      addNewQRPOS(type, code, assignment, currentMerchantQRDetails.qrCode, (success, outcome) => {
        if (success && outcome) {
          // A falsy return means that the code was not added to the list, and the agent is told.
          // The section is marked as mapped either way.
          if (!this.dispatch(listAssignedQRCode(type, code, outcome))) showLongToast('QR already assigned');
          this.dispatch(updateMerchantReviewedStage(AppConstants.ASSISTED_REVIEW_STAGES_MAP.MAPPED));
        } else if (outcome) {
          toastFailure(outcome);
        }
        // An active merchant who adds a further code must not be set back to MAPPED. The stage is
        // read here, after the answer, and a success without an outcome counts as well.
        if (success && currentMerchant().onboardingStage !== STAGE.ACTIVE) {
          this.dispatch(loadCurrentMerchantOnboardingStage(STAGE.MAPPED));
        }
        this.life.whenOnTop(() => NavigationHelper.replace(ROUTERS.AddQRPOS));
      }),
    );
  }

  private onboardMerchant(): void {
    // With `show` off the activation starts at once; otherwise it waits for the dialog's only
    // button. The texts fall back with `||`, so an empty configured heading or message gives way
    // to the constant too.
    const { show, heading, message } = MerchantOnboardingVelistoHelper.getInsurancePopUpData();
    if (!show) {
      this.onActiveMerchant();
      return;
    }
    postEvent(AnalyticsEvents.INSURANCE_POPUP_SHOWN, { bulk: false });
    askAgent(
      {
        heading: heading || AppConstants.SELL_INSURANCE,
        primaryMsg: message || AppConstants.SELL_INSURANCE_MESSAGE,
        primaryBtnTxt: AppConstants.BUTTON_OK,
        showSecondaryBtn: false,
        // The dialog stays above a screen that a notification opens.
        onPrimaryBtnClick: () => void this.life.whenOnTop(() => this.onActiveMerchant()),
      },
      this.life,
    );
  }

  /** The stored stage stays as it is: the competitors' page tells by it that an onboarding is ending. */
  private onActiveMerchant(): void {
    const { merchantId, currentStoreId } = currentMerchant();
    // The event is sent for a refusal as well as for a success, so it has to come before the early
    // return. Only a success moves on to the next screen.
    const onAnswer = (success: boolean, result?: RestResult) => {
      postEvent(AnalyticsEvents.MERCHANT_ACTIVATED, {
        bulk: false,
        eventData: { status: successToStatus(success) },
      });
      if (!success) return;
      const message = readText(result, 'data.data.message');
      const goOn = () => {
        // The dashboard shows it when the agent gets there.
        if (message) new TimerDataProvider().showSuccessBanner(message);
        NavigationHelper.replace(ROUTERS.CompetitionQR, { parentScreen: ROUTERS.ZubDashboard });
      };
      // An empty message is passed as undefined, so that it counts as having none. The navigation
      // itself is left to followUp, together with the screen's life.
      followUp(this.life, goOn, message || undefined);
    };
    void this.state.oneAtATime('isActivating', () =>
      this.dispatch(activateMerchant(merchantId, currentStoreId, onAnswer)),
    );
  }
}
