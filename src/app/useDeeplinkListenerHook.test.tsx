/*
 * Checks that a push received while the start still waits for its permissions ends up above the
 * dashboard.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRouteNames, openRoutes } from '../../test/renderScreen';
import { ROUTERS } from '../constants/ROUTERS';
import { AppRouter } from './AppRouter';

it('opens a message that comes during the start on the dashboard, where it stays', async () => {
  // Holding this answer keeps the start unfinished, so the push surely comes before the dashboard
  // is the first route.
  const permissions = remote.hold('apis/sarnet/v1/user/permissions');
  render(<AppRouter />);
  await act(async () => {});
  await act(async () => remote.push({ key: ROUTERS.OrderList }));
  permissions.answer();
  await waitFor(() => expect(openRoutes()[0]?.name).toBe(ROUTERS.ZubDashboard));
  await act(async () => {});
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.OrderList]);
});
