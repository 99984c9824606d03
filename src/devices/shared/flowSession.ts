import type { ScreenLife } from '../../navigation/ScreenLife';
import { NetworkBridge } from '../../net/NetworkBridge';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { noteMayBePaid } from './deadEnd';

/**
 * For a flow's first screen, which stays open beneath the others: the session of an earlier merchant ends now, and
 * this flow's own when that screen closes.
 */
export const beginFlowSession = (firstScreen: ScreenLife): void => {
  NetworkBridge.dropSessionToken();
  noteMayBePaid(firstScreen, false);
  // A passcode's may be there by then, such as that of the stickers after a deployment.
  firstScreen.onEnd(() => NetworkBridge.dropSessionToken('flow'));
};

/** The host keeps one token, so a passcode's session is over. */
export const setFlowToken = (token: string): void => {
  const timer = new TimerDataProvider();
  if (timer.isTimerRunning()) timer.clearTimer();
  NetworkBridge.setSessionToken(token, 'flow');
};
