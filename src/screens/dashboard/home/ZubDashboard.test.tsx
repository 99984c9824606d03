/*
 * Tests the dashboard as a whole, from the sector check on opening to the back key and the
 * scanner. Each test opens the screen through `open`, with mocked callbacks, against a simulated
 * host and server that record requests and let a test choose or delay the answers. What counts is
 * what the agent sees and which requests were sent. The role permissions and the position are set
 * anew before each test, because they live outside the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { RnAppPrefsConfig } from '../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { RnAppPrefsConfigDefaultConfig } from '../../../config/families/rnAppPrefs/RnAppPrefsConfigDefaultConfig';
import { MerchantContext } from '../../../context/MerchantContext';
import { UserContext } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { AppStore } from '../../../store/AppStore';
import { clearLocationData, updateLocationData } from '../../../store/locationActions';
import { ZubDashboard } from './ZubDashboard';

const SECTOR_CHECK = 'GET apis/merchant-onboarding/v1/users/validate/sector';
const SECTORS = 'GET apis/merchant-onboarding/v3/fos-app/merchant/sector';
const REMINDERS = 'POST apis/holvern/v1/task/search';

/**
 * These mocks are shared by all the tests here, so a test that counts calls has to clear the
 * earlier ones first.
 */
const syncPNInbox = jest.fn();
const handleWidgetItemAction = jest.fn();
const scorecardBtnAction = jest.fn();

beforeEach(() => {
  UserContext.getInstance().setRolePermissions([]);
  AppStore.dispatch(updateLocationData(12.9, 77.6));
});

// Some tests switch to fake timers; later ones rely on real time again.
afterEach(() => jest.useRealTimers());

const open = () =>
  renderScreen({
    route: 'ZubDashboard',
    screen: ZubDashboard,
    params: {
      showDrawer: true,
      drawerMenuItems: [],
      showPNWidget: false,
      syncPNInbox,
      handleWidgetItemAction,
      scorecardBtnAction,
    },
  });
/**
 * Pushes another screen over the dashboard and goes back, so the dashboard gains focus again
 * without being built anew.
 */
const leaveAndReturn = async () => {
  await act(async () => NavigationHelper.push('StoreDetail'));
  await act(async () => NavigationHelper.goBack());
};

// Only a clear answer warns the agent: `success: false` or status 400. After a 500, with or
// without a body, nobody is said to be outside.
test.each([
  ['inside', () => remote.answer(SECTOR_CHECK, { success: true }), false],
  ['outside', () => remote.answer(SECTOR_CHECK, { success: false }), true],
  ['outside, told as a refusal', () => remote.fail(SECTOR_CHECK, 400), true],
  ['anywhere while the service is broken', () => remote.fail(SECTOR_CHECK, 500), false],
  ['anywhere while the answer does not come', () => remote.failEmpty(SECTOR_CHECK, 500), false],
])('the sector check for an agent %s', async (_case, prepare, isWarned) => {
  prepare();
  await open();
  expect(remote.lastRequest(SECTOR_CHECK)?.query).toEqual({ latitude: '12.9', longitude: '77.6' });
  expect(screen.queryByText('Outside Sector') !== null).toBe(isWarned);
});

// Before any other search for a position: what follows a failure is decided at the first one.
test('without a position the agent is not said to be outside their sector', async () => {
  const { config } = RnAppPrefsConfigDefaultConfig;
  await RnAppPrefsConfig.clazz
    .getInstance()
    .Config.setTo({ ...config, locationErrorConfig: { killSwitchOff: true } });
  AppStore.dispatch(clearLocationData());
  remote.setPermission('android.permission.ACCESS_FINE_LOCATION', false);
  await open();
  // With neither a stored position nor the permission to take one, there is nothing to send, so
  // the check must not be requested.
  expect(remote.requests(SECTOR_CHECK)).toEqual([]);
});

test('without a stored position one is taken first; a manager is not checked', async () => {
  AppStore.dispatch(clearLocationData());
  // Differs from the position set before each test, so the query proves that a fresh one was
  // taken.
  remote.moveTo(13, 78);
  await open();
  expect(remote.lastRequest(SECTOR_CHECK)?.query).toEqual({ latitude: '13', longitude: '78' });

  UserContext.getInstance().setRolePermissions(['tsmDashboard']);
  await open();
  // Still the one request from the agent's visit: opening as a manager has added none.
  expect(remote.requests(SECTOR_CHECK)).toHaveLength(1);
});

test('the merchant session ends here', async () => {
  const timer = new TimerDataProvider();
  // Started before the dashboard opens, so it is the opening that must stop it.
  timer.startTimer();
  await open();
  expect(timer.isTimerRunning()).toBe(false);
});

test('each return clears the current merchant and counts the badges of the quick links again', async () => {
  await open();
  const before = remote.requests(REMINDERS).length;
  expect(before).toBe(1);
  // Set after opening, so that only the return can clear them.
  MerchantContext.setMerchantId('M1');
  MerchantContext.setStoreId('S1');
  const merchantDetails = { phoneNumber: '9000000001' };
  AppStore.dispatch({ type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS, merchantDetails });
  await leaveAndReturn();
  expect([MerchantContext.getMerchantId(), MerchantContext.getStoreId()]).toEqual(['', '']);
  expect(AppStore.getState().currentMerchantDetails.merchantDetails).not.toEqual(merchantDetails);
  // One count on opening and one on the return.
  expect(remote.requests(REMINDERS)).toHaveLength(2);
});

test('a long action of a tile covers the screen until it ends', async () => {
  await open();
  fireEvent.press(screen.getByText('Gate Meeting'));
  // The dashboard hands the tile's item to its caller along with a function that switches the
  // loading cover on and off.
  const [item, setLoading] = handleWidgetItemAction.mock.lastCall;
  expect(item.actionType).toBe('GATE_MEETING');
  act(() => setLoading(true));
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await act(async () => {});
  // While the action runs the badges are not counted again; that happens once the cover goes,
  // which makes the second request.
  expect(remote.requests(REMINDERS)).toHaveLength(1);
  await act(async () => setLoading(false));
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(remote.requests(REMINDERS)).toHaveLength(2);
});

test.each([200, 500])(
  'pulling down loads the sectors and syncs the inbox, also after status %i',
  async (status) => {
    remote.answer(SECTOR_CHECK, { success: true });
    await open();
    remote.answer(SECTORS, { success: status === 200, data: [] }, status);
    // A function rather than a value, because the refresh props have to be read anew after each
    // render.
    const list = () => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props;
    // Drops the calls made up to now, so that the count at the end belongs to the pull alone.
    syncPNInbox.mockClear();
    // Holds the answer back, which makes the state during the refresh visible.
    const sectors = remote.hold(SECTORS);
    await act(async () => list().onRefresh());
    expect(list().refreshing).toBe(true);
    // The inbox sync waits for the sectors; it follows their answer even when that is a failure.
    expect(syncPNInbox).not.toHaveBeenCalled();
    await act(async () => sectors.answer({ success: status === 200, data: [] }, status));
    expect(list().refreshing).toBe(false);
    expect(syncPNInbox).toHaveBeenCalledTimes(1);
  },
);

test('the back key closes the app here, and only here', async () => {
  await open();
  await act(async () => NavigationHelper.push('StoreDetail'));
  // With another screen on top, the back key only returns to the dashboard; the app closes on the
  // next press, made on the dashboard itself.
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard']);
  expect(remote.timesClosed()).toBe(0);
  await act(async () => remote.pressBack());
  expect(remote.timesClosed()).toBe(1);
});

test('only those who may raise an alarm see its card', async () => {
  await open();
  expect(screen.queryByText('Need help?')).toBeNull();
  // The permission is given between two openings, so the same screen is seen without and with it.
  UserContext.getInstance().setRolePermissions(['sos_access']);
  await open();
  expect(screen.getByText('Need help?')).toBeTruthy();
});

test('the message that a flow has left shows for two seconds', async () => {
  // Comes before the screen opens, so that the banner's timer runs on the fake clock.
  jest.useFakeTimers();
  // The dashboard is never given this instance, so the message has to reach it through state that
  // the instances share.
  new TimerDataProvider().showSuccessBanner('Merchant activated');
  await open();
  expect(screen.getByText('Merchant activated')).toBeTruthy();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Merchant activated')).toBeNull();
  // The stored message is gone too, not just hidden, so it will not show on a later visit.
  expect(new TimerDataProvider().getSuccessBanner()).toBe('');
});

test('the scanner reads each time it is opened, and refuses what is no payment code', async () => {
  jest.useFakeTimers();
  await open();
  // The second round catches a scanner that stays deaf after its first reading. The toasts add up:
  // one after round 1, two after round 2.
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByLabelText('Scan QR'));
    await act(async () => remote.scan('https://elsewhere.example'));
    expect(remote.toasts()).toHaveLength(times);
    act(() => jest.advanceTimersByTime(1000));
  }
});
