/*
 * Decides whether an entered address can be sent and which request it becomes. Mounting starts the
 * form's search for a position. A submit saves at once or, where a passcode is needed, sends one
 * first; its verification starts the session timer and leads to the same save. Saving takes a new
 * position, reads the form again and then branches by further store, edit flow and onboarding
 * stage. The current merchant can change during a wait, so several steps check again afterwards.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { awaitAgentFix } from '../../../device/locationActions';
import { dismissKeyboard } from '../../../host/keyboard';
import { showLongToast } from '../../../host/toast';
import { isBackHeld } from '../../../navigation/holdBack';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp, reloadOpenLists } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { asHandler } from '../../../screens/common/shared/asHandler';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { AppStore } from '../../../store/AppStore';
import { closeAllModal } from '../../../store/ModalActions';
import type { CurrentMerchantDetails } from '../../../store/reducers/currentMerchantSlices';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, successToStatus } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { currentMerchantPhone } from '../../merchantPasscode/shared/currentMerchantPhone';
import { sendOTP } from '../../merchantPasscode/shared/sendOTP';
import { ImageUploadController } from '../../storeImages/shared/ImageUploadController';
import { StoreImageBaseConfig } from '../../storeImages/shared/StoreImageBaseConfig';
import {
  updateCurrentMerchantAddressDetails,
  updateCurrentStoreAddressDetails,
} from '../shared/actions/currentMerchantActions';
import { loadCurrentAddressDetails } from '../shared/actions/currentMerchantSetters';
import { getMerchantDetails } from '../shared/actions/getMerchantDetails';
import type { AssistedReviewParams } from '../shared/assistedReview';
import { finishAssistedReview } from '../shared/assistedReview';
import { askBeforeExit, gobackRoute, returnToHub } from '../shared/leaveOnboarding';
import { currentMerchant } from '../storeReaders';
import { AddressFormProvider, isAddressComplete } from './AddressFormProvider';
import { NewMerchantProvider } from './NewMerchantProvider';

export interface AddAddressParams extends AssistedReviewParams {
  /** The route that the service menu wants to return to. */
  successNavigation?: string;
  /**
   * Outweighs editFlow when the form is filled, the address saved or the screen left;
   * needsPasscode still skips the passcode whenever editFlow is set.
   */
  addStoreFlow?: boolean;
  /** Whose further store it is; the current merchant's without it. */
  merchantId?: string;
  /** Ends when the store has been dealt with. */
  submitStoreDetails?: (store: UnknownRecord) => unknown;
}

/** The verified passcode stays in view for a moment before the screen goes on by itself. */
const AFTER_PASSCODE_MS = 1000;

/**
 * Without an argument it looks at the merchant current at the time of the call; save passes the
 * one it noted before waiting.
 */
const isActive = ({ onboardingStage } = currentMerchant()): boolean =>
  onboardingStage === AppConstants.MO_STAGES_MAP.ACTIVE;

const postUpdate = (isSaved: boolean, screen: string): void =>
  postBulkEvent(AnalyticsEvents.UPDATE_ADDRESS, { status: successToStatus(isSaved), screen });

/** What becomes of the address: a new merchant, a changed merchant or store, or a further store. */
export class AddAddressProvider {
  readonly state = new ViewState({ isSubmitting: false });
  readonly form: AddressFormProvider;
  private readonly timer = new TimerDataProvider();
  private readonly newMerchant: NewMerchantProvider;
  /**
   * Shared by the read on mount and the one on submit, so that a success of either spares the
   * next.
   */
  private hasRead = false;
  /**
   * Does nothing until goBack has asked its question, so it can be called without a check.
   */
  private withdrawQuestion = (): void => {};

  constructor(
    readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly params: AddAddressParams,
  ) {
    // A new merchant's address has only been typed so far.
    const isTyped = !currentMerchant().editFlow && !params.addStoreFlow;
    // Must follow the assignment of params, which storedAddress reads; parameter properties are
    // set before the constructor's body runs.
    this.form = new AddressFormProvider(life, dispatch, this.storedAddress(), isTyped);
    this.newMerchant = new NewMerchantProvider(life, dispatch, this.openPhotoStep);
  }

  mount(): void {
    // The photo step follows, and needs its settings read by then.
    StoreImageBaseConfig.getInstance();
    // Runs on mount rather than in the constructor, as it dispatches and may start a PIN code
    // lookup.
    this.form.locate();
    if (this.params.addStoreFlow) void this.readMerchant();
    if (this.isStoreEdit()) postBulkEvent(AnalyticsEvents.EDIT_ADDRESS_SCREEN);
    if (!isActive()) postBulkEvent(AnalyticsEvents.ONBOARD_ADD_ADDRESS_SCREEN);
    postBulkEvent(AnalyticsEvents.ADD_ADDRESS_SCREEN);
    this.life.onEnd(() => this.dispatch(closeAllModal()));
  }

  /**
   * A new merchant with no session and an unsaved address gives !(false || false || false), so a
   * passcode is needed. Any one of the three being true removes the need.
   */
  needsPasscode(hasSession = this.timer.isTimerRunning()): boolean {
    return !(currentMerchant().editFlow || hasSession || this.newMerchant.isSaved(this.form.state.value));
  }

  readonly submit = () =>
    this.state.oneAtATime('isSubmitting', async () => {
      if (!this.needsPasscode()) return this.save();
      // The position comes before the passcode: without one the address could not be saved, and
      // the message would have been sent for nothing.
      if (!(await this.findAgent()) || !this.life.isOpen) return;
      if (this.params.addStoreFlow && !(await this.readMerchant())) return;
      // Built only after readMerchant, because the phone number is taken from the store's state as
      // it stands then.
      const receiver = {
        phoneNumber: currentMerchantPhone(AppStore.getState()),
        profileType: AppConstants.ACQUIRER,
      };
      return this.dispatch(sendOTP(this.life, 'ADD_ADDRESS_SCREEN', receiver));
    });

  readonly onPasscodeVerified = (): void => {
    // Has to come before the wait: needsPasscode below is false for a new merchant only because
    // this session runs.
    this.timer.startTimer();
    void this.state.oneAtATime('isSubmitting', async () => {
      const isBack = (await this.life.wait(AFTER_PASSCODE_MS)) && (await this.life.untilOnTop());
      // A look at another merchant in that second has ended the session: the button asks for a new one.
      if (isBack && !this.needsPasscode()) await this.save();
    });
  };

  readonly goBack = (): void => {
    dismissKeyboard();
    const { addStoreFlow, isAssistedReview } = this.params;
    const { building, locality, street, city, state, pinCode, storeName } = this.form.state.value;
    // Read once here, before any question is shown, so the branches below judge the session as it
    // was at the press.
    const hasSession = this.timer.isTimerRunning();
    // The question may have been open before the creation began.
    const leave = () =>
      addStoreFlow ? isBackHeld() || wayOut(this.life) : gobackRoute(undefined, this.life);
    const askAndLeave = () => {
      this.withdrawQuestion = askBeforeExit(this.life, leave);
    };

    if (addStoreFlow) {
      // State and PIN code don't count here, since the position and its lookup can fill them in
      // without the agent. A typed street alone is enough to ask.
      if (hasSession || storeName || building || street) askAndLeave();
      else leave();
    } else if (isActive() || isAssistedReview) {
      this.leaveAddressUpdate();
      postUpdate(false, 'SERVICE_OPTIONS');
    } else if (hasSession) {
      // Here a PIN code or state is enough to ask, even one that the position brought.
      if (building || state || pinCode || street) askAndLeave();
      else leave();
    } else if (currentMerchant().editFlow) {
      returnToHub(this.life);
    } else {
      // Keeps the typed values in the store, where the constructor of the next provider finds them
      // through storedAddress and treats them as typed.
      this.dispatch(loadCurrentAddressDetails({ building, locality, street, city, state, pinCode }));
      NavigationHelper.replace(ROUTERS.AddMerchant);
    }
  };

  private isStoreEdit(): boolean {
    return currentMerchant().editFlow && !this.params.addStoreFlow && isActive();
  }

  /**
   * An active merchant's edit starts from the store's address, a merchant still being onboarded
   * from its own, and a further store from an empty form.
   */
  private storedAddress(): unknown {
    if (this.isStoreEdit())
      return getObjectValue(AppStore.getState().storeDetails, 'storeDetails.segregatedAddress');
    return isActive() || this.params.addStoreFlow ? undefined : currentMerchant().addressDetails;
  }

  private merchantId(): string {
    // A merchantId in the params counts only for a further store; an empty one falls back to the
    // current merchant.
    return (this.params.addStoreFlow && readText(this.params, 'merchantId')) || currentMerchant().merchantId;
  }

  /** Reads the merchant of a further store, until that has succeeded: the passcode goes to the number found there. */
  private async readMerchant(): Promise<boolean> {
    // With no merchant to read there is nothing to wait for, so this counts as success and the
    // submit goes on.
    if (this.hasRead || !this.merchantId()) return true;
    await this.dispatch(
      getMerchantDetails(this.merchantId(), {}, (success) => {
        // Two reads can overlap; ||= keeps a failure that arrives late from undoing an earlier
        // success.
        this.hasRead ||= success;
      }),
    );
    return this.hasRead && this.life.isOpen;
  }

  /** Without a position nothing can be sent, and the agent is told so. */
  private async findAgent() {
    const fix = await awaitAgentFix();
    // Both values must be truthy, so 0 counts as no position just as a missing one does.
    if (fix.latitude && fix.longitude) return fix;
    // The notice belongs to this form; once the screen has closed, a toast has to tell the agent
    // instead.
    if (this.life.isOpen) this.form.askForFix();
    else showLongToast(AppConstants.LOCATION_ERROR);
    return undefined;
  }

  private async save(): Promise<unknown> {
    // An agent who leaves before there is a position may turn to another merchant.
    const merchant = currentMerchant();
    const isEdit = merchant.editFlow && !this.params.addStoreFlow;
    const fix = await this.findAgent();
    // An edit goes on even after the screen has closed, since the merchant noted above says whose
    // address it is. A new merchant or further store needs the screen open.
    if (!fix || !(isEdit || this.life.isOpen)) return;

    // The agent may have gone on typing.
    const form = this.form.state.value;
    // The button's check was made before the waits; a field emptied since then ends the save here
    // without a request.
    if (!isAddressComplete(form, Boolean(this.params.addStoreFlow))) return;
    const { building, locality, street, city, state, pinCode, country, storeName } = form;
    const address = {
      building,
      locality,
      street,
      city,
      state,
      pinCode,
      ...fix,
      ...(country && { country }),
    };
    if (this.params.addStoreFlow) {
      // One entered name serves as both name and displayName.
      const store = { ...address, merchantId: this.merchantId(), name: storeName, displayName: storeName };
      await asHandler(this.params.submitStoreDetails)(store);
      // The photo step lies over the form now.
      if (!this.life.isOnTop) this.withdrawQuestion();
      return;
    }
    if (!isEdit) return this.newMerchant.submit(address);
    // Both updates get the merchant noted before the wait, so the ids match the stage that picks
    // the branch.
    return isActive(merchant)
      ? this.updateStoreAddress(address, merchant)
      : this.updateMerchantAddress(address, merchant);
  }

  /**
   * An arrow field, so it exists before the constructor passes it to NewMerchantProvider and keeps
   * its this there.
   */
  private readonly openPhotoStep = (): void => {
    this.withdrawQuestion();
    const images = ImageUploadController.getInstance();
    if (images.getNewQCAndOQCFlow()) {
      images.navigateToBrandingImageUpload();
    } else {
      NavigationHelper.replace(ROUTERS.Branding);
    }
  };

  private updateStoreAddress(
    address: UnknownRecord,
    { merchantId, currentStoreId: storeId }: CurrentMerchantDetails,
  ) {
    // The position goes out twice: within address, through the spread fix, and beside it.
    const body = { address, storeId, latitude: address.latitude, longitude: address.longitude };
    return this.dispatch(
      updateCurrentStoreAddressDetails(body, merchantId, storeId, () => {
        postUpdate(true, 'SERVICE_OPTIONS');
        // The store page beneath the menu would go on measuring the agent's distance to the old place.
        reloadOpenLists();
        // The action has told of it in a toast.
        followUp(this.life, () => this.leaveAddressUpdate(), '');
      }),
    );
  }

  private updateMerchantAddress(address: UnknownRecord, { merchantId }: CurrentMerchantDetails) {
    return this.dispatch(
      updateCurrentMerchantAddressDetails(address, merchantId, () => {
        // The reply may come when another merchant is current; writing then would put this address
        // into that merchant's details.
        if (currentMerchant().merchantId === merchantId) this.dispatch(loadCurrentAddressDetails(address));
        postUpdate(true, 'REVIEW_DETAILS');
        followUp(this.life, () => {
          // The review is finished only if there is a handler to call; otherwise the way leads
          // back to the hub, as after a plain edit.
          if (this.params.isAssistedReview && typeof this.params.postAssistedReviewHandler === 'function') {
            finishAssistedReview(this.life, this.params);
          } else {
            returnToHub(this.life);
          }
        });
      }),
    );
  }

  private leaveAddressUpdate(): void {
    const { merchantId, currentStoreId: storeId } = currentMerchant();
    const target = readText(this.params, 'successNavigation');
    // With a route to return to, the session ends here, before the way out is taken; without one
    // the timer runs on.
    if (target) this.timer.clearTimer();
    wayOut(this.life, target, {
      params: { merchantInfo: { merchantId, storeId }, parentScreen: ROUTERS.StoreDetail },
    });
  }
}
