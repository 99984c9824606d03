/*
 * Drives the KYC screen, its sheet form and the home card through the rendered UI, with `remote`
 * playing the server and the host. Cases that start a verification arrange or hold the answer,
 * press the button, then read toasts, recorded host calls or open routes. The button's accessible
 * name serves as the gauge: it cannot be found while the screen waits, and is found again once the
 * agent may retry.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { UserKycContainer } from './UserKycContainer';
import { UserKycInfoWidget } from './UserKycInfoWidget';

const INIT = 'GET apis/sarnet/v1/user/kyc/init';
/**
 * The flag makes the home card appear, and the userId must arrive as the fourth argument of
 * startKyc.
 */
const userProfile = { userId: 'AG1', userKycdetails: { kycRecommended: true } };
/**
 * A query returns null where a get would throw, so absence can be asserted too.
 */
const button = () => screen.queryByRole('button', { name: 'Complete KYC' });
const start = () => press('Complete KYC');

// The permissions sit in a shared instance; without this reset the 'noc_access' of one test would
// reach the next.
beforeEach(() => UserContext.getInstance().setRolePermissions([]));

test('starts the verification and waits for it; an agent who breaks it off can begin again', async () => {
  // Held open so that the agent can leave and return before the answer. No journey has started by
  // then, so that return must not end the waiting.
  const held = remote.hold(INIT);
  await renderScreen(<UserKycContainer userProfile={userProfile} refreshToken="1" />);
  await start();
  await act(async () => remote.leaveAndReturn());
  expect(button()).toBeNull();
  await act(async () =>
    held.answer({ success: true, data: { kycInitiationRequired: true, workflowId: 'W1' } }),
  );
  expect(remote.calls('KycTimer.stopKycTimer')).toHaveLength(1);
  expect(remote.calls('ZorvaneVerified.startKyc')).toEqual([
    [
      'ZUB_AGENT_ONBOARDING_VERIFICATION',
      'W1',
      'zub',
      'AG1',
      'ZubDashboard',
      expect.stringMatching(/^\{"refreshToken":"[0-9a-f-]{36}"\}$/),
    ],
  ]);
  // The journey has started but still keeps the button waiting; the next return to the app frees
  // it.
  expect(button()).toBeNull();
  await act(async () => remote.leaveAndReturn());
  expect(button()).not.toBeNull();
});

// A row holds a name, an arrangement and the expected toasts. Success with empty data is no
// failure, hence the empty list; the host's exception is caught and becomes the general text.
test.each<[string, () => void, string[]]>([
  ['the server fails', () => remote.fail(INIT, 400, 'X', 'Try again tomorrow'), ['Try again tomorrow']],
  [
    'the server refuses',
    () => remote.answer(INIT, { success: false }),
    ['Something went wrong. Please try again'],
  ],
  ['no verification is due', () => remote.answer(INIT, { success: true, data: {} }), []],
  [
    'the verification does not open',
    () =>
      remote.answerCall('ZorvaneVerified.startKyc', () => {
        throw new Error('host');
      }),
    ['Something went wrong. Please try again'],
  ],
])('%s: the agent who is held here can try again', async (_case, arrange, toasts) => {
  arrange();
  await renderScreen(<UserKycContainer userProfile={userProfile} />);
  await start();
  expect(remote.toasts()).toEqual(toasts);
  expect(button()).not.toBeNull();
  await act(async () => remote.pressBack());
  expect(remote.timesClosed()).toBe(0);
});

test('a sheet may be closed, and asks for no form', async () => {
  // Granted on purpose: the absent form then comes from the sheet, not from a missing permission.
  UserContext.getInstance().setRolePermissions(['noc_access']);
  await renderScreen(<UserKycContainer userProfile={userProfile} isCancellableView />);
  expect(screen.queryByText('NOC')).toBeNull();
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  await waitFor(() => expect(button()).toBeNull());
});

test('the card of the home screen leads to the page, which goes back at once when it starts', async () => {
  await renderScreen(<UserKycInfoWidget userProfile={userProfile} />);
  await press('Proceed');
  // The page below gets the very params that the card sent, so the test also covers that the two
  // fit together.
  const page = topRoute();
  expect(page).toEqual({ name: 'UserKycContainer', params: { navHeader: true, userProfile } });

  const held = remote.hold(INIT);
  await renderScreen({
    route: 'UserKycContainer',
    screen: UserKycContainer,
    params: page?.params as object,
    beneath: ['ZubDashboard'],
  });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Complete KYC' })));
  // The page has gone back while the request is still held; the journey must start all the same
  // once the answer comes.
  expect(openRouteNames()).toEqual(['ZubDashboard']);
  await act(async () => held.answer());
  expect(remote.calls('ZorvaneVerified.startKyc')).toHaveLength(1);
});
