/*
 * Drives the inbox screen through the simulated host: each test fills the host's inbox or replaces
 * its answers, renders the screen, and checks the rows and the calls that reached the host.
 * Unmounting stands for leaving the screen, which is when messages get marked as seen. Reading and
 * grouping a list and the age texts are also checked directly, without a screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { currentHost } from '../../../../dev/host/currentHost';
import type { InboxMessage } from '../../../../dev/host/HostState';
import { inboxChanged } from '../../../../dev/host/modules/PnInbox';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { createList, sentAtTime } from './createList';
import { PersistentNotificationContainer } from './PersistentNotificationContainer';

const message = (id: number, seen: boolean, nav: InboxMessage['template']['nav'] = { key: 'TaskList' }) => ({
  id,
  seen,
  showAt: Date.now(),
  template: { nav, templateParams: { value: { title: `Message ${id}`, subTitle: 'More about it' } } },
});

/**
 * The host's inbox is filled before the render, so that the screen's first read already finds the
 * messages.
 */
const open = async (...messages: InboxMessage[]) => {
  currentHost().inbox = messages;
  return renderScreen({
    route: 'PersistentNotification',
    screen: PersistentNotificationContainer,
    beneath: ['ZubDashboard'],
  });
};
/**
 * Matches row titles and the section heading alike, so one array shows both the order and the
 * grouping.
 */
const titles = () => screen.getAllByText(/^Message|^Earlier/).map((element) => element.props.children);

test('new messages stand first; after the visit all are earlier ones', async () => {
  const view = await open(message(1, true), message(2, false), message(3, false));
  // Messages 2 and 3 are unseen and lead in their given order; message 1 is seen and follows under
  // the heading.
  expect(titles()).toEqual(['Message 2', 'Message 3', 'Earlier notifications', 'Message 1']);
  screen.getByText('2 New');
  await act(async () => view.unmount());

  // Reopens with the host's own inbox, which carries the seen flags that the unmount has set.
  await open(...currentHost().inbox);
  // With nothing new left, the heading for earlier messages is gone too.
  expect(titles()).toEqual(['Message 1', 'Message 2', 'Message 3']);
  expect(screen.queryByText(/New$/)).toBeNull();
});

test('a message opens what it names', async () => {
  const data = [{ key: 'storeId', value: 'S1' }];
  await open(message(1, false, { key: 'store', params: { redirection_data: { data } } }));
  fireEvent.press(screen.getByText('Message 1'));
  expect(topRoute()).toMatchObject({
    name: 'StoreDetail',
    params: { merchantInfo: { storeId: 'S1' } },
  });
});

test('a message is deleted after a confirmation', async () => {
  await open(message(1, false), message(2, false));
  fireEvent.press(screen.getByLabelText('Delete Message 1'));
  fireEvent.press(screen.getByText('CANCEL'));
  // The row's button only asks; until the confirmation nothing may reach the host.
  expect(remote.calls('PnInbox.deleteInboxItem')).toEqual([]);

  fireEvent.press(screen.getByLabelText('Delete Message 2'));
  await press('DELETE');
  // The second argument is the grouping key, empty because the message has none.
  expect(remote.calls('PnInbox.deleteInboxItem')).toEqual([[2, '']]);
  expect(titles()).toEqual(['Message 1']);
  expect(screen.queryByText('DELETE')).toBeNull();
});

test('an empty inbox says so and leads back', async () => {
  await open();
  screen.getByText('All caught up');
  fireEvent.press(screen.getByText('GO BACK'));
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

test('an unreadable list leaves what shows, and the screen goes on', async () => {
  await open(message(1, false));
  remote.answerCall('PnInbox.getMessageList', async () => 'no list');
  await act(async () => inboxChanged());
  // The failed read sets `hasFailed`, but the sections of the first read are kept, and the screen
  // prefers them to the error.
  expect(titles()).toEqual(['Message 1']);
});

test('a message that cannot be read costs no other one, and is reported', () => {
  // As the host hands them over.
  const messages = JSON.parse(JSON.stringify([{ id: 1 }, message(2, false)]));
  // The entry with only an `id` has no template to read; it is dropped and reported, and message 2
  // survives.
  const [section] = createList(messages);
  expect(section?.data.map(({ id }) => id)).toEqual([2]);
  expect(remote.calls('ExceptionLogger.captureException')).toHaveLength(1);
});

// Ages are rounded down: 3599 seconds are 59.98 minutes and read "59m", 47 hours are 1.96 days and
// read "1d". A time in the future, as with -60, reads "now".
test.each([
  [-60, 'now'],
  [59, 'now'],
  [90, '1m'],
  [3599, '59m'],
  [3600, '1h'],
  [24 * 3600 - 60, '23h'],
  [47 * 3600, '1d'],
])('a message sent %i seconds ago reads "%s"', (seconds, text) => {
  expect(sentAtTime(Date.now() - seconds * 1000)).toBe(text);
});

test('a time that cannot be read shows no age', () => expect(sentAtTime('soon')).toBe(''));

test('a failed first read ends the loader and can be tried again', async () => {
  remote.answerCall('PnInbox.getMessageList', () => Promise.reject(new Error('locked')));
  await open();
  // A failed read must not pass for an empty inbox.
  expect(screen.queryByText('All caught up')).toBeNull();
  remote.answerCall('PnInbox.getMessageList', async () => JSON.stringify([message(1, false)]));
  await press('RETRY');
  expect(titles()).toEqual(['Message 1']);
});

// In both cases no list has been shown, so the agent cannot have seen the message.
test.each([
  ['has failed', () => Promise.reject(new Error('locked'))],
  ['is still out', () => new Promise(() => {})],
])('leaving when the first read %s marks nothing as seen', async (_case, read) => {
  remote.answerCall('PnInbox.getMessageList', read);
  const view = await open(message(1, false));
  await act(async () => view.unmount());
  expect(currentHost().inbox).toMatchObject([{ seen: false }]);
});

test('a message that came with a failed later read stays new', async () => {
  const view = await open(message(1, false));
  remote.answerCall('PnInbox.getMessageList', () => Promise.reject(new Error('locked')));
  // Message 2 is in the host but never on screen. Marking covers the whole inbox, so it has to be
  // left out altogether here.
  currentHost().inbox.push(message(2, false));
  await act(async () => inboxChanged());
  await act(async () => view.unmount());
  expect(currentHost().inbox.at(-1)).toMatchObject({ id: 2, seen: false });
});
