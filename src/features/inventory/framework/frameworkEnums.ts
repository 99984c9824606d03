/**
 * Builds frozen objects in which each key equals its value, so `OperationTypes.CALL_API` is the
 * string 'CALL_API'. The `const` type parameter keeps the names as literals, from which other
 * modules derive their unions with `keyof typeof`; adding a name here widens them.
 */
const namesOf = <const Name extends string>(...names: Name[]) =>
  // fromEntries forgets the keys, which are exactly the given names.
  Object.freeze(Object.fromEntries(names.map((name) => [name, name]))) as { readonly [Key in Name]: Key };

export const OperationTypes = namesOf('UPDATE_STATE', 'FIRE_EVENT', 'CALL_ACTION', 'CALL_API', 'NAVIGATION');

export const ActionTriggers = namesOf('ON_MOUNTED', 'ON_UN_MOUNTED', 'ON_EXECUTE');

export const API_PAGINATION_TYPE = namesOf('OFF_SET', 'PAGE_NO');

export const RouterActions = namesOf(
  'push',
  'pushNew',
  'pop',
  'goBack',
  'jump',
  'refresh',
  'popTo',
  'replace',
  'currentScene',
  'navigateAndReset',
  'openExternalLink',
  'navigate',
);

export const ActionTypes = namesOf('API', 'UPDATE_STATE', 'REDIRECTION');

export const RoutingTypes = namesOf('REDIRECT_PAYLOAD', 'ROUTER_ACTION');

export const TargetMethods = namesOf('REQUEST_API');
