const PARTS = 3;
/** Above every part of a version. */
const PART_LIMIT = 100_000;

/** Orders versions part by part: 3.10.0 is above 3.9.9 and below 4.0.0. */
export const convertAppversionToNumber = (version: string | null | undefined): number => {
  const parts = (version ?? '').split('.').map((part) => Number.parseInt(part, 10) || 0);
  let value = 0;
  for (let place = 0; place < PARTS; place += 1) {
    value = value * PART_LIMIT + Math.min(parts[place] ?? 0, PART_LIMIT - 1);
  }
  return value;
};
