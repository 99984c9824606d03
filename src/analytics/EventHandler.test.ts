import { remote } from '../../dev/host/remoteControl';
import { AppInfo } from '../host/AppInfo';
import { EventHandler } from './EventHandler';

test('the host learns the type of every field', async () => {
  await EventHandler.registerEventFields();
  const [types] = remote.calls('AnalyticsManager.registerFieldMap')[0] ?? [];
  expect(types).toMatchObject({ MID: 'string', statusCode: 'number', bulk: 'boolean' });
});

test('a refused field table closes a test build, after saying why', async () => {
  expect(AppInfo.ENV).not.toBe('production');
  remote.answerCall('AnalyticsManager.registerFieldMap', async () => {
    throw new Error('bad type');
  });
  await EventHandler.registerEventFields();
  expect(remote.toasts()).toEqual(['registerFieldMapError  bad type']);
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([
    ['_PostEvent_registerEventFields', expect.objectContaining({ message: 'bad type' })],
  ]);
  expect(remote.timesClosed()).toBe(1);
});
