/*
 * Shows the closing screen above a dashboard and watches which route ends up on top. Tests about
 * time switch to fake timers before the screen is shown, so that its delay starts on the fake
 * clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderScreen } from '../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../test/steps';
import { ROUTERS } from '../../constants/ROUTERS';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { SuccessScreen } from './SuccessScreen';

const show = (params: object) =>
  renderScreen({ route: 'Success', screen: SuccessScreen, params, beneath: [ROUTERS.ZubDashboard] });

// Runs after a failed test as well, so the fake clock does not leak into the next one.
afterEach(() => jest.useRealTimers());

it('moves on by itself, also after the agent has gone back', async () => {
  jest.useFakeTimers();
  await show({ redirectRoute: ROUTERS.StoreDetail, params: { id: 7 }, delay: 3000, redirectMessage: 'Wait' });
  expect(screen.getByText('Wait')).toBeOnTheScreen();
  // Going back leaves the pending move alive: after 2999 ms the dashboard is still on top, and one
  // more millisecond completes the 3000 and opens the next route with its params.
  act(() => remote.pressBack());
  expect(topRouteName()).toBe(ROUTERS.ZubDashboard);
  act(() => jest.advanceTimersByTime(2999));
  expect(topRouteName()).toBe(ROUTERS.ZubDashboard);
  act(() => jest.advanceTimersByTime(1));
  expect(topRoute()).toEqual({ name: ROUTERS.StoreDetail, params: { id: 7 } });
});

it('waits for its button when told to', async () => {
  jest.useFakeTimers();
  await show({ redirectRoute: ROUTERS.StoreDetail, autoRedirect: false, redirectMessage: 'Wait' });
  // With autoRedirect off no move is scheduled, so running every timer changes nothing.
  act(() => jest.runAllTimers());
  expect(topRouteName()).toBe('Success');
  expect(screen.queryByText('Wait')).toBeNull();
  fireEvent.press(screen.getByText('CONTINUE'));
  expect(topRouteName()).toBe(ROUTERS.StoreDetail);
});

it('leaves the way on to a given handler', async () => {
  const proceed = jest.fn();
  await show({
    redirectRoute: ROUTERS.StoreDetail,
    autoRedirect: false,
    redirectButtonText: 'DONE',
    redirectButtonHandler: proceed,
  });
  fireEvent.press(screen.getByText('DONE'));
  expect(proceed).toHaveBeenCalledTimes(1);
  // The handler replaces the move, so redirectRoute goes unused and the screen stays.
  expect(topRouteName()).toBe('Success');
});

// Two ways to turn elsewhere before the delay is over: a screen pushed on top and a stack that is
// reset. Both drop the pending move, unlike going back.
it.each([
  ['covered it', () => NavigationHelper.push(ROUTERS.AddMerchant)],
  ['ended its flow', () => NavigationHelper.navigateAndReset(ROUTERS.AddMerchant)],
])('does not move on from a screen that has %s', async (_case, turnAway) => {
  jest.useFakeTimers();
  await show({ redirectRoute: ROUTERS.ZubDashboard });
  act(turnAway);
  // Well past the default delay of 2000 ms, which applies because none is given.
  act(() => jest.advanceTimersByTime(5000));
  expect(topRouteName()).toBe(ROUTERS.AddMerchant);
});
