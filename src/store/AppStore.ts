/*
 * Creates the Redux store from the root reducer and lets it accept functions as well as plain
 * actions. The thunk middleware calls such a function with `dispatch` and `getState` and hands its
 * return value back to the dispatcher.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, type ThunkMiddleware, thunk } from 'redux-thunk';
import { type AppAction, type RootState, rootReducer } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
/** What a creator of an asynchronous action returns. */
export type AppThunk<R = void> = ThunkAction<R, RootState, undefined, AppAction>;

/**
 * Slices left out of `preloadedState` start with their reducers' own initial values.
 */
export const configureStore = (preloadedState: Partial<RootState>) => {
  const middleware: ThunkMiddleware<RootState, AppAction> = thunk;
  return createStore(rootReducer, preloadedState, applyMiddleware(middleware));
};

/** The one store of the process. */
export const AppStore = configureStore({ ajaxStatus: { state: '', status: undefined } });
