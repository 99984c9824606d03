import type { ScreenLife } from '../navigation/ScreenLife';
import { holdStepWhileCovered } from '../net/holdWhileCovered';
import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';

/**
 * Shows an alert whose buttons close it before they act. It stays above a notification's screen: they then act on the
 * return. What it returns takes the question back, if it is still open.
 */
export const openQuestion = ({
  onPrimaryBtnClick,
  onSecondaryBtnClick,
  ...alert
}: AlertRecord): (() => void) => {
  const alerts = new AlertDataProvider();
  const run = holdStepWhileCovered();
  const closeThen =
    (act: () => void = () => {}) =>
    () => {
      alerts.closeAlert();
      run(act);
    };
  const onPrimary = closeThen(onPrimaryBtnClick);
  alerts.showAlert({
    ...alert,
    show: true,
    onPrimaryBtnClick: onPrimary,
    onSecondaryBtnClick: closeThen(onSecondaryBtnClick),
  });
  return () => alerts.withdrawAlert((shown) => shown.onPrimaryBtnClick === onPrimary);
};

/** The same for good. With `life` the question closes with its screen, which a late answer may end. */
export const askAgent = (alert: AlertRecord, life?: ScreenLife): void => {
  const withdraw = openQuestion(alert);
  life?.onEnd(withdraw);
};
