/*
 * Checks how `registerEventFields` hands the field types to the host, and what follows when the
 * host refuses them.
 */
import { putModule } from '../../dev/host/installHost';
import { remote } from '../../dev/host/remoteControl';
import { EventHandler } from './EventHandler';

test('the host learns the type of every field', async () => {
  await EventHandler.registerEventFields();
  const [types] = remote.calls('AnalyticsManager.registerFieldMap')[0] ?? [];
  expect(types).toMatchObject({ MID: 'string', statusCode: 'number', bulk: 'boolean' });
});

test.each([
  ['closes a test build, after saying why', 'stage', ['registerFieldMapError  bad type'], 1],
  ['does not close the app of the agents', 'production', [], 0],
] as const)('a refused field table %s', async (_case, env, toasts, closed) => {
  // The environment is what decides between a toast with closing and a quiet log.
  putModule('AppInfo', { ENV: env });
  remote.answerCall('AnalyticsManager.registerFieldMap', async () => {
    throw new Error('bad type');
  });
  await EventHandler.registerEventFields();
  expect(remote.toasts()).toEqual(toasts);
  // Both environments must report the refusal once; only the toast and the closing differ between
  // the rows.
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([
    ['_PostEvent_registerEventFields', expect.objectContaining({ message: 'bad type' })],
  ]);
  expect(remote.timesClosed()).toBe(closed);
});
