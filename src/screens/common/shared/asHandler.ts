const doNothing = () => {};

/** A callback among a route's params; a route that a payload has opened can hold anything in its place. */
export const asHandler = <Args extends unknown[]>(
  param: ((...args: Args) => void) | undefined,
): ((...args: Args) => void) => (typeof param === 'function' ? param : doNothing);
