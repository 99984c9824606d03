import { act, renderHook, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { press, settle, topRoute, topRouteName } from '../../../../test/steps';
import { useAppStateListener } from '../../../components/hooks/useAppStateListener';
import { RnAppPrefsConfig } from '../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { TrelvinConfig } from '../../../config/families/TrelvinConfig';
import { UserContext } from '../../../context/UserContext';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import { DashboardContainerProviderImpl } from './DashboardContainerProviderImpl';

const FOREGROUND = 'android.permission.ACCESS_FINE_LOCATION';
const BACKGROUND = 'android.permission.ACCESS_BACKGROUND_LOCATION';
const CONSENT = 'LOCATION_TRACTING_CONSENT';
const TRACKED = 'agent_act_tracker_access';

const makeView = () => ({
  dispatch: AppStore.dispatch,
  setShowLocationTrackingConsent: jest.fn(),
  setShowDrawer: jest.fn(),
  setDrawerMenuItems: jest.fn(),
  setShowReferralCode: jest.fn(),
  setReferralCodeShareText: jest.fn(),
  setShowPNWidget: jest.fn(),
});

let view: ReturnType<typeof makeView>;
let provider: DashboardContainerProviderImpl;

beforeEach(async () => {
  UserContext.getInstance().setRolePermissions([TRACKED]);
  UserContext.getInstance().setIsFirstTimeLogin(false);
  view = makeView();
  provider = new DashboardContainerProviderImpl(view, new ScreenLife());
});

const sync = async () => {
  provider.doStateSync();
  await settle();
};
const asked = () => remote.calls('PermissionManager.requestPermission').map(([permission]) => permission);
const trackingStarts = () => remote.calls('LocationTracking.startAgentLocationTracking').length;
const eventNames = () => remote.events().map(({ name }) => name);

describe('live tracking', () => {
  test('asks for consent once the permission is there, and starts with it', async () => {
    await sync();
    expect(asked()).toEqual([]);
    expect(view.setShowLocationTrackingConsent.mock.calls).toEqual([[true]]);
    expect(trackingStarts()).toBe(0);

    provider.onAcceptAndProceed();
    await settle();
    expect(view.setShowLocationTrackingConsent).toHaveBeenLastCalledWith(false);
    expect(remote.stored(CONSENT)).toBe('"true"');
    expect(eventNames()).toContain('LOCATION_TRACKING_CONSENT');
    expect(trackingStarts()).toBe(1);
  });

  test('starts by itself where consent was given before', async () => {
    remote.store(CONSENT, '"true"');
    remote.setPermission(BACKGROUND, false, true);
    await sync();
    expect(asked()).toEqual([BACKGROUND]);
    expect(trackingStarts()).toBe(1);
    expect(view.setShowLocationTrackingConsent).not.toHaveBeenCalledWith(true);
    expect(eventNames()).not.toContain('LOCATION_TRACKING_CONSENT');
  });

  test.each([
    ['gave', () => provider.onAcceptAndProceed()],
    ['found on the phone', () => remote.store(CONSENT, '"true"')],
  ])('the consent that one agent %s is not the next one’s', async (_how, consent) => {
    UserContext.getInstance().setUserInfo({ userId: 'AG1' });
    consent();
    await settle();
    await sync();
    expect(view.setShowLocationTrackingConsent).not.toHaveBeenCalledWith(true);
    const starts = trackingStarts();

    UserContext.getInstance().setUserInfo({ userId: 'AG2' });
    await sync();
    expect(view.setShowLocationTrackingConsent).toHaveBeenLastCalledWith(true);
    expect(trackingStarts()).toBe(starts);

    provider.onAcceptAndProceed();
    await settle();
    await sync();
    expect(trackingStarts()).toBe(starts + 2);
  });

  test('the consent sheet stays until the background permission is given', async () => {
    remote.setPermission(BACKGROUND, false, false);
    provider.onAcceptAndProceed();
    await settle();
    expect(view.setShowLocationTrackingConsent).not.toHaveBeenCalled();
    expect(remote.stored(CONSENT)).toBeNull();
    expect(trackingStarts()).toBe(0);
  });

  test('a refused permission is asked for again only when the agent has been away', async () => {
    remote.setPermission(FOREGROUND, false, false);
    renderHook(() => useAppStateListener({ onForeground: provider.doStateSync }));
    await sync();
    expect(asked()).toEqual([FOREGROUND]);
    await act(async () => remote.leaveAndReturn());
    expect(asked()).toEqual([FOREGROUND, FOREGROUND]);
  });

  test('the return that follows the answer of the permission dialog does not ask again', async () => {
    remote.answerCall('PermissionManager.checkPermission', async () => false);
    remote.answerCall('PermissionManager.requestPermission', async () => {
      remote.setAppState('background');
      return false;
    });
    renderHook(() => useAppStateListener({ onForeground: provider.doStateSync }));
    await sync();
    await act(async () => remote.setAppState('active'));
    expect(asked()).toEqual([FOREGROUND]);
  });

  test('nor does the return from the offer to switch positioning on', async () => {
    remote.answerCall('PermissionManager.checkPermission', async () => false);
    remote.answerCall('PermissionManager.requestPermission', () => Promise.reject(new Error('GPS_DISABLED')));
    let refuse = (_error: { code: number }) => {};
    remote.answerCall('Geolocation.getCurrentPosition', (_options, _success, error) => {
      refuse = error as typeof refuse;
    });
    renderHook(() => useAppStateListener({ onForeground: provider.doStateSync }));
    await sync();
    await act(async () => remote.leaveAndReturn());
    expect(asked()).toEqual([FOREGROUND]);

    await act(async () => refuse({ code: 5 }));
    await act(async () => remote.leaveAndReturn());
    expect(asked()).toEqual([FOREGROUND, FOREGROUND]);
  });

  test('ends for agents who are not to be tracked', async () => {
    UserContext.getInstance().setRolePermissions([]);
    await sync();
    expect(remote.calls('LocationTracking.stopAgentLocationTracking')).toHaveLength(1);
    expect(view.setShowLocationTrackingConsent).not.toHaveBeenCalled();
  });
});

test('a step of the sync that fails stops none of the others', async () => {
  remote.answerCall('PermissionManager.checkPermission', () => Promise.reject(new Error('host')));
  await sync();
  expect(remote.calls('ServerTimeModule.getServerTime')).toHaveLength(1);
  expect(eventNames()).toContain('SHOW_VERSION_ALERT');
});

test('the biometric prompt spares an agent who has just signed in, and all where it is off', async () => {
  UserContext.getInstance().setBioMetricExpires(0);
  remote.store('appPrefs_appPrefs', '{"isBioMetricEnabled":false}');
  await sync();
  expect(remote.calls('Biometric.authenticate')).toHaveLength(0);
  remote.store('appPrefs_appPrefs', '{"isBioMetricEnabled":true}');
  UserContext.getInstance().setBioMetricExpires(0);
  UserContext.getInstance().setIsFirstTimeLogin(true);
  await sync();
  expect(remote.calls('Biometric.authenticate')).toHaveLength(0);

  UserContext.getInstance().setIsFirstTimeLogin(false);
  await sync();
  await sync();
  expect(remote.calls('Biometric.authenticate')).toHaveLength(1);
});

test.each([
  ['not tracked', [], undefined, {}, 1],
  ['tracked without consent', [TRACKED], undefined, {}, 0],
  ['tracked with consent', [TRACKED], '"true"', {}, 1],
  [
    'with the course listing',
    [],
    undefined,
    { trelvinCourseListing: { trelvinCourseListingFeatureFlag: true } },
    0,
  ],
  ['with the pop-up switched off', [], undefined, { trelvinMandatePopup: { killSwitchPopup: true } }, 0],
])('mandatory courses of an agent %s', async (_case, permissions, consent, config, checks) => {
  UserContext.getInstance().setRolePermissions(permissions);
  if (consent) {
    remote.store(CONSENT, consent);
  }
  TrelvinConfig.trelvinConfigCache = config;
  await provider.checkTrelvinMandate();
  expect(remote.calls('Trelvin.getTrainingStatus')).toHaveLength(checks);
});

describe('a tile', () => {
  const setLoading = jest.fn();
  const pressTile = (item: object) =>
    act(async () => provider.handleWidgetItemAction({ ...item }, setLoading));
  const isAsked = () => screen.queryByText('Leave?') !== null;
  const question = { title: 'Leave?', message: 'Really', primary: 'Yes', primaryEventType: 'LEFT' };

  beforeEach(async () => {
    TrelvinConfig.trelvinConfigCache = undefined;
    await renderScreen({ route: 'ZubDashboard', screen: () => null });
  });

  test('opens its screen and posts its event', async () => {
    await pressTile({ actionType: 'SCREEN_NAV', routeName: 'TaskSearch', params: { a: 1 }, eventType: 'E' });
    expect(topRoute()).toEqual({ name: 'TaskSearch', params: { a: 1 } });
    expect(eventNames()).toContain('E');
  });

  test('opens its address outside, after a question where it has one', async () => {
    await pressTile({ actionType: 'DEEP_LINK', url: 'https://a.example' });
    expect(remote.openedUrls()).toEqual(['https://a.example']);

    await pressTile({ actionType: 'DEEP_LINK', url: 'https://b.example', alert: question });
    expect(remote.openedUrls()).toEqual(['https://a.example']);
    screen.getByText('Really');
    await press('Yes');
    expect(isAsked()).toBe(false);
    expect(remote.openedUrls()).toEqual(['https://a.example', 'https://b.example']);
    expect(eventNames()).toContain('LEFT');

    await pressTile({
      actionType: 'DEEP_LINK',
      url: 'https://c.example',
      alert: { ...question, secondary: 'No' },
    });
    await press('No');
    expect(isAsked()).toBe(false);
    expect(remote.openedUrls()).toHaveLength(2);
  });

  test('for gate meetings lets only a lead choose; others scan at once', async () => {
    await pressTile({ actionType: 'GATE_MEETING' });
    expect(topRouteName()).toBe('ScanContainer');
    expect(AppStore.getState().modal.openFetchingLocationText).toBe(false);

    UserContext.getInstance().setRolePermissions(['start_gate_meeting_access']);
    await pressTile({ actionType: 'GATE_MEETING' });
    expect(topRouteName()).toBe('GateMeetingModal');
  });

  test('for courses opens the listing where there is one, else the course app after its question', async () => {
    await pressTile({ actionType: 'OPEN_TRELVIN', alert: question });
    expect(remote.calls('Trelvin.openTrelvin')).toHaveLength(0);
    await press('Yes');
    expect(remote.calls('Trelvin.openTrelvin')).toHaveLength(1);
    expect(setLoading.mock.calls).toEqual([[true], [false]]);

    TrelvinConfig.trelvinConfigCache = { trelvinCourseListing: { trelvinCourseListingFeatureFlag: true } };
    await pressTile({ actionType: 'OPEN_TRELVIN', alert: question });
    expect(topRoute()).toEqual({ name: 'TrelvinCourseListingModal', params: { showPopupIfOptional: false } });
    expect(isAsked()).toBe(false);
  });
});

describe('the remote settings of the home screen', () => {
  const items = [{ title: 'Help', route: 'HelpOptions' }];

  test('are followed until the end', async () => {
    await provider.fetchRnAppPrefs();
    expect(view.setShowDrawer).toHaveBeenLastCalledWith(true);
    expect(view.setDrawerMenuItems).toHaveBeenLastCalledWith([]);
    expect(view.setShowPNWidget).toHaveBeenLastCalledWith(true);

    const deliver = (prefs: object) =>
      RnAppPrefsConfig.clazz.getInstance().getConfigObservable().setTo(prefs);
    await deliver({ killSwitchPNInbox: true, hamburgerMenuItems: items, referralCodeShareText: 'Join' });
    expect(view.setShowDrawer).toHaveBeenLastCalledWith(false);
    expect(view.setDrawerMenuItems).toHaveBeenLastCalledWith(items);
    expect(view.setShowPNWidget).toHaveBeenLastCalledWith(false);

    provider.finish();
    await deliver({ killSwitchPNInbox: false });
    expect(view.setShowPNWidget).toHaveBeenLastCalledWith(false);
  });

  test('are not followed by a dashboard that is gone before they have been read', async () => {
    const reading = provider.fetchRnAppPrefs();
    provider.finish();
    await reading;
    expect(view.setShowDrawer).not.toHaveBeenCalled();
  });

  test.each([
    [false, items, true],
    [true, [], true],
    [true, items, false],
  ])('drawer %s with %j: help in the header %s', (showDrawer, drawerMenuItems, expected) => {
    expect(provider.shouldShowHelpInHeader({ showDrawer, drawerMenuItems })).toBe(expected);
  });
});
