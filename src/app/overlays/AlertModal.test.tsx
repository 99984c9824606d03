/*
 * Tests the alert dialog together with the queue behind it: requests go in through one provider
 * object while the dialog listens through another, so the two share their state. One test covers
 * order and closing, the other a request made during the first mount.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StrictMode, useEffect } from 'react';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AlertDataProvider } from '../../device/AlertDataProvider';
import { AlertModal } from './AlertModal';

test('alerts asked for and closed in one turn all show, one after the other', () => {
  const alerts = new AlertDataProvider();
  const close = () => alerts.closeAlert();
  const show = (heading: string) =>
    alerts.showAlert({
      show: true,
      heading,
      primaryBtnTxt: 'OK',
      onPrimaryBtnClick: close,
      secondaryBtnTxt: 'Cancel',
      showSecondaryBtn: false,
    });
  // Strict mode runs effects twice in development, so the setter is registered twice and must not
  // lose or double an alert.
  renderWithTheme(
    <StrictMode>
      <AlertModal />
    </StrictMode>,
  );
  // First shows and second waits; closing brings up second, so third has to wait in turn.
  act(() => {
    show('first');
    show('second');
    close();
    show('third');
  });
  expect(screen.getByText('second')).toBeTruthy();
  expect(screen.queryByText('Cancel')).toBeNull();
  act(() => alerts.updateActiveAlert({ showLoader: true }));
  expect(screen.queryByText('OK')).toBeNull();
  act(close);
  fireEvent.press(screen.getByText('OK'));
  expect(screen.queryByText('third')).toBeNull();
  expect(alerts.getVisibleAlert()).toBeUndefined();
});

const FirstScreen = () => {
  useEffect(() => new AlertDataProvider().showAlert({ show: true, heading: 'early' }), []);
  return null;
};

test('an alert that the first screen asks for at once shows', () => {
  renderWithTheme(
    <>
      <FirstScreen />
      <AlertModal />
    </>,
  );
  expect(screen.getByText('early')).toBeTruthy();
});
