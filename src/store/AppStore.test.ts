/*
 * Pins down two habits of the store that callers build on: `ajaxStatus` is shared by all requests,
 * and a dispatched function runs synchronously and returns its value.
 */
import { ACTION_TYPE } from './ACTION_TYPE';
import { AppStore, type AppThunk } from './AppStore';

test('the last frame action of all requests decides their shared status', () => {
  const status = (...types: ('BEGIN_AJAX_CALL' | 'END_API_CALL' | 'AJAX_CALL_ERROR')[]) => {
    for (const type of types) {
      AppStore.dispatch({ type });
    }
    return AppStore.getState().ajaxStatus;
  };
  expect(status()).toEqual({ state: '', status: undefined });
  // Requests are not counted: two begin and one ends, yet the state is already completed.
  expect(status('BEGIN_AJAX_CALL', 'BEGIN_AJAX_CALL', 'END_API_CALL')).toEqual({
    state: 'completed',
    status: true,
  });
  expect(status('AJAX_CALL_ERROR')).toEqual({ state: 'error', status: false });
});

test('an asynchronous action runs at once, sees its changes and hands back its result', () => {
  const tokenAfter =
    (token: string): AppThunk<string> =>
    (dispatch, getState) => {
      dispatch({ type: ACTION_TYPE.UPDATE_OTP_TOKEN, token });
      return getState().otp.token;
    };
  // Each inner dispatch reads its own token back before the next one starts, hence 'a' and then
  // 'b'.
  const outer: AppThunk<string[]> = (dispatch) => [dispatch(tokenAfter('a')), dispatch(tokenAfter('b'))];
  expect(AppStore.dispatch(outer)).toEqual(['a', 'b']);
});
