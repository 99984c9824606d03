import { pixelRatio } from '../host/platform';
import { initialWindowWidth } from './initialWindowWidth';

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
