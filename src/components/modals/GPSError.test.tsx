/*
 * Runs the GPS screen against the real store and a simulated phone, whose position calls the tests
 * make succeed, fail or wait. The first test follows it from opening to a found position, the
 * second sets closing by hand against a search still under way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderScreen } from '../../../test/renderScreen';
import { press, settle } from '../../../test/steps';
import { enableLocation } from '../../device/locationActions';
import { AppStore } from '../../store/AppStore';
import { openGPSModal } from '../../store/ModalActions';
import { GPSError } from './GPSError';

// Runs after a failed test too, so fake timers don't leak into the next one.
afterEach(() => jest.useRealTimers());

it('stays until the phone gives a position', async () => {
  jest.useFakeTimers();
  remote.setGps(false);
  await renderScreen(<GPSError />);
  // GPS being off isn't enough: the screen waits for the store to open it.
  expect(screen.queryByText('GPS turned off')).toBeNull();
  act(() => {
    AppStore.dispatch(openGPSModal());
  });

  const refresh = () => press('Refresh location');
  await refresh();
  expect(screen.getByText('GPS turned off')).toBeOnTheScreen();

  remote.setGps(true);
  remote.moveTo(12.9716, 77.5946, 10);
  act(() => jest.advanceTimersByTime(1000));
  await refresh();
  expect(screen.queryByText('GPS turned off')).toBeNull();
  expect(AppStore.getState().location).toMatchObject({ lat: 12.9716, long: 77.5946 });
});

it('is closed by the back key, and comes back only for a search that starts after that', async () => {
  remote.failPosition(3);
  await renderScreen(<GPSError />);
  const ask = () => settle(() => AppStore.dispatch(enableLocation()));
  await ask();

  // Replaced by the error callback of the pending call, so the test decides when that search
  // fails.
  let fail: (error: object) => void = () => {};
  remote.answerCall('Geolocation.getCurrentPosition', (...[, , onError]) => {
    fail = onError as typeof fail;
  });
  await press('Refresh location');
  await settle(() => fireEvent(screen.getByText('GPS turned off'), 'requestClose'));
  expect(screen.queryByText('GPS turned off')).toBeNull();
  // This search began before the screen was closed, so its late failure must not reopen it.
  await settle(() => fail({ code: 3 }));
  expect(screen.queryByText('GPS turned off')).toBeNull();

  await ask();
  await settle(() => fail({ code: 3 }));
  expect(screen.getByText('GPS turned off')).toBeOnTheScreen();
});
