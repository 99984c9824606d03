import { PixelCalculator } from './PixelCalculator';

/** Fills the `{width}` and `{height}` of an image address with sizes for this screen's pixels. */
export const getUri = (template: string, width: number, height: number): string =>
  template
    .replaceAll('{width}', String(PixelCalculator.getImageSize(width)))
    .replaceAll('{height}', String(PixelCalculator.getImageSize(height)));
