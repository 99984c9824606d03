import { validRegex } from '../../../utils/validation';
import { DefaultGeneralConfig } from './DefaultGeneralConfig';

const { ADDRESS_REGEX, BUSINESS_NAME_REGEX, DISPLAY_NAME_REGEX } = DefaultGeneralConfig;

test.each([
  [ADDRESS_REGEX, 'Shop 12, MG Road', true],
  [ADDRESS_REGEX, '', true],
  [ADDRESS_REGEX, '&?#‘,_@.-', true],
  [ADDRESS_REGEX, '12/4 MG Road', false],
  [ADDRESS_REGEX, 'Shop’s', false],
  [BUSINESS_NAME_REGEX, "Ravi's Tea-Stall", true],
  [BUSINESS_NAME_REGEX, 'Ravi’s Tea', false],
  [DISPLAY_NAME_REGEX, 'Ravi Tea 24/7', true],
  [DISPLAY_NAME_REGEX, 'Ravi Tea-Stall', false],
])('%s on "%s": %s', (pattern, text, isValid) => {
  expect(validRegex(text, pattern)).toBe(isValid);
});

test('a long address that ends in a refused mark is refused at once', () => {
  const start = performance.now();
  expect(validRegex(`${'Shop 12, '.repeat(20000)}/`, ADDRESS_REGEX)).toBe(false);
  expect(performance.now() - start).toBeLessThan(1000);
});
