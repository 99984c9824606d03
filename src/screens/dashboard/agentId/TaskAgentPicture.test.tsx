/*
 * Renders the photo review screen over a stubbed server and checks the decision sent, the event
 * posted, the toasts shown and the return to the parent. The cases show that a refused or failed
 * decision leads back just as an accepted one does, and that no decision goes out while the photo
 * is still loading.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { TaskAgentPicture } from './TaskAgentPicture';

const PHOTO = 'GET apis/sarnet/v1/profile/image/:id';
const DECISION = 'PUT apis/sarnet/v1/profile/image/status';
/**
 * A pattern instead of a fixed value, since the refresh id is made anew for each return.
 */
const uuid = expect.stringMatching(/^[0-9a-f-]{36}$/);

/**
 * No parentScreen is passed, so the returns checked below rest on the screen's own default,
 * TaskSteps.
 */
const open = () =>
  renderScreen({
    route: 'TaskAgentPicture',
    screen: TaskAgentPicture,
    params: { entityId: 'AG2', name: 'Ravi', role: 'FSE', phoneNumber: '9000000001' },
    beneath: ['ZubDashboard', 'TaskSteps'],
  });

// Gives each test a photo that loads; a test that needs another answer sets its own before opening
// the screen.
beforeEach(() => remote.answer(PHOTO, { success: true, data: 'https://photos.example/2' }));

// Columns: button, status sent, outcome for the test's name, server arrangement, expected toasts.
// The arrangement is a function so that it runs inside the test and not while the table is built.
test.each([
  ['APPROVE', 'APPROVED', 'accepted', () => remote.answer(DECISION, { success: true }), []],
  [
    'REJECT',
    'REJECTED',
    'refused',
    () => remote.answer(DECISION, { success: false }),
    ['Something went wrong. Please try again'],
  ],
  [
    'APPROVE',
    'APPROVED',
    'failed',
    () => remote.fail(DECISION, 400, 'X', 'You are not the manager'),
    ['You are not the manager'],
  ],
  [
    'APPROVE',
    'APPROVED',
    'unanswered',
    () => remote.failEmpty(DECISION, 503),
    ['Internal server error. Please try again.'],
  ],
])('%s is sent as %s; when it is %s the manager knows', async (button, status, _outcome, arrange, toasts) => {
  arrange();
  await open();
  screen.getByText('+91 9000000001');
  await press(button);
  expect(remote.lastRequest(DECISION)?.body).toEqual({
    verificationType: 'AGENT_PROFILE_IMAGE',
    status,
    agentId: 'AG2',
  });
  expect(remote.events(`AGENTID_TSM_QC_${status}`)[0]?.data).toMatchObject({ attemptedAgentId: 'AG2' });
  expect(remote.toasts()).toEqual(toasts);
  expect(topRoute()).toEqual({ name: 'TaskSteps', params: { isRefresh: uuid } });
});

// An answer without data leaves the address empty, and as this screen gives the frame no fallback,
// no photo is drawn. The manager can still decide.
test.each([
  [{ success: true, data: 'https://photos.example/2' }, 1],
  [{ success: true }, 0],
])('with the answer %j the frame holds %i photos', async (answer, photos) => {
  remote.answer(PHOTO, answer);
  await open();
  expect(screen.queryAllByLabelText('Photo')).toHaveLength(photos);
  expect(screen.getByText('APPROVE')).toBeEnabled();
});

test('nothing is decided on a photo that has not come yet', async () => {
  const held = remote.hold(PHOTO);
  await open();
  // The request is still held, so the button is disabled and the press reaches no handler.
  await press('REJECT');
  expect(remote.requests(DECISION)).toEqual([]);
  await act(async () => held.answer({ success: false, message: 'No photo' }));
  expect(remote.toasts()).toEqual(['No photo']);
  expect(topRouteName()).toBe('TaskSteps');
});
