/*
 * Drives the mandate pages through the real routes against a simulated backend, and checks which
 * page is on top, which buttons it offers and what was requested. A test opens a route over START,
 * lets something happen remotely, then presses on. Most of them guard the ways out: a mandate may
 * fail, but the agent still reaches the survey.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { deliverSettings } from '../../../test/deliverSettings';
import { pressBackTwice } from '../../../test/deviceFlow';
import { openRouteNames, renderScreen, START } from '../../../test/renderScreen';
import { letTimePass, press, tap, topRouteName } from '../../../test/steps';
import { ROUTERS } from '../../constants/ROUTERS';
import { AlertDataProvider } from '../../device/AlertDataProvider';
import { registerMandateSurvey } from './mandateSurveys';

/**
 * The keys join method and path; :id stands for the flow id, so one key covers the polls of
 * different codes.
 */
const SETUP = 'POST apis/ombrile/v1/mandate/setup';
const POLL = 'POST apis/ombrile/v1/mandate/referenceId/:id/poll/init';
const STATUS_PATH = 'POST apis/ombrile/v1/mandate/referenceId/:id/status';

const params = { deviceId: 'TQ1', merchantInfo: { merchantId: MERCHANTS.chai } };

/**
 * The async act lets promises started by the event settle before the next expectation.
 */
const happen = (event: () => unknown) => act(async () => void event());
/**
 * START lies beneath, so the stack checks can tell going back from pushing once more.
 */
const open = (route: string = ROUTERS.MandateSetupInit, more = {}) =>
  renderScreen({ route, params: { ...params, ...more }, beneath: [START] });

// The countdown runs on timers, which letTimePass can then move on without real waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows the code until the merchant approves, cannot be left, and goes on to the survey', async () => {
  await open();
  expect(remote.lastRequest(SETUP)?.body).toEqual({
    merchantId: MERCHANTS.chai,
    productId: 'TQ1',
    productType: 'DAZEZADI',
  });
  expect(remote.lastRequest(POLL)?.record).toMatchObject({
    isMailBoxRequest: true,
    mailboxPollTimeout: 300000,
  });
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
  expect(JSON.stringify(remote.events('SCREEN_ENTER'))).toMatch(/UPI_MANDATE.*TQ1.*MandateSetupInit/);
  // A single press only readies the question, so the page stays.
  await happen(remote.pressBack);
  expect(topRouteName()).toBe(ROUTERS.MandateSetupInit);

  await happen(() => remote.happen('The merchant pays'));
  // This press lands on the success page, where blockBack swallows it.
  await happen(remote.pressBack);
  expect(screen.getByText('Autopay Mandate setup is completed successfully')).toBeTruthy();
  await press('CONTINUE');
  expect(topRouteName()).toBe(ROUTERS.TurnmossSurvey);
});

it('ends with the survey of the flow that entered it by the landing page', async () => {
  const openSurvey = jest.fn(async () => {});
  registerMandateSurvey('OtherFlow', openSurvey);
  await deliverSettings('Page about autopay before the mandate');
  // The request is refused, yet this code counts as reaching the goal and leads to the success
  // page.
  remote.fail(SETUP, 400, 'MANDATE_EXIST_FOR_CONTEXT', 'Already there');
  await open(ROUTERS.MandateLanding, { parentScreen: 'OtherFlow' });
  await press('PROCEED TO AUTOPAY');

  expect(topRouteName()).toBe(ROUTERS.MandateSetupPaymentSuccess);
  expect(screen.getByText(/already exists/)).toBeTruthy();
  await press('CONTINUE');
  // Shows that parentScreen went from the landing page through the setup page into the store.
  expect(openSurvey).toHaveBeenCalledTimes(1);
});

it('counts down after the wait, fails, and gives a new code at each RETRY', async () => {
  await open();
  await happen(remote.endPolls);
  expect(screen.getByText('00:30 min')).toBeTruthy();
  // One second more than the 30 on show, so the countdown has run out.
  await letTimePass(31000);
  expect(topRouteName()).toBe(ROUTERS.MandateSetupFailed);

  await press('RETRY');
  // RETRY has closed the countdown and failure pages and reused the setup page, not stacked a
  // second one.
  expect(openRouteNames()).toEqual([START, ROUTERS.MandateSetupInit]);
  await happen(() => remote.happen('The payment fails'));
  expect(screen.getByText('The bank has declined the mandate')).toBeTruthy();
  await press('RETRY');
  // The poll path contains the flow id: the first code and two retries make 3 different paths.
  expect(new Set(remote.requests(POLL).map((poll) => poll.path)).size).toBe(3);
});

// The rows stop on the setup page, the countdown and the failure page, so the same way out is
// tried from each.
it.each<[string, () => Promise<unknown>]>([
  ['does not scan the code', async () => {}],
  ['leaves the mandate open', () => happen(remote.endPolls)],
  ['declines it', () => happen(() => remote.happen('The payment fails'))],
])('goes on to the survey with an agent whose merchant %s', async (_case, arrange) => {
  await open();
  await arrange();
  await pressBackTwice();
  await tap('Yes, leave');
  expect(topRouteName()).toBe(ROUTERS.TurnmossSurvey);
});

it('asks nobody to leave after a success, whatever has failed before', async () => {
  await open();
  await happen(remote.endPolls);
  await letTimePass(31000);
  await press('RETRY');
  await happen(() => remote.happen('The merchant pays'));
  // On the earlier pages two presses would bring up the question; here none may appear, though
  // those pages were open before.
  await pressBackTwice();
  expect(screen.getByText('CONTINUE')).toBeTruthy();
  expect(new AlertDataProvider().getVisibleAlert()).toBeUndefined();
});

it('lets a merchant decline autopay twice, and goes on to the survey', async () => {
  await open();
  await happen(() => remote.happen('The payment fails'));
  // The first refusal leaves the count at 1, which is not enough to skip.
  expect(screen.queryByText('CONTINUE')).toBeNull();
  await press('RETRY');
  await happen(() => remote.happen('The payment fails'));
  // The count is now 2, so both buttons are there.
  expect(screen.getByText('RETRY')).toBeTruthy();
  await press('CONTINUE');
  expect(topRouteName()).toBe(ROUTERS.TurnmossSurvey);
});

it('asks for the status of a wait that has broken off', async () => {
  // A failure with an empty body counts as unanswered, not as a refusal.
  remote.failEmpty(POLL, 781);
  await open();
  expect(topRouteName()).toBe(ROUTERS.MandateSetupInProgress);
});

it('leads on to the survey, and starts nothing over, when the session ends during the wait', async () => {
  const poll = remote.hold(POLL);
  await open();
  // This is the first refusal, so CONTINUE below comes from the session expiry and not from the
  // count.
  await happen(() => poll.answer({ success: false, code: 'SESSION_EXPIRED' }, 400));
  expect(screen.getByText(/may already have paid: do not take another payment/)).toBeTruthy();
  await press('CONTINUE');
  expect(topRouteName()).toBe(ROUTERS.TurnmossSurvey);
});

it('shows one result page, though the countdown had time left', async () => {
  await open();
  await happen(remote.endPolls);
  // The poll is already over, so the payment is only noticed when CHECK STATUS asks.
  await happen(() => remote.happen('The merchant pays'));
  await press('CHECK STATUS');
  // Longer than the whole countdown: if it still ran after the success, it would push a failure
  // page.
  await letTimePass(60000);
  // The slice drops START and the setup page.
  expect(openRouteNames().slice(2)).toEqual([
    ROUTERS.MandateSetupInProgress,
    ROUTERS.MandateSetupPaymentSuccess,
  ]);
  expect(remote.requests(STATUS_PATH)).toHaveLength(2);
});

it('takes neither a refused poll nor a status without success for a mandate', async () => {
  // Each answer falls short in its own way: the status names SUCCESS without the success flag, and
  // the poll says success is false.
  remote.answer(STATUS_PATH, { data: { mandateSetupState: 'SUCCESS' } });
  remote.answer(POLL, { success: false });
  await open();
  expect(topRouteName()).toBe(ROUTERS.MandateSetupFailed);

  remote.restore(POLL);
  await press('RETRY');
  await happen(remote.endPolls);
  // The incomplete status was turned into empty data, so the countdown stays on top.
  expect(topRouteName()).toBe(ROUTERS.MandateSetupInProgress);
});

// The first three codes are not eligible for a retry, the last three are. Opening the page resets
// the count, so each row shows a first refusal.
it.each([
  ['SUBSCRIPTION_NOT_FOUND', 'CONTINUE'],
  ['MANDATE_NOT_FOUND', 'CONTINUE'],
  ['SERVICE_CLIENT_ERROR', 'CONTINUE'],
  ['INTENT_EXPIRED', 'RETRY'],
  ['INTENT_ALREADY_EXISTS', 'RETRY'],
  ['MMS_CLIENT_ERROR', 'RETRY'],
])('a setup refused with %s offers %s', async (code, button) => {
  remote.fail(SETUP, 400, code);
  await open();
  expect(topRouteName()).toBe(ROUTERS.MandateSetupFailed);
  expect(screen.getByText(button)).toBeTruthy();
});

it('drops the dead code, and offers RETRY when the error sheet was closed without one', async () => {
  await open();
  await happen(() => remote.happen('The payment fails'));
  // ODD is not among the listed codes and so takes the default branch with the error sheet.
  remote.fail(SETUP, 400, 'ODD', 'Not now');
  await press('RETRY');
  expect(topRouteName()).toBe(ROUTERS.ErrorModal);
  // Closing the sheet does not run its retry; the page beneath has to offer one itself.
  await happen(() => fireEvent.press(screen.getByLabelText('Close')));
  await letTimePass(1000);
  expect(screen.getByText('Not now')).toBeTruthy();
  expect(screen.queryByLabelText('Payment QR code')).toBeNull();

  remote.restore(SETUP);
  // This RETRY is the setup page's own button, relabelled while there is no code.
  await press('RETRY');
  expect(screen.getByLabelText('Payment QR code')).toBeTruthy();
});
