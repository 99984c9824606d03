/*
 * Checks the session's actions against a simulated host, server and storage: logout, permissions,
 * profile, device record and version prompt. Most tests plant stored values or answers, run one
 * action, then read the shared contexts and the calls that the host received. Several actions
 * start work that they do not wait for, so `settle` has to run before its effects are read or the
 * next answer is changed.
 */
import { remote } from '../../dev/host/remoteControl';
import { nextTurn, settle } from '../../test/steps';
import { HurdleConfig } from '../config/families/HurdleConfig';
import { DeviceContext } from '../context/DeviceContext';
import { UserContext } from '../context/UserContext';
import { AlertDataProvider } from '../device/AlertDataProvider';
import type { AlertRecord } from '../device/AlertDataStore';
import {
  fetchRolePermissions,
  fetchUserInfo,
  showVersionAlert,
  updateDeviceInfo,
  zubLogout,
} from './SessionActions';
import { TimerDataProvider } from './TimerDataProvider';

const PERMISSIONS = 'apis/sarnet/v1/user/permissions';
const user = UserContext.getInstance();

// The user context is one shared instance, so a profile or list left by one test would otherwise
// decide the next.
beforeEach(() => {
  user.setUserInfo({});
  user.setRolePermissions([]);
});

test('a logout clears what is kept, then tells the host and ends the merchant session', async () => {
  const kept = [
    'SESSION_INFO_NEW',
    'TRELVIN_TOKEN',
    'DISCOVERY_SELECTED_FILTERS',
    'DISCOVERY_SELECTED_SECTORS',
  ];
  for (const key of kept) remote.store(key, '"x"');
  remote.store('AppPermissions', '["a"]');
  user.setUserInfo({ userId: 'AG1' });
  user.setBioMetricExpires(99);
  new TimerDataProvider().startTimer(1000);
  // The host may end the process as soon as it hears of the logout.
  const removed: unknown[] = [];
  let removedBeforeLogout = 0;
  // Each removal takes a turn to finish. A logout that did not wait for them would be counted with
  // fewer than four keys removed.
  remote.answerCall('ScopedAsyncStorage.removeItem', async (key) => {
    await nextTurn();
    removed.push(key);
  });
  remote.answerCall('Task.logoutTask', () => {
    removedBeforeLogout = removed.length;
  });

  await zubLogout(true);
  expect(removedBeforeLogout).toBe(kept.length);
  expect(remote.toasts()).toEqual(['Your session has expired. Login again to continue']);
  expect(remote.calls('ScopedAsyncStorage.removeItem').map(([key]) => key)).toEqual(kept);
  // The id is read from the user context after the stored data has gone, so the removal must leave
  // the profile there intact.
  expect(remote.calls('Task.logoutTask')).toEqual([['AG1']]);
  expect(remote.calls('LocationTracking.stopAgentLocationTracking')).toHaveLength(1);
  expect(user.getBioMetricExpires()).toBe(0);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  expect(remote.calls('SET_TOKEN.setToken')).toEqual([['']]);
  // The permissions outlast a logout: they are the fallback when the same agent signs in again and
  // the server does not answer. The owner's id stored beside them keeps them from others.
  expect(remote.stored('AppPermissions')).toBe('["a"]');
});

describe("the agent's permissions", () => {
  test('come from the server and serve the same agent again when it does not answer', async () => {
    const permissions = [{ permission: 'a' }, { permission: 'b' }];
    remote.answer(PERMISSIONS, { success: true, data: permissions });
    expect(await fetchRolePermissions()).toEqual({ success: true, permissions });
    expect(user.getRolePermissions()).toEqual(['a', 'b']);
    // The list is stored without being awaited; the failed fetch below can only fall back on it
    // once it is written.
    await settle();

    // Emptied so that the names found after the failure must have come from storage.
    user.setRolePermissions([]);
    remote.fail(PERMISSIONS, 503, 'DOWN');
    const failed = { success: false, error: expect.objectContaining({ statusCode: 503 }) };
    expect(await fetchRolePermissions()).toEqual(failed);
    expect(user.getRolePermissions()).toEqual(['a', 'b']);
    expect(remote.calls('Task.logoutTask')).toEqual([]);

    // The stored owner no longer matches the agent named by the host, so the list is passed over
    // and the fetch ends in a logout.
    remote.signIn('OTHER');
    user.setRolePermissions([]);
    expect(await fetchRolePermissions()).toEqual(failed);
    await settle();
    expect(user.getRolePermissions()).toEqual([]);
    // The id is empty because the logout takes it from the profile, which is blank here, and not
    // from the host.
    expect(remote.calls('Task.logoutTask')).toEqual([['']]);
  });

  test('are not those of another agent, even when their own could not be stored', async () => {
    remote.store('AppPermissions', '["old"]');
    remote.store('AppPermissionsAgent', '"OTHER"');
    remote.answer(PERMISSIONS, { success: true, data: [{ permission: 'own' }] });
    // Only the list fails to be written, while the new owner's id goes through. Had the old list
    // not been removed first, 'old' would now stand under this agent's name.
    remote.answerCall('ScopedAsyncStorage.setItem', async (key, text) => {
      if (key === 'AppPermissions') throw new Error('storage is full');
      remote.store(String(key), String(text));
    });
    await fetchRolePermissions();
    await settle();

    user.setRolePermissions([]);
    remote.fail(PERMISSIONS);
    await fetchRolePermissions();
    await settle();
    expect(user.getRolePermissions()).toEqual([]);
    // The owner matches by now but there is no list, which counts as having no permissions stored.
    expect(remote.calls('Task.logoutTask')).toHaveLength(1);
  });

  test('serve the agent of the last profile while the host names nobody', async () => {
    remote.store('AppPermissions', '["a"]');
    remote.store('AppPermissionsAgent', '"AG1"');
    user.setUserInfo({ userId: 'AG1' });
    // Without an answer from the host, the id comes from the profile: 'AG1' equals the stored
    // owner, so the list may serve.
    remote.answerCall('Task.getCurrentUser', () => Promise.reject(new Error('no answer')));
    remote.fail(PERMISSIONS);
    await fetchRolePermissions();
    await settle();
    expect(user.getRolePermissions()).toEqual(['a']);
    expect(remote.calls('Task.logoutTask')).toEqual([]);
  });

  test('may be an empty list that was stored', async () => {
    // An empty array is still a list. Testing its length instead would sign out an agent who
    // simply has no permissions.
    remote.store('AppPermissions', '[]');
    remote.fail(PERMISSIONS);
    await fetchRolePermissions();
    await settle();
    expect(remote.calls('Task.logoutTask')).toEqual([]);
  });

  test('stay as they were when the answer cannot be read', async () => {
    user.setRolePermissions(['a']);
    // A successful answer whose data is no list throws before anything is set. It takes neither
    // the stored list nor the way to a logout, which are kept for answers without success.
    remote.answer(PERMISSIONS, { success: true, data: { permission: 'b' } });
    expect(await fetchRolePermissions()).toMatchObject({ success: false });
    expect(user.getRolePermissions()).toEqual(['a']);
    expect(remote.calls('Task.logoutTask')).toEqual([]);
  });
});

describe("the agent's profile", () => {
  const profile = {
    userId: 'AG/1',
    attributes: { SHORT_NOTE: 'note', LAST_ACTIVE_DATE: 5, PASSCODE_BYPASS_ALLOWED: true },
  };

  test('is kept with its attributes lifted up', async () => {
    // The slash in the id is encoded, so that it stays one segment of the path.
    remote.answer('apis/sarnet/v1/user/AG%2F1/profile', { success: true, data: profile });
    // The lifted fields are added beside `attributes`, which stays as it came.
    const usersDetail = { ...profile, shortNote: 'note', lastActiveDate: 5, passcodeBypassAllowed: true };
    expect(await fetchUserInfo('AG/1')).toEqual({ success: true, usersDetail });
    expect(user.getUserInfo()).toEqual(usersDetail);
  });

  test('is left alone by a failed fetch', async () => {
    user.setUserInfo({ userId: 'AG1' });
    remote.fail('apis/sarnet/v1/user/AG1/profile', 500, 'X');
    expect(await fetchUserInfo('AG1')).toMatchObject({ success: false, error: { statusCode: 500 } });
    expect(user.getAgentId()).toBe('AG1');
  });

  test('comes by the agent id when the settings cannot be read', async () => {
    // Broken JSON makes reading the settings throw; that counts as the flag being off, so the path
    // with the agent's id is used.
    remote.store('hurdle_hurdle', '{');
    remote.answer('apis/sarnet/v1/user/AG1/profile', { success: true, data: profile });
    expect(await fetchUserInfo('AG1')).toMatchObject({ success: true });
  });

  test('comes from the guarded path when the settings say so', async () => {
    await HurdleConfig.clazz.getInstance().Config.setTo({ profileHurdleFeatureFlag: true });
    remote.answer('apis/sarnet/v1/user/selfProfile', { success: true, data: {} });
    expect(await fetchUserInfo('AG1')).toMatchObject({ success: true });
    // Counts requests to any path: the guarded one replaces the path by id and is not tried in
    // addition to it.
    expect(remote.requests()).toHaveLength(1);
  });
});

test('the device record is filled whole or not at all', async () => {
  // This is the last answer the record needs. The contexts gathered before it must not be set on
  // their own.
  remote.answerCall('DeviceInfo.getKestrumContext', () => Promise.reject(new Error('no answer')));
  await updateDeviceInfo();
  expect(DeviceContext.getInstance().getDeviceInfo()).toEqual({});
  remote.answerCall('DeviceInfo.getKestrumContext', async () => '{"device":{}}');
  await updateDeviceInfo();
  const record = DeviceContext.getInstance().getDeviceInfo();
  expect(record).toMatchObject({ deviceId: expect.any(String), deviceContext: '{"device":{}}' });
  // The agent's id is taken out of the contexts before they are stored, so the device record does
  // not carry it.
  expect(Object.keys(record)).not.toContain('agentId');
});

describe('the version prompt', () => {
  let alert: AlertRecord;
  beforeEach(() => {
    alert = {};
    // Takes the overlay's place: `alert` holds what would be on display. The setter has to accept
    // a new record as well as a function of the old one.
    new AlertDataProvider().initializeSetter((next) => {
      alert = typeof next === 'function' ? next(alert) : next;
    });
  });

  test('recommends an update that can be put off', async () => {
    showVersionAlert({ updateStatus: 'UPDATE_RECOMMENDED', updateLink: 'https://zorvane.example/app' });
    // The secondary button opens the link and leaves the prompt standing; only the primary one,
    // which cancels, closes it.
    alert.onSecondaryBtnClick?.();
    await settle();
    expect(remote.openedUrls()).toEqual(['https://zorvane.example/app']);
    expect(alert.show).toBe(true);
    alert.onPrimaryBtnClick?.();
    expect(alert.show).toBe(false);
  });

  test('waits for one answer, however often the agent comes back meanwhile', () => {
    const recommend = () => showVersionAlert({ updateStatus: 'UPDATE_RECOMMENDED', updateLink: null });
    // Another alert is open first, so the version prompt has to wait behind it. The repeated calls
    // must find it there too: with a second one waiting, the single press below would not leave
    // the screen empty.
    new AlertDataProvider().showAlert({ show: true, heading: 'Other' });
    recommend();
    recommend();
    new AlertDataProvider().closeAlert();
    recommend();
    alert.onPrimaryBtnClick?.();
    expect(alert.show).toBe(false);
    // Once answered, the prompt is no longer open, so the next return to the app may ask again.
    recommend();
    expect(alert.show).toBe(true);
  });

  test('applies a pending bundle', () => {
    showVersionAlert({ updateStatus: 'BUNDLE_UPDATE', updateLink: null });
    alert.onPrimaryBtnClick?.();
    expect(remote.calls('InAppConfigBridge.updateBundle')).toHaveLength(1);
  });

  test('shows nothing while there is no update', () => {
    showVersionAlert(undefined);
    showVersionAlert({ updateStatus: 'NO_UPDATE', updateLink: null });
    expect(alert).toEqual({});
    // Only the second call is counted: without a record the function returns before it posts,
    // while 'NO_UPDATE' is posted and then matches no case.
    expect(remote.events('SHOW_VERSION_ALERT')).toHaveLength(1);
  });
});
