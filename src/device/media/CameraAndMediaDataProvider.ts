import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import type { PickedFile } from '../../host/FilePicker';
import { CameraAndMediaDataSource } from './CameraAndMediaDataSource';

/** Base of the providers whose screens take or choose a photo. */
export class CameraAndMediaDataProvider {
  cropImage(picked: readonly PickedFile[]): Promise<string> {
    return CameraAndMediaDataSource.cropImage(picked);
  }

  pickImageFromCamera(): Promise<PickedFile[]> {
    postEvent(AnalyticsEvents.HOMEPAGE_OPEN_CAMERA, { bulk: true, eventData: {} });
    return CameraAndMediaDataSource.getPickImageFromCamera();
  }

  pickImageFromGallery(): Promise<PickedFile[]> {
    return CameraAndMediaDataSource.getPickImageFromGallery();
  }
}
