/*
 * Checks the app-state hook by sending it state changes through the remote control and comparing
 * the order of its callbacks. The listen helper writes every callback into one list, so the order
 * between different callbacks shows too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { useAppStateListener } from './useAppStateListener';

type State = Parameters<typeof remote.setAppState>[0];

const listen = () => {
  const heard: string[] = [];
  const hook = renderHook(() =>
    useAppStateListener({
      onChange: (state) => heard.push(state),
      onForeground: () => heard.push('foreground'),
      onBackground: () => heard.push('background!'),
    }),
  );
  /** All changes arrive before the next render. */
  const go = (...states: State[]) => act(() => states.forEach(remote.setAppState));
  return { heard, go, ...hook };
};

test('tells of leaving and returning, each before the change itself', () => {
  const { heard, go, result } = listen();
  // Leaving is told at 'inactive'; the step on to 'background' adds no second 'background!', since
  // the app was no longer active by then.
  go('inactive', 'background', 'active');
  expect(heard).toEqual(['background!', 'inactive', 'background', 'foreground', 'active']);
  expect(result.current.appState).toBe('active');
  go('background');
  // Skips the five entries checked above.
  expect(heard.slice(5)).toEqual(['background!', 'background']);
  expect(result.current.appState).toBe('background');
});

test('ends with the screen', () => {
  const { heard, go, unmount } = listen();
  unmount();
  go('background');
  // The list stays empty because unmounting removed the listener before the change came.
  expect(heard).toEqual([]);
});

test('works without callbacks', () => {
  const { result } = renderHook(() => useAppStateListener());
  act(() => remote.setAppState('background'));
  expect(result.current.appState).toBe('background');
});
