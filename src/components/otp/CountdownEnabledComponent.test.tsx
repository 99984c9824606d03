import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { CountdownEnabledComponent } from './CountdownEnabledComponent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it('counts down after each press and then offers itself again', () => {
  const resend = jest.fn();
  renderWithTheme(
    <CountdownEnabledComponent countdownSeconds={65} buttonText="Resend OTP" onPress={resend} />,
  );
  for (const presses of [1, 2]) {
    fireEvent.press(screen.getByText('Resend OTP'));
    expect(resend).toHaveBeenCalledTimes(presses);
    expect(screen.queryByText('Resend OTP')).toBeNull();
    expect(screen.getByText('01:05')).toBeOnTheScreen();
    wait(6);
    expect(screen.getByText('00:59')).toBeOnTheScreen();
    wait(59);
  }
  expect(screen.getByText('Resend OTP')).toBeOnTheScreen();
});

it('can start by itself and be disabled afterwards', () => {
  const resend = jest.fn();
  renderWithTheme(
    <CountdownEnabledComponent countdownSeconds={30} initiallyStartCountdown disabled onPress={resend} />,
  );
  expect(screen.getByText('00:30')).toBeOnTheScreen();
  wait(30);
  fireEvent.press(screen.getByText('Resend'));
  expect(resend).not.toHaveBeenCalled();
  expect(screen.getByText('Resend')).toBeOnTheScreen();
});

it('stops its tick when it leaves the screen', () => {
  const { unmount } = renderWithTheme(
    <CountdownEnabledComponent initiallyStartCountdown onPress={jest.fn()} />,
  );
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
