/*
 * Checks how often the boundary builds failing content again and what it reports. The module
 * variables `isBroken` and `buildMs` steer `Content` from outside, and the fake clock decides
 * whether two failures count as close together. Both variables are reset before each test.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { ErrorBoundary } from './ErrorBoundary';

let isBroken = false;
let buildMs = 0;

const Content = ({ label }: { label: string }) => {
  if (isBroken) {
    // Moves the clock within the failing build, so that the build itself seems to take this long.
    jest.setSystemTime(Date.now() + buildMs);
    throw new Error('no store');
  }
  return <Text>{label}</Text>;
};

const page = (label: string) => (
  <ErrorBoundary>
    <Content label={label} />
  </ErrorBoundary>
);

const reports = () => remote.calls('ExceptionLogger.captureException').map(([tag]) => tag);

/** React tells the console of every caught failure; `onReport` runs then, before the content is built again. */
const breakContent = (onReport = () => {}) => {
  isBroken = true;
  // `jest.mocked` only changes the type, so `console.error` must already be a mock here.
  jest.mocked(console.error).mockImplementation(onReport);
};

beforeEach(() => {
  jest.useFakeTimers();
  isBroken = false;
  buildMs = 0;
});
afterEach(() => jest.useRealTimers());

test('content that breaks once is shown again, with one toast and one report', () => {
  breakContent(() => {
    isBroken = false;
  });
  const { rerender } = renderWithTheme(page('Shop'));
  rerender(page('Shop 2'));

  expect(screen.getByText('Shop 2')).toBeOnTheScreen();
  expect(remote.toasts()).toEqual(['Something went wrong']);
  expect(reports()).toEqual(['_ZUB_ERROR_BOUNDARY']);
});

test.each([
  ['at once', 0],
  ['after a long while on a slow phone', 5000],
])('content that breaks every time, %s, gives way to an error view; both failures are told', (_pace, ms) => {
  // 5000 is longer than the boundary's relapse limit of 1000 ms, yet the second failure must count
  // as a relapse, since the content never stood in between.
  buildMs = ms;
  const { rerender } = renderWithTheme(page('Shop'));
  breakContent();
  rerender(page('Shop 2'));
  // Once replaced, the content is not built again, so this render must leave both counts at two.
  rerender(page('Shop 3'));

  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  expect(remote.toasts()).toHaveLength(2);
  expect(reports()).toHaveLength(2);
});

test('a later failure, long after the recovery, is another chance', () => {
  const mend = () => {
    isBroken = false;
  };
  breakContent(mend);
  const { rerender } = renderWithTheme(page('Shop'));
  // A minute is well past the relapse limit, so the next failure starts afresh.
  jest.advanceTimersByTime(60_000);
  breakContent(mend);
  rerender(page('Shop 2'));

  expect(screen.getByText('Shop 2')).toBeOnTheScreen();
  expect(reports()).toHaveLength(2);
});
