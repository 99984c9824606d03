export interface Member<Name extends string = string, Type = unknown> {
  readonly name: Name;
  readonly type: Type;
}

type Members<Types extends Record<string, unknown>> = {
  readonly [Name in keyof Types & string]: Member<Name, Types[Name]>;
};

/** Members by name, each with its wire value in `type`; `parseEnum` finds the member of a name that came as data. */
const enumeration = <const Types extends Record<string, unknown>>(types: Types) => {
  const entries = Object.entries(types).map(([name, type]) => [name, Object.freeze({ name, type })] as const);
  const registry = new Map<string, Member>(entries);
  return Object.freeze({
    ...(Object.fromEntries(entries) as Members<Types>),
    parseEnum: (name: string) => registry.get(name) as Members<Types>[keyof Types & string] | undefined,
  });
};

export const HttpRequestType = enumeration({
  GET: 'GET',
  POST: 'POST',
  PUT: 'PUT',
  DELETE: 'DELETE',
  PATCH: 'PATCH',
});

export const PriorityLevel = enumeration({ LOW: 1, NORMAL: 2, HIGH: 3 });

export const RequestType = enumeration({ DOWNLOAD: 'DOWNLOAD' });

export const RetryStrategyType = enumeration({
  NO_BACKOFF: 'NO_BACKOFF',
  CONSTANT_BACKOFF: 'CONSTANT_BACKOFF',
  LINEAR_BACKOFF: 'LINEAR_BACKOFF',
  EXPONENTIAL_BACKOFF: 'EXPONENTIAL_BACKOFF',
  POLYNOMIAL_BACKOFF: 'POLYNOMIAL_BACKOFF',
  UNKNOWN: 'UNKNOWN',
});

/** States of an exchange, as the host may put them into `status` in place of an HTTP status. */
export const ResponseStatusType = enumeration({
  REQUEST_STATUS_FETCHING: 1,
  REQUEST_STATUS_COMPLETED: 2,
  REQUEST_STATUS_ERROR: 3,
});
