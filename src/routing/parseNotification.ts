import { postEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { CommonConstants } from '../constants/CommonConstants';
import { NAV_SRC_TYPE } from '../constants/routeConstants';
import { DevConsole } from '../errors/AppExceptionLogger';
import { isRecord, type UnknownRecord } from '../utils/object';
import { isWebPage } from './isWebPage';
import { withoutPageRequests } from './withoutPageRequests';

const postOpened = ({ nav: _nav, ...fields }: UnknownRecord, isDeepLink: boolean): void => {
  if (isDeepLink) {
    postEvent(AnalyticsEvents.ZUB_DEEPLINK_CLICKED, { bulk: false, eventData: fields });
  } else {
    const { campaignId, id } = fields;
    postEvent(AnalyticsEvents.NOTIFICATION_OPENED, {
      bulk: false,
      eventData: { campaignId: campaignId ?? '', id: id ?? '' },
    });
  }
};

/**
 * The navigation payload of a launch, push or link text, and its analytics event. Null for no text, nothing for
 * one that cannot be read.
 */
export const parseNotification = (text: string | null | undefined): UnknownRecord | null | undefined => {
  if (!text) {
    return null;
  }
  try {
    const envelope: unknown = JSON.parse(text);
    if (!isRecord(envelope) || typeof envelope.notificationPayload !== 'string') {
      throw new Error('No payload text');
    }
    const payload: unknown = JSON.parse(envelope.notificationPayload);
    if (!isRecord(payload)) {
      throw new Error('The payload is no record');
    }
    const isDeepLink = envelope.navigationSrcType === NAV_SRC_TYPE.DEEPLINK;
    postOpened(payload, isDeepLink);
    return isDeepLink && isRecord(payload.nav) && isWebPage(payload.nav.key)
      ? { ...payload, nav: withoutPageRequests(payload.nav) }
      : payload;
  } catch (error) {
    DevConsole.getInstance().log(['Error in parsing notification', error], CommonConstants.DEV_CONSOLE_ERROR);
    return undefined;
  }
};
