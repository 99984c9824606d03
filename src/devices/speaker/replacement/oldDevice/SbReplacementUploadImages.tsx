/*
 * Collects the photos that prove the pickup and hands their categories to the loader that submits
 * them. The provider bundles the list of categories, the upload and its outcome into one object,
 * which the screen spreads into the shared photo step. Each photo is uploaded on its own, and the
 * submission follows as a separate request in the next screen.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { ReversePickupUploadImages } from '../../../shared/pickup/ReversePickupUploadImages';
import type { PhotoSource } from '../../../shared/pickup/usePickupPhotos';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbRpUploadImagesDataProvider extends SbReplacementProvider {
  readonly photos: PhotoSource = {
    categories: { request: SbReplacementDataSource.getImageCategories },
    // The flow and merchant are read when a photo is sent, and the kind of photo is merged into
    // the payload beside the merchant.
    upload: (file, kind) =>
      SbReplacementDataSource.uploadImage({
        flowId: this.flowId,
        payload: { merchantId: this.merchantId, ...kind },
        file,
      }),
    // Called with the answer to an upload. A refusal shows an error and leaves the step open for
    // another try, but an expired session ends the flow.
    onUploaded: (answer, photo) => {
      const { flowId } = this;
      const { success, errorMsg } = answer;
      if (success)
        return this.post(AnalyticsEvents.SB_REPLACEMENT_UPLOAD_IMAGE_SUCCESS, { flowId, success, ...photo });
      // A failure is reported with its message and without the photo's details, the reverse of the
      // success event.
      this.post(AnalyticsEvents.SB_REPLACEMENT_UPLOAD_IMAGE_FAILURE, { flowId, success, errorMsg });
      this.fail(answer, 'uploadImageForReplacement');
    },
  };
}

/** Step 5: the photos of the store and the old speaker. Only the arrow leads back, not the key. */
export const SbReplacementUploadImages = () => {
  const { photos, moves } = useReplacementStep(SbRpUploadImagesDataProvider);
  useOnTopBackHandler(stayHere);
  return (
    <ReversePickupUploadImages
      {...photos}
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementUploadImages}
      onContinue={(imageCategories) =>
        moves.push(ROUTERS.SbRpPickupActivationLoader, 'onContinue', { imageCategories })
      }
    />
  );
};
