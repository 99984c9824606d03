import { useEffect } from 'react';
import { ROUTERS } from '../constants/ROUTERS';
import { NAVIGATION_PAYLOAD_TYPES } from '../constants/routeConstants';
import { addDeviceListener, removeAllDeviceListeners } from '../host/deviceEvents';
import { navigationRef } from '../navigation/navigationRef';
import { notificationPayloadBuilder } from '../routing/notificationPayloadBuilder';
import { parseNotification } from '../routing/parseNotification';
import { redirectNotification } from '../routing/redirectNotification';
import { isAtSignInAfterSignOut } from '../session/startSession';
import { getObjectValue } from '../utils/object';

const MESSAGE_EVENT = 'bg_message_received';

const isStarting = (): boolean =>
  navigationRef.current?.getRootState()?.routes[0]?.name === ROUTERS.SplashScreen;

/** The start ends with a new stack: a screen opened before would be gone a moment later, with all that was typed. */
const afterStart = (open: () => void): void => {
  if (!isStarting()) {
    open();
    return;
  }
  const stop = navigationRef.current?.addListener('state', () => {
    if (isStarting()) return;
    stop?.();
    open();
  });
};

const openMessage = (text: unknown): void => {
  const payload = parseNotification(typeof text === 'string' ? text : undefined);
  afterStart(() => {
    // After a sign-out nobody may see its page, whose requests would be refused, and the typed passcode would be gone.
    if (isAtSignInAfterSignOut() && getObjectValue(payload, 'nav.key') !== ROUTERS.Login) return;
    redirectNotification(notificationPayloadBuilder(NAVIGATION_PAYLOAD_TYPES.NOTIFICATION, payload));
  });
};

/** Opens the targets of pushes and links that arrive while the app runs. */
export const useDeeplinkListenerHook = (): void => {
  useEffect(() => {
    addDeviceListener(MESSAGE_EVENT, openMessage);
    return () => removeAllDeviceListeners(MESSAGE_EVENT);
  }, []);
};
