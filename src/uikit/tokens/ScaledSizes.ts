import { PixelCalculator } from './PixelCalculator';

/** The same record with every length scaled to the window. */
export const scaleLengths = <Key extends string>(lengths: Record<Key, number>): Record<Key, number> => {
  const scaled = { ...lengths };
  for (const key in lengths) {
    scaled[key] = PixelCalculator.getSize(lengths[key]);
  }
  return scaled;
};

/** Entries `n1`, `n2` and so on, each the scaled length of its number. */
export const scaledTable = <const N extends number>(sizes: readonly N[]) => {
  const entries = sizes.map((size) => [`n${size}`, PixelCalculator.getSize(size)]);
  // fromEntries forgets the keys, which are exactly the given numbers.
  return Object.fromEntries(entries) as Readonly<Record<`n${N}`, number>>;
};

/** Scaled lengths for code that has no theme at hand. */
export const ScaledSizes = scaledTable([
  1, 2, 4, 6, 8, 10, 11, 12, 14, 16, 18, 20, 22, 24, 28, 30, 32, 36, 40, 48, 54, 56, 60, 64, 72, 80, 88, 96,
  100, 108, 110, 116, 136, 140, 144, 160, 164, 180, 200, 250, 360,
]);
