import { NativeModules } from 'react-native';
import { AppInfo } from './AppInfo';
import { clearBackgroundInterval, setBackgroundInterval } from './backgroundTimer';
import { Trelvin } from './Trelvin';

test('a host without a module still lets the app load and says what is missing when it is called', () => {
  const modules: Record<string, unknown> = NativeModules;
  modules.Trelvin = undefined;
  modules.AppInfo = undefined;
  expect(() => Trelvin.openTrelvin()).toThrow('The host app has no Trelvin.openTrelvin');
  expect(AppInfo.ENV).toBe('production');
});

test('a countdown makes up for the time that the phone kept the app suspended', () => {
  jest.useFakeTimers();
  let ticks = 0;
  const timer = setBackgroundInterval(() => {
    ticks += 1;
    if (ticks === 33) {
      clearBackgroundInterval(timer);
    }
  }, 1000);
  jest.advanceTimersByTime(2000);
  expect(ticks).toBe(2);
  jest.setSystemTime(Date.now() + 29_400);
  jest.advanceTimersByTime(1000);
  expect(ticks).toBe(32);
  jest.advanceTimersByTime(5000);
  expect(ticks).toBe(33);
  jest.useRealTimers();
});
