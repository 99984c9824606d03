/*
 * Runs the countdown on fake timers, so that no test waits for real seconds, and checks the time
 * shown, the restart and the clean-up.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { letTimePass } from '../../../test/steps';
import { CountdownEnabledComponent } from './CountdownEnabledComponent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('counts down after each press and then offers itself again', async () => {
  const resend = jest.fn();
  renderWithTheme(
    <CountdownEnabledComponent countdownSeconds={65} buttonText="Resend OTP" onPress={resend} />,
  );
  // The second round proves that a press starts from the full 65 seconds again. Six seconds take
  // 01:05 to 00:59, and the other 59 bring the count to zero and the button back.
  for (const presses of [1, 2]) {
    fireEvent.press(screen.getByText('Resend OTP'));
    expect(resend).toHaveBeenCalledTimes(presses);
    expect(screen.queryByText('Resend OTP')).toBeNull();
    expect(screen.getByText('01:05')).toBeOnTheScreen();
    await letTimePass(6000);
    expect(screen.getByText('00:59')).toBeOnTheScreen();
    await letTimePass(59_000);
  }
  expect(screen.getByText('Resend OTP')).toBeOnTheScreen();
});

it('can start by itself and be disabled afterwards', async () => {
  const resend = jest.fn();
  renderWithTheme(
    <CountdownEnabledComponent countdownSeconds={30} initiallyStartCountdown disabled onPress={resend} />,
  );
  expect(screen.getByText('00:30')).toBeOnTheScreen();
  // The countdown runs out although the control is disabled; the flag only keeps the press from
  // reaching the handler.
  await letTimePass(30_000);
  fireEvent.press(screen.getByText('Resend'));
  expect(resend).not.toHaveBeenCalled();
  expect(screen.getByText('Resend')).toBeOnTheScreen();
});

it('stops its tick when it leaves the screen', async () => {
  const { unmount } = renderWithTheme(
    <CountdownEnabledComponent initiallyStartCountdown onPress={jest.fn()} />,
  );
  unmount();
  // The default of 60 seconds was still running at the unmount, so an interval left behind would
  // be counted here.
  expect(jest.getTimerCount()).toBe(0);
});
