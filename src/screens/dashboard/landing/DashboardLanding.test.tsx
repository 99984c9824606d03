import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { DashboardLanding } from './DashboardLanding';

const PROFILE = 'GET apis/sarnet/v1/user/:id/profile';
const JOURNEY = 'GET apis/sarnet/v1/workflow/journey/ONBOARDING';

const open = (params: object = {}) =>
  renderScreen({ route: 'ZubDashboard', screen: DashboardLanding, params });

const isHomeShown = () => screen.queryByText('Scorecard') !== null;
const inboxSyncs = () => remote.calls('InboxSync.syncOnStart').flat();
const goTo = (name: string, params?: object) => act(async () => NavigationHelper.navigate(name, params));
const goBack = () => act(async () => NavigationHelper.goBack());

test('a skeleton holds the place of the home screen until the profile is there', async () => {
  const profile = remote.hold(PROFILE);
  await open({ isOnAppOpen: true });
  expect(isHomeShown()).toBe(false);

  await act(async () => profile.answer());
  expect(isHomeShown()).toBe(true);
  expect(inboxSyncs()).toEqual([true, false]);
  expect(remote.events('DASHBOARD_LANDING_SCREEN')[0]?.data).toMatchObject({ isOnAppOpen: true });
});

test('only a start of the app forces the inbox to sync', async () => {
  await open();
  expect(isHomeShown()).toBe(true);
  expect(inboxSyncs()).toEqual([false]);
});

test.each([
  [
    'the message of the failure',
    () => remote.fail(PROFILE, 500, 'X', 'Profiles are away'),
    'Profiles are away',
  ],
  [
    'a general sentence where the answer has none',
    () => remote.answer(PROFILE, { success: false }),
    'Something went wrong. Please try again',
  ],
  [
    'the same when the host does not know the agent',
    () => remote.answerCall('Task.getCurrentUser', () => Promise.reject(new Error('no agent'))),
    'Something went wrong. Please try again',
  ],
])('a failed profile shows %s, and closing it tries again', async (_case, fail, body) => {
  fail();
  await open({ isOnAppOpen: true });
  expect(isHomeShown()).toBe(false);
  expect(topRoute()).toMatchObject({ name: 'ErrorModal', params: { heading: 'Error', body } });

  remote.answerCall('Task.getCurrentUser', async () => 'AG2207190001');
  remote.answer(PROFILE, { success: true, data: { userId: 'AG2207190001' } });
  await goBack();
  expect(isHomeShown()).toBe(true);
  expect(inboxSyncs()).toEqual([true, false]);
});

test('an ended session leads to the sign-in without an error before it', async () => {
  remote.fail(PROFILE, 401);
  await open();
  expect(isHomeShown()).toBe(false);
  expect(topRouteName()).toBe('ZubDashboard');
});

test('a profile refused for a hurdle is asked for again when the hurdle is behind the agent', async () => {
  const profile = remote.hold(PROFILE);
  await open();
  await act(async () => remote.raiseHurdle('zubAgentCourseStatusRestrictionsKey', 'workflow-1', false));
  await act(async () => profile.answer({ success: false }, 400));
  expect(topRouteName()).toBe('TrelvinCourseListingModal');

  remote.answer(PROFILE, { success: true, data: { userId: 'AG2207190001' } });
  await goBack();
  expect(isHomeShown()).toBe(true);
});

test.each([
  ['{"refreshToken":"t1"}', 1],
  ['{"refreshToken":""}', 0],
  ['{"other":1}', 0],
  ['null', 0],
  ['not JSON', 0],
])(
  'back from the identity verification with %s the profile is fetched %i times more',
  async (meta, times) => {
    await open();
    const before = remote.requests(PROFILE).length;
    await goTo('ZubDashboard', { meta });
    expect(remote.requests(PROFILE).length - before).toBe(times);
    expect(isHomeShown()).toBe(true);
  },
);

test.each([
  [{ status: 'COMPLETED' }, 'AgentOnboardingSuccess'],
  [{ nextWorkflowTemplateStep: { actionId: 'EMAIL_ADDITION_AND_VERIFICATION' } }, 'EmailVerification'],
  [{ nextWorkflowTemplateStep: { actionId: 'DEFAULT_PROFILE_CREATION' } }, 'JourneyWaitingModal'],
  [null, 'JourneyError'],
])('an agent who is still being onboarded goes on with it: %j leads to %s', async (data, route) => {
  remote.answer(PROFILE, { success: true, data: { userId: 'AG2207190001', status: 'ONBOARDING_INITIATED' } });
  remote.answer(JOURNEY, { success: data !== null, data });
  await open();
  expect(topRouteName()).toBe(route);
});

test('a home screen that a sign-out has taken away opens nothing over the sign-in', async () => {
  remote.answer(JOURNEY, { success: true, data: { status: 'COMPLETED' } });
  const profile = remote.hold(PROFILE);
  await open();
  await act(async () => NavigationHelper.navigateAndReset('Login'));
  const data = { userId: 'AG2207190001', status: 'ONBOARDING_INITIATED' };
  await act(async () => profile.answer({ success: true, data }));
  await act(async () => remote.raiseHurdle('zubAgentCourseStatusRestrictionsKey', 'workflow-1', false));
  expect(openRoutes()).toEqual([{ name: 'Login', params: {} }]);
});

test('a return to the foreground syncs once and keeps the screen', async () => {
  await open();
  const syncs = () => remote.calls('ServerTimeModule.getServerTime').length;
  const before = syncs();
  await act(async () => remote.leaveAndReturn());
  expect(syncs() - before).toBe(1);
  expect(isHomeShown()).toBe(true);
  expect(remote.requests(PROFILE)).toHaveLength(1);
});

test.each([
  [{ kycRequired: false, kycStatus: 'PENDING', kycRecommended: false }, true, false],
  [{ kycRequired: false, kycStatus: 'PENDING', kycRecommended: true }, true, true],
  [{ kycRequired: true, kycStatus: 'PENDING', kycRecommended: true }, false, true],
  [{ kycRequired: true, kycStatus: 'PENDING', kycRecommended: false }, false, true],
  [{ kycRequired: true, kycStatus: 'COMPLETED' }, true, false],
  [undefined, true, false],
])('with %j home screen and KYC prompt show: %s, %s', async (userKycdetails, home, prompt) => {
  remote.answer(PROFILE, { success: true, data: { userId: 'AG2207190001', userKycdetails } });
  await open();
  expect(isHomeShown()).toBe(home);
  expect(screen.queryByText('Complete KYC') !== null).toBe(prompt);
});

test('an identity that has been confirmed meanwhile gives the home screen back, beneath what is open by then', async () => {
  const answerProfile = (kycStatus: string) =>
    remote.answer(PROFILE, { success: true, data: { userKycdetails: { kycRequired: true, kycStatus } } });
  answerProfile('PENDING');
  await open();
  expect(isHomeShown()).toBe(false);

  answerProfile('COMPLETED');
  const answer = remote.hold('GET apis/sarnet/v1/user/kyc/init');
  await press('Complete KYC');
  await goTo('HelpOptions');
  await act(async () => answer.answer({ success: true, data: { kycInitiationRequired: false } }));
  expect(topRouteName()).toBe('HelpOptions');
  await goBack();
  expect(isHomeShown()).toBe(true);
});
