import { scaledTable } from './scaledLengths';

/** Scaled lengths for code that has no theme at hand. */
export const ScaledSizes = scaledTable([
  1, 2, 4, 6, 8, 10, 11, 12, 14, 16, 18, 20, 22, 24, 28, 30, 32, 36, 40, 48, 54, 56, 60, 64, 72, 80, 88, 96,
  100, 108, 110, 116, 136, 140, 144, 160, 164, 180, 200, 250, 360,
]);
