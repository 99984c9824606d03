/*
 * Takes a shop photo of the chosen type and uploads it for the current merchant. The camera's
 * picture goes to the upload, whose completion records the type, reloads the document list and
 * then leaves the screen. The order matters because the next photo's stage decision reads the
 * reloaded list.
 */
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { CameraWrapper } from '../../../device/camera/CameraWrapper';
import type { PickedFile } from '../../../host/FilePicker';
import { dismissKeyboard } from '../../../host/keyboard';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { wayOut } from '../../../routing/wayOut';
import type { AppDispatch } from '../../../store/AppStore';
import { AppStore } from '../../../store/AppStore';
import { ViewState } from '../../../utils/ViewState';
import { hasMinimumShopPhotos } from '../../qrKyc/shared/getImageCount';
import { reloadDocumentList, uploadDocuments } from '../shared/actions/merchantDocumentActions';
import { loadSelectedDocType } from '../shared/actions/merchantKycActions';
import { currentMerchant } from '../storeReaders';

const { BUSINESS_PROOF, BRAND_IMAGE } = AppConstants.DOCUMENTS_TYPE;

export class DoclistProvider {
  /**
   * An empty type means nothing is chosen yet, which keeps the camera button disabled.
   */
  readonly state = new ViewState({ type: '', isUploading: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly isAssistedReview: boolean,
  ) {}

  readonly choose = (type: string): void => this.state.update({ type });

  readonly takePhoto = (): void => {
    CameraWrapper({
      isCropRequired: true,
      blurObject: { detectBlurImage: false, message: AppConstants.BLUR_DETECTOR.IMAGE_UPLOAD_MESSAGE },
      onSuccess: (image) => {
        // The camera can return after the screen has closed; its picture is then dropped.
        if (this.life.isOpen) void this.state.oneAtATime('isUploading', () => this.upload(image));
      },
      // Nothing to undo: isUploading is raised only once there is a picture.
      onCancel: () => {},
    });
  };

  readonly goBack = (): void => {
    dismissKeyboard();
    wayOut(this.life);
  };

  private upload(image: PickedFile) {
    const { type } = this.state.value;
    // Read once before the upload, so the request, the event and the reload all refer to the same
    // merchant and store.
    const { merchantId, currentStoreId: storeId } = currentMerchant();
    // BUSINESS_PROOF is both a type and a category; any other type, such as INTERIOR_PHOTOS, is
    // filed under BRAND_IMAGE.
    const category = type === BUSINESS_PROOF ? BUSINESS_PROOF : BRAND_IMAGE;
    // The photo that completes the set moves the merchant's stage, and so does every later one.
    const stageUpdate =
      !this.isAssistedReview && hasMinimumShopPhotos(AppStore.getState().imageList.branding, type);
    const onUploaded = async () => {
      this.dispatch(loadSelectedDocType(type));
      postEvent(AnalyticsEvents.ADDED_SHOP_IMAGES, {
        bulk: false,
        eventData: { category, type, SID: storeId },
      });
      // The next photo counts those in the list: with an old one the stage would not move.
      if (currentMerchant().currentStoreId === storeId)
        await this.dispatch(reloadDocumentList(merchantId, category, storeId));
      // Comes after the awaited reload, so the screen beneath is not reached with the old list.
      followUp(this.life, () => wayOut(this.life));
    };
    return this.dispatch(
      uploadDocuments(image, merchantId, category, type, storeId, onUploaded, stageUpdate),
    );
  }
}
