/*
 * Checks when the message leaves for its redirect route: by itself, at a press of the button, or
 * not at all. Fake timers let seconds pass without a real wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../../test/steps';
import { FullScreenMessageView } from './FullScreenMessageView';

const redirect = { redirectRoute: 'TaskList', params: { a: 1 } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('moves on by itself after two seconds', async () => {
  await renderScreen(
    <FullScreenMessageView {...redirect} successText="Done" redirectMessage="Taking you on" />,
  );
  screen.getByText('Taking you on');
  // One millisecond short of two seconds the page is still there; the next one makes 2000 and
  // moves on.
  act(() => jest.advanceTimersByTime(1999));
  expect(topRouteName()).toBe('TestedScreen');
  act(() => jest.advanceTimersByTime(1));
  expect(topRoute()).toMatchObject({ name: 'TaskList', params: { a: 1 } });
});

test('without automatic redirect a button leads on, or there is none at all', async () => {
  const view = await renderScreen(<FullScreenMessageView {...redirect} autoRedirect={false} />);
  act(() => jest.advanceTimersByTime(5000));
  fireEvent.press(screen.getByText('CONTINUE'));
  expect(topRouteName()).toBe('TaskList');
  view.unmount();

  await renderScreen(<FullScreenMessageView {...redirect} autoRedirect={false} noBottomBtn />);
  // With both flags set the view passes on no route, so the time that runs out leads nowhere.
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('CONTINUE')).toBeNull();
  expect(topRouteName()).toBe('TestedScreen');
});
