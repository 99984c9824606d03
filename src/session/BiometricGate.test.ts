/*
 * Counts the host's biometric prompts while a fake clock moves through and around a window of 1800
 * seconds.
 */
import { remote } from '../../dev/host/remoteControl';
import { BiometricGate } from './BiometricGate';

test('the prompt comes once per window, and at once after a logout', () => {
  jest.useFakeTimers();
  const prompts = () => remote.calls('Biometric.authenticate').length;
  const askAfter = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    BiometricGate.authenticate(1800);
    return prompts();
  };
  expect(askAfter(0)).toBe(1);
  // One second is left here; the next step brings the rest to 0, which already counts as expired.
  expect(askAfter(1799)).toBe(1);
  expect(askAfter(1)).toBe(2);
  BiometricGate.logout();
  expect(askAfter(0)).toBe(3);
  jest.useRealTimers();
});

test('a window opened while the phone ran a day ahead does not hold the prompt back for that day', () => {
  jest.useFakeTimers();
  const now = Date.now();
  jest.setSystemTime(now + 86_400_000);
  BiometricGate.authenticate(1800);
  jest.setSystemTime(now);
  // The rest is 88,200,000 ms, above the limit of 3,600,000, so this call prompts and opens a
  // fresh window that silences the next one.
  BiometricGate.authenticate(1800);
  BiometricGate.authenticate(1800);
  expect(remote.calls('Biometric.authenticate')).toHaveLength(2);
  jest.useRealTimers();
});
