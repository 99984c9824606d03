/*
 * Delivers different patterns as the address setting: nested repeats must reject 200 letters and a
 * slash without stalling, and an unparsable or non-string pattern must give way to the built-in
 * one.
 */
import { AppContext } from '../../context/AppContext';
import { matchesSetting } from './matchesSetting';

const deliver = (ADDRESS_REGEX: unknown) =>
  jest.spyOn(AppContext.getInstance(), 'getAppConfig').mockReturnValue({ generalConfig: { ADDRESS_REGEX } });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['^([a-z ]+)*$', 'main road', true],
  ['^([a-z ]+)*$', `${'a'.repeat(200)}/`, false],
  ['^([a-z ]*)+$', `${'a'.repeat(200)}/`, false],
  ['^([a-z', 'Shop 12', true],
  [7, '12/B', false],
])('the delivered pattern %s judges "%s" at once as %s', (pattern, text, isValid) => {
  deliver(pattern);
  expect(matchesSetting('ADDRESS_REGEX', text)).toBe(isValid);
});
