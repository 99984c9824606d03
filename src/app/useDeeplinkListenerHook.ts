import { useEffect } from 'react';
import { NAVIGATION_PAYLOAD_TYPES } from '../constants/routeConstants';
import { addDeviceListener, removeAllDeviceListeners } from '../host/deviceEvents';
import { notificationPayloadBuilder } from '../routing/notificationPayloadBuilder';
import { parseNotification } from '../routing/parseNotification';
import { redirectNotification } from '../routing/redirectNotification';

const MESSAGE_EVENT = 'bg_message_received';

const openMessage = (text: unknown): void => {
  const payload = parseNotification(typeof text === 'string' ? text : undefined);
  redirectNotification(notificationPayloadBuilder(NAVIGATION_PAYLOAD_TYPES.NOTIFICATION, payload));
};

/** Opens the targets of pushes and links that arrive while the app runs. */
export const useDeeplinkListenerHook = (): void => {
  useEffect(() => {
    addDeviceListener(MESSAGE_EVENT, openMessage);
    return () => removeAllDeviceListeners(MESSAGE_EVENT);
  }, []);
};
