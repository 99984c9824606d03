import { Crop, type CropOptions } from '../../host/Crop';
import { FILE_PICKER, type PickedFile, type PickerOptions } from '../../host/FilePicker';

/** The host's picker and cropper; a rejected pick or crop means that there is no file. */
export const cropInit = (): void => Crop.init();
export const crop = (options: CropOptions): Promise<string> => Crop.crop(options);
export const buildFilePicker = (options: PickerOptions): void => FILE_PICKER.buildMediaPicker(options);
export const pickFile = (): Promise<PickedFile[]> => FILE_PICKER.pick();
export const pickImageFromCamera = (): Promise<PickedFile[]> => FILE_PICKER.pickCamera();
export const pickImageFromGallery = (): Promise<PickedFile[]> => FILE_PICKER.pickGallery();
