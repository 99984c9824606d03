/*
 * Drives the team list, the user details and the phone search through the rendered app, with the
 * dev host's remote control holding, failing and recording backend calls. Each test opens a screen
 * as the Manager, acts as a user would, and then checks the visible text, the top route, the
 * events, the requests or the toasts. A failure is set up before the screen opens, because the
 * list and the details send their request on mount.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AGENT, TEAM_LEAD } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import { openAs } from '../../../../test/openAs';
import { tap, topRoute } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';

beforeEach(() => void jest.useFakeTimers());
// Pending fake timers are dropped while the fake clock is still installed; after useRealTimers the
// same call would no longer reach them.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

const SEARCH = 'GET apis/sarnet/v1/basicProfile/search';
/**
 * The async act lets promises started by the text change settle before the test goes on.
 */
const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText('Search by zub phone number'), text));

it('a reportee opens with their managers and only the actions that the app knows', async () => {
  await openAs('Manager', 'TeamList');
  await tap('Asha Nair');
  for (const text of ['Agent', 'Vikram Rao', 'Tracking']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Account')).toBeNull();
  await tap('View Activity Tracker');
  expect(remote.events('TEAM_USER_DETAILS_ACTION_CLICKED')).toMatchObject([
    { data: { item: expect.stringContaining('VIEW_AGENT_ACTIVITY') } },
  ]);
  expect(topRoute()).toEqual({
    name: 'AgentActivityMap',
    params: { userId: AGENT, name: 'Asha Nair', role: 'AGENT' },
  });
});

// The second user is pushed with nothing but an id while the store may still hold Asha's record,
// so her name and role must not leak into the params of the activity map.
it('given another user, it shows and acts on that one, not on the one opened before', async () => {
  await openAs('Manager', 'TeamList');
  await tap('Asha Nair');
  await act(async () => NavigationHelper.push('UserDetailsWithActions', { userId: TEAM_LEAD }));
  expect(screen.queryByText('Asha Nair')).toBeNull();
  await tap('View Activity Tracker');
  expect(topRoute()?.params).toEqual({ userId: TEAM_LEAD, name: '', role: '' });
});

it('the tenth digit searches, and only the newest answer counts', async () => {
  await openAs('Manager', 'UserSearch');
  const late = remote.hold(SEARCH);
  // Nine digits send nothing. Of the four entries typed in this test, only 9876543210 and
  // 9876500002 have ten, hence the two requests expected below.
  for (const text of ['987654321', '9876543210', '987650000']) await type(text);
  remote.restore(SEARCH);
  await type('9876500002');
  // The first search is answered after the second one, and its late result must not replace what
  // the second has shown.
  await act(async () => late.answer());
  expect(remote.requests(SEARCH).map(({ query }) => query.searchValue)).toEqual(['9876543210', '9876500002']);
  expect(screen.getByText('Meera Kulkarni')).toBeTruthy();
  await tap('Clear');
  expect(screen.queryByText('Meera Kulkarni')).toBeNull();
});

// A 404 means that nobody has the number, so the empty list is answer enough; a 400 also toasts
// the server's message.
it.each([
  [404, []],
  [400, ['Not now']],
])('a search that fails with %s toasts %j', async (status, toasts) => {
  remote.fail(SEARCH, status, 'X', 'Not now');
  await openAs('Manager', 'UserSearch');
  await type('9876543210');
  expect(screen.getByText('No matches found.')).toBeTruthy();
  expect(remote.toasts()).toEqual(toasts);
});

it('a team that could not be read is told as a failure', async () => {
  remote.fail('GET apis/sarnet/v1/basicProfile/getReportees', 400, 'X', 'Not now');
  await openAs('Manager', 'TeamList');
  expect(remote.toasts()).toEqual(['Not now']);
});

it('actions that could not be read are told as a failure', async () => {
  remote.fail('GET apis/sarnet/v1/agent/tracker/getTargetActions', 400, 'X', 'Not now');
  await openAs('Manager', 'UserDetailsWithActions', { userId: AGENT });
  expect(remote.toasts()).toEqual(['Not now']);
});
