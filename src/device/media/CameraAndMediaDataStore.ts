import type { PickedFile } from '../../host/FilePicker';

/** Details of the last cropped image, for the upload that follows. The record is shared, not copied. */
export class CameraAndMediaDataStore {
  private static instance: CameraAndMediaDataStore | undefined;

  private uploadImageDetails: Partial<PickedFile> = {};

  static getInstance(): CameraAndMediaDataStore {
    CameraAndMediaDataStore.instance ??= new CameraAndMediaDataStore();
    return CameraAndMediaDataStore.instance;
  }

  setUploadedImageDetails(details: Partial<PickedFile>): void {
    this.uploadImageDetails = details;
  }

  getUploadedImageDetails(): Partial<PickedFile> {
    return this.uploadImageDetails;
  }
}
