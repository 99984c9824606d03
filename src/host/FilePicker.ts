import { hostModule } from './hostModule';

export interface PickedFile {
  /** Local path without scheme. */
  path: string;
  type: string;
  fileName: string;
  blurry?: boolean;
}

export interface PickerOptions {
  quality: number;
  maxHeight: number;
  maxWidth: number;
  title: string;
  noData: true;
  storageOptions: { skipBackup: true; path: 'images' };
  path: 'images';
  copyImageToGallery: false;
  allowMultiple: false;
  /** One of the module's own constants. */
  type: unknown;
  compressImage: true;
  compressionRatio: number;
  DETECT_BLUR: boolean;
  CONVOLUTIONAL_MATRIX?: string;
  SOFT_BLUR_RADIUS?: string;
  THRESHOLD_COLOR?: string;
  TURN_BLUR_DETECTOR_ON?: boolean;
  cancelButtonTitle?: string;
  takePhotoButtonTitle?: string;
  chooseFromLibraryButtonTitle?: string;
}

interface FilePickerModule {
  readonly CAMERA_AND_DOCUMENTS: unknown;
  readonly CAMERA_AND_GALLERY: unknown;
  /** Before every pick. */
  buildMediaPicker(options: PickerOptions): void;
  /** A rejection and an empty list both mean that nothing was picked. */
  pick(): Promise<PickedFile[]>;
  pickCamera(): Promise<PickedFile[]>;
  pickGallery(): Promise<PickedFile[]>;
}

export const FILE_PICKER = hostModule<FilePickerModule>('FILE_PICKER', {
  CAMERA_AND_DOCUMENTS: undefined,
  CAMERA_AND_GALLERY: undefined,
});
