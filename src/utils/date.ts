import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

// The ordinal day ("Do") and the long forms ("lll") that callers pass.
dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

/** Epoch milliseconds, a date text, or a date object. */
export type DateValue = number | string | Date | Dayjs;

export interface DateRange {
  fromDate: number;
  toDate: number;
}

const DATE_FORMAT_Do_MMM_YYYY = 'Do MMM YYYY';
const DATE_FORMAT_DD_MMM_YYYY = 'DD MMMM YYYY';

export const formatWith = (date: DateValue, pattern: string): string => dayjs(date).format(pattern);

/** The engine itself reads fewer forms on a phone than in a browser: "2024/02/01" is none there. */
export const isDate = (date: DateValue): boolean => dayjs(date).isValid();

/** "3 days ago" or "in 2 hours", by the device's clock. */
export const fromNow = (date: DateValue): string => dayjs(date).fromNow();

export const getFormattedDate = formatWith;

/** For a time from outside, in milliseconds or as text. Anything else gives an empty text, never today. */
export const formatIfDate = (value: unknown, pattern: string): string => {
  const date = typeof value === 'string' && /^\d{10,}$/.test(value) ? Number(value) : value;
  const isTime = (typeof date === 'number' || typeof date === 'string') && isDate(date);
  return isTime ? formatWith(date, pattern) : '';
};

export const getDateInDoMMMYYYY = (date: DateValue | null | undefined): string =>
  date ? formatWith(date, DATE_FORMAT_Do_MMM_YYYY) : '';

export const getDateInDDMMMMYYYYFormat = (date: DateValue | null | undefined): string =>
  date ? formatWith(date, DATE_FORMAT_DD_MMM_YYYY) : '';

/** A duration as clock time; whole hours drop out of the default pattern. */
export const getMinutesFormat = (seconds: number | null | undefined, pattern = 'mm:ss'): string =>
  seconds ? dayjs().startOf('day').add(seconds, 'second').format(pattern) : '';

export const getMinutesINMMSSFormat = (seconds: number | null | undefined): string =>
  getMinutesFormat(seconds);

export const formatAMPM = (date: DateValue, upper = false): string =>
  formatWith(date, upper ? 'h:mm A' : 'h:mm a');

export const formatDate = (date: DateValue): string => formatWith(date, "DD MMM 'YY");

const fullDays = (first: Dayjs, last: Dayjs): DateRange => ({
  fromDate: first.startOf('day').valueOf(),
  toDate: last.endOf('day').valueOf(),
});

export const getStartEndMilliSecForDay = (date: DateValue): { from: number; to: number } => {
  const { fromDate, toDate } = fullDays(dayjs(date), dayjs(date));
  return { from: fromDate, to: toDate };
};

export const isToday = (date: DateValue): boolean => dayjs(date).isSame(dayjs(), 'day');

export const isTodayMoment = isToday;

export const isYesterday = (date: DateValue): boolean =>
  dayjs(date).isSame(dayjs().subtract(1, 'day'), 'day');

export const lastNDays = (n: number): DateRange => fullDays(dayjs().subtract(n - 1, 'day'), dayjs());

export const today = (): DateRange => lastNDays(1);

export const yesterday = (): DateRange => {
  const day = dayjs().subtract(1, 'day');
  return fullDays(day, day);
};

export const last7Days = (): DateRange => lastNDays(7);
export const last14Days = (): DateRange => lastNDays(14);
export const last30Days = (): DateRange => lastNDays(30);

export const lastNMonths = (n: number): DateRange => fullDays(dayjs().subtract(n, 'month'), dayjs());

export const last6months = (): DateRange => lastNMonths(6);

/** Weeks run from Monday to Sunday. */
const monday = (date: Dayjs): Dayjs => date.subtract((date.day() + 6) % 7, 'day');

export const thisWeek = (): DateRange => ({
  fromDate: monday(dayjs()).startOf('day').valueOf(),
  toDate: dayjs().valueOf(),
});

export const thisMonth = (): DateRange => fullDays(dayjs().startOf('month'), dayjs().endOf('month'));

/** Monday to Sunday of the week before, both at the present clock time. */
export const lastWeek = (): DateRange => {
  const start = monday(dayjs()).subtract(7, 'day');
  return { fromDate: start.valueOf(), toDate: start.add(6, 'day').valueOf() };
};
