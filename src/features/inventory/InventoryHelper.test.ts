/*
 * Checks inventory texts and colours that depend on the clock, on a date format or on the spelling
 * of a key.
 */
import { Color } from '../../uikit/tokens/Color';
import { getAuditDueDateTxt, getTagBgColor, getTransferDate } from './InventoryHelper';

const HOUR = 60 * 60 * 1000;

// Months count from zero, so this is 10 March 2025, 9:00 local time. From there 47 hours lead to
// 12 March, 8:00, one whole day away, and 49 hours to 10:00 that day, two whole days away, where
// the text changes.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 10, 9) }));
afterEach(() => jest.useRealTimers());

test.each([
  [-120, undefined, 'Audit due today '],
  [47, undefined, 'Audit due today '],
  [49, undefined, 'Audit due on 12 Mar 25'],
  [undefined, -72, 'Last Audited : 3 days ago'],
  [undefined, undefined, ''],
])('an audit due in %s hours, last done in %s hours, reads "%s"', (due, last, text) => {
  // Missing hours stay undefined and so stand for a missing date.
  const at = (hours?: number) => hours && Date.now() + hours * HOUR;
  expect(getAuditDueDateTxt(at(due), at(last)).dueDay).toBe(text);
});

test('a transfer is dated by time and day', () => {
  expect(getTransferDate(new Date(2025, 0, 5, 14, 7))).toBe('02:07 PM | 05 Jan 25');
});

// `LOST` is not treated as `Lost` and gets a different colour.
test('a state is known only in its own spelling', () => {
  expect([getTagBgColor.Lost, getTagBgColor.LOST]).toEqual([
    Color.Tag.bgPending,
    Color.Background.mediumTertiary,
  ]);
});
