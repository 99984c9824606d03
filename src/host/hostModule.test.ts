/*
 * Checks how bindings behave when a module is missing, publishes its constants in different ways
 * or shares its name with one of the toolkit's. The tests swap entries of `NativeModules` after
 * the import, which works because bindings look modules up at each use.
 */
import { NativeModules } from 'react-native';
import { AppInfo } from './AppInfo';
import { DeviceInfo } from './DeviceInfo';
import { Trelvin } from './Trelvin';

test('a host without a module still lets the app load and says what is missing when it is called', () => {
  const modules: Record<string, unknown> = NativeModules;
  modules.Trelvin = undefined;
  modules.AppInfo = undefined;
  expect(() => Trelvin.openTrelvin()).toThrow('The host app has no Trelvin.openTrelvin');
  expect(AppInfo.ENV).toBe('production');
});

test('constants are found whichever way a module publishes them', () => {
  const modules: Record<string, unknown> = NativeModules;
  modules.AppInfo = { ENV: 'stage' };
  expect(AppInfo.ENV).toBe('stage');
  // `APP_VERSION` comes from `getConstants`, while `BUNDLE_CONFIG_NAME` is in neither place and
  // falls back to the binding's own value.
  modules.AppInfo = { getConstants: () => ({ ENV: 'stage', APP_VERSION: '3.4.9' }) };
  expect([AppInfo.ENV, AppInfo.APP_VERSION, AppInfo.BUNDLE_CONFIG_NAME]).toEqual(['stage', '3.4.9', '']);
});

test("the toolkit's module of the same name does not hide the host's", async () => {
  // These two checks show that the plain name leads to the toolkit's module, without which the
  // last one would prove nothing.
  expect(NativeModules.DeviceInfo.getConstants().Dimensions).toBeDefined();
  expect(NativeModules.DeviceInfo.getDeviceId).toBeUndefined();
  expect(await DeviceInfo.getSystemName()).toBe('Android');
});
