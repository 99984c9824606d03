import type { Reducer, UnknownAction } from 'redux';

/**
 * A field's name stores what the action carries under that name. A function takes the action's payload and gives
 * the fields that change.
 */
type Handlers<S> = Record<string, (keyof S & string) | ((payload: never, state: S) => Partial<S>)>;

type ActionOf<S, H> = {
  [T in keyof H & string]: H[T] extends keyof S
    ? { type: T } & Pick<S, H[T]>
    : H[T] extends (payload: infer P, ...rest: never[]) => unknown
      ? { type: T } & P
      : never;
}[keyof H & string];

/** A record that changes field by field. For a type it does not answer it stays the identical record. */
export const createSliceReducer = <S extends object, H extends Handlers<S>>(
  initialState: S,
  handlers: H,
): Reducer<S, ActionOf<S, H>> => {
  const answers = new Map(Object.entries<Handlers<S>[string]>(handlers));
  return (state = initialState, action: UnknownAction) => {
    const handler = answers.get(action.type);
    if (handler === undefined) return state;
    // The store's dispatch has checked the payload against the handler of this type.
    const change =
      typeof handler === 'string' ? { [handler]: action[handler] } : handler(action as never, state);
    return { ...state, ...change };
  };
};
