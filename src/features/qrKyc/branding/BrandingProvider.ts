/*
 * Carries out the actions of the photo page: loading, taking, deleting, going on and going back.
 * The page type and the merchant's ids are read from the store when an action starts, and the
 * screen's props come through a getter, so nothing is cached between actions. Loaded photos go to
 * the shared image lists, from which the screen draws and the deletion check counts. Opening must
 * come before the list can be trusted to belong to the current store, except in the image editor,
 * which relies on what is already there.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { CameraWrapper } from '../../../device/camera/CameraWrapper';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { asHandler } from '../../../screens/common/shared/asHandler';
import { reportOnly } from '../../../session/framedRequest';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import type { RootState } from '../../../store/rootReducer';
import { ownEntry } from '../../../utils/object';
import {
  loadCurrentMerchantLocalOnboardingStage,
  updateMerchantReviewedStage,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import {
  categoryQueryOf,
  deleteDocuments,
  getDocumentList,
  reloadDocumentList,
  resetImagesInitState,
  uploadDocuments,
} from '../../onboarding/shared/actions/merchantDocumentActions';
import { ADD_STORE_STEPS } from '../../onboarding/shared/addStoreWithStep';
import type { AssistedReviewParams } from '../../onboarding/shared/assistedReview';
import { finishAssistedReview } from '../../onboarding/shared/assistedReview';
import { askBeforeExit, ONBOARDING_STEPS, returnToHub } from '../../onboarding/shared/leaveOnboarding';
import { hasIdsOrLeaves, merchantFacts } from '../merchantFacts';
import type { UploadedDocument } from '../photoList/Upload';
import { getImageCount, MINIMUM_SHOP_PHOTOS } from '../shared/getImageCount';

export interface BrandingProps extends AssistedReviewParams {
  addStoreFlow?: boolean;
  /** Opens the next add-store step. */
  submitStoreImages?: () => void;
  /** Only to look at. */
  isLeadImagesReview?: boolean;
  /** A tab of the image editor, which shows what is already loaded. */
  editFlow?: boolean;
}

const { DOCUMENTS_TYPE, BRANDING, PAGE_NAVIGATION_TYPES, MO_STAGES_MAP } = AppConstants;
const { QR_IMAGE, BRAND_IMAGE } = DOCUMENTS_TYPE;

/** The page is the opener's choice in the store, not a param. */
export const selectIsQrPage = ({ pageType }: RootState): boolean => pageType === PAGE_NAVIGATION_TYPES.QR;

const isQrPage = (): boolean => selectIsQrPage(AppStore.getState());

/** The current store's shop photos, or the photos of its sticker. */
export class BrandingProvider {
  private cancelOpening?: () => void;

  constructor(
    private readonly life: ScreenLife,
    private readonly props: () => BrandingProps,
  ) {}

  /** What changes while the screen is covered is read once, when the agent is back. */
  readonly openOnTop = (): void => {
    // Without this, a page change followed by a store change under a covering screen would leave
    // two openings waiting, and both would load the list.
    this.cancelOpening?.();
    this.cancelOpening = this.life.whenOnTop(this.open);
  };

  private readonly open = (): void => {
    const isQr = isQrPage();
    const category = isQr ? QR_IMAGE : BRAND_IMAGE;
    // The editor only reports the visit. It neither loads nor checks the ids, so a missing store
    // first shows when a photo is to be taken.
    if (this.props().editFlow) {
      postBulkEvent(isQr ? AnalyticsEvents.QR_DOCUMENT_SCREEN : AnalyticsEvents.ADD_SHOP_IMAGE_SCREEN, {
        category,
      });
      return;
    }
    const { merchantId, storeId } = merchantFacts();
    // Stops before the request, since the list cannot be asked for without both ids.
    if (!hasIdsOrLeaves(this.life, merchantId, storeId)) return;
    AppStore.dispatch(
      getDocumentList(merchantId, category, categoryQueryOf(category), storeId, (qrPhotos) => {
        if (qrPhotos.length > 0)
          AppStore.dispatch(loadCurrentMerchantLocalOnboardingStage(MO_STAGES_MAP.QR_DOC_ADDED));
      }),
    ).catch(reportOnly);
    postBulkEvent(
      isQr ? AnalyticsEvents.ONBOARDING_QR_DOCUMENT_SCREEN : AnalyticsEvents.ONBOARDING_STORE_IMAGE_ADDED,
      {
        category,
      },
    );
  };

  readonly close = (): void => void AppStore.dispatch(resetImagesInitState());

  /**
   * The ids are read before the camera opens and kept by the callbacks. The upload, the event and
   * the reload thus concern the same store even if the current one changes meanwhile.
   */
  readonly takeQrPhoto = (): void => {
    const { merchantId, storeId } = merchantFacts();
    if (!hasIdsOrLeaves(this.life, merchantId, storeId)) return;
    const onUploaded = () => {
      postBulkEvent(AnalyticsEvents.ADDED_QR_DOCUMENTS, { category: QR_IMAGE, type: QR_IMAGE, SID: storeId });
      followUp(this.life);
      // Once the screen is closed the list is not asked for again, as it would refill what close
      // has emptied.
      return this.life.isOpen && AppStore.dispatch(reloadDocumentList(merchantId, QR_IMAGE, storeId));
    };
    CameraWrapper({
      blurObject: { detectBlurImage: false, message: AppConstants.BLUR_DETECTOR.IMAGE_UPLOAD_MESSAGE },
      isCropRequired: true,
      onCancel: () => {},
      onSuccess: (photo) =>
        void AppStore.dispatch(
          uploadDocuments(photo, merchantId, QR_IMAGE, QR_IMAGE, storeId, onUploaded, true),
        ),
    });
  };

  readonly deleteDocument = ({ id, merchantId, category, type }: UploadedDocument): void => {
    const isQr = isQrPage();
    const least = isQr ? undefined : ownEntry(MINIMUM_SHOP_PHOTOS, type);
    // The count is taken before the deletion, so equality already refuses. With a minimum of 2,
    // three photos pass because 3 <= 2 is false, and two photos end at the toast. Sticker photos
    // and types without a minimum skip the check.
    if (least && getImageCount(AppStore.getState().imageList.branding, type) <= least) {
      showLongToast(`Minimum ${BRANDING.INTERIOR_IMAGE_COUNT} branding images required to delete one`);
      return;
    }
    // On the sticker page the category is fixed to QR_IMAGE, whatever the document says; shop
    // photos keep their own.
    void AppStore.dispatch(
      deleteDocuments(id, merchantId, isQr ? QR_IMAGE : category, merchantFacts().storeId, () =>
        followUp(this.life),
      ),
    );
  };

  /**
   * The order decides. An add-store flow goes on through its own handler and does not leave from
   * here. An active store comes before an assisted review, unlike in submitAddedQR, so its review
   * handler is not called here.
   */
  readonly next = (): void => {
    const props = this.props();
    if (props.addStoreFlow) {
      asHandler(props.submitStoreImages)();
    } else if (merchantFacts().isActive) {
      showLongToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
      wayOut(this.life);
    } else if (props.isAssistedReview && props.postAssistedReviewHandler) {
      finishAssistedReview(this.life, props);
    } else if (isQrPage()) {
      AppStore.dispatch(updateMerchantReviewedStage(MO_STAGES_MAP.QR_DOC_ADDED));
      // Replaces the route, so going back from the missed call leads to what lay beneath and not
      // to these photos.
      NavigationHelper.replace(ROUTERS.ConfirmMissedCall);
    } else {
      AppStore.dispatch(updateMerchantReviewedStage(MO_STAGES_MAP.BRANDING_ADDED));
      returnToHub(this.life);
    }
  };

  readonly goBack = (): void => {
    const { addStoreFlow, editFlow } = this.props();
    const { merchantId, storeId, isActive } = merchantFacts();
    if (addStoreFlow) {
      // The timer is stopped only inside the callback, once the exit is confirmed. An agent who
      // stays keeps the running countdown. The ids were read before the question, so the way out
      // names the store that was being added.
      askBeforeExit(this.life, () => {
        const timer = new TimerDataProvider();
        if (timer.isTimerRunning()) timer.clearTimer();
        wayOut(this.life, ROUTERS.StoreDetail, {
          params: { merchantInfo: { storeId, merchantId } },
          flow: ADD_STORE_STEPS,
        });
      });
    } else if (isActive || (editFlow && !merchantId)) {
      // Also taken by an editor without a merchant, for which ReviewDetails would have nothing to
      // show.
      wayOut(this.life);
    } else {
      wayOut(this.life, ROUTERS.ReviewDetails, { flow: ONBOARDING_STEPS });
    }
  };
}
