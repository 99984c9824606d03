/*
 * Pins the trend's sign, rounding and empty cases: 200 to 199 is 0.5 percent, which rounds to 1.
 */
import { getTrend } from './MerchantStanding';

it.each([
  [0, 5, '+100%'],
  [8, 0, '-100%'],
  [8, 10, '+25%'],
  [200, 199, '-1%'],
  [200, 201, '+1%'],
  [1000, 999, '-0%'],
  [3, 3, undefined],
  [0, 0, undefined],
  [undefined, 4, undefined],
])('from %s to %s the trend reads %s', (base, thisWeek, text) => {
  expect(getTrend(base, thisWeek)?.text).toBe(text);
});
