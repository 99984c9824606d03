import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { CommonConstants } from '../../../constants/CommonConstants';
import { AppContext } from '../../../context/AppContext';
import { MerchantDataSource } from '../../../context/MerchantContext';
import { UserContext } from '../../../context/UserContext';
import { makePhoneCall } from '../../../device/openOutside';
import { DevConsole } from '../../../errors/AppExceptionLogger';
import { OutGoingCallListener } from '../../../host/OutGoingCallListener';
import { readText } from '../../../utils/read';

/** Tells the host which call is about to be made, by whom and from where, and only then dials. */
export const trackAgentCalls = async (phoneNumber: string, extra: object = {}): Promise<void> => {
  try {
    const { lat, lon } = AppContext.getInstance().getCurrentLocation();
    const call = {
      agentId: UserContext.getInstance().getUserInfo().agentId ?? '',
      merchantId: MerchantDataSource.getMerchantId(),
      lat: String(lat ?? ''),
      lng: String(lon ?? ''),
      ...extra,
    };
    await OutGoingCallListener.getPhoneStatePermission();
    OutGoingCallListener.register(phoneNumber, call).then(
      () => makePhoneCall(phoneNumber),
      // A call that the host has not noted is not made.
      () => {},
    );
    // Some callers hand in a whole merchant record: the number is for the host alone.
    const eventFields = Object.entries(extra).filter(([name]) => name !== 'phoneNumber');
    postBulkEvent(AnalyticsEvents.MERCHANT_CALL_TRIGGERED, Object.fromEntries(eventFields));
  } catch (error) {
    DevConsole.getInstance().log(['Log Event Error -- ', error], CommonConstants.DEV_CONSOLE_ERROR);
    postEvent(AnalyticsEvents.MERCHANT_CALL_ERROR, {
      bulk: false,
      eventData: { error: readText(error, 'message') || String(error) },
    });
  }
};
