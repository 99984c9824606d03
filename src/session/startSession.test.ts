/*
 * Tests what a sign-in keeps and what it drops, depending on whether the same agent comes back or
 * another one arrives. The tests fill the stores, the phone's storage and the host's session
 * token, call `startSession`, and read everything back. Later ones hold an answer until the
 * session has changed, to show that it neither signs anyone out nor reaches the next agent. The
 * module remembers the last agent between tests, so their order matters.
 */
import { remote } from '../../dev/host/remoteControl';
import { settle } from '../../test/steps';
import { MerchantContext } from '../context/MerchantContext';
import { UserContext } from '../context/UserContext';
import { getUsersSectorList } from '../features/sectors/shared/getUsersSectorList';
import { NetworkApiService } from '../net/NetworkApiService';
import { NetworkBridge } from '../net/NetworkBridge';
import { registerLogout } from '../net/NetworkMiddleware';
import { NOCDataProvider } from '../screens/dashboard/noc/NOCDataProvider';
import { AgentIDProfileImageDataProvider } from '../screens/dashboard/profile/AgentIDProfileImageDataProvider';
import { AgentIDDataSource } from '../screens/dashboard/shared/agentId/AgentIDDataSource';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import { AppStore } from '../store/AppStore';
import { fetchRolePermissions, fetchUserInfo, zubLogout } from './SessionActions';
import { startSession } from './startSession';
import { TimerDataProvider } from './TimerDataProvider';

const user = UserContext.getInstance();

// Before any other sign-in of this process.
test('a start of the app keeps what the agent had chosen', async () => {
  remote.store('DISCOVERY_SELECTED_SECTORS', '["S1"]');
  // No earlier agent is known yet, so there is nobody to forget. After a restart of the app the
  // stored filters must survive this first call.
  startSession('AG1');
  await settle();
  expect(remote.stored('DISCOVERY_SELECTED_SECTORS')).toBe('["S1"]');
});

test('the last merchant stays through a new sign-in of the same agent, and goes with that of another', () => {
  startSession('AG1');
  MerchantContext.setMerchantId('M1');
  const timers = new TimerDataProvider();
  timers.showSuccessBanner('Store added');
  AppStore.dispatch({ type: ACTION_TYPE.UPDATE_OTP_TOKEN, token: 'T1' });
  AppStore.dispatch({ type: ACTION_TYPE.LOAD_SECTOR_LIST, sectorList: ['S1'] });
  AppStore.dispatch({ type: ACTION_TYPE.SET_DEVICE_ID, payload: { deviceId: 'PHONE' } });
  // Gathers one value from each kind of place: the merchant context, the timer's store, and three
  // slices of the Redux store.
  const left = () => {
    const { otp, userDashboard, deviceInfo } = AppStore.getState();
    return [
      MerchantContext.getMerchantId(),
      timers.getSuccessBanner(),
      otp.token,
      userDashboard.usersSectorList,
      deviceInfo.deviceId,
    ];
  };

  startSession('AG1');
  expect(left()).toEqual(['M1', 'Store added', 'T1', ['S1'], 'PHONE']);
  startSession('AG2');
  // `FORGET_AGENT` empties the agent's slices but spares the device id, which belongs to the phone
  // and holds for whoever signs in.
  expect(left()).toEqual(['', '', '', [], 'PHONE']);

  // Only the latest agent counts: AG1 returning after AG2 is a change like any other, so AG2's
  // merchant goes.
  MerchantContext.setMerchantId('M2');
  startSession('AG1');
  expect(MerchantContext.getMerchantId()).toBe('');
});

test("a merchant's session serves the agent who opened it, not the next one", async () => {
  user.setUserInfo({ userId: 'AG1' });
  user.setBioMetricExpires(99);
  remote.store('DISCOVERY_SELECTED_SECTORS', '["S1"]');
  NetworkBridge.setSessionToken('merchant');
  new TimerDataProvider().startTimer(900000);
  const left = async () => {
    // `startSession` doesn't wait for the storage to be cleared, so the removals need time before
    // they can be read.
    await settle();
    remote.answer('apis/shop/v1', { success: true });
    // The host adds the session token to requests by itself, so it takes a real request to see
    // which one it holds now.
    await NetworkApiService.get('apis/shop/v1');
    return [
      new TimerDataProvider().isTimerRunning(),
      remote.lastRequest()?.merchantToken,
      user.getBioMetricExpires(),
      remote.stored('DISCOVERY_SELECTED_SECTORS'),
    ];
  };

  startSession('AG1');
  expect(await left()).toEqual([true, 'merchant', 99, '["S1"]']);
  startSession('AG2');
  // The timer, the token and the fingerprint's expiry are reset by `closeAgentAccess`, the stored
  // sectors by `removeAgentData`.
  expect(await left()).toEqual([false, '', 0, null]);
});

test.each<[string, () => unknown]>([
  ['a sign-out', () => zubLogout()],
  ['the next sign-in', () => startSession('AG2')],
])('a request that is refused after %s ends no session', async (_name, change) => {
  const logout = jest.fn();
  registerLogout(logout);
  const held = remote.hold('apis/shop/v1');
  const waiting = NetworkApiService.get('apis/shop/v1');
  // The request has to be on its way before the session changes, or it would count as one of the
  // new session.
  await settle();
  await change();
  held.answer({}, 401);
  // The caller still gets its refusal; only the logout is withheld.
  expect(await waiting).toMatchObject({ error: { statusCode: 401 } });
  expect(logout).not.toHaveBeenCalled();

  // The counter-check: a refusal within the current session does call the logout, so the silence
  // above isn't that of a handler that never fires.
  await NetworkApiService.get('apis/shop/v1');
  expect(logout).toHaveBeenCalledTimes(1);
});

const PERMISSIONS = 'apis/sarnet/v1/user/permissions';
const PROFILE = 'apis/sarnet/v1/user/AG1/profile';
const NOC = 'apis/sarnet/v1/user/noc/status';
const PHOTO = 'apis/sarnet/v1/profile/image/status/AG1';
const SECTORS = 'GET apis/merchant-onboarding/v3/fos-app/merchant/sector';

const photoView = { updateStatus: () => {}, updateLoading: () => {} };

// Each row gives a name, the path to hold, the call that asks, and the late answer's body with an
// optional status.
test.each<[string, string, () => unknown, object, number?]>([
  ['profile', PROFILE, () => fetchUserInfo('AG1'), { success: true, data: { userId: 'AG1' } }],
  ['permissions', PERMISSIONS, fetchRolePermissions, { success: true, data: [{ permission: 'a' }] }],
  ['refused permissions', PERMISSIONS, fetchRolePermissions, {}, 403],
  [
    'declaration',
    NOC,
    () => new NOCDataProvider().checkNOCStatus(() => {}),
    { success: true, data: { nocStatus: true } },
  ],
  [
    'photo',
    PHOTO,
    () => new AgentIDProfileImageDataProvider(photoView).getAgentImageStatus('AG1'),
    { success: false, data: { docstoreId: 'D1' } },
  ],
  ['sectors', SECTORS, () => AppStore.dispatch(getUsersSectorList()), { success: true, data: ['S1'] }],
])(
  "an answer about the last agent's %s changes nothing after the next one's sign-in",
  async (_what, path, ask, ...answer) => {
    startSession('AG1');
    const held = remote.hold(path);
    const asked = ask();
    await settle();
    // Without this a call that sent nothing would pass the test, as nothing could arrive late.
    expect(remote.requests(path)).toHaveLength(1);
    startSession('AG2');
    held.answer(...answer);
    await asked;
    await settle();
    // Every row checks all the places, so an answer that lands in an unexpected one is noticed
    // too.
    expect([user.getUserInfo(), user.getRolePermissions()]).toEqual([{}, []]);
    expect(AppStore.getState().userDashboard.usersSectorList).toEqual([]);
    expect(AgentIDDataSource.getAgentIDImageURL()).toBe('');
    // What is written to storage would outlive the process, so it is checked apart from the
    // memory.
    expect([remote.stored('AppPermissions'), remote.stored('NOC_STATUS')]).toEqual([null, null]);
    // Matters most for the 403 row: a refusal meant for the last agent must not log out the new
    // one.
    expect(remote.calls('Task.logoutTask')).toEqual([]);
  },
);
