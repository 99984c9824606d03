import { postBulkEvent } from '../../../analytics/postBulkEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { AlertDataProvider } from '../../../device/AlertDataProvider';

const { sosAlert } = AppConstants;

/** Nobody raises an alarm by a slip of the finger. */
export const askForSos = (openSos: () => void): void => {
  const alerts = new AlertDataProvider();
  alerts.showAlert({
    show: true,
    heading: sosAlert.title,
    primaryMsg: sosAlert.message,
    primaryBtnTxt: sosAlert.confirm,
    secondaryBtnTxt: sosAlert.cancel,
    onPrimaryBtnClick: () => {
      alerts.closeAlert();
      openSos();
      postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_SOS);
    },
    onSecondaryBtnClick: () => alerts.closeAlert(),
  });
};
