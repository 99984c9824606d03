import type { Reducer, UnknownAction } from 'redux';

/** Each handler takes the action's payload and gives the fields that change. */
type Handlers<S> = Record<string, (payload: never, state: S) => Partial<S>>;

type ActionOf<H> = {
  [T in keyof H & string]: H[T] extends (payload: infer P, ...rest: never[]) => unknown
    ? { type: T } & P
    : never;
}[keyof H & string];

/** A record that changes field by field. For a type it does not answer it stays the identical record. */
export const createSliceReducer = <S extends object, H extends Handlers<S>>(
  initialState: S,
  handlers: H,
): Reducer<S, ActionOf<H>> => {
  const answers = new Map(Object.entries<Handlers<S>[string]>(handlers));
  return (state = initialState, action: UnknownAction) => {
    const handler = answers.get(action.type);
    // The store's dispatch has checked the payload against the handler of this type.
    return handler ? { ...state, ...handler(action as never, state) } : state;
  };
};
