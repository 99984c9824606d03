/*
 * Walks the SIM replacement through its rendered screens against a simulated backend and device,
 * and checks requests, events, open routes and the SIM that the speaker ends up with. The road
 * table says how each step is passed, and openAt uses it to bring a test to the screen it is
 * about. Tests then change a scanned code or make a request fail to leave the normal path. Timers
 * are fake and the agent's stores are emptied before each test, so no flow inherits the data of
 * another.
 */
import { screen } from '@testing-library/react-native';
import { DEVICES, SIMS } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import {
  closeSheet,
  happen,
  lastEvent,
  scanWith,
  sees,
  typeMerchantCode,
  walkTo,
} from '../../../../test/deviceFlow';
import { expectErrorOver, isOff, type Road } from '../../../../test/deviceRoad';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { emptyAgentStores } from '../../../utils/agentStore';
import { SbDataStore } from '../core/SbDataStore';

const FLOW = 'apis/meridel/v1/device/sb/flow/sim_replacement';
/**
 * The ':id' stays in the path as a placeholder for the workflow id, so a test can name an
 * operation without knowing which id the flow was given.
 */
const step = (operation: string) => `${FLOW}/:id/${operation}`;
const IDS = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi };
/**
 * The parameters of a start that needs no scan: the device id together with isTroubleshoot leads
 * past the first screen.
 */
const FROM_BOT = { ...IDS, deviceId: DEVICES.speaker, phoneNumber: '9000000001', isTroubleshoot: true };
const EXPIRED = 'Your session has expired. Please restart the process';

const confirmCode = async (otp = '12345') => {
  await typeMerchantCode(otp);
  await tap('CONTINUE');
};

const scanSim = async (code = 'New SIM') => {
  await tap('Choose SIM type', 'Faraway Telecom', 'CONFIRM');
  await scanWith('CONTINUE', code);
};

/**
 * Maps each route to the action that leads on from it. walkTo needs an entry for every screen that
 * it has to pass, so SbSimReplSuccess, the last one, has none.
 */
const road: Road = {
  SbSimReplacement: () => scanWith('SCAN DEVICE QR', 'Speaker in a store, top'),
  SbSimReplDetails: () => tap('REQUEST OTP'),
  SbSimReplVerifyOTP: confirmCode,
  SbSimReplScanSIMQR: scanSim,
  SbSimReplInsertSIM: () => tap('LED IS BLUE'),
  SbSimReplActivationLoader: () => happen('The device comes online'),
};

/**
 * Always enters at SbSimReplacement and walks from there, so the store is filled by the steps
 * themselves and not by the test.
 */
async function openAt(route: string, params: object = {}, beneath: string[] = [START]): Promise<void> {
  await renderScreen({ route: 'SbSimReplacement', params, beneath });
  await settle();
  await walkTo(road, route);
}

/**
 * Goes as far as the device coming online with the given SIM, which is where the outcomes of the
 * activation part.
 */
async function logInWith(sim: string): Promise<void> {
  await openAt('SbSimReplScanSIMQR');
  await scanSim(sim);
  await tap('LED IS BLUE');
  await happen('The device comes online');
}

/**
 * Reads the simulated device itself, and so shows what was really changed and not just what the
 * screen says.
 */
const simOfSpeaker = () => remote.world().device(DEVICES.speaker).simNumber;

beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('puts the new SIM into the scanned speaker, and leaves no step beneath the landing page', async () => {
  await openAt('SbSimReplDetails');
  sees(`Sample Mobile - ${SIMS.inUse}`);
  await walkTo(road, 'SbSimReplSuccess');

  expect(remote.lastRequest(`${FLOW}/init`)?.body).toEqual({
    ...IDS,
    deviceId: DEVICES.speaker,
    entryPoint: { type: 'GLOBAL' },
  });
  expect(remote.lastRequest(step('validate/sim'))?.body).toEqual({
    merchantId: IDS.merchantId,
    barCode: SIMS.unused,
    provider: 'Faraway Telecom',
  });
  expect(remote.lastRequest(step('login/init'))?.record).toMatchObject({
    isMailBoxRequest: true,
    mailboxPollTimeout: 300000,
  });
  // Only the login waits for its answer by mailbox; the confirmation is a plain request.
  expect(remote.lastRequest(step('confirm'))?.record).not.toMatchObject({ isMailBoxRequest: true });
  expect(simOfSpeaker()).toBe(SIMS.unused);
  expect(lastEvent('SCREEN_ENTER')).toMatchObject({
    screenName: 'SbSimReplSuccess',
    workFlowType: 'SIM_REPLACEMENT',
    meta: '{}',
  });

  // Back must not leave the landing page: "DONE" can still be tapped after it. With no source
  // screen given, the flow's screens close and SbMapping opens over the start.
  await pressBack();
  await tap('DONE');
  expect(openRouteNames()).toEqual([START, 'SbMapping']);
});

describe('the start', () => {
  it('skips the scan after troubleshooting, shows no other device’s SIM, and goes back to the source', async () => {
    // Leaves the details of another device in the store, as an earlier lookup would, to prove that
    // they are not shown for this speaker.
    SbDataStore.getInstance().setSbDeviceDetails({ deviceId: 'OTHER', simProvider: 'Old', imsiNumber: '1' });
    await openAt('SbSimReplVerifyOTP', { ...FROM_BOT, sourceScreen: 'TaskSteps', workFlowId: 'W1' });
    sees('9000000001');
    expect(remote.lastRequest(`${FLOW}/init`)?.body).toMatchObject({
      entryPoint: { type: 'TROUBLESHOOT_TASK', workFlowId: 'W1' },
    });
    await pressBack();
    // Just the dash between two empty texts: neither 'Old' nor '1' from the other device appears.
    sees(/^\s*-\s*$/);
    // The second back leaves the details and also closes the scan screen beneath them, which this
    // start had skipped.
    await pressBack();
    expect(openRouteNames()).toEqual([START]);
  });

  it('refuses another speaker than the task’s', async () => {
    // The task names one speaker and the agent scans another. There is no isTroubleshoot here, so
    // the scan is still asked for.
    await openAt('SbSimReplacement', { deviceId: DEVICES.firstOfTwoSpeakers });
    await scanWith('SCAN DEVICE QR', 'One of two speakers, top');
    expect(openRouteNames().slice(-2)).toEqual(['SbSimReplacement', 'ErrorModal']);
  });

  it('asks for no consent in a workflow without an id', async () => {
    await openAt('SbSimReplDetails');
    // A success with empty data: the flow id is missing, which has to stop the flow before the
    // consent request.
    remote.answer(`${FLOW}/init`, { success: true, data: {} });
    await tap('REQUEST OTP');
    expectErrorOver('SbSimReplDetails', /went wrong/);
    expect(remote.requests(step('consent/init'))).toEqual([]);
  });
});

it('clears a wrong code, and keeps the session when a resend fails', async () => {
  await openAt('SbSimReplVerifyOTP');
  await confirmCode('54321');
  await closeSheet();
  // The refused code is gone from the field, so the button is off until a new one is typed.
  expect(isOff()).toBe(true);

  await letTimePass(59_000);
  // Fails only the resend. The first consent has already succeeded, and the right code must still
  // be accepted afterwards.
  remote.fail(step('consent/init'), 400);
  await tap('Resend SMS');
  expectErrorOver('SbSimReplVerifyOTP');
  await closeSheet();
  await confirmCode();
  expect(topRouteName()).toBe('SbSimReplScanSIMQR');
  // Back from the SIM scan goes past the code screen to the details.
  await pressBack();
  expect(topRouteName()).toBe('SbSimReplDetails');
});

it('stays quiet without providers, and asks again on a tap', async () => {
  // Set before the walk, because the screen fetches the providers as soon as it opens.
  remote.fail(`${FLOW}/sim/providers`);
  await openAt('SbSimReplScanSIMQR');
  expect(isOff()).toBe(true);
  remote.restore(`${FLOW}/sim/providers`);
  await tap('Choose SIM type');
  // The code belongs to a SIM that already sits in a speaker, so the backend refuses it and the
  // agent stays on the scan.
  await scanSim('SIM of the speaker in a store');
  expectErrorOver('SbSimReplScanSIMQR', 'SIM Card Error');
});

describe('the activation', () => {
  it('confirms nothing after a time-out, and logs in anew on the second try', async () => {
    await openAt('SbSimReplActivationLoader');
    // Ends the mailbox polls without a result, which the loader has to take as a time-out.
    await settle(remote.endPolls);
    expect(remote.requests(step('confirm'))).toEqual([]);
    await tap('GOT IT');
    await walkTo(road, 'SbSimReplSuccess');
    // One login from the attempt that timed out and one from the second try; the first is not
    // reused.
    expect(remote.requests(step('login/init'))).toHaveLength(2);
  });

  it('returns to the scan when the speaker still holds its old SIM', async () => {
    await logInWith('SIM that is not put in');
    expectErrorOver('SbSimReplScanSIMQR', /still has the older SIM/);
  });

  it('confirms a SIM with a poor signal on "Continue"', async () => {
    await logInWith('SIM with poor signal');
    // Still the old SIM: with a poor signal nothing is confirmed until the agent chooses
    // "Continue".
    expect(simOfSpeaker()).toBe(SIMS.inUse);
    await tap('Continue');
    expect(topRouteName()).toBe('SbSimReplSuccess');
    expect(simOfSpeaker()).toBe(SIMS.poorSignal);
  });

  it('takes another SIM in place of one without signal', async () => {
    await logInWith('SIM without signal');
    // Unlike a poor signal, a missing one leaves no way to go on with this SIM.
    expect(screen.queryByText('Continue')).toBeNull();
    await tap('Go Back');
    await walkTo(road, 'SbSimReplSuccess');
    expect(simOfSpeaker()).toBe(SIMS.unused);
  });

  // Each row gives the refused operation, the error code, the screen that must lie under the error
  // and its text. An ordinary failure returns to the insert step for another try, while an expired
  // session goes back to the first scan.
  it.each([
    ['login/init', 'FAILED', 'SbSimReplInsertSIM', 'It did not work'],
    ['confirm', 'FAILED', 'SbSimReplInsertSIM', 'It did not work'],
    ['login/init', 'SESSION_EXPIRED', 'SbSimReplacement', EXPIRED],
    ['confirm', 'SESSION_EXPIRED', 'SbSimReplacement', EXPIRED],
  ])('shows a refusal of %s with %s over %s', async (operation, code, route, message) => {
    await openAt('SbSimReplInsertSIM');
    remote.fail(step(operation), 400, code);
    await tap('LED IS BLUE');
    // The confirmation is sent only after the device is online. A refused login ends earlier, so
    // nothing needs to happen there.
    if (operation === 'confirm') await happen('The device comes online');
    expectErrorOver(route, message);
  });
});
