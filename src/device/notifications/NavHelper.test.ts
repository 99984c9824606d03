/*
 * Checks how `NavHelper` flattens the host's key and value pairs into a router record, and that a
 * missing record throws.
 */
import { NavHelper } from './NavHelper';

const pairs = (record: Record<string, unknown>) => ({
  data: Object.entries(record).map(([key, value]) => ({ key, value })),
});

test('pairs become parameters; the pairs of a second action stand under "action"', () => {
  const nav = { key: 'pwweb', params: { redirection_data: pairs({ url: 'u', title: 't', action: 'old' }) } };
  expect(NavHelper.convertToLegacyNav(nav)).toEqual({
    key: 'pwweb',
    params: { url: 'u', title: 't', action: 'old' },
  });
  // The nested object replaces the plain 'old', because `action` is assigned after the redirection
  // pairs are flattened.
  expect(
    NavHelper.convertToLegacyNav({
      ...nav,
      params: { ...nav.params, action_redirection: pairs({ route: 'Help' }) },
    }).params,
  ).toEqual({ url: 'u', title: 't', action: { route: 'Help' } });
  // Without `params` the result still carries an empty object.
  expect(NavHelper.convertToLegacyNav({ key: 'store' })).toEqual({ key: 'store', params: {} });
});

test('a message that leads nowhere is a failure', () => {
  expect(() => NavHelper.convertToLegacyNav(undefined)).toThrow();
});
