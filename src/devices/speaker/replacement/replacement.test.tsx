/*
 * Drives the replacement flow through rendered screens against a simulated service and checks
 * where the agent ends up. One table of screen actions forms the common road: a test walks along
 * it to the screen it is about, makes the service misbehave there and repeats the screen's usual
 * action. Outcomes are read from the open routes, the recorded requests and the devices of the
 * simulated world. The first test covers the whole way, and the others each take up one refusal,
 * delay or way back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DEVICES, SIMS } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import {
  closeSheet,
  happen,
  lastEvent,
  pressBackTwice,
  scanWith,
  sees,
  takePhoto,
  typeMerchantCode,
  walkTo,
} from '../../../../test/deviceFlow';
import { expectErrorOver, isOff, type Road } from '../../../../test/deviceRoad';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { emptyAgentStores } from '../../../utils/agentStore';
import { SbDataStore } from '../core/SbDataStore';

const FLOW = 'apis/meridel/v1/device/sb/flow/device_replacement';
/**
 * The id segment is a placeholder, so a rule or lookup made with it fits whichever flow id the run
 * has received.
 */
const step = (operation: string) => `${FLOW}/:id/${operation}`;
const IDS = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi };
/**
 * The usual start, from a task. Tests that need another start spread it and override single
 * fields.
 */
const TASK = { ...IDS, sourceScreen: 'TaskSteps', taskInstanceId: 'TI1' };
const EXPIRED = 'Your session has expired. Please restart the process';

const chooseSim = (option: string) =>
  tap('Select a new SIM or an existing SIM', option, 'CONFIRM', 'CONTINUE');

/**
 * Picks the provider before scanning, as the screen asks for it first. The defaults fit the common
 * road; tests name another SIM or provider.
 */
const scanSim = async (code = 'New SIM', provider = 'Sample Mobile') => {
  await tap('Choose SIM type', provider, 'CONFIRM');
  await scanWith('SCAN QR', code);
};

/**
 * Maps a screen to the actions that lead on from it. It is used both to walk to a screen and, in
 * the tables below, to trigger the request under test. Screens without an entry can only be the
 * end of a walk.
 */
const road: Road = {
  SbReplacement: () => scanWith('SCAN DEVICE QR', 'Speaker in a store, top'),
  SbReplacementReason: () => tap('Reason for Pickup', 'Not working', 'Continue', 'CONTINUE'),
  // The simulated service accepts this code, while 00000 is refused further below.
  SbReplacementVerifyOTP: async () => {
    await typeMerchantCode('12345');
    await tap('CONTINUE');
  },
  SbReplacementListItems: () => tap('SIM*', 'DEVICE*', 'CHARGER', 'CONTINUE'),
  SbReplacementUploadImages: async () => {
    await takePhoto('store front photo');
    await takePhoto('device front photo');
    await tap('CONTINUE');
  },
  SbReplacementPlanDetails: () => tap('CONFIRM'),
  SbReplacementDeviceTopQR: () => scanWith('SCAN QR', 'New speaker, top'),
  SbReplacementDeviceBottomQR: () => scanWith('SCAN QR', 'New speaker, bottom'),
  // The common road keeps the old SIM, so the entry for the SIM scan is used only by tests that
  // choose a new one.
  SbReplacementNewVsOldSim: () => chooseSim('Use Existing SIM card'),
  SbReplacementSimScanQR: scanSim,
  SbReplacementInsertSIM: () => tap('LED IS BLUE'),
  // The order matters: the login has to succeed before the confirmation can be recorded.
  SbReplacementActivationLoader: async () => {
    await happen('The device comes online');
    await happen('The replacement is recorded');
  },
};

/** The task's steps are not open, so a return to the source ends on the page beneath the flow. */
async function openAt(route: string, params: object = TASK): Promise<void> {
  // Rendering begins at the first screen with a start page beneath, and the walk does the rest, so
  // the stores and the route stack hold what a real run would leave in them.
  await renderScreen({ route: 'SbReplacement', params, beneath: [START] });
  await settle();
  await walkTo(road, route);
}

/**
 * Stops once the device is online, before anything is recorded, so that a test can look at signal
 * warnings and the confirmation separately.
 */
async function logInWith(sim: string): Promise<void> {
  await openAt('SbReplacementNewVsOldSim');
  await chooseSim('Replace with a new SIM card');
  await scanSim(sim);
  await tap('LED IS BLUE');
  await happen('The device comes online');
}

/**
 * The device comes online first, so that it is the confirmation and not the login whose waiting
 * ends.
 */
async function letConfirmationRunOut(): Promise<void> {
  await openAt('SbReplacementActivationLoader');
  await happen('The device comes online');
  await settle(remote.endPolls);
  expect(topRouteName()).toBe('SbReplacementStatusCheck');
}

/**
 * Reads the simulated world anew on each call, as pairs of speaker and SIM, which shows a swap of
 * either one.
 */
const speakersOfStore = () =>
  remote
    .world()
    .devices.filter(({ storeId }) => storeId === STORES.lakshmi)
    .map(({ serialNumber, simNumber }) => [serialNumber, simNumber]);

// Timers are faked so that countdowns and polls can be moved on by hand, and the stores are
// emptied so that no flow or session carries over from the test before.
beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('takes the old speaker back, sets the new one up with the old SIM, and returns to the start', async () => {
  // Plants leftover photo data, so that the null expected below proves a removal and not merely an
  // empty start.
  remote.store('REV_PICKUP_IMAGES', JSON.stringify('[]'));
  await openAt('SbReplacementPlanDetails');
  for (const text of ['Voice Language: English', '₹299', '₹125']) sees(text);
  // The pickup is confirmed by now, so the key has to leave the screen where it is.
  await pressBack();
  expect(topRouteName()).toBe('SbReplacementPlanDetails');
  expect(remote.stored('REV_PICKUP_IMAGES')).toBeNull();
  // The store still has the old speaker at this point; only the activation exchanges it.
  expect(speakersOfStore()).toEqual([[DEVICES.speaker, SIMS.inUse]]);

  await walkTo(road, 'SbReplacementActivationSuccess');
  expect(remote.lastRequest(`${FLOW}/init`)?.body).toEqual({
    ...IDS,
    deviceId: DEVICES.speaker,
    reasonType: 'NOT_WORKING',
    entryPoint: { type: 'TASK', taskId: 'TI1' },
  });
  // The start of the flow has no id in its path, while the other three do. All four have to be
  // sent as long-running requests with the same waiting time.
  for (const path of [`${FLOW}/init`, ...['submit/request', 'login/init', 'confirm'].map(step)])
    expect(remote.lastRequest(path)?.record).toMatchObject({
      isMailBoxRequest: true,
      mailboxPollTimeout: 300000,
    });
  // The serial number has changed and the SIM has not, which is what choosing the existing SIM
  // should bring about.
  expect(speakersOfStore()).toEqual([[DEVICES.newSpeaker, SIMS.inUse]]);
  expect(lastEvent('SB_SIMQR_RESOLUTION_SUCCESS')).toMatchObject({
    MID: IDS.merchantId,
    registrationId: SbDataStore.getInstance().getFlowId(),
    qrCode: '',
  });

  // The finished flow must not ask about leaving. After the time below it returns by itself to its
  // first screen, with the start page beneath.
  await pressBackTwice();
  expect(screen.queryByText('Yes, leave')).toBeNull();
  await letTimePass(4000);
  expect(openRouteNames()).toEqual([START, 'SbReplacement']);
  await pressBack();
  expect(openRouteNames()).toEqual([START]);
  // Leaving the first screen also clears where the flow came from, so the next start does not
  // inherit it.
  expect(SbDataStore.getInstance().getSourceParams()).toEqual({});
});

describe('the start', () => {
  it('leaves back to the handler that it was given', async () => {
    const customBackHandler = jest.fn();
    await openAt('SbReplacement', { customBackHandler });
    await pressBack();
    expect(customBackHandler).toHaveBeenCalledTimes(1);
    // The given handler replaces the navigation, so the screen itself stays open.
    expect(topRouteName()).toBe('SbReplacement');
  });

  it('skips the scan after troubleshooting, also on the way back', async () => {
    // Rendering still begins at the scan screen, but these params pass it by. One press of back
    // must therefore reach the start page and not a scan that the agent never saw.
    await openAt('SbReplacementReason', {
      ...IDS,
      deviceId: DEVICES.speaker,
      isTroubleshoot: true,
      sourceScreen: 'SbTroubleShoot',
    });
    sees(DEVICES.speaker);
    await pressBack();
    expect(openRouteNames()).toEqual([START]);
  });
});

// Each row names the screen whose action sends the request, the request that is refused and the
// error code. For the first five a plain refusal ends the flow. The others end it only when the
// session has expired, and most of them appear again below with a refusal that keeps the screen
// open.
it.each([
  ['SbReplacement', `${FLOW}/reasons`, 'FAILED'],
  ['SbReplacementReason', `${FLOW}/init`, 'FAILED'],
  ['SbReplacementReason', step('consent/init'), 'FAILED'],
  ['SbReplacementUploadImages', step('submit/request'), 'FAILED'],
  ['SbReplacementUploadImages', step('fetch/device/attributes'), 'FAILED'],
  ['SbReplacementVerifyOTP', step('consent/verify'), 'SESSION_EXPIRED'],
  ['SbReplacementListItems', step('items'), 'SESSION_EXPIRED'],
  ['SbReplacementDeviceBottomQR', step('validate/device'), 'SESSION_EXPIRED'],
  ['SbReplacementNewVsOldSim', step('validate/sim'), 'SESSION_EXPIRED'],
  ['SbReplacementInsertSIM', step('login/init'), 'SESSION_EXPIRED'],
])('ends the flow after %s when %s is refused with %s', async (route, path, code) => {
  // The walk comes before the failure is set up, so that the refusal strikes the action under test
  // and not a step on the way.
  await openAt(route);
  remote.fail(path, 400, code);
  await road[route]?.();
  // A plain refusal shows the service's own text, an expired session the fixed one.
  expectErrorOver(START, code === 'FAILED' ? 'It did not work' : EXPIRED);
});

it('lets the agent leave while the merchant has told no code, and not as soon as they have', async () => {
  await openAt('SbReplacementVerifyOTP');
  // The code is verified and only the service request is refused, so the merchant has agreed
  // although no item list has opened.
  remote.fail(step('service/request'));
  await road.SbReplacementVerifyOTP?.();
  await closeSheet();
  await pressBack();
  expect(screen.queryByText('Yes, leave')).toBeNull();

  // Starts over without entering a code, and this time back offers to leave.
  await openAt('SbReplacementVerifyOTP');
  await pressBack();
  await tap('Yes, leave');
  expect(openRouteNames()).toEqual([START]);
});

it('takes a refusal for one after a press without a connection, which has sent nothing', async () => {
  await openAt('SbReplacementUploadImages');
  // The first press gets an empty answer and keeps the photos open. The second is truly refused
  // and has to end the flow: the earlier attempt must not make that refusal look like a pickup
  // that had already gone through.
  remote.failEmpty(step('submit/request'), 780);
  await road.SbReplacementUploadImages?.();
  await closeSheet();
  remote.fail(step('submit/request'), 400);
  await tap('CONTINUE');
  expectErrorOver(START, 'It did not work');
});

it('ends the flow when the session has ended as a photo goes up', async () => {
  await openAt('SbReplacementUploadImages');
  remote.fail(step('image/upload'), 400, 'SESSION_EXPIRED');
  // Taking the photo is enough to trigger the upload; no button is pressed.
  await takePhoto('store front photo');
  expectErrorOver(START, EXPIRED);
});

// A refusal without a session code leaves the agent on the screen, where the action can be
// repeated.
it.each([
  ['SbReplacementVerifyOTP', 'consent/verify'],
  ['SbReplacementVerifyOTP', 'service/request'],
  ['SbReplacementListItems', 'items'],
  ['SbReplacementDeviceBottomQR', 'validate/device'],
  ['SbReplacementNewVsOldSim', 'validate/sim'],
  ['SbReplacementInsertSIM', 'login/init'],
])('stays on %s when %s is refused', async (route, operation) => {
  await openAt(route);
  // Naming the method limits the failure to sending, so loading a list from the same path still
  // works.
  remote.fail(`POST ${step(operation)}`, 400);
  await road[route]?.();
  expectErrorOver(route);
});

it('refuses another speaker than the task’s', async () => {
  // The override follows the spread, so the task expects another device than the one scanned. The
  // scan is refused before the flow moves on.
  await openAt('SbReplacement', { ...TASK, deviceId: 'OTHER' });
  await road.SbReplacement?.();
  expectErrorOver('SbReplacement', /does not match with the device/);
});

it('keeps the session when a resend fails', async () => {
  await openAt('SbReplacementVerifyOTP');
  // A minute of faked time passes before the resend is tapped.
  await letTimePass(60_000);
  remote.fail(step('consent/init'), 400);
  await tap('Resend SMS');
  expectErrorOver('SbReplacementVerifyOTP');
  await closeSheet();
  // The code from the first message is still accepted, which shows that the failed resend has not
  // replaced the session.
  await road.SbReplacementVerifyOTP?.();
  expect(topRouteName()).toBe('SbReplacementListItems');
});

describe('the pickup', () => {
  it('raises one service request and keeps the photos, however often the agent goes back', async () => {
    await openAt('SbReplacementUploadImages');
    await takePhoto('store front photo');
    // The key is ignored on the photo step, and only the arrow pressed next leads back to the item
    // list.
    await pressBack();
    expect(topRouteName()).toBe('SbReplacementUploadImages');
    await settle(() => fireEvent.press(screen.getByLabelText('Back')));
    // The first press leads from the item list to the code step. The second is ignored there
    // because the merchant has already agreed.
    await pressBack();
    await pressBack();
    expect(topRouteName()).toBe('SbReplacementVerifyOTP');

    // Goes on without typing a code: the session is verified and the request exists.
    await tap('CONTINUE');
    await walkTo(road, 'SbReplacementUploadImages');
    expect(remote.requests(step('service/request'))).toHaveLength(1);
    expect(screen.getByLabelText('REMOVE store front photo')).toBeTruthy();
  });

  it('has a code verified that was sent anew after the service request, and raises no second one', async () => {
    await openAt('SbReplacementListItems');
    await pressBack();
    // The resend opens a new session, so the earlier verification no longer lets the agent
    // through.
    await letTimePass(60_000);
    await tap('Resend SMS');
    await typeMerchantCode('00000');
    await tap('CONTINUE');
    expect(topRouteName()).toBe('ErrorModal');
    await closeSheet();
    await walkTo(road, 'SbReplacementListItems');
    // The three are the code on the way to the list, the refused 00000 and the code accepted after
    // the resend. The service request was raised with the first and not repeated.
    expect(remote.requests(step('consent/verify'))).toHaveLength(3);
    expect(remote.requests(step('service/request'))).toHaveLength(1);
  });

  it.each([
    ['SbReplacementListItems', 'fetch/items', 'SbReplacementUploadImages'],
    ['SbReplacementUploadImages', 'image/categories', 'SbReplacementPlanDetails'],
  ])('does not leave %s without its list', async (route, list, next) => {
    // Set up before the walk, because the list is requested as soon as its screen opens.
    remote.fail(`GET ${FLOW}/${list}`, 400);
    await openAt(route);
    // The button to go on stays off until the retry has brought the list.
    expect(isOff()).toBe(true);
    remote.restore(`GET ${FLOW}/${list}`);
    await tap('RETRY');
    await walkTo(road, next);
  });
});

it('opens the SIM choice once for two validations that run together', async () => {
  await openAt('SbReplacementDeviceBottomQR');
  // Collects the callbacks that release the answers, so both validations are pending at once
  // before either of them is answered.
  const answers: (() => void)[] = [];
  remote.answerWith(
    step('validate/device'),
    () => new Promise((resolve) => answers.push(() => resolve({ status: 200, body: { success: true } }))),
  );
  await scanWith('SCAN QR', 'New speaker, bottom');
  await scanWith('SCAN QR', 'New speaker, bottom');
  expect(answers).toHaveLength(2);
  // Both are accepted one after the other, and only the first may open the SIM choice.
  for (const answer of answers) await settle(answer);
  // A single press back reaches the scan again. Had the SIM choice been pushed twice, it would
  // still be on top.
  await pressBack();
  expect(topRouteName()).toBe('SbReplacementDeviceBottomQR');
});

it('offers the built-in providers when the service names none', async () => {
  // Stays in force for the whole test, so the provider chosen below has to come from the built-in
  // list.
  remote.fail(`${FLOW}/sim/providers`);
  await openAt('SbReplacementNewVsOldSim');
  await chooseSim('Replace with a new SIM card');
  await scanSim('New SIM', 'VI');
  // Compares the whole body, so an extra or missing field fails as well.
  expect(remote.lastRequest(step('validate/sim'))?.body).toEqual({
    merchantId: IDS.merchantId,
    barCode: SIMS.unused,
    provider: 'VI',
    simType: 'NEW_SIM',
  });
});

describe('the activation', () => {
  it('offers a second try after the login has run out', async () => {
    await openAt('SbReplacementActivationLoader');
    // Ends the waiting while the device is still offline, so it is the login that runs out.
    await settle(remote.endPolls);
    await tap('GOT IT');
    await walkTo(road, 'SbReplacementActivationSuccess');
    // The first try never got as far as the confirmation, so only the second has sent one.
    expect(remote.requests(step('confirm'))).toHaveLength(1);
  });

  it('still waits for the confirmation when a poor signal is accepted', async () => {
    await logInWith('SIM with poor signal');
    await tap('Continue');
    // Accepting the warning returns to the waiting screen: the signal is settled, but the
    // replacement is not recorded yet.
    expect(topRouteName()).toBe('SbReplacementActivationLoader');
    await happen('The replacement is recorded');
    expect(topRouteName()).toBe('SbReplacementActivationSuccess');
    expect(speakersOfStore()).toEqual([[DEVICES.newSpeaker, SIMS.poorSignal]]);
  });

  it('lets the status decide when the confirmation itself warns', async () => {
    // The login passes without a warning here, and the confirmation brings one instead. Its
    // outcome is then open, so the status check takes over.
    remote.fail(step('confirm'), 400, 'RSSI_THRESHOLD_DEVICE_WARN');
    await logInWith('New SIM');
    await tap('Continue');
    expect(topRouteName()).toBe('SbReplacementStatusCheck');
    await pressBackTwice();
    // Leaving is still possible, but the agent is told that the replacement may have happened.
    sees(/may already be done/);
  });

  it('leaves no spent wait beneath the scan of another SIM', async () => {
    await logInWith('SIM without signal');
    await tap('Go Back');
    // The waiting screen has to be gone from between these two, or back from the scan would land
    // on a wait that is already over.
    expect(openRouteNames().slice(-2)).toEqual(['SbReplacementInsertSIM', 'SbReplacementSimScanQR']);
    await walkTo(road, 'SbReplacementActivationSuccess');
    expect(speakersOfStore()).toEqual([[DEVICES.newSpeaker, SIMS.unused]]);
  });

  it('finds a late confirmation when the countdown has run out', async () => {
    await letConfirmationRunOut();
    await happen('The replacement is recorded');
    // Lets the countdown of the status screen pass, after which the status is asked for without a
    // tap.
    await letTimePass(30_000);
    expect(topRouteName()).toBe('SbReplacementActivationSuccess');
  });

  it('asks how its own confirmation has ended, though the agent has begun another flow', async () => {
    await openAt('SbReplacementActivationLoader');
    const { getFlowId, setFlowId } = SbDataStore.getInstance();
    // Kept before the store is given another flow, to compare with the request that goes out
    // later.
    const flowId = getFlowId();
    // Holds the confirmation open, so that the agent can leave and begin another flow while it is
    // pending.
    const confirmation = remote.hold(step('confirm'));
    await happen('The device comes online');
    await pressBackTwice();
    await tap('Yes, leave');
    setFlowId('NEXT');
    await settle(() => confirmation.answer({ success: false, message: 'It was refused' }));
    // The status request has to carry the old id although the store already says NEXT, and the
    // outcome arrives as a toast because its screen has been left.
    expect(remote.lastRequest(step('status'))?.path).toContain(flowId);
    expect(remote.toasts().at(-1)).toBe('It was refused');
  });

  it('closes the whole flow on the retry of an aborted replacement', async () => {
    await letConfirmationRunOut();
    await happen('The replacement fails');
    await tap('CHECK STATUS');
    sees('Replacement could not be completed');
    await tap('RETRY');
    expect(openRouteNames()).toEqual([START]);
    // An aborted replacement leaves the old speaker and its SIM with the store.
    expect(speakersOfStore()).toEqual([[DEVICES.speaker, SIMS.inUse]]);
  });

  it('ends the flow when the session expires during the status check', async () => {
    await letConfirmationRunOut();
    await happen('The device flow expires');
    await tap('CHECK STATUS');
    // The expiry ends the flow, but the confirmation had already been sent, so the message also
    // tells the agent to look up the outcome later.
    expectErrorOver(START, 'SESSION EXPIRED');
    sees(/check later how this job has ended/);
  });
});
