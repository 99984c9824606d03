/*
 * Builds the plain action that has the store drop its passcode token.
 */
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';

export const clearOTPToken = () => ({ type: ACTION_TYPE.CLEAR_OTP_TOKEN });
