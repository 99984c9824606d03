/*
 * Tests the page that covers the app while the device is offline, driving the simulated phone
 * through reports and reading both the screen and the analytics events. The last test adds the
 * alert dialog, to check how the page and an alert make way for each other.
 */
import { act, screen } from '@testing-library/react-native';
import { currentHost } from '../../../dev/host/currentHost';
import { remote } from '../../../dev/host/remoteControl';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { press } from '../../../test/steps';
import { DeviceContext } from '../../context/DeviceContext';
import { AlertDataProvider } from '../../device/AlertDataProvider';
import { AlertModal } from './AlertModal';
import { NoNetwork } from './NoNetwork';

const changes = () =>
  remote
    .events('NO_NETWORK_CHANGE_DETECTED')
    .map(({ data }) => (data as Record<string, unknown>).networkConnected);
const page = () => screen.queryByText('No network found');
const setOnline = (isOnline: boolean) => act(async () => remote.setOnline(isOnline));
/**
 * The empty act gives the first connectivity report time to arrive, so tests begin from a known
 * state.
 */
const start = () => {
  renderWithTheme(<NoNetwork />);
  return act(async () => {});
};

test('the page covers the app while there is no connection, and every change is reported once', async () => {
  await start();
  expect(page()).toBeNull();
  expect(changes()).toEqual([true]);

  await setOnline(false);
  expect(page()).toBeTruthy();
  // Nothing here may move the screens beneath.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await press('REFRESH');
  expect(page()).toBeTruthy();
  // REFRESH looked again and found the same state, so no second false was sent.
  expect(changes()).toEqual([true, false]);

  await setOnline(true);
  expect(page()).toBeNull();
  expect(changes()).toEqual([true, false, true]);
  expect(DeviceContext.getInstance().getMobileDataType()).not.toBe('unknown');
});

test('a refresh finds a connection that the phone did not report', async () => {
  await start();
  await setOnline(false);
  // Changes the phone's state without sending a report, so only the refresh can discover it.
  currentHost().screen.isOnline = true;
  await press('REFRESH');
  expect(page()).toBeNull();
});

test('a start without a connection shows the page and reports nothing yet', async () => {
  remote.setOnline(false);
  await start();
  expect(page()).toBeTruthy();
  // The last reported state starts as false, so being offline at first counts as no change; an
  // online start does report, as the first test shows.
  expect(changes()).toEqual([]);
});

test('a phone that has not looked at its network yet is not taken for one without', async () => {
  // The flags alone say offline; it is the unknown type that marks the network as not yet looked
  // at.
  const report = { type: 'unknown', isConnected: false, isInternetReachable: false };
  await start();
  await act(async () => remote.emit('netInfo.networkStatusDidChange', report));
  expect(page()).toBeNull();
  await setOnline(false);
  expect(page()).toBeTruthy();
});

test('an alert that a lost request brings waits until the page has gone; one that shows stays', async () => {
  renderWithTheme(
    <>
      <NoNetwork />
      <AlertModal />
    </>,
  );
  const alerts = new AlertDataProvider();
  const show = (heading: string) => act(async () => alerts.showAlert({ show: true, heading }));
  await setOnline(false);
  await show('Could not save');
  expect(screen.queryByText('Could not save')).toBeNull();
  await setOnline(true);
  expect(screen.getByText('Could not save')).toBeTruthy();
  // The cover holds back only alerts that are not yet up, so this one survives a second loss of
  // connection.
  await setOnline(false);
  expect(screen.getByText('Could not save')).toBeTruthy();
  await act(async () => alerts.closeAlert());
});
