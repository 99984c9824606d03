import { hostModule } from './hostModule';

export interface CropOptions {
  /** Path as picked. */
  srcUrl: string;
  aspectX: number;
  aspectY: number;
  behaviour: 'FIXED_CROP';
  borderColor: string;
  borderWidth: number;
  withBorders?: boolean;
}

interface CropModule {
  init(): void;
  /** Path of the cropped file, without scheme. */
  crop(options: CropOptions): Promise<string>;
}

export const Crop = hostModule<CropModule>('Crop');
