/*
 * Checks the phone, mail and pattern helpers, including trimmed spaces and missing text.
 */
import { validEmail, validPhoneNumber, validRegex } from './validation';

test('phone numbers', () => {
  const numbers = [' 9876543210 ', '4876543210', '98765432101', undefined];
  expect(numbers.map(validPhoneNumber)).toEqual([true, false, false, false]);
});

test('mail addresses', () => {
  const addresses = ['a.b-c@mail.example.museum', 'a@b.c', 'a@b.toolong', 'a b@c.in'];
  expect(addresses.map(validEmail)).toEqual([true, false, false, false]);
});

test('a shared global pattern answers the same each time', () => {
  // With `test`, a global pattern would resume after its first match and miss the digit the second
  // time.
  const pattern = /\d/g;
  expect([validRegex('a1', pattern), validRegex('a1', pattern)]).toEqual([true, true]);
});
