/*
 * Renders the waiting screen above a dashboard in the two states that isTimeout selects: still
 * waiting, with a spinner and no button, and timed out, with a button that leads back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { ROUTERS } from '../../constants/ROUTERS';
import { TimerScreen } from './TimerScreen';

const show = (params: object) =>
  renderScreen({ route: 'Timer', screen: TimerScreen, params, beneath: [ROUTERS.ZubDashboard] });

it('tells what the agent waits for', async () => {
  await show({ title: 'Activating', message: 'This takes a minute' });
  expect(screen.getByText('Activating')).toBeOnTheScreen();
  expect(screen.getByText('This takes a minute')).toBeOnTheScreen();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

it('lets the agent go back once the time is over', async () => {
  await show({ title: 'Activating', message: 'This takes a minute', isTimeout: true });
  expect(screen.getByText('Time Out')).toBeOnTheScreen();
  // The timeout texts replace the given title and message instead of joining them.
  expect(screen.queryByText('Activating')).toBeNull();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  fireEvent.press(screen.getByText('GOT IT'));
  // Only the screen beneath is left, so the press has removed this one and opened no other.
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
});
