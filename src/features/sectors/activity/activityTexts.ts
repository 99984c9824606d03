/**
 * Words the activity screens' texts and converts their distances and days.
 */
export const NO_ACTIVITY_DONE =
  'There is no activity done on the date selected. Please choose some other date';

const STORE_VISIT_VALUE = 'Store Visit';
const DAY_IN_MILLISECONDS = 86_400_000;

export const StoreVisitFormat = (count: number): string => `${STORE_VISIT_VALUE} (${count})`;

/**
 * 950 gives "950 m", 1500 gives "1.50 km" and 150000 gives "150 km"; exactly 100 km keeps its
 * decimals.
 */
export const MetreInUnits = (metres: number): string => {
  if (metres < 1000) return `${metres} m`;
  const kilometres = metres / 1000;
  return `${kilometres.toFixed(kilometres > 100 ? 0 : 2)} km`;
};

export const DaysToMs = (days: number): number => days * DAY_IN_MILLISECONDS;
