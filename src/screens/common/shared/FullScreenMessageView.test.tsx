import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { FullScreenMessageView } from './FullScreenMessageView';

const redirect = { redirectRoute: 'TaskList', params: { a: 1 } };
const topRoute = () => openRoutes().at(-1);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('moves on by itself after two seconds', async () => {
  await renderScreen(
    <FullScreenMessageView {...redirect} successText="Done" redirectMessage="Taking you on" />,
  );
  screen.getByText('Taking you on');
  act(() => jest.advanceTimersByTime(1999));
  expect(topRoute()?.name).toBe('TestedScreen');
  act(() => jest.advanceTimersByTime(1));
  expect(topRoute()).toMatchObject({ name: 'TaskList', params: { a: 1 } });
});

test('without automatic redirect a button leads on, or there is none at all', async () => {
  const view = await renderScreen(<FullScreenMessageView {...redirect} autoRedirect={false} />);
  act(() => jest.advanceTimersByTime(5000));
  fireEvent.press(screen.getByText('CONTINUE'));
  expect(topRoute()?.name).toBe('TaskList');
  view.unmount();

  await renderScreen(<FullScreenMessageView {...redirect} autoRedirect={false} noBottomBtn />);
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('CONTINUE')).toBeNull();
  expect(topRoute()?.name).toBe('TestedScreen');
});
