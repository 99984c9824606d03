/*
 * Renders the success screen over StoreDetail on fake timers and compares the open routes before
 * and after the delay runs out. The cases cover an agent who goes back too soon, a screen with no
 * route to go to, and one that is covered when its time comes. Each waits for the render and then
 * moves the clock by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { topRouteName } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AddressUpdateSuccess, type AddressUpdateSuccessProps } from './AddressUpdateSuccess';

const show = (params: AddressUpdateSuccessProps) =>
  renderScreen({
    route: ROUTERS.AddressUpdateSuccess,
    screen: () => <AddressUpdateSuccess {...params} />,
    beneath: [ROUTERS.StoreDetail],
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it confirms, then moves on, even for an agent who has gone back before', async () => {
  await show({
    title: 'Address Updated Successfully',
    footerText: 'Proceeding to previous page',
    redirectRoute: ROUTERS.ServiceOptions,
  });
  expect(screen.getByText('Address Updated Successfully')).toBeOnTheScreen();
  act(() => remote.pressBack());
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);

  // 1999 ms and then 1 ms add up to the default delay of 2000, so a redirect that comes early
  // fails here as surely as one that does not come.
  act(() => jest.advanceTimersByTime(1999));
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
  act(() => jest.advanceTimersByTime(1));
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail, ROUTERS.ServiceOptions]);
});

test('without a route to go to it stays', async () => {
  // An empty route counts as none.
  await show({ title: null, redirectRoute: '' });
  act(() => jest.advanceTimersByTime(60_000));
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail, ROUTERS.AddressUpdateSuccess]);
});

test('it closes no screen that has opened above it, and moves on when the agent is back', async () => {
  await show({ redirectRoute: ROUTERS.StoreDetail });
  act(() => NavigationHelper.push(ROUTERS.AddMerchant));
  act(() => jest.advanceTimersByTime(5000));
  expect(topRouteName()).toBe(ROUTERS.AddMerchant);
  act(() => NavigationHelper.goBack());
  // StoreDetail is the target and also lies beneath, so moving on closes down to it and opens no
  // second one.
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
});
