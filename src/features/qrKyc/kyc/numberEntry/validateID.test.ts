/*
 * Checks `validateID` with good and bad numbers for four kinds of document, and with a kind
 * without rules, where only the empty value fails.
 */
import { validateID } from './validateID';

test.each([
  ['GT-99143/GZB 11/8/08', 'DL', true],
  [' ABCDE', 'DL', false],
  ['x29abcde1234f1z5x', 'GST', true],
  ['29ABCDE1234F1Y5', 'GST', false],
  [' abcde1234f ', 'PAN', true],
  ['ABCDE12345', 'PAN', false],
  ['ABC1234567', 'VOTER_ID', true],
  ['AB12345678', 'VOTER_ID', false],
  ['anything', 'OTHER', true],
  ['', 'OTHER', false],
])('"%s" as %s is valid: %s', (value, kind, isValid) => {
  expect(validateID(value, kind)).toBe(isValid);
});
