import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { readNumber } from '../../../../utils/read';
import type { ImageCategory } from '../../../shared/pickup/imageCategories';
import { ReversePickupUploadImages } from '../../../shared/pickup/ReversePickupUploadImages';
import type { PhotoSource } from '../../../shared/pickup/usePickupPhotos';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { UploadImagesDataSource } from './UploadImagesNetworkHelper';

/** Not the older pickups' key: they would restore a journey's photos. */
const STORAGE_KEY = 'REV_PICKUP_IMAGES_CACHE_KEY';

class UploadImagesProviderImpl extends StepProvider {
  readonly categories = this.listOf([], UploadImagesDataSource.getImageCategories);

  readonly upload: PhotoSource['upload'] = (file, kind) =>
    UploadImagesDataSource.uploadImage({
      workflowId: this.meta.workFlowId,
      file,
      payload: { merchantId: this.meta.merchantId, ...kind },
    });

  readonly onUploaded: PhotoSource['onUploaded'] = (answer, photo) => {
    const workflowId = this.meta.workFlowId;
    if (answer.success)
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICES_UPLOAD_IMAGE_SUCCESS, {
        success: true,
        ...photo,
        workflowId,
      });
    else this.fail(answer, AnalyticsEvents.SMART_DEVICES_UPLOAD_IMAGE_FAILURE, { workflowId });
  };

  readonly imageUploadConfirm = async (images: ImageCategory[]): Promise<void> => {
    const { workFlowId, merchantId } = this.meta;
    const answer = await this.send(
      UploadImagesDataSource.confirmUploadImages(workFlowId, { merchantId, images }),
    );
    if (!answer) return;
    if (!answer.success) return this.fail(answer, AnalyticsEvents.SMART_DEVICE_UPLOAD_IMAGE_CONTINUE);
    this.onComplete();
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_UPLOAD_IMAGE_CONTINUE, { success: true });
  };
}

export const UploadImagesContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, UploadImagesProviderImpl);
  const { texts, onBack } = provider.frame('title');
  const { main } = useThemeInComp().theme.color;
  return (
    <ReversePickupUploadImages
      texts={{
        ...texts,
        stepperText: provider.text('stepTitle'),
        stepperProgress: readNumber(screen.params, 'stepProgress'),
      }}
      onBack={onBack}
      categories={provider.categories}
      upload={provider.upload}
      onUploaded={provider.onUploaded}
      onContinue={provider.imageUploadConfirm}
      storageKey={STORAGE_KEY}
      restore={false}
      inServerOrder
      parallelUploads
      showsOptionalSlots={(category) => category === 'DEVICE'}
      placeholderImage={<SvgIcon svg={IconRegistry.Camera} fill={main.secondary} />}
      storeText={'UPLOAD\n STORE IMAGE'}
    />
  );
};
