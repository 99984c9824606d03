/*
 * Sets up the host's picker and cropper and runs them. A pick builds the picker anew and then
 * opens camera or gallery; a crop takes the first picked file, stores its details for the upload
 * and returns the path of the cropped image.
 */
import type { CropOptions } from '../../host/Crop';
import { FILE_PICKER, type PickedFile, type PickerOptions } from '../../host/FilePicker';
import {
  buildFilePicker,
  crop,
  cropInit,
  pickImageFromCamera,
  pickImageFromGallery,
} from '../camera/filePicker';
import { CameraAndMediaDataStore } from './CameraAndMediaDataStore';

/**
 * A function, so each pick gets a fresh object and no change to one carries over to the next.
 */
const pickerOptions = (): PickerOptions => ({
  quality: 0.5,
  maxHeight: 1000,
  maxWidth: 1000,
  title: 'select your image for ID',
  cancelButtonTitle: 'cancel',
  takePhotoButtonTitle: 'take_a_photo',
  chooseFromLibraryButtonTitle: 'choose_photo',
  noData: true,
  storageOptions: { skipBackup: true, path: 'images' },
  path: 'images',
  copyImageToGallery: false,
  allowMultiple: false,
  type: FILE_PICKER.CAMERA_AND_GALLERY,
  compressImage: true,
  compressionRatio: 40,
  DETECT_BLUR: true,
});

/**
 * Equal aspect values make the crop a square; only the source path varies.
 */
const cropOptions = (srcUrl: string): CropOptions => ({
  aspectX: 5,
  aspectY: 5,
  borderColor: 'white',
  borderWidth: 1,
  srcUrl,
  behaviour: 'FIXED_CROP',
});

/** One photo from camera or gallery, then cropped to a square. Cancelling counts as a failure. */
export const CameraAndMediaDataSource = {
  async getPickImageFromCamera(): Promise<PickedFile[]> {
    // The options have to reach the picker before it opens.
    buildFilePicker(pickerOptions());
    return pickImageFromCamera();
  },

  async getPickImageFromGallery(): Promise<PickedFile[]> {
    buildFilePicker(pickerOptions());
    return pickImageFromGallery();
  },

  /** Path of the cropped image. */
  async cropImage(picked: readonly PickedFile[]): Promise<string> {
    const [image] = picked;
    // In an async method this throw reaches the caller as a rejected promise, just like a
    // cancelled crop.
    if (!image) throw new Error('No image was picked');
    cropInit();
    // Stored before the crop runs, so the details stay even when the crop fails.
    CameraAndMediaDataStore.getInstance().setUploadedImageDetails(image);
    return crop(cropOptions(image.path));
  },
};
