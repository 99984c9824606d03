/*
 * Covers the reminder sheet from both starts, with a saved reminder and without one. `open`
 * supplies a server time, a due date and three handlers from `hear`, which log to the shared
 * `told` how many routes were open at the call. With one screen beneath, 2 means before the step
 * back and 1 after it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { press } from '../../../../../test/steps';
import { ReminderModal } from './ReminderModal';

/**
 * Months count from 0, so 1 is February. The dates are in local time, as are the texts they are
 * compared with.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2022, 1, day, hour, minute);
const OLD = at(10, 17, 30).getTime();

/** What the caller hears, each with the number of routes that are then open. */
const told: unknown[][] = [];
const hear =
  (name: string) =>
  (...args: unknown[]) =>
    told.push([name, openRoutes().length, ...args]);

const open = (params: object) =>
  renderScreen({
    route: 'ReminderModal',
    screen: ReminderModal,
    params: {
      shopName: 'Chai Katta',
      serverTime: at(10, 9).getTime(),
      dueDate: at(20, 12).getTime(),
      onSave: hear('save'),
      onDelete: hear('delete'),
      onClose: hear('close'),
      ...params,
    },
    beneath: ['TaskList'],
  });

beforeEach(() => {
  told.length = 0;
});

// The reminder is for the 10th in both rows; just the server's day moves, from the 10th to the
// 11th.
it.each([
  [at(10, 9).getTime(), 'today 05:30 PM'],
  [at(11, 9).getTime(), '10th Feb 2022 - 05:30 PM'],
])('judges "today" by the server: at %d the reminder reads %s', async (serverTime, text) => {
  await open({ selectedValue: OLD, serverTime });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByText('Set Reminder for Chai Katta')).toBeOnTheScreen();
});

it.each([undefined, null, '', 0])(
  'with %p for "none" a new reminder is picked and saved',
  async (selectedValue) => {
    await open({ selectedValue });
    await press('SET REMINDER');
    // Nothing is picked yet, so the button must not save.
    expect(told).toEqual([]);
    await press('Eg: 10 Feb 2022');
    expect(remote.datePicker()).toMatchObject({ earliest: at(10, 9), latest: at(20, 12) });
    // The picker is answered twice, and the 18:00 of the second answer is what must be shown and
    // saved.
    await act(async () => remote.datePicker()?.pick(at(12, 9)));
    await act(async () => remote.datePicker()?.pick(at(12, 18)));
    expect(screen.getByText('12th Feb 2022 - 06:00 PM')).toBeOnTheScreen();
    await press('SET REMINDER');
    expect(told).toEqual([['save', 2, at(12, 18).getTime()]]);
    expect(openRoutes()).toHaveLength(1);
  },
);

it('"CHANGE" keeps the old reminder until another is picked', async () => {
  // The old time goes in as text and has to come out as a number.
  await open({ selectedValue: String(OLD) });
  await press('CHANGE');
  await press('SET REMINDER');
  expect(told).toEqual([['save', 2, OLD]]);
});

it('"DELETE" is told before the step back, the cross after it', async () => {
  await open({ selectedValue: OLD });
  await press('DELETE');
  // The sheet is opened afresh, while `told` keeps the first entry for the comparison below.
  await open({});
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  expect(told).toEqual([
    ['delete', 2],
    ['close', 1],
  ]);
});
