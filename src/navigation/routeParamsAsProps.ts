/**
 * A route's params as the screen's properties. Params can come from a push or a link: "key" and
 * "ref" would be taken by React itself, and a text as "ref" would bring the screen down. What the
 * screen gets from the navigation is not theirs to replace.
 */
export const routeParamsAsProps = (params: object | undefined): object => {
  const reserved = ['key', 'ref', 'navigation', 'route'];
  return Object.fromEntries(Object.entries(params ?? {}).filter(([name]) => !reserved.includes(name)));
};
