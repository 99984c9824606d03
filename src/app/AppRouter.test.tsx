/*
 * Runs the whole app against a simulated host and backend, and drives it by pushes, delivered
 * settings, hurdles, back presses and failing calls. Most tests begin with start(), which leaves
 * the app on its dashboard, and then compare the open routes, the drawn texts or the calls the
 * host recorded. Tests about sign-out and updates call registerServices first, since rendering the
 * router alone does not do that for them.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { STORES } from '../../dev/backend/world/sampleMerchants';
import { launchPayload, remote } from '../../dev/host/remoteControl';
import { openRouteNames, openRoutes } from '../../test/renderScreen';
import { ROUTERS } from '../constants/ROUTERS';
import { UserContext } from '../context/UserContext';
import { NetworkApiService } from '../net/NetworkApiService';
import { NavigationHelper } from '../routing/NavigationHelper';
import { AppRouter } from './AppRouter';
import { registerServices } from './registerServices';

/**
 * Resolves once the splash screen has left the stack. The empty act after it lets pending updates
 * finish, so that assertions meet a settled dashboard.
 */
const start = async (payload?: string) => {
  const view = render(<AppRouter payload={payload} />);
  await waitFor(() => expect(openRouteNames()).not.toContain(ROUTERS.SplashScreen));
  await act(async () => {});
  return view;
};

it('starts with the dashboard alone, posts its opening once a payload and keeps its stack', async () => {
  const { rerender } = await start();
  expect(openRoutes()).toEqual([{ name: ROUTERS.ZubDashboard, params: { isOnAppOpen: true } }]);
  // The payload is still null, so the memoized BaseRouter does not post the opening again.
  rerender(<AppRouter />);
  expect(remote.events('BUNDLE_OPENED_RN')).toHaveLength(1);
  await act(async () => remote.push({ key: ROUTERS.TaskList }));
  // A new payload posts a second opening, but the navigator is held in state: TaskList stays open
  // and the splash does not run again. Whatever the payload opens lies above the two routes
  // compared.
  rerender(<AppRouter payload={launchPayload({ key: ROUTERS.OrderList })} />);
  await act(async () => {});
  expect(openRouteNames().slice(0, 2)).toEqual([ROUTERS.ZubDashboard, ROUTERS.TaskList]);
  expect(remote.events('BUNDLE_OPENED_RN')).toHaveLength(2);
  expect(remote.events('SPLASH_INIT')).toHaveLength(1);
});

it('opens what a push names, lets the agent go back, and stops listening when it closes', async () => {
  const { unmount } = await start();
  const { merchantId, storeId, name } = remote.world().store(STORES.chai);
  await act(async () => remote.push({ key: 'store', params: { merchantId, storeId } }));
  expect(openRoutes()[1]).toMatchObject({ name: 'StoreDetail', params: { merchantInfo: { storeId } } });
  expect(screen.getAllByText(name)).not.toHaveLength(0);
  // This push opens nothing, yet it counts as an opened notification, which makes the total of two
  // below.
  await act(async () => remote.push({ key: ROUTERS.DevSettings }));
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, 'StoreDetail']);

  // Any value but 0 would do; it makes the reset on unmount visible.
  UserContext.getInstance().setBioMetricExpires(5);
  unmount();
  // Sent after the unmount, so a listener left behind would raise the count to three.
  remote.push({ key: 'store' });
  expect(remote.events('NOTIFICATION_OPENED')).toHaveLength(2);
  expect(UserContext.getInstance().getBioMetricExpires()).toBe(0);
});

it('signs the agent out when the server no longer knows them', async () => {
  // Nothing is rendered here: the answer to a 401 comes from the registered services, and it shows
  // no toast.
  registerServices();
  remote.failEmpty('apis/shop/v1', 401);
  await NetworkApiService.get('apis/shop/v1');
  await waitFor(() => expect(remote.calls('Task.logoutTask')).toHaveLength(1));
  expect(remote.toasts()).toEqual([]);
});

it.each(['InAppConfigBridge', 'PnInboxToolbar'])(
  'serves the dashboard and its drawer on an older host without %s',
  async (name) => {
    const modules: Record<string, unknown> = NativeModules;
    modules[name] = undefined;
    const { unmount } = await start();
    await act(async () => fireEvent.press(screen.getByLabelText('Menu')));
    expect(screen.getByText('Scorecard')).toBeTruthy();
    expect(screen.getByText(/^App version/)).toBeTruthy();
    // Closing is checked as well, since cleanup may reach for the same absent module.
    expect(unmount).not.toThrow();
  },
);

it('stays usable when a screen breaks', async () => {
  await start();
  // React tells the console too.
  jest.mocked(console.error).mockImplementation(() => {});
  // The ID card screen makes this call as it opens, so the throw breaks that screen.
  remote.answerCall('SECURITY.preventScreenshot', () => {
    throw new Error('The host app has no SECURITY.preventScreenshot');
  });
  await act(async () => NavigationHelper.push(ROUTERS.DigitalIDCardScreen));
  expect(screen.getByText('Please go back and open this page again.')).toBeTruthy();
  // Each screen has its own error boundary, so going back removes the broken one and finds the
  // dashboard intact.
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
  expect(screen.getByText('Scorecard')).toBeTruthy();
});

it('asks for the update that newly delivered settings call for', async () => {
  registerServices();
  await start();
  // Starting may already have asked, so only the increase counts.
  const asked = remote.events('SHOW_VERSION_ALERT').length;
  await act(async () =>
    remote.deliverConfig('RnAppPrefs', { versionData: { updateStatus: 'UPDATE_REQUIRED' } }),
  );
  expect(remote.events('SHOW_VERSION_ALERT')).toHaveLength(asked + 1);
});

const askedToUpdate = (updateStatus: string) =>
  act(async () => remote.deliverConfig('RnAppPrefs', { versionData: { updateStatus } }));

it.each(['UPDATE_REQUIRED', 'UPDATE_RECOMMENDED', 'BUNDLE_UPDATE'])(
  'no longer asks for the update of the last settings (%s) once newer ones have come',
  async (updateStatus) => {
    registerServices();
    // Stored before the start, so the app comes up already asking for the update.
    remote.store('RnAppPrefs_RnAppPrefs', JSON.stringify({ versionData: { updateStatus } }));
    await start();
    const isAsked = () => screen.queryAllByText(/^(Please Update your App|Updated App Version)/).length > 0;
    expect(isAsked()).toBe(true);
    await askedToUpdate('NO_UPDATE');
    expect(isAsked()).toBe(false);
    // The routes are compared too, because an update may be asked for by a screen of its own and
    // not just by a text.
    expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
  },
);

it("keeps a hurdle's update screen, whatever the settings say", async () => {
  registerServices();
  await start();
  await act(async () => remote.raiseHurdle('appVersionUpdate', 'W1', false));
  await askedToUpdate('UPDATE_REQUIRED');
  await askedToUpdate('NO_UPDATE');
  // The screen raised by the hurdle is neither doubled by UPDATE_REQUIRED nor closed by NO_UPDATE,
  // unlike one that the settings brought up.
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.ForceUpdateScreen]);
});
