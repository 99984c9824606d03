/*
 * Checks amounts on their way to rupee text and back, with Indian digit grouping and decimals
 * shown only for rupees that are not whole.
 */
import { convertPaiseToRupees, deFormatAmount, formatAmount } from './amount';

test.each<[unknown, boolean, string]>([
  [12345, false, '₹123.45'],
  [12300, false, '₹123'],
  [12310, false, '₹123.10'],
  [12345678, false, '₹1,23,456.78'],
  [-12345, false, '₹-123.45'],
  [0, false, '₹0'],
  [5, false, '₹0.05'],
  [100000, true, '₹1,00,000'],
  [1.005, true, '₹1.01'],
  [undefined, false, ''],
  [null, false, ''],
  [' ', false, ''],
  ['a lot', false, ''],
])('%j (in rupees: %s) shows as "%s"', (amount, isRupees, text) => {
  expect(formatAmount(amount, isRupees)).toBe(text);
});

test('back to numbers', () => {
  expect(deFormatAmount('₹1,23,456.78')).toBe(12345678);
  // 0.29 * 100 falls just short of 29 in floating point, and the result is not rounded.
  expect(deFormatAmount('₹0.29')).toBeCloseTo(29);
  expect([deFormatAmount(''), deFormatAmount('x')]).toEqual([0, Number.NaN]);
  expect([49900, 49950, 12.5, '100', undefined].map(convertPaiseToRupees)).toEqual([499, 499.5, 0, 0, 0]);
});
