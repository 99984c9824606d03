/*
 * Passes picks and crops on to the shared data source and keeps no state of its own. Opening the
 * camera is also counted as an event.
 */
import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import type { PickedFile } from '../../host/FilePicker';
import { CameraAndMediaDataSource } from './CameraAndMediaDataSource';

/** Base of the providers whose screens take or choose a photo. */
export class CameraAndMediaDataProvider {
  cropImage(picked: readonly PickedFile[]): Promise<string> {
    return CameraAndMediaDataSource.cropImage(picked);
  }

  pickImageFromCamera(): Promise<PickedFile[]> {
    // Posted before the camera opens, so a cancelled photo counts too.
    postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_CAMERA);
    return CameraAndMediaDataSource.getPickImageFromCamera();
  }

  pickImageFromGallery(): Promise<PickedFile[]> {
    return CameraAndMediaDataSource.getPickImageFromGallery();
  }
}
