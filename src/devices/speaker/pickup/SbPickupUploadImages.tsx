/*
 * Collects the photos of the speaker and sends the pickup on to the waiting screen. Each photo is
 * uploaded under the flow id as it is taken in; continuing then does different work on the two
 * paths. The legacy path only passes the photos along, and the waiting screen confirms them. The
 * platform path confirms the photos here, makes the checkout order and stores its fulfilment id,
 * in that order, because the wait that follows polls by this id.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { followUp } from '../../../routing/followUp';
import { showErrorModal } from '../../../routing/showErrorModal';
import { readFlag, readText } from '../../../utils/read';
import { PICKUP_REQUESTED } from '../../shared/constants/deviceFlowTexts';
import { failureSheet } from '../../shared/DeviceAnswer';
import type { ImageCategory } from '../../shared/pickup/imageCategories';
import { ReversePickupUploadImages } from '../../shared/pickup/ReversePickupUploadImages';
import type { PhotoSource } from '../../shared/pickup/usePickupPhotos';
import { useScreenEvents } from '../../shared/useScreenEvents';
import { PICK_UP_STEPS } from '../core/FlowToActionMap';
import { SB_REVERSE_PICKUP_STEPS } from '../core/SbFlowSteps';
import { SbPickupProvider } from './SbPickupProvider';
import { SbReverseDataSource } from './SbReverseNetworkHelper';

export class SbPickupUploadImagesDataProvider extends SbPickupProvider {
  /** Of the order that this screen has made; the flow store's may be the last pickup's. */
  private fulfilmentId = '';

  /**
   * What the shared photo screen needs for its work: the categories to show, the upload of one
   * file and what to do with its answer.
   */
  readonly photos: PhotoSource = {
    categories: {
      request: this.isPlatform
        ? SbReverseDataSource.getImageCategoriesPF
        : SbReverseDataSource.getImageCategories,
    },
    // The flow id and the merchant id are read at each upload; `kind` is spread last, so its
    // fields win over one of the same name.
    upload: (file, kind) =>
      (this.isPlatform ? SbReverseDataSource.uploadImagePF : SbReverseDataSource.uploadImage)({
        flowId: this.flowId,
        payload: { merchantId: this.merchantId, ...kind },
        file,
      }),
    // Only a success event carries the photo's fields. A failure posts the message and shows it,
    // and the merchant stays on this screen.
    onUploaded: ({ success, errorMsg }, photo) => {
      const { flowId } = this;
      if (success)
        return this.post(AnalyticsEvents.SB_REVERSE_UPLOAD_IMAGE_SUCCESS, { flowId, success, ...photo });
      this.post(AnalyticsEvents.SB_REVERSE_UPLOAD_IMAGE_FAILURE, { flowId, success, errorMsg });
      this.moves.showError('onContinue', { body: errorMsg });
    },
  };

  /** A second order would charge the fee twice: there is one only after the checkout has refused the first. */
  async onContinueClicked(images: ImageCategory[], isOrderRefused: boolean): Promise<void> {
    // Nothing is confirmed or ordered here on the legacy path: the photos travel as route params,
    // and the waiting screen sends them.
    if (!this.isPlatform)
      return this.moves.push(ROUTERS.SbPickupActivationLoader, 'onContinue', { imageCategories: images });
    // Runs again at every press, even when an order exists already; only the order is kept from
    // one press to the next.
    if (!(await this.confirmWorkflowPF(images))) return;
    // The first press finds an empty id and makes an order, say "F1". Coming back after a timeout
    // or a 503, `isOrderRefused` is false and "F1" is used again; after a 422 it is true and a new
    // order takes its place. A failed attempt leaves the id empty, so the next press tries once
    // more.
    if (!this.fulfilmentId || isOrderRefused) this.fulfilmentId = await this.onCheckoutOrderInit();
    if (!this.fulfilmentId) return;
    // The waiting screen and the status screen both read the id from the store, so it has to be
    // there before the next step opens.
    this.store.setStatusFulfilmentId(this.fulfilmentId);
    this.handlesFlowNextStep(PICK_UP_STEPS.SbPickupUploadImages);
  }

  /**
   * False stops the caller before any order is made, whether the service refused or no answer came
   * back.
   */
  private async confirmWorkflowPF(images: ImageCategory[]): Promise<boolean> {
    const { merchantId, flowId } = this;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_UPLOAD_IMAGE_CONFIRM_START);
    const answer = await this.ask(SbReverseDataSource.confirmWorkflowPF(flowId, { images, merchantId }));
    if (!answer) return false;
    const { success, errorMsg } = answer;
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_UPLOAD_IMAGE_CONFIRM_RESOLVED, { success, errorMsg });
    if (!success)
      this.moves.showError('confirmWorkflowPF=>failure', { body: errorMsg, trackedAs: 'navigate' });
    return success;
  }

  /** Gives the order's fulfilment id; none after a failure. */
  private async onCheckoutOrderInit(): Promise<string> {
    // The flow id goes out as `serviceRequestId`, which ties the order to this pickup, and
    // `entity` names the merchant as the one to charge.
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PLATFORMIZATION_ORDER_CREATE_START);
    const order = SbReverseDataSource.checkoutOrderInit({
      serviceRequestId: this.flowId,
      buEntityId: 'MERIDEL',
      entity: this.entity,
      suggestionReferenceId: this.store.getVandrelReferenceId(),
      orderReferenceId: this.store.getOrderReferenceId(),
      orderType: 'ORDER',
      paymentType: 'POST_PAYMENT',
      instrumentType: 'SETTLEMENT',
      fulfilmentType: 'FULFILMENT',
    });
    const answer = await this.record(order, { isBare: true });
    // The screen may have closed while the order was under way. The outcome is then still told, by
    // a follow-up without a next step or by an error modal, and the empty id keeps the caller from
    // moving on.
    if (!this.life.isOpen) {
      if (answer.success) followUp(this.life, undefined, PICKUP_REQUESTED);
      else showErrorModal(this.life, failureSheet(answer));
      return '';
    }
    const { errorMsg } = answer;
    // The id is read from `body`. A success without an id ends up empty and is treated as a
    // failure, both in the event and on the screen.
    const fulfilmentId = answer.success ? readText(answer.body, 'fulfilmentId') : '';
    this.postSpelledOut(AnalyticsEvents.SB_REVERSE_PLATFORMIZATION_ORDER_CREATE_RESOLVED, {
      success: Boolean(fulfilmentId),
      errorMsg,
    });
    if (!fulfilmentId)
      this.moves.showError('checkoutOrderInit=>failure', { body: errorMsg, trackedAs: 'navigate' });
    return fulfilmentId;
  }
}

/** The photos, and on the platform path the order that charges the fee. The waiting screen sets `isOrderRefused`. */
export const SbPickupUploadImages = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbPickupUploadImagesDataProvider(life));
  useScreenEvents(provider.stepFields(ROUTERS.SbPickupUploadImages));
  return (
    <ReversePickupUploadImages
      {...provider.photos}
      texts={SB_REVERSE_PICKUP_STEPS.SbPickupUploadImages}
      onBack={provider.backOf(PICK_UP_STEPS.SbPickupUploadImages, { onLegacyPath: true })}
      onContinue={(images) => provider.onContinueClicked(images, readFlag(params, 'isOrderRefused'))}
    />
  );
};
