/*
 * Loads the app's entry point, then calls the global error handler directly to check that it
 * reports the error and doesn't throw.
 */
import { AppRegistry } from 'react-native';
import { remote } from '../../dev/host/remoteControl';

it('registers the app, and reports an error that nobody caught instead of ending', () => {
  require('../../index.js');
  expect(AppRegistry.getAppKeys()).toContain('zub');
  const error = new Error('in a timer');
  expect(() => ErrorUtils.getGlobalHandler()(error, true)).not.toThrow();
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([
    ['_ZUB_GLOBAL', { name: 'Error', message: 'in a timer', stack: error.stack }],
  ]);
});
