/*
 * Puts a confirmation before the SOS screen and reports its opening to analytics, leaving the
 * navigation itself to the caller.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';

const { sosAlert } = AppConstants;

/** Nobody raises an alarm by a slip of the finger. */
export const askForSos = (openSos: () => void): void => {
  askAgent({
    heading: sosAlert.title,
    primaryMsg: sosAlert.message,
    primaryBtnTxt: sosAlert.confirm,
    secondaryBtnTxt: sosAlert.cancel,
    onPrimaryBtnClick: () => {
      // Comes before the event, so an opening that throws is not reported.
      openSos();
      postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_SOS);
    },
  });
};
