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
