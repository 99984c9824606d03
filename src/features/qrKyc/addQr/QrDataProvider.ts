/*
 * Runs the assignment of stickers behind the screen. A press on add waits for the location and
 * opens the scanner; a readable code is sent for assignment, and the outcome either lists it and
 * moves to the next nudge or explains the refusal. Where the location check fails but a passcode
 * is allowed, the agent may have one sent, and its success opens the scanner again. `open` has to
 * come first, as it makes the right merchant current and decides the nudging. Requests and events
 * use the ids fixed at construction, whichever merchant is current later.
 */
import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { enableLocation } from '../../../device/locationActions';
import type { QRAndPsp } from '../../../device/scan/paymentLink';
import { scanResult } from '../../../device/scan/scanResult';
import { getErrorMsg, toastFailure } from '../../../errors/getErrorMsg';
import { showLongToast, showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { toastGenericError } from '../../../session/framedRequest';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { lastAgentFix } from '../../../store/locationActions';
import type { RootState } from '../../../store/rootReducer';
import { readRecord, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { sendOTP } from '../../merchantPasscode/shared/sendOTP';
import {
  clearMerchantDetails,
  loadCurrentMerchantOnboardingStage,
  makeMerchantCurrent,
  makeStoreCurrent,
  updateMerchantReviewedStage,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { getMerchantDetails, WHOLE_MERCHANT } from '../../onboarding/shared/actions/getMerchantDetails';
import { addNewQRPOS } from '../../onboarding/shared/actions/qrCodeActions';
import { clearNotificationDetails, listAssignedQRCode } from '../../onboarding/shared/actions/qrListActions';
import { getStoreAssignedQRsDetails } from '../../onboarding/shared/actions/storeActions';
import { hasIdsOrLeaves, merchantFacts } from '../merchantFacts';
import { QrNudgeConstants } from '../shared/QrNudgeConstants';
import type { AddQRPOSProps } from './addQrExits';
import type { Nudging } from './qrNudging';
import { getStatBasedOnConfig } from './qrNudging';

interface QrState {
  /** Absent until it is decided. */
  nudging?: Nudging;
  /** The place in `qrTypes`; it only moves forward. */
  activeIndex: number;
  /**
   * The warning that a skip must be confirmed on; it belongs to the card at `activeIndex`.
   */
  isSheetVisible: boolean;
  isScannerOpen: boolean;
  /**
   * True while the location is awaited, before the scanner may open.
   */
  isLocating: boolean;
  isAssigning: boolean;
  /**
   * Keeps the proceed bar busy while the passcode is being sent.
   */
  isSendOTPLoading: boolean;
}

const { MAPPED, ACTIVE } = AppConstants.MO_STAGES_MAP;
const { QR_ACTION_TYPES, QR_WORKFLOW_TYPE } = QrNudgeConstants;

/** Nothing when the stored record is another merchant's, whose phone must not get this one's passcode. */
const phoneOf = ({ currentMerchantDetails }: RootState, merchantId: string): string => {
  const { merchantDetails } = currentMerchantDetails;
  // A record without an id of its own is taken to belong to the current merchant. So a record of
  // merchant A gives no phone when B is asked for, and one without an id gives it only if B is
  // current.
  const owner = readText(merchantDetails, 'merchantId') || currentMerchantDetails.merchantId;
  return owner === merchantId ? readText(merchantDetails, 'phoneNumber') : '';
};

/** Assigns scanned stickers to the store that the screen was opened for. */
export class QrDataProvider {
  readonly state = new ViewState<QrState>({
    activeIndex: 0,
    isSheetVisible: false,
    isScannerOpen: false,
    isLocating: false,
    isAssigning: false,
    isSendOTPLoading: false,
  });
  /**
   * Each id falls back to the current merchant's by itself when the opener has not named it.
   */
  readonly ids: { merchantId: string; storeId: string };
  /**
   * Fixed at construction, so events keep naming the same workflow even if the stage changes while
   * the screen is open.
   */
  private readonly isOnboardingFlow: boolean;
  private readonly timerDataProvider = new TimerDataProvider();
  /**
   * Set while a passcode is wanted for a refused sticker; it tells that case apart from other
   * passcode successes.
   */
  private isQrMapInProgress = false;

  constructor(
    readonly life: ScreenLife,
    private readonly props: AddQRPOSProps,
  ) {
    const { merchantId, storeId } = merchantFacts();
    this.ids = {
      merchantId: readText(props.currentMerchantDetails, 'merchantId') || merchantId,
      storeId: readText(props.currentMerchantDetails, 'currentStoreId') || storeId,
    };
    // Needs `props`, which the parameter property has assigned before this body runs.
    this.isOnboardingFlow = !this.isActive;
  }

  /**
   * Read anew at each use, unlike `isOnboardingFlow`.
   */
  get isActive(): boolean {
    return this.onboardingStage === ACTIVE;
  }

  /** The phone that the opener has named, if any. */
  private get givenPhone(): string {
    return readText(this.props.currentMerchantDetails, 'merchantDetails.phoneNumber');
  }

  private get onboardingStage(): string {
    // Details given by the opener win as a whole: if they lack a stage, the current merchant's is
    // not used instead.
    return readText(this.props.currentMerchantDetails ?? merchantFacts(), 'onboardingStage');
  }

  readonly open = async (): Promise<void> => {
    const { ids, isOnboardingFlow, props } = this;
    // Stops before anything is changed or requested for a merchant or store that is not known.
    if (!hasIdsOrLeaves(this.life, ids.merchantId, ids.storeId)) return;
    // Comes before the requests below: it clears the stored merchant, and would wipe whatever they
    // had loaded.
    this.turnToOwnMerchant();
    // Starts the location early without waiting for it; the add button asks again and does wait.
    void AppStore.dispatch(enableLocation());
    postBulkEvent(AnalyticsEvents.QR_SCAN_SCREEN);
    this.getUpdatedMerchantDetails();
    // An onboarding's list is this merchant's; any other may be that of the store that was opened last.
    if (this.isActive) AppStore.dispatch(clearNotificationDetails());
    void AppStore.dispatch(
      getStoreAssignedQRsDetails(ids.storeId, ids.merchantId, (success) => {
        // Once the screen is closed the failure concerns nobody, so it is not told.
        if (!success && this.life.isOpen) toastGenericError();
      }),
    );
    // Data from the opener counts in that one flow; elsewhere it is ignored even if present.
    const nudgingData = props.isComingFromTQDeploymentFlow ? readRecord(props, 'nudgingData') : undefined;
    // Goes through `show` so that the first card is also posted as viewed. The loader stays until
    // this is there.
    this.show({ nudging: await getStatBasedOnConfig({ ...ids, isOnboardingFlow, nudgingData }) });
  };

  readonly onAddNewQr = () =>
    this.state.oneAtATime('isLocating', async () => {
      // Turns the callback into a promise so that `isLocating` spans the whole wait. The value
      // passed back becomes the scanner's flag directly: false leaves it closed.
      const isScannerOpen = await new Promise<boolean>(
        (resolve) => void AppStore.dispatch(enableLocation(resolve)),
      );
      this.state.update({ isScannerOpen });
    });

  readonly closeScanner = (): void => this.state.update({ isScannerOpen: false });

  readonly onScanResult = (scan: unknown): void => {
    // Before the result is looked at, so that the scanner goes away for a bad code as well.
    this.closeScanner();
    const { success, category = '', data, errorMsg } = scanResult(scan, [AppConstants.INTERNAL_QRCODE]);
    // Anything but parsed data is refused here without a request, for example a link that belongs
    // to no known kind of code.
    if (success && typeof data === 'object') {
      void this.state.oneAtATime('isAssigning', () => this.processQR(category, data));
      return;
    }
    showShortToast(getErrorMsg({ errorMsg }));
    postBulkEvent(AnalyticsEvents.ADD_NEW_QR_FAILED, {
      QRId: readText(scan, 'uri'),
      errorMsg,
      StoreId: this.ids.storeId,
      MerchantId: this.ids.merchantId,
    });
  };

  readonly onOtpVerifySuccess = (): void => {
    // Starts the merchant session in any case, also when no sticker was waiting for the passcode.
    this.timerDataProvider.startTimer();
    if (!this.isQrMapInProgress) return;
    // Cleared before going on, so that a later passcode does not open the scanner unasked.
    this.isQrMapInProgress = false;
    void this.onAddNewQr();
  };

  /** A press on one of the nudge layout's add buttons. */
  addFrom(eventType: string): void {
    // Posted before the state changes, so that the event names the card that was pressed.
    this.sendTracking(eventType, QR_ACTION_TYPES.ADD);
    // The card comes back into view as the warning closes, and `show` posts that too. The place
    // does not move until the sticker is assigned.
    if (this.state.value.isSheetVisible) this.show({ isSheetVisible: false });
    void this.onAddNewQr();
  }

  readonly skipCard = (): void => {
    this.sendTracking(AnalyticsEvents.QR_NUDGING_CARD_SKIP, QR_ACTION_TYPES.SKIP);
    this.show({ isSheetVisible: true });
  };

  readonly confirmSkip = (): void => {
    this.sendTracking(AnalyticsEvents.QR_NUDGING_BS_SKIP, QR_ACTION_TYPES.SKIP);
    this.updateQrTypeIndex();
  };

  sendTracking(eventType: string, qrNudgingActionType: string, more: object = {}): void {
    // Past the last card the type is undefined, and the event goes out without one.
    const { nudging, activeIndex } = this.state.value;
    postBulkEvent(eventType, {
      ...this.ids,
      qrNudgingType: nudging?.qrTypes[activeIndex]?.type,
      qrNudgingActionType,
      addQrWorkflowType: this.isOnboardingFlow ? QR_WORKFLOW_TYPE.ONBOARDING : QR_WORKFLOW_TYPE.SERVICING,
      ...more,
    });
  }

  /** Changes what the nudges show, and posts which of them has come into view. */
  private show(change: Partial<QrState>): void {
    this.state.update(change);
    const { nudging, activeIndex, isSheetVisible } = this.state.value;
    // The state has changed by now; just the event is left out, when the cards are used up or the
    // screen has closed during a wait.
    if (!nudging?.qrTypes[activeIndex] || !this.life.isOpen) return;
    this.sendTracking(
      isSheetVisible ? AnalyticsEvents.QR_NUDGING_BS_VIEW : AnalyticsEvents.QR_NUDGING_CARD_VIEW,
      QR_ACTION_TYPES.VIEW,
      { nudgeShownViaStatApi: nudging.nudgeShownViaStatApi },
    );
  }

  private updateQrTypeIndex(): void {
    // Both change in one step: from place 0 with the warning open to place 1 without it. Two steps
    // would post an extra view of the old card.
    this.show({ activeIndex: this.state.value.activeIndex + 1, isSheetVisible: false });
  }

  /** The speaker's flow names its merchant. The last one's bank account and passcode session must not pass for its own. */
  private turnToOwnMerchant(): void {
    const { merchantId, storeId } = this.ids;
    // The same merchant keeps its loaded details and its running session.
    if (merchantFacts().merchantId === merchantId) return;
    const forget = () => AppStore.dispatch(clearMerchantDetails());
    // Clears before the new ids are set, since clearing afterwards would remove them again.
    forget();
    AppStore.dispatch(makeMerchantCurrent(merchantId));
    AppStore.dispatch(makeStoreCurrent(storeId));
    // That flow has none: the next deployment's events would name this one.
    this.life.onEnd(() => merchantFacts().merchantId === merchantId && forget());
  }

  private getUpdatedMerchantDetails(): void {
    const { merchantId, storeId } = this.ids;
    // A phone that is known to be this merchant's means that its details are there, so the request
    // is saved. After a switch the record is empty and they are loaded.
    if (phoneOf(AppStore.getState(), merchantId)) return;
    // Without the store's id the merchant's first store would become the current one.
    void AppStore.dispatch(getMerchantDetails(merchantId, WHOLE_MERCHANT, undefined, storeId));
  }

  private async processQR(type: string, { code, psp }: QRAndPsp): Promise<void> {
    await AppStore.dispatch(
      addNewQRPOS(type, code, { ...this.ids, psp }, undefined, (success, outcome) => {
        // A success needs its data to be listed. Without data it takes the failure path, which
        // posts the event but shows nothing for an empty result, and the toast below does the
        // telling.
        if (success && outcome) this.processResult(type, code, outcome);
        else this.handlesQRAssignFail(code, outcome);
        // Taken without its data the code is not listed, and nothing else would tell the agent.
        if (success && !outcome) toastGenericError();
        // Comes after `processResult`, whose event therefore still reads the stage from before
        // this change. An active merchant is not set back to an earlier one.
        if (success && !this.isActive) AppStore.dispatch(loadCurrentMerchantOnboardingStage(MAPPED));
      }),
    );
  }

  private processResult(type: string, code: string, receiver: unknown): void {
    // After the screen has closed the list may be that of the merchant's next store.
    if (this.life.isOpen || this.isOnboardingFlow) {
      // A falsy answer means that the code was listed before: the agent is told, and the nudge
      // stays, since no new sticker was added.
      if (AppStore.dispatch(listAssignedQRCode(type, code, receiver))) this.updateQrTypeIndex();
      else showLongToast('This QR is already assigned');
    }
    followUp(this.life);
    AppStore.dispatch(updateMerchantReviewedStage(MAPPED));
    postEvent(AnalyticsEvents.ADD_NEW_QR, {
      bulk: false,
      eventData: {
        qrCode: code,
        SID: this.ids.storeId,
        onboardingStage: this.onboardingStage,
        verificationDoneBy: this.timerDataProvider.isTimerRunning() ? 'OTP' : 'LOCATION',
      },
    });
  }

  private handlesQRAssignFail(QRId: string, result: unknown): void {
    const { merchantId, storeId } = this.ids;
    const errorCode = readText(result, 'error.errorData.code') || undefined;
    const { HEADER, TEXT, CANCEL, OK } = AppConstants.LOCATION_CHECK;
    // Three outcomes: a passcode may replace the location, the location is final, or it is some
    // other error. The first waits until the screen is on top, so that the question doesn't appear
    // over a screen that was opened above it.
    if (errorCode === AppConstants.LOCATION_CHECK_FAILED_OTP_ENABLED) {
      this.life.whenOnTop(() =>
        askAgent(
          {
            heading: HEADER,
            primaryMsg: TEXT,
            primaryBtnTxt: CANCEL,
            secondaryBtnTxt: OK,
            onSecondaryBtnClick: this.onSendOTP,
          },
          this.life,
        ),
      );
    } else if (errorCode === AppConstants.LOCATION_CHECK_FAILED_OTP_DISABLED) {
      showErrorModal(this.life, { body: getErrorMsg(result) });
    } else if (result) {
      // Without a result there is no message to take from it, so nothing is shown here.
      toastFailure(result);
    }
    // Posted for each failure, whichever message was shown, and without waiting for the agent's
    // answer.
    postBulkEvent(AnalyticsEvents.ADD_NEW_QR_FAILED, {
      QRId,
      SID: storeId,
      MID: merchantId,
      merchantId,
      storeId,
      errorCode,
    });
  }

  private readonly onSendOTP = () =>
    this.state.oneAtATime('isSendOTPLoading', () => {
      postBulkEvent(AnalyticsEvents.PASSCODE_CHECKIN_INITIATED, { SID: this.ids.storeId, ...lastAgentFix() });
      // Set before the passcode is requested, so that its success is known to belong to a sticker
      // and reopens the scanner.
      this.isQrMapInProgress = true;
      // The opener's number goes first. The stored one is used only if it belongs to this
      // merchant; otherwise the number is empty.
      const phoneNumber = this.givenPhone || phoneOf(AppStore.getState(), this.ids.merchantId);
      return AppStore.dispatch(
        sendOTP(
          this.life,
          AppConstants.SENT_OTP_SOURCE.STORE_SERVICE_SCREEN,
          { phoneNumber, profileType: AppConstants.SERVICER },
          (success) => success || wayOut(this.life),
        ),
      );
    });
}
