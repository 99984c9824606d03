import type { ScreenLife } from '../../../navigation/ScreenLife';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { closeOTPModal, openOTPModal } from '../../../store/ModalActions';
import { useAppSelector } from '../../../store/storeHooks';
import { lazy } from '../../../utils/lazy';
import { Observable } from '../../../utils/Observable';
import { useObservable } from '../../../utils/useObservable';

/** The store has one flag and one token for all screens. This says whose they are. */
const asked = lazy(() => new Observable<{ life: ScreenLife; phoneNumber: string } | undefined>(undefined));

/** Closes the dialog if it is this screen's. */
export const withdrawPasscode =
  (life: ScreenLife): AppThunk =>
  (dispatch) => {
    if (asked().value?.life !== life) return;
    asked().set(undefined);
    dispatch(closeOTPModal());
  };

/** Opens the dialog on the screen that has asked, for as long as it lives. Another screen's has to be asked for again. */
export const awaitPasscode =
  (life: ScreenLife, phoneNumber: string, token: string): AppThunk =>
  (dispatch) => {
    asked().set({ life, phoneNumber });
    dispatch({ type: ACTION_TYPE.UPDATE_OTP_TOKEN, token });
    dispatch(openOTPModal());
    life.onEnd(() => dispatch(withdrawPasscode(life)));
  };

/** The number that has got the passcode for which this screen waits; nothing while it waits for none. */
export const useAskedPhone = (life: ScreenLife): string | undefined => {
  const isOpen = useAppSelector(({ modal }) => modal.openOTP);
  const passcode = useObservable(asked());
  return isOpen && passcode?.life === life ? passcode.phoneNumber : undefined;
};
