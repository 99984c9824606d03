export interface Member<Name extends string = string, Type = unknown> {
  readonly name: Name;
  readonly type: Type;
}

type Members<Types extends Record<string, unknown>> = {
  readonly [Name in keyof Types & string]: Member<Name, Types[Name]>;
};

/** Members by name, each with its wire value in `type`; `parseEnum` finds the member of a name that came as data. */
export const enumeration = <const Types extends Record<string, unknown>>(types: Types) => {
  const entries = Object.entries(types).map(([name, type]) => [name, Object.freeze({ name, type })] as const);
  const registry = new Map<string, Member>(entries);
  return Object.freeze({
    ...(Object.fromEntries(entries) as Members<Types>),
    parseEnum: (name: string) => registry.get(name) as Members<Types>[keyof Types & string] | undefined,
  });
};
