import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';

/** Shows an alert whose buttons close it before they act. */
export const askAgent = ({ onPrimaryBtnClick, onSecondaryBtnClick, ...alert }: AlertRecord): void => {
  const alerts = new AlertDataProvider();
  const closeThen =
    (act: () => void = () => {}) =>
    () => {
      alerts.closeAlert();
      act();
    };
  alerts.showAlert({
    ...alert,
    show: true,
    onPrimaryBtnClick: closeThen(onPrimaryBtnClick),
    onSecondaryBtnClick: closeThen(onSecondaryBtnClick),
  });
};
