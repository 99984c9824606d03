import { pixelRatio, windowSize } from '../host/platform';

/** Width of the window for which every length of the app is designed. */
const DESIGN_WIDTH = 360;

let windowWidth: number | undefined;

export const PixelCalculator = {
  /** A length follows half of the window's deviation from the design width. */
  getSize(size: number): number {
    windowWidth ??= windowSize().width;
    const proportional = (size * windowWidth) / DESIGN_WIDTH;
    return Math.round(size + (proportional - size) * 0.5);
  },

  getImageSize(size: number): number {
    return pixelRatio() === 1 ? size : 2 * size;
  },
};
