/*
 * Collects the photos that prove the state of the pickup and uploads them one by one. `photos`
 * bundles the category request, the upload and the reaction to its result for the shared view,
 * which does the rest. Continuing confirms nothing by itself: the uploaded categories are handed
 * to the loader screen.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { ReversePickupUploadImages } from '../../shared/pickup/ReversePickupUploadImages';
import type { PhotoSource } from '../../shared/pickup/usePickupPhotos';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

export class PosCancelUploadImagesDataProvider extends PosCancelProvider {
  readonly photos: PhotoSource = {
    categories: {
      request: PosCancelDataSource.getImageCategories,
      // Without the categories the view has no slots to fill, so a failed request is shown as an
      // error.
      onFailure: ({ errorMsg }) =>
        this.moves.showError('getImageCategoriesFromSource=>failure', { body: errorMsg }),
    },
    // The flow id goes into the path and the merchant id into the payload. The fields of `kind`
    // are spread last, so they would win over a key of the same name.
    upload: (file, kind) =>
      PosCancelDataSource.uploadImage({
        flowId: this.flowId,
        payload: { merchantId: this.merchantId, ...kind },
        file,
      }),
    // Reports the result of one upload. `photo` is added to the event only on success; a failure
    // carries the error message instead.
    onUploaded: ({ success, errorMsg }, photo) => {
      const outcome = { flowId: this.flowId, success };
      // The early return keeps a successful upload away from the failure event and the error
      // below.
      if (success)
        return this.post(AnalyticsEvents.POS_CANCEL_UPLOAD_IMAGE_SUCCESS, { ...outcome, ...photo });
      this.post(AnalyticsEvents.POS_CANCEL_UPLOAD_IMAGE_FAILURE, { ...outcome, errorMsg });
      this.moves.showError('uploadImageFromSource=>failure', { body: errorMsg });
    },
  };
}

/** Step 6: the photos of the store and the machine. */
export const PosCancelUploadImages = () => {
  const { main } = useThemeInComp().theme.color;
  // The provider's callbacks read flow and merchant id when they run, so an upload uses the values
  // of that moment.
  const provider = useDataProvider((life) => new PosCancelUploadImagesDataProvider(life));
  useScreenTransition({ ...provider.screenFields(), screenName: ROUTERS.PosCancelUploadImages });
  return (
    <ReversePickupUploadImages
      {...provider.photos}
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosCancelUploadImages}
      placeholderImage={<SvgIcon svg={IconRegistry.Camera} fill={main.medium} />}
      onContinue={(imageCategories) =>
        provider.open(ROUTERS.PosCancelActivationLoader, 'onContinue', { imageCategories })
      }
    />
  );
};
