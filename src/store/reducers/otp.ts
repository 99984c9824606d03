import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

const initialState = { token: '' };

/** The token that must accompany the passcode sent to a merchant. */
export const OTPReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.UPDATE_OTP_TOKEN]: 'token',
  [ACTION_TYPE.CLEAR_OTP_TOKEN]: () => initialState,
});
