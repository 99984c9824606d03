import { useLayoutEffect, useState } from 'react';
import { BasicDialog } from '../../components/modals/BasicDialog';
import { AlertDataProvider } from '../../device/AlertDataProvider';
import type { AlertRecord } from '../../device/AlertDataStore';

/** Draws the one alert of the app; its callers open and close it through the alert queue. */
export const AlertModal = () => {
  const [alert, setAlert] = useState<AlertRecord>({});

  // Before the first effect of any screen: an alert asked for there would be lost.
  useLayoutEffect(() => {
    let current: AlertRecord = {};
    new AlertDataProvider().initializeSetter((next) => {
      // At once and not while drawing: the queue decides by what shows at the time of each request.
      const changed = typeof next === 'function' ? next(current) : next;
      if (changed === current) return;
      current = changed;
      setAlert(changed);
    });
  }, []);

  if (!alert.show) return null;
  return (
    <BasicDialog
      heading={alert.heading}
      primaryMsg={alert.primaryMsg}
      primaryMsgColor={alert.primaryMsgColor}
      primaryBtnTxt={alert.primaryBtnTxt}
      secondaryBtnTxt={alert.showSecondaryBtn === false ? '' : alert.secondaryBtnTxt}
      onPimaryBtnClick={alert.onPrimaryBtnClick}
      onSecondaryBtnClick={alert.onSecondaryBtnClick}
      contentAlignment={alert.contentAlignment}
      childrenPosition={alert.childrenPosition}
      showLoader={alert.showLoader}
    >
      {alert.customElement}
    </BasicDialog>
  );
};
