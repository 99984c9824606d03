/*
 * Checks date texts, durations, day tests and ranges against fixed moments. The date texts name no
 * zone, so they are read as local time. Tests that depend on the present set the clock with
 * `setNow`, and the real clock returns after each test.
 */
import {
  formatAMPM,
  formatDate,
  formatWith,
  getDateInDDMMMMYYYYFormat,
  getDateInDoMMMYYYY,
  getMinutesFormat,
  getMinutesINMMSSFormat,
  getStartEndMilliSecForDay,
  isToday,
  isYesterday,
  last7Days,
  lastNDays,
  lastNMonths,
  lastWeek,
  thisMonth,
  thisWeek,
  today,
  yesterday,
} from './date';

const at = (text: string) => new Date(text).getTime();

const setNow = (text: string) => jest.useFakeTimers({ now: at(text) });

afterEach(() => {
  jest.useRealTimers();
});

test('dates as texts', () => {
  const date = at('2026-12-05T13:07:00');
  expect(getDateInDoMMMYYYY(date)).toBe('5th Dec 2026');
  expect(getDateInDDMMMMYYYYFormat(date)).toBe('05 December 2026');
  expect(formatDate(date)).toBe("05 Dec '26");
  expect(formatWith(date, 'lll')).toBe('Dec 5, 2026 1:07 PM');
  // Zero counts as no date here, not as the start of 1970.
  expect([getDateInDoMMMYYYY(0), getDateInDDMMMMYYYYFormat(undefined)]).toEqual(['', '']);
});

test.each([
  ['00:05', '12:05 am'],
  ['12:00', '12:00 pm'],
  ['13:07', '1:07 pm'],
])('%s is %s', (time, text) => {
  const date = new Date(`2026-12-05T${time}:00`);
  expect(formatAMPM(date)).toBe(text);
  expect(formatAMPM(date, true)).toBe(text.toUpperCase());
});

test('durations', () => {
  // 3661 seconds are 1 hour, 1 minute and 1 second; this format drops the hour, the one with `H`
  // below keeps it.
  expect([0, 59, 90, 3661, undefined].map(getMinutesINMMSSFormat)).toEqual([
    '',
    '00:59',
    '01:30',
    '01:01',
    '',
  ]);
  expect(getMinutesFormat(3661, 'H:mm:ss')).toBe('1:01:01');
});

test('days around midnight', () => {
  // Ten seconds into 1 March of a year without a leap day, so yesterday is 28 February.
  setNow('2026-03-01T00:00:10');
  expect([isToday(at('2026-03-01T23:59:59')), isToday(at('2026-02-28T23:59:59'))]).toEqual([true, false]);
  expect([isYesterday(at('2026-02-28T00:00:00')), isYesterday(at('2026-03-01T00:00:00'))]).toEqual([
    true,
    false,
  ]);
  expect(getStartEndMilliSecForDay(at('2026-03-01T10:00:00'))).toEqual({
    from: at('2026-03-01T00:00:00.000'),
    to: at('2026-03-01T23:59:59.999'),
  });
});

test('ranges that end with today', () => {
  setNow('2026-08-31T10:00:00');
  const toDate = at('2026-08-31T23:59:59.999');
  expect(today()).toEqual({ fromDate: at('2026-08-31T00:00:00'), toDate });
  // The count includes today: one day is today alone, and seven days up to 31 August start on the
  // 25th.
  expect(lastNDays(1)).toEqual(today());
  expect(last7Days()).toEqual({ fromDate: at('2026-08-25T00:00:00'), toDate });
  // Six months before 31 August would be 31 February, so the start falls back to that month's last
  // day, the 28th.
  expect(lastNMonths(6)).toEqual({ fromDate: at('2026-02-28T00:00:00'), toDate });
  expect(yesterday()).toEqual({ fromDate: at('2026-08-30T00:00:00'), toDate: at('2026-08-30T23:59:59.999') });
  expect(thisMonth()).toEqual({ fromDate: at('2026-08-01T00:00:00'), toDate });
});

test.each([
  ['a Monday', '2026-08-03T10:00:00', '2026-08-03', '2026-07-27', '2026-08-02'],
  ['a Sunday', '2026-08-09T10:00:00', '2026-08-03', '2026-07-27', '2026-08-02'],
])('weeks start on Monday: %s', (_day, now, monday, lastMonday, lastSunday) => {
  setNow(now);
  // Ends at the present moment, unlike `thisMonth`, which runs to the end of the day.
  expect(thisWeek()).toEqual({ fromDate: at(`${monday}T00:00:00`), toDate: at(now) });
  // Both ends keep the present time of day, 10:00, instead of moving to the edges of their days.
  expect(lastWeek()).toEqual({
    fromDate: at(`${lastMonday}T10:00:00`),
    toDate: at(`${lastSunday}T10:00:00`),
  });
});
