/*
 * Decides when the hub reads its merchant and what a press on its button does. Being shown
 * triggers a read unless the last one still holds, and a successful read also fetches the KYC
 * history. A press first asks for the passcode if no session runs, then walks through the review
 * sections one by one, and after the last hands over to `steps` for the stage's own work. The
 * merchant itself lives in the store and is read afresh by each method, while `state` holds only
 * what belongs to this hub.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { MerchantOnboardingVelistoHelper } from '../../../config/families/merchantOnboarding/MerchantOnboardingVelistoHelper';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { enableLocation } from '../../../device/locationActions';
import { showLongToast, showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { AppStore } from '../../../store/AppStore';
import { OneAtATime } from '../../../utils/OneAtATime';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { withdrawPasscode } from '../../merchantPasscode/shared/askedPasscode';
import { currentMerchantPhone } from '../../merchantPasscode/shared/currentMerchantPhone';
import { sendOTP } from '../../merchantPasscode/shared/sendOTP';
import { ImageUploadController } from '../../storeImages/shared/ImageUploadController';
import {
  clearMerchantDetails,
  loadCurrentMerchantLocalOnboardingStage,
  loadNavSource,
  updateEditFlowType,
  updateMerchantReviewedStage,
} from '../shared/actions/currentMerchantSetters';
import {
  getMerchantBranding,
  getMerchantDetails,
  WHOLE_MERCHANT,
} from '../shared/actions/getMerchantDetails';
import { clearKYCHistory, getKYCHistory } from '../shared/actions/merchantKycActions';
import { updatePageType } from '../shared/actions/qrListActions';
import type { AssistedReviewParams } from '../shared/assistedReview';
import { askBeforeExit, leaveOnboarding } from '../shared/leaveOnboarding';
import { currentMerchant } from '../storeReaders';
import { StageStepsProvider } from './StageStepsProvider';
import type { ReviewStage } from './stageRules';
import { nextReviewStage, stageToServe } from './stageRules';

export interface ReviewDetailsParams {
  /** With `source`: where the hub was opened from, and returns to. */
  parentScreen?: string;
  /**
   * Used only together with `parentScreen`, and replaced by 'Task' when it is empty.
   */
  source?: string;
  /** A new value has the merchant read again. */
  refresh?: unknown;
}

interface HubState {
  /**
   * False until a first read has succeeded and again after a change of merchant. It also decides
   * whether a failed summary leads home.
   */
  isLoaded: boolean;
  /** From then on a running request no longer hides the cards. */
  hasPressed: boolean;
  /** The section that the assisted review stands on; none outside the review. */
  reviewStage?: ReviewStage;
  reviewedStages: Record<string, boolean>;
}

const REVIEW = AppConstants.ASSISTED_REVIEW_STAGES_MAP;
const PAGE = AppConstants.PAGE_NAVIGATION_TYPES;

/**
 * The two photo sections share one route; the page type set before the push tells them apart.
 */
const REVIEW_ROUTES: Record<ReviewStage, string> = {
  BUSINESS_DETAILS: ROUTERS.AddMerchant,
  ADDRESS_DETAILS: ROUTERS.AddAddress,
  BRANDING_ADDED: ROUTERS.Branding,
  MAPPED: ROUTERS.AddQRPOS,
  QR_DOC_ADDED: ROUTERS.Branding,
};

/** Reads the merchant, and leads from the passcode through the assisted review to the stage's own step. */
export class ReviewDetailsProvider {
  readonly state = new ViewState<HubState>({
    isLoaded: false,
    hasPressed: false,
    reviewedStages: currentMerchant().assistedReviewedStages,
  });
  readonly steps: StageStepsProvider;
  private readonly timer = new TimerDataProvider();
  private readonly pressing = new OneAtATime();
  /** What the last load was made for; none when a step may have changed the merchant since. */
  private loadedFor?: { refresh: unknown };
  private merchantId = currentMerchant().merchantId;

  constructor(
    readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly params: () => ReviewDetailsParams,
  ) {
    // Steps can ask for a read at once, or only forget the last one, so that the hub reads when it
    // is next shown.
    this.steps = new StageStepsProvider(life, dispatch, {
      load: () => this.refreshMerchantDetails(),
      loadOnReturn: () => {
        this.loadedFor = undefined;
      },
    });
  }

  mount(): void {
    // It may still be the last merchant's.
    this.dispatch(clearKYCHistory());
    void this.dispatch(enableLocation());
    postBulkEvent(AnalyticsEvents.MERCHANT_DETAILS_SCREEN);
    // Its answer lags one call behind.
    MerchantOnboardingVelistoHelper.getInsurancePopUpData();
  }

  /** The hub has come into view, or has got new params while it is. */
  onShown(refresh: unknown): void {
    const { merchantId, assistedReviewedStages } = currentMerchant();
    if (merchantId !== this.merchantId) {
      // A screen above has turned to another merchant, or to none: the review so far was not about that one.
      this.merchantId = merchantId;
      this.dispatch(withdrawPasscode(this.life));
      this.dispatch(clearKYCHistory());
      this.state.update({ isLoaded: false, reviewStage: undefined, reviewedStages: assistedReviewedStages });
    } else if (this.loadedFor && this.loadedFor.refresh === refresh) {
      // Same merchant and same `refresh`, and no step since: coming back from a screen that
      // changed nothing costs no request. With `refresh` undefined both times, the second showing
      // ends here.
      return;
    }
    // Noted before the read starts, so that being shown again while it runs does not start a
    // second one.
    this.loadedFor = { refresh };
    void this.refreshMerchantDetails();
  }

  readonly submit = () =>
    this.pressing.run(async () => {
      const merchant = currentMerchant();
      if (merchant.onboardingStage === AppConstants.MO_STAGES_MAP.ACTIVE) {
        return showLongToast('Merchant is already Active');
      }
      this.state.update({ hasPressed: true });
      const { reviewStage } = this.state.value;
      // Checked before the review stage, so a session that ended halfway through the review leads
      // to a new passcode, and the review starts over at the business details.
      if (!this.timer.isTimerRunning()) return this.askForPasscode();
      if (reviewStage) return this.handleAssistedReview(reviewStage);

      // The step is started first and its promise returned last: the two dispatches do not wait
      // for it, while the press counts as running until the step has ended.
      const step = this.steps.handleOnboardingStage(stageToServe(merchant));
      this.dispatch(loadCurrentMerchantLocalOnboardingStage());
      this.dispatch(clearKYCHistory());
      return step;
    });

  /** Unlike the first read, one that fails leaves the hub as it is. */
  readonly reload = (): void =>
    void this.dispatch(getMerchantDetails(currentMerchant().merchantId, WHOLE_MERCHANT));

  readonly otpVerified = (): void => {
    // The session starts before the reload. The review stage was already set when the passcode was
    // asked for, so the next press opens the first section.
    this.timer.startTimer();
    this.reload();
  };

  readonly viewShopPhotos = (): void => {
    const { merchantId, currentStoreId: storeId, uploadedStates } = currentMerchant();
    const images = ImageUploadController.getInstance();
    if (uploadedStates.BRAND_IMAGE) {
      this.dispatch(updatePageType(PAGE.BRANDING));
      if (images.getNewQCAndOQCFlow()) {
        images.navigateToImagePreview();
      } else {
        NavigationHelper.push(ROUTERS.Branding, { isLeadImagesReview: true });
      }
    } else {
      showShortToast('Store images are not uploaded.');
    }
    // Posted in both cases; `imagesUploaded` tells whether there was anything to see.
    postBulkEvent(AnalyticsEvents.VIEW_BRANDING_IMAGES_CTA, {
      imagesUploaded: uploadedStates.BRAND_IMAGE,
      merchantId,
      storeId,
    });
  };

  readonly goBack = (): void => {
    // A running session is never dropped silently: the agent is asked first, and leaving happens
    // only on confirmation.
    if (this.timer.isTimerRunning()) {
      askBeforeExit(this.life, () => this.leave(), AppConstants.CLOSE_BUTTON_REVIEW_DETAIL);
      return;
    }
    this.dispatch(clearKYCHistory());
    if (NavigationHelper.canGoBack()) {
      // Cleared before the way out, so the screen beneath does not come up with this merchant
      // still current.
      this.dispatch(clearMerchantDetails());
      wayOut(this.life);
    } else {
      this.leave();
    }
  };

  private leave(): void {
    // Waits until the hub is on top, since it may be covered when a read ends.
    this.life.whenOnTop(() => this.dispatch(leaveOnboarding(this.life)));
  }

  /** The first summary of the documents says which steps there are; a hub that has had one goes on with that. */
  private readonly leaveWithoutSummary = (funcName: string): void => {
    // A summary that fails while another screen is on top must not pull that screen away.
    if (!this.life.isOnTop) return;
    wayOut(this.life, ROUTERS.ZubDashboard, { meta: { funcName, workFlow: 'MERCHANT_ONBOARDING' } });
  };

  private async refreshMerchantDetails(): Promise<void> {
    const { merchantId } = currentMerchant();
    if (!merchantId) return this.leave();
    const parentScreen = readText(this.params(), 'parentScreen');
    if (parentScreen) {
      this.dispatch(
        loadNavSource({ type: readText(this.params(), 'source') || 'Task', id: merchantId, parentScreen }),
      );
    }

    // Three outcomes: true and false come from the callback, undefined means that it was never
    // called.
    let isRead: boolean | undefined;
    const onRead = (success: boolean) => {
      isRead = success;
      // The history request needs the store id and merchant type that this read has just put into
      // the store, so it cannot run alongside it.
      if (success && this.life.isOpen) this.readKycHistory();
    };
    // Chosen before the request: only a hub that is not loaded yet is led home by a failing
    // summary.
    const leave = this.state.value.isLoaded ? undefined : this.leaveWithoutSummary;
    await this.dispatch(getMerchantDetails(merchantId, WHOLE_MERCHANT, onRead, undefined, leave));
    // The hub may have been closed during the wait, and then must neither navigate nor update its
    // state.
    if (!this.life.isOpen) return;
    // A refusal that ends the session reaches no callback: the hub can stay if it has its merchant from before.
    const hasMerchant = isRead ?? Boolean(currentMerchantPhone(AppStore.getState()));
    if (!hasMerchant) return this.leave();
    this.state.update({ isLoaded: true });
  }

  private readKycHistory(): void {
    const { merchantId, currentStoreId: storeId, onboardingStage, merchantDetails } = currentMerchant();
    if (onboardingStage === AppConstants.MO_STAGES_MAP.DROPPED) return;
    const merchantType = readText(merchantDetails, 'merchantType');
    void this.dispatch(getKYCHistory({ merchantType, merchantId, storeId }, undefined, true));
  }

  private askForPasscode() {
    // Set before the code is sent, so that the review is ready to begin once the code is accepted.
    this.state.update({ reviewStage: REVIEW.BUSINESS_DETAILS });
    const receiver = {
      phoneNumber: currentMerchantPhone(AppStore.getState()),
      profileType: AppConstants.ACQUIRER,
    };
    return this.dispatch(sendOTP(this.life, 'MERCHANT_DETAILS_SCREEN', receiver));
  }

  private handleAssistedReview(stage: ReviewStage): void {
    const images = ImageUploadController.getInstance();
    const params: AssistedReviewParams = {
      isAssistedReview: true,
      assistedReviewStage: stage,
      postAssistedReviewHandler: this.postAssistedReviewHandler,
    };
    this.dispatch(updateEditFlowType(true));
    // The page type has to be set before navigating, as both photo sections open the same route.
    if (stage === REVIEW.BRANDING_ADDED) this.dispatch(updatePageType(PAGE.BRANDING));
    if (stage === REVIEW.QR_DOC_ADDED) this.dispatch(updatePageType(PAGE.QR));
    if (stage === REVIEW.BRANDING_ADDED && images.getNewQCAndOQCFlow()) {
      images.navigateToBrandingImageUpload(true, false, params);
    } else {
      NavigationHelper.push(REVIEW_ROUTES[stage], params);
    }
  }

  /**
   * Travels in the params and is called by the section's screen when it ends, possibly long after
   * the push, hence the check that the hub is still open.
   */
  private readonly postAssistedReviewHandler = (isDone: boolean, stage: string): void => {
    if (!this.life.isOpen) return;
    this.dispatch(updateMerchantReviewedStage(stage));
    if (!isDone) return;
    const { merchantId, currentStoreId, onboardingStage } = currentMerchant();
    // Finishing BRANDING_ADDED at stage MAPPED adds `BRANDING_ADDED: true` to the marks and moves
    // on to the QR code. After the last section due, the stage is undefined and the button returns
    // to the stage's own step.
    this.state.update({
      reviewedStages: { ...this.state.value.reviewedStages, [stage]: true },
      reviewStage: nextReviewStage(stage, onboardingStage),
    });
    // Only the photo sections can have changed the images, so only they have the branding read
    // again.
    const hasPhotos = stage === REVIEW.BRANDING_ADDED || stage === REVIEW.QR_DOC_ADDED;
    if (hasPhotos && merchantId && currentStoreId)
      void this.dispatch(getMerchantBranding(merchantId, currentStoreId));
  };
}
