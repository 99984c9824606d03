import type { PickedFile } from '../../host/FilePicker';
import { agentStore } from '../../utils/agentStore';

/** Details of the last cropped image, for the upload that follows. The record is shared, not copied. */
export class CameraAndMediaDataStore {
  static readonly getInstance = agentStore(() => new CameraAndMediaDataStore());

  private uploadImageDetails: Partial<PickedFile> = {};

  setUploadedImageDetails(details: Partial<PickedFile>): void {
    this.uploadImageDetails = details;
  }

  getUploadedImageDetails(): Partial<PickedFile> {
    return this.uploadImageDetails;
  }
}
