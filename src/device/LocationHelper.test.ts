/*
 * Drives LocationHelper against a scripted host: a test sets what the host will answer, asks for a
 * location and checks what the caller, the events, the toasts or the stored app location received.
 * The alert setter registered before each test writes into `dialog`, which the tests read as the
 * screen and whose button handlers they call as presses. Tests outside the last group keep the
 * retry dialog off, so failures reach the callback directly.
 */
import { remote } from '../../dev/host/remoteControl';
import { settle } from '../../test/steps';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { AppContext } from '../context/AppContext';
import type { Position } from '../host/Geolocation';
import { startSession } from '../session/startSession';
import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';
import { LocationErrorProviderImpl } from './LocationErrorProviderImpl';
import { LocationHelper } from './LocationHelper';

const GENERIC_TEXT = 'Something went wrong. Please try again';
/**
 * Shares its store with the instance inside LocationErrorProviderImpl, so showing or closing an
 * alert here acts like another part of the app using the same dialog.
 */
const alerts = new AlertDataProvider();
let dialog: AlertRecord;

/**
 * Replaces the whole settings with this one section; whatever the section lacks or holds as null,
 * readSection takes from the built-in one.
 */
const setRetryConfig = (locationRetryConfig: object) =>
  RnAppPrefsConfig.clazz.getInstance().getConfigObservable().setTo({ locationRetryConfig });
const locate = async (withDialog = false) => {
  const callback = jest.fn();
  // This resolves once the permission is answered, while the fix may still be under way, so the
  // wait that follows is needed before the callback can be checked.
  await LocationHelper.enableLocation(callback, withDialog);
  await settle();
  return callback;
};
const names = () => remote.events().map(({ name }) => name);

beforeEach(() => {
  dialog = {};
  alerts.initializeSetter((next) => {
    // The update must be applied before the setter returns, because getVisibleAlert reads the
    // current alert out of the update it passes.
    dialog = typeof next === 'function' ? next(dialog) : next;
  });
  remote.moveTo(12.9, 77.6, 20);
});

test('a fix becomes the app location', async () => {
  expect(await locate()).toHaveBeenCalledWith({ lat: 12.9, lon: 77.6 }, null);
  expect(AppContext.getInstance().getCurrentLocation()).toEqual({ lat: 12.9, lon: 77.6 });
  expect(names()).toEqual(expect.arrayContaining(['RETRY_RESOLVED', 'LOCATION_RESOLVED']));
  // An older position could place the agent at a shop that they have left.
  expect(remote.calls('Geolocation.getCurrentPosition').map(([options]) => options)).toEqual([
    { enableHighAccuracy: true, timeout: 15000, maximumAge: 0 },
  ]);
});

test('by default an imprecise fix is used at once', async () => {
  remote.moveTo(12.9, 77.6, 150);
  expect(await locate()).toHaveBeenCalledWith({ lat: 12.9, lon: 77.6 }, null);
  expect(names()).toContain('LOCATION_RETRY_LIMIT_BREACHED');
  expect(remote.toasts()).toEqual([]);
});

test.each([
  [6, 'LOCATION_MOCK_LOCATION_DETECTED'],
  [-1, 'LOCATION_INTERNAL_ERROR'],
  [9, 'LOCATION_DEFAULT_ERROR'],
])('host error %i fails as %s and leaves no location', async (hostCode, code) => {
  remote.failPosition(hostCode);
  const error = expect.objectContaining({ errorData: { code }, errorMsg: GENERIC_TEXT });
  expect(await locate()).toHaveBeenCalledWith(null, error);
  expect(AppContext.getInstance().getCurrentLocation()).toEqual({});
});

test('a refused permission fails without an error record', async () => {
  remote.answerCall('PermissionManager.requestPermission', async () => false);
  expect(await locate()).toHaveBeenCalledWith(null, null);
});

test('with the location setting off the host is asked once, so that it offers to switch it on', async () => {
  remote.answerCall('PermissionManager.requestPermission', () => Promise.reject(new Error('GPS_DISABLED')));
  expect(await locate()).toHaveBeenCalledTimes(1);
  expect(remote.calls('Geolocation.getCurrentPosition')).toHaveLength(1);
  expect(remote.events('LOCATION_PERMISSION_ERROR')[0]?.data).toMatchObject({
    success: false,
    message: 'GPS_DISABLED',
  });
});

test('settings without a section on retries do not make every fix fail', async () => {
  await RnAppPrefsConfig.clazz.getInstance().getConfigObservable().setTo({ showHamburgerMenu: true });
  expect(await locate()).toHaveBeenCalledWith({ lat: 12.9, lon: 77.6 }, null);
});

test('an imprecise fix is retried with growing pauses, and the caller is told when it may not be used', async () => {
  // The section names no delay and no threshold, so the built-in values set the pauses and make an
  // accuracy of 100 too imprecise.
  await setRetryConfig({ retryLimit: 3, retryMessage: 'Retrying', proceedOnLimitBreach: false });
  remote.moveTo(12.9, 77.6, 100);
  const fixes = () => remote.calls('Geolocation.getCurrentPosition').length;
  jest.useFakeTimers();
  const callback = jest.fn();
  await LocationHelper.enableLocation(callback, false);
  // Runs the pending promises up to the first fix without moving the clock, so the pauses below
  // count from it.
  await jest.advanceTimersByTimeAsync(0);
  // Each two rows stop one millisecond short of a retry and then reach it: 299 + 1 = 300, 599 + 1
  // = 600, 899 + 1 = 900. With a limit of 3 that makes four fixes, the first one included.
  for (const [pause, count] of [
    [299, 1],
    [1, 2],
    [599, 2],
    [1, 3],
    [899, 3],
    [1, 4],
  ] as const) {
    await jest.advanceTimersByTimeAsync(pause);
    expect(fixes()).toBe(count);
  }
  jest.useRealTimers();
  expect(remote.toasts()).toEqual(['Retrying', 'Error while capturing location, please retry again']);
  expect(callback.mock.calls).toEqual([[null, expect.objectContaining({ errorMsg: GENERIC_TEXT })]]);
});

test('a retry that finds no position at all ends the waiting', async () => {
  await setRetryConfig({ retryLimit: 3, retryDelay: 1, accuracyThresold: 100 });
  remote.moveTo(12.9, 77.6, 150);
  const result = new Promise((resolve) => {
    void LocationHelper.enableLocation((...args) => resolve(args), false);
  });
  await settle();
  // Set only after the first fix has had time to arrive, so that a retry meets the timeout: 150 >=
  // 100 counts as imprecise and asks for another fix.
  remote.failPosition(3);
  expect(await result).toEqual([null, expect.objectContaining({ errorData: { code: 'LOCATION_TIMEOUT' } })]);
});

test('settings that cannot be read leave the built-in ones', async () => {
  remote.store('RnAppPrefs_RnAppPrefs', '{');
  expect(await locate()).toHaveBeenCalledWith({ lat: 12.9, lon: 77.6 }, null);
});

// In the null case Number(null) would give a threshold of 0, so 150 >= 0 would count as imprecise,
// and a null proceedOnLimitBreach would then refuse the position. Dropping nulls before the merge
// prevents both; a retryLimit of 0 is not null and stays.
test.each([{}, { retryLimit: 0 }, { accuracyThresold: null, proceedOnLimitBreach: null }])(
  'a section that arrives as %j refuses no position that the built-in one takes',
  async (section) => {
    await setRetryConfig(section);
    remote.moveTo(12.9, 77.6, 150);
    expect(await locate()).toHaveBeenCalledWith({ lat: 12.9, lon: 77.6 }, null);
  },
);

describe('the retry dialog', () => {
  beforeEach(() => remote.failPosition(3));

  const press = async (button: 'onPrimaryBtnClick' | 'onSecondaryBtnClick') => {
    dialog[button]?.();
    await settle();
  };

  test('serves every waiting caller with the fix of one retry', async () => {
    const first = await locate(true);
    const second = await locate(true);
    expect(dialog).toMatchObject({ show: true, heading: 'Location Error', showSecondaryBtn: false });
    expect([first, second].flatMap(({ mock }) => mock.calls)).toEqual([]);

    remote.failPosition(null);
    await press('onPrimaryBtnClick');
    expect(first.mock.calls).toEqual([[{ lat: 12.9, lon: 77.6 }, null]]);
    expect(second.mock.calls).toEqual(first.mock.calls);
    expect(dialog.show).toBe(false);

    remote.failPosition(3);
    const third = await locate(true);
    remote.failPosition(null);
    await press('onPrimaryBtnClick');
    // The queue is emptied before its callers are served, so the third caller's retry does not
    // call the first two again.
    expect([first, second, third].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  });

  test('opens again for the next failure after someone else closed it', async () => {
    const first = await locate(true);
    // Closes the dialog without telling the provider, so the first caller stays in its queue and
    // is served by the retry that the second one's dialog offers.
    alerts.closeAlert();
    const second = await locate(true);
    expect(dialog).toMatchObject({ show: true, heading: 'Location Error' });

    remote.failPosition(null);
    await press('onPrimaryBtnClick');
    expect(first).toHaveBeenCalledTimes(1);
    expect(second).toHaveBeenCalledTimes(1);
  });

  test("goes on with no press of the agent before, who would check in under the next one's name", async () => {
    const last = await locate(true);
    // enableLocation took its session watch before this change, so the first caller's callback is
    // held back even if a fix still reaches its queue entry.
    startSession('AG2');
    const next = await locate(true);
    remote.failPosition(null);
    await press('onPrimaryBtnClick');
    expect([last, next].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  test('leaves an alert alone that has taken its place during a retry', async () => {
    const callback = await locate(true);
    remote.failPosition(null);
    dialog.onPrimaryBtnClick?.();
    alerts.closeAlert();
    alerts.showAlert({ show: true, heading: 'Other' });
    const later = jest.fn();
    void LocationHelper.handleLocationError(jest.fn(), null, later);
    await settle();
    expect(callback).toHaveBeenCalledTimes(1);
    expect(later).toHaveBeenCalledTimes(1);
    expect(dialog).toEqual({ show: true, heading: 'Other' });
    // Nobody waits any more, so the dialog does not come up behind the other alert.
    alerts.closeAlert();
    expect(dialog.show).toBe(false);
  });

  test('closes even when a caller breaks on its position', () => {
    const position = { coords: { latitude: 1, longitude: 2 } } as Position;
    // Answers inside the press, so the caller's exception comes straight out of the button
    // handler, where the test can catch it.
    const provider = new LocationErrorProviderImpl((success) => success(position), 4);
    const broken = () => {
      throw new Error('broken');
    };
    provider.waitForRetry(broken, jest.fn());
    expect(() => dialog.onPrimaryBtnClick?.()).toThrow('broken');
    expect(dialog.show).toBe(false);
  });

  test('offers Cancel after the configured retries, and then fails every waiting caller', async () => {
    const timeout = LocationHelper.getLocationErrorObj({ code: 3 });
    const provider = new LocationErrorProviderImpl((_success, failure) => failure(timeout), 2);
    const failure = jest.fn();
    provider.waitForRetry(jest.fn(), failure);
    provider.waitForRetry(jest.fn(), failure);

    // After one press 1 >= 2 is false and Cancel stays hidden; the second press makes it 2 >= 2.
    await press('onPrimaryBtnClick');
    expect(dialog).toMatchObject({ showLoader: false, showSecondaryBtn: false });
    await press('onPrimaryBtnClick');
    expect(dialog).toMatchObject({ showLoader: false, showSecondaryBtn: true });
    await press('onSecondaryBtnClick');
    expect(failure.mock.calls).toEqual([[timeout], [timeout]]);
    expect(dialog.show).toBe(false);
  });
});
