import { remote } from '../../../dev/host/remoteControl';
import { settle } from '../../../test/steps';
import { HurdleConfig } from '../families/HurdleConfig';
import { registerVersionPrompt } from '../families/rnAppPrefs/versionPrompt';
import { TrelvinConfig } from '../families/TrelvinConfig';
import { initVelistoConfig } from './initVelistoConfig';

const FAMILY_KEYS = [
  'NavConfig',
  'appPrefs',
  'MerchantOnboardingConfig',
  'tonquil',
  'TasksConfig',
  'RnAppPrefs',
  'InventoryDashboardConfig',
  'Trelvin',
  'StoreImageConfig',
  'StoreImageCategory',
  'StoreServiceConfig',
  'ServiceConfig',
  'PosConfig',
  'HelpDesk',
  'StoreConfig',
  'User',
  'SmartDevicesJourneyConfig',
  'StoreOrderconfig',
  'storeQrConfig',
  'hurdle',
  'turnmossFormsConfig',
  'AgentOnboardingLeadGenConfig',
  'leadManagementConfig',
  'errorConstants',
  'appConfig',
];

const deliver = async (key: string, value: unknown) => {
  remote.deliverConfig(key, value);
  await settle();
};

beforeEach(async () => {
  HurdleConfig.hurdleConfigCache = undefined;
  TrelvinConfig.trelvinConfigCache = undefined;
  await initVelistoConfig();
});

test('each sync asks for all families in order; one listener serves them all', async () => {
  await initVelistoConfig();
  const requests = remote.calls('VelistoConfigSync.syncConfig');
  expect(requests).toHaveLength(2);
  expect(requests[1]).toEqual([FAMILY_KEYS, expect.objectContaining({ OSName: expect.any(String) }), true]);

  await deliver('NavConfig', {});
  expect(remote.calls('ScopedAsyncStorage.setItem')).toEqual([['NavConfig_NavConfig', '{}', '@global']]);
});

test('without the facts of the phone no request leaves, and the caller hears nothing', async () => {
  remote.answerCall('DeviceInfo.getCarrier', async () => {
    throw new Error('no SIM');
  });
  await initVelistoConfig();
  expect(remote.calls('VelistoConfigSync.syncConfig')).toHaveLength(1);
});

test.each([
  ['NavConfig', 'null', null],
  ['NavConfig', 'false', 'false'],
  ['NavConfig', '{"a":', null],
  ['Trelvin', 'false', null],
  ['hurdle', '0', null],
  ['errorConstants', '""', null],
  ['appConfig', 'false', null],
  ['appConfig', '{}', '{}'],
  ['StoreOrderConfig', '{}', null],
  ['LeadManagementConfig', '{}', null],
])('%s delivered as %s leaves %j in the storage', async (key, rawConfig, stored) => {
  remote.emit('VELISTO_SYNC', { key, rawConfig });
  await settle();
  expect(remote.stored(`${key}_${key}`)).toBe(stored);
});

test('an event without a body or text is dropped', async () => {
  remote.emit('VELISTO_SYNC');
  remote.emit('VELISTO_SYNC', { key: 'NavConfig' });
  await settle();
  expect(remote.stored('NavConfig_NavConfig')).toBeNull();
});

test('the version prompt comes before the value is stored, and again for an equal value', async () => {
  const storedAtPrompt: unknown[] = [];
  registerVersionPrompt((versionData) => {
    storedAtPrompt.push([versionData, remote.stored('RnAppPrefs_RnAppPrefs')]);
  });
  const value = { versionData: { updateStatus: 'UPDATE_REQUIRED' } };
  await deliver('RnAppPrefs', value);
  await deliver('RnAppPrefs', value);
  await deliver('RnAppPrefs', {});
  await deliver('RnAppPrefs', null);
  expect(storedAtPrompt).toEqual([
    [value.versionData, null],
    [value.versionData, JSON.stringify(value)],
  ]);
  expect(remote.stored('RnAppPrefs_RnAppPrefs')).toBe('{}');
});

test.each([
  ['hurdle', HurdleConfig],
  ['Trelvin', TrelvinConfig],
])('a value of %s is in force at once, even when it cannot be stored', async (key, { clazz }) => {
  const value = { isNew: true };
  expect(await clazz.getInstance().getConfig()).not.toEqual(value);
  remote.answerCall('ScopedAsyncStorage.setItem', async () => {
    throw new Error('storage is full');
  });
  remote.deliverConfig(key, value);
  expect(await clazz.getInstance().getConfig()).toEqual(value);
});
