import { holdStepWhileCovered } from '../net/holdWhileCovered';
import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';

/** Shows an alert whose buttons close it before they act. It stays above a notification's screen: they then act on the return. */
export const askAgent = ({ onPrimaryBtnClick, onSecondaryBtnClick, ...alert }: AlertRecord): void => {
  const alerts = new AlertDataProvider();
  const run = holdStepWhileCovered();
  const closeThen =
    (act: () => void = () => {}) =>
    () => {
      alerts.closeAlert();
      run(act);
    };
  alerts.showAlert({
    ...alert,
    show: true,
    onPrimaryBtnClick: closeThen(onPrimaryBtnClick),
    onSecondaryBtnClick: closeThen(onSecondaryBtnClick),
  });
};
