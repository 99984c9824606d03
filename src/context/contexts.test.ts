import { remote } from '../../dev/host/remoteControl';
import { AppContexts } from './AppContexts';
import { AppServerTime } from './AppServerTime';
import { UserContext } from './UserContext';

test('the agent has an empty id until a profile with one is known', () => {
  const user = UserContext.getInstance();
  expect(user.getAgentId()).toBe('');
  user.setUserInfo({ name: 'Asha' });
  expect(user.getAgentId()).toBe('');
  user.setUserInfo({ userId: 'AG1' });
  expect(user.getAgentId()).toBe('AG1');
});

test("the app's clock follows the server's and keeps the last offset when there is no answer", async () => {
  const offset = () => Math.round((AppServerTime.getAppDate().getTime() - Date.now()) / 1000);
  remote.answerCall('ServerTimeModule.getServerTime', async () => Date.now() + 5000);
  expect(offset()).toBeCloseTo(0);
  await AppServerTime.syncServerDateToAppDate();
  expect(offset()).toBe(5);
  for (const answer of [() => Promise.reject(new Error('no answer')), async () => null]) {
    remote.answerCall('ServerTimeModule.getServerTime', answer);
    await AppServerTime.syncServerDateToAppDate();
    expect(offset()).toBe(5);
  }
});

test('the context record names device, agent and bundle, or there is none', async () => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1' });
  const record = await AppContexts.getContexts();
  expect(Object.keys(record)).toEqual([
    'deviceId',
    'fingerprint',
    'deviceName',
    'brand',
    'model',
    'OSName',
    'osVersionCode',
    'osVersionName',
    'manufacturerName',
    'deviceLanguage',
    'networkCarrier',
    'agentId',
    'bundleVersion',
  ]);
  expect(record.agentId).toBe('AG1');

  remote.answerCall('DeviceInfo.getCarrier', () => Promise.reject(new Error('no SIM')));
  await expect(AppContexts.getContexts()).rejects.toThrow('no SIM');
});
