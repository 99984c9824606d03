import { NAVIGATION_PAYLOAD_TYPES } from '../constants/routeConstants';
import { getObjectValue } from '../utils/object';

/** A navigation payload in the form that `redirectNotification` takes; only banners come in another one. */
export const notificationPayloadBuilder = (kind: string, payload: unknown): unknown =>
  kind === NAVIGATION_PAYLOAD_TYPES.BANNERS
    ? { nav: { key: getObjectValue(payload, 'route'), params: getObjectValue(payload, 'payload') } }
    : payload;
