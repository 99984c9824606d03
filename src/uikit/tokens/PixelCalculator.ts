import { pixelRatio, windowSize } from '../../host/platform';
import { lazy } from '../../utils/lazy';

/** The window's width at its first use; sizes stay as they are when the window changes later. */
export const initialWindowWidth = lazy(() => windowSize().width);

/** Width of the window for which every length of the app is designed. */
const DESIGN_WIDTH = 360;

export const PixelCalculator = {
  /** A length follows half of the window's deviation from the design width. */
  getSize(size: number): number {
    const proportional = (size * initialWindowWidth()) / DESIGN_WIDTH;
    return Math.round(size + (proportional - size) * 0.5);
  },

  getImageSize(size: number): number {
    return pixelRatio() === 1 ? size : 2 * size;
  },
};

/** Fills the `{width}` and `{height}` of an image address with sizes for this screen's pixels. */
export const getUri = (template: string, width: number, height: number): string =>
  template
    .replaceAll('{width}', String(PixelCalculator.getImageSize(width)))
    .replaceAll('{height}', String(PixelCalculator.getImageSize(height)));
