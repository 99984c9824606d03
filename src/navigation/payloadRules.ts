/** What a push, a link, an inbox message or a web page's button gets of a route. Without a rule: the route itself. */
export interface PayloadRule {
  /** Opens in this route's place, without the payload's params. */
  leadsTo?: string;
  /** Params that only the app itself may set; "userInfo.name" is one field of a record. */
  reservedParams?: readonly string[];
  /** By param: the only fields that a payload may set of that record. */
  allowedFields?: Readonly<Record<string, readonly string[]>>;
  /** An open screen keeps none of its old params; otherwise the payload's are merged into them. */
  replacesParams?: boolean;
}

let rules = new Map<unknown, PayloadRule | undefined>();

/** The navigator hands in its routes when it is built, so that no route can be open without its rule. */
export const registerPayloadRules = (routes: readonly { key: string; payloadRule?: PayloadRule }[]): void => {
  rules = new Map(routes.map(({ key, payloadRule }) => [key, payloadRule]));
};

export const payloadRuleOf = (route: unknown): PayloadRule => rules.get(route) ?? {};
