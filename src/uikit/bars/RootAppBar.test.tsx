/*
 * Renders the header inside a navigation stack with a store page beneath it, so that leaving the
 * screen shows in the names of the open routes. Presses go through the accessible labels of the
 * buttons, while the countdown is started and cleared through its provider. The scanner case does
 * without the stack and nests window frames instead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../../test/renderScreen';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { ROUTERS } from '../../constants/ROUTERS';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { WindowFrame } from '../layout/WindowFrame';
import { AppTheme } from '../theme/AppTheme';
import { RootAppBar, type RootAppBarProps } from './RootAppBar';

/**
 * Starts with two open routes, StoreDetail below and Tested on top; the counts and the slice in
 * the tests rely on that.
 */
const show = (props: RootAppBarProps) =>
  renderScreen({
    route: 'Tested',
    screen: () => <RootAppBar {...props} />,
    beneath: [ROUTERS.StoreDetail],
  });

test('the back arrow leaves the screen unless the screen has its own way back', async () => {
  const onBackPress = jest.fn();
  const view = await show({ title: 'Store', onBackPress });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(onBackPress).toHaveBeenCalledTimes(1);
  // Both routes are still open: the screen's own action replaces the leaving and is not added to
  // it.
  expect(openRouteNames()).toHaveLength(2);
  view.unmount();

  await show({ title: 'Store' });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
});

test('a double tap on the back arrow does not also leave the screen beneath', async () => {
  await show({ title: 'Store' });
  const press = () => fireEvent.press(screen.getByLabelText('Back'));
  const now = Date.now();
  // With the clock held still, the first two presses fall in the same instant, however long the
  // test takes between them.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  press();
  // Puts a new screen with a back arrow under the second tap; if that tap counted, Tested would be
  // gone from the list below.
  act(() => NavigationHelper.push('Tested'));
  press();
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail, 'Tested']);
  // By 400 ms later a press counts as a new one and leaves the screen.
  clock.mockReturnValue(now + 400);
  press();
  clock.mockRestore();
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
});

test('two quick taps on the reminders post one event and open one list', async () => {
  await show({ title: 'Tasks', showReminderWidget: true });
  const reminders = screen.getByLabelText('Reminders');
  fireEvent.press(reminders);
  fireEvent.press(reminders);

  expect(remote.events('ALL_REMINDERS_CLICKED')).toHaveLength(1);
  // Skips the two routes that `show` opened, leaving what the taps added.
  expect(openRoutes().slice(2)).toEqual([
    {
      name: 'FilteredTaskList',
      params: {
        appBarTitle: 'Reminders',
        sorter: 'RESCHEDULE',
        filters: [
          {
            filterType: 'IN',
            fieldName: 'task_state',
            values: ['BOUNDED_ASSIGNED', 'SELF_ASSIGNED', 'STARTED'],
          },
        ],
        additionalPayload: { needScheduledTasks: true },
      },
    },
  ]);
});

test('content stays below the countdown while the merchant session runs', async () => {
  // The band has no text or label to find it by, so it is counted by its height; another View as
  // high as n30 would be counted too.
  const bands = () =>
    screen
      .UNSAFE_getAllByType(View)
      .filter(({ props }) => StyleSheet.flatten(props.style)?.height === AppTheme.n30).length;
  const timer = new TimerDataProvider();
  const view = await show({ title: 'Store' });
  act(() => timer.startTimer(60_000));
  expect(bands()).toBe(1);
  act(() => timer.clearTimer());
  expect(bands()).toBe(0);
  view.unmount();

  // A scanner lies over the countdown.
  act(() => timer.startTimer(60_000));
  // Two nested frames put this header above the app's own window, so the band must stay away
  // although the timer is running.
  renderWithTheme(
    <WindowFrame>
      <WindowFrame>
        <RootAppBar title="Scan" />
      </WindowFrame>
    </WindowFrame>,
  );
  expect(bands()).toBe(0);
});

test('a component of the screen takes the place of the title', async () => {
  await show({ titleComponent: <Text>Own title</Text>, title: 'Store' });
  expect(screen.getByText('Own title')).toBeOnTheScreen();
  expect(screen.queryByText('Store')).toBeNull();
});
