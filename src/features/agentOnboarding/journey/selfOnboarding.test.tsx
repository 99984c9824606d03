/*
 * Runs the onboarding screens against a simulated server and device, and checks what is shown,
 * which requests go out and which routes are open. Through remote a test sets how a request ends,
 * with answer, fail or hold, and acts on the app, with pressBack or leaveAndReturn. Requests
 * without a set answer get a default one, which several tests rely on. An answer has to be set
 * before the step that triggers its request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { closeErrorModal, shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, press, topRouteName } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { payloadRuleOf } from '../../../navigation/routeTable';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { ZvWorkflowScreen } from './documents/ZvWorkflowScreen';
import { EmailCheckStatus } from './email/EmailCheckStatus';
import { EmailVerification } from './email/EmailVerification';
import { AgentOnboardingSuccess } from './outcomes/AgentOnboardingSuccess';
import { JourneyError } from './outcomes/JourneyError';
import { JourneyWaitingModal } from './outcomes/JourneyWaitingModal';
import { TermsConditions } from './terms/TermsConditions';
import { TncAck } from './terms/TncAck';

const JOURNEY = 'GET apis/sarnet/v1/workflow/journey/ONBOARDING';
const PROFILE = 'apis/sarnet/v1/onboarding/profile';
const ZV_INIT = `GET ${PROFILE}/zv/init`;

/**
 * A journey answer that names the next step, which the app maps to a route:
 * TERMS_AND_CONDITION_CONSENT opens TermsConditions.
 */
const next = (actionId: string) => ({ success: true, data: { nextWorkflowTemplateStep: { actionId } } });
/**
 * Reads the button's accessibility state, so it tests what the user meets and not the provider's
 * flag.
 */
const isAcceptEnabled = () => !screen.getByLabelText('ACCEPT AND PROCEED').props.accessibilityState.disabled;

beforeEach(() => {
  // The timers are faked before a screen is rendered, so that letTimePass governs its waits.
  jest.useFakeTimers();
  remote.signInAs('New agent');
});
afterEach(() => jest.useRealTimers());

describe('waiting for a step', () => {
  const wait = () => {
    // A success that names no step keeps the modal waiting.
    remote.answer(JOURNEY, { success: true, data: {} });
    return renderScreen({
      route: 'JourneyWaitingModal',
      screen: JourneyWaitingModal,
      beneath: ['ZubDashboard'],
    });
  };

  // The first request goes out on mount. Back has no effect, and the asking goes on with Sos on
  // top: after four seconds all three routes are still open, and the fifth second ends at
  // JourneyError, with five requests in total and the old stack gone.
  test('asks five times, a second apart, also under another screen', async () => {
    await wait();
    await act(async () => remote.pressBack());
    await act(async () => NavigationHelper.navigate('Sos'));
    for (let second = 0; second < 4; second += 1) await letTimePass(1000);
    expect(openRouteNames()).toEqual(['ZubDashboard', 'JourneyWaitingModal', 'Sos']);
    await letTimePass(1000);
    expect(remote.requests(JOURNEY)).toHaveLength(5);
    expect(openRouteNames()).toEqual(['JourneyError']);
  });

  test('ends with a sign-out', async () => {
    await wait();
    await act(async () => NavigationHelper.navigateAndReset('Login'));
    // Six seconds would be enough for all five requests, so the count of one shows that leaving
    // the modal stops them.
    await letTimePass(6000);
    expect(remote.requests(JOURNEY)).toHaveLength(1);
    expect(openRouteNames()).toEqual(['Login']);
  });

  test('the error screen stays while the call fails, and CHECK AGAIN leads on', async () => {
    remote.fail(JOURNEY);
    await renderScreen({ route: 'JourneyError', screen: JourneyError });
    // This one request comes from the mount. The press below makes another, whose default answer
    // leads to EmailVerification.
    expect(remote.requests(JOURNEY)).toHaveLength(1);
    remote.restore(JOURNEY);
    await press('CHECK AGAIN');
    expect(openRouteNames()).toEqual(['EmailVerification']);
  });
});

describe('e-mail', () => {
  const UPDATE = `POST ${PROFILE}/email/update`;

  // The first two addresses fail the format test, so no request goes out and the refusal Taken is
  // not used. The third passes once its outer spaces are trimmed, is sent once and brings up the
  // server's own message.
  test.each([
    ['ravi@mail.museum', 'Enter a valid email address', 0],
    ['ra vi@mail.in', 'Enter a valid email address', 0],
    [' ravi@mail.in ', 'Taken', 1],
  ])('"%s" stays on the entry: %s', async (typed, body, requests) => {
    remote.answer(UPDATE, { success: false, message: 'Taken' });
    await renderScreen({ route: 'EmailVerification', screen: EmailVerification });
    fireEvent.changeText(screen.getByPlaceholderText('Enter your email address'), typed);
    await press('VERIFY');
    expect(shownErrorModal()).toMatchObject({ heading: 'Error', body });
    // With 0 the expected array is empty, which also proves that nothing was sent.
    expect(remote.requests(UPDATE).map((request) => request.body)).toEqual(
      Array(requests).fill({ emailId: 'ravi@mail.in', workflowType: 'ONBOARDING' }),
    );
  });

  test('back waits for a running check, whose success leads on', async () => {
    await renderScreen({
      route: 'EmailCheckStatus',
      screen: EmailCheckStatus,
      beneath: ['EmailVerification'],
    });
    const status = remote.hold(`GET ${PROFILE}/email/status`);
    remote.answer(JOURNEY, next('TERMS_AND_CONDITION_CONSENT'));
    await press('CHECK STATUS');
    // The held answer keeps isChecking true, so this press does nothing. When the answer comes,
    // the whole stack, with the entry beneath, gives way to the next step.
    await act(async () => remote.pressBack());
    await act(async () => status.answer({ success: true }));
    expect(openRouteNames()).toEqual(['TermsConditions']);
  });

  test('only the resend row starts the countdown, not the pending sheet', async () => {
    await renderScreen({
      route: 'EmailCheckStatus',
      screen: EmailCheckStatus,
      params: { email: 'ravi@mail.in' },
    });
    // The default answer does not confirm the address, so the sheet opens. Its RESEND EMAIL sends
    // the first mail and closes it; the row can then be pressed at once, which shows that no
    // countdown was running, and sends the second.
    await press('CHECK STATUS');
    await press('RESEND EMAIL');
    expect(screen.queryByText('Email verification pending')).toBeNull();
    await press('Resend verification mail');
    screen.getByText('Resend verification mail in 01:00');
    expect(remote.requests(UPDATE)).toHaveLength(2);
  });
});

describe('terms', () => {
  const open = () => renderScreen({ route: 'TermsConditions', screen: TermsConditions });

  // One page fails to load and the other answers with HTTP status 503; the screen hands both to
  // onPageError.
  test.each([
    ['does not come', () => webPage.fail()],
    ['is an error page', () => webPage.refuse(503)],
  ])('a page that %s is not read, and can be loaded again', async (_what, fail) => {
    await open();
    // This sets isRead before the failure, so the toast below shows that the failure takes it
    // back.
    await webPage.say('scrollToEnd');
    await fail();
    await press('I agree with the Agent Agreement');
    expect(remote.toasts()).toEqual(['Please read the terms and conditions to agree']);

    await press('RETRY');
    await webPage.load();
    await webPage.say('scrollToEnd');
    await letTimePass(1500);
    await press('I agree with the Agent Agreement');
    expect(isAcceptEnabled()).toBe(true);
  });

  test('each document must be read to its end', async () => {
    await open();
    await webPage.load();
    await webPage.say('scrollToEnd');
    await press('I agree with the Agent Agreement');
    await press('ACCEPT AND PROCEED');
    screen.getByText('T&C 2 of 2');
    await webPage.load();
    // A message other than SCROLLED_TO_END does not count as reading, so the tick is refused and
    // the button stays disabled.
    await webPage.say('accepted_1');
    await press('I agree with the Code of Conduct');
    expect(isAcceptEnabled()).toBe(false);

    // Going back finds the consent to the first document still given. A second press, on the first
    // document, is refused with a toast.
    await act(async () => remote.pressBack());
    screen.getByText('T&C 1 of 2');
    expect(isAcceptEnabled()).toBe(true);
    await act(async () => remote.pressBack());
    expect(remote.toasts().at(-1)).toBe('Back not allowed');
  });

  test('a list that failed can be asked for again', async () => {
    remote.fail(`GET ${PROFILE}/TnC/init`);
    await open();
    // A failed list brings up an error modal and also leaves a RETRY on the screen, which calls
    // fetchTnc again.
    await closeErrorModal();
    remote.restore(`GET ${PROFILE}/TnC/init`);
    await press('RETRY');
    screen.getByText('T&C 1 of 2');
  });

  test('a refused consent is no consent', async () => {
    const allTnc = [{ id: 7, name: 'Agreement', url: 'https://zorvane.example/terms/a' }];
    await renderScreen({ route: 'TncAck', screen: TncAck, params: { allTnc } });
    await press('ACCEPT AND PROCEED');
    // Only the id and the url of a document go back to the server, not its name.
    expect(remote.lastRequest(`POST ${PROFILE}/TnC/ack`)?.body).toEqual({
      metaRequest: [{ id: 7, url: allTnc[0]?.url }],
      workflowType: 'ONBOARDING',
    });
    expect(remote.events('AGENT_TNC_ERROR')[0]?.data).toMatchObject({ errorCode: 'CONSENT_INCOMPLETE' });
    expect(openRouteNames()).toEqual(['TncAck', 'ErrorModal']);
  });
});

describe('documents', () => {
  const open = () => renderScreen({ route: 'ZvWorkflowScreen', screen: ZvWorkflowScreen });

  // A row holds the state, the text and button expected for it, and the request that a press must
  // add. ODD is a state without a message of its own, so it gets the general error text. Only
  // SUCCESS asks for the journey; the other rows ask for the state again.
  test.each([
    ['PSEUDO_SUCCESS', /verification is in progress/, 'CHECK STATUS', ZV_INIT],
    ['FAILURE', /has been blocked/, 'CHECK STATUS', ZV_INIT],
    ['PENDING', /Successfully Captured/, 'PROCEED', ZV_INIT],
    ['ODD', /Something went wrong/, 'CHECK STATUS', ZV_INIT],
    ['SUCCESS', /successfully verified/, 'PROCEED TO NEXT STEP', JOURNEY],
  ])('the state %s', async (state, text, button, asked) => {
    remote.answer(ZV_INIT, { success: true, data: { state } });
    await open();
    screen.getByText(text);
    // Counted after the mount has made its own requests, so that only the press makes the
    // difference.
    const before = remote.requests(asked).length;
    await press(button);
    expect(remote.requests(asked)).toHaveLength(before + 1);
  });

  // The last number counts the ZV_INIT requests, the first of which comes from the mount. A
  // completed journey opens the success screen without another. The document step, or an empty
  // step id, asks for the state again, and a refused answer leaves everything as it was.
  test.each([
    [{ success: true, data: { status: 'COMPLETED' } }, 'AgentOnboardingSuccess', 1],
    [next('DOCUMENTS_ADDITION_AND_VERIFICATION'), 'ZvWorkflowScreen', 2],
    [next(''), 'ZvWorkflowScreen', 2],
    [{ success: false }, 'ZvWorkflowScreen', 1],
  ])('back in the app, the journey says %j', async (journey, route, inits) => {
    await open();
    remote.answer(JOURNEY, journey);
    await act(async () => remote.leaveAndReturn());
    expect(openRouteNames()).toEqual([route]);
    expect(remote.requests(ZV_INIT)).toHaveLength(inits);
  });

  // PROCEED must not start the verification while the journey's answer is held. The answer then
  // names another step, which does not navigate by itself but turns the button into PROCEED TO
  // NEXT STEP.
  test('the verification does not start again while the journey is being read', async () => {
    await open();
    const journey = remote.hold(JOURNEY);
    await act(async () => remote.leaveAndReturn());
    await press('PROCEED');
    expect(remote.calls('ZorvaneVerified.startKyc')).toEqual([]);
    await act(async () => journey.answer(next('TERMS_AND_CONDITION_CONSENT')));
    await letTimePass(1500);
    await press('PROCEED TO NEXT STEP');
    expect(openRouteNames()).toEqual(['TermsConditions']);
  });
});

test('the back key stays on the last screen', async () => {
  await renderScreen({
    route: 'AgentOnboardingSuccess',
    screen: AgentOnboardingSuccess,
    beneath: ['ZubDashboard'],
  });
  await act(async () => remote.pressBack());
  expect([topRouteName(), remote.toasts()]).toEqual(['AgentOnboardingSuccess', ['Back not allowed']]);
});

// Only the rule of a route is read here; no link is followed. For ZvWorkflowScreen the rule names
// no other route.
test.each([
  ['EmailCheckStatus', 'ZubDashboard'],
  ['TncAck', 'ZubDashboard'],
  ['JourneyWaitingModal', 'ZubDashboard'],
  ['AgentOnboardingAddress', 'AgentOnboardingLeadGen'],
  ['ZvWorkflowScreen', undefined],
])('a link to %s leads to %s', async (route, leadsTo) => {
  await renderScreen({ route: 'HelpOptions' });
  expect(payloadRuleOf(route).leadsTo).toBe(leadsTo);
});
