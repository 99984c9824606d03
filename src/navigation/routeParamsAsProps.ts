/**
 * A route's params as the screen's properties. Params can come from a push or a link: "key" and
 * "ref" would be taken by React itself, and a text as "ref" would bring the screen down.
 */
export const routeParamsAsProps = (params: object | undefined): object => {
  const { key: _key, ref: _ref, ...props }: { key?: unknown; ref?: unknown } = params ?? {};
  return props;
};
