/*
 * Walks the speaker fulfilment as an agent would, against a simulated backend, and then checks the
 * screens, the requests, the analytics events and the simulated world. The road table holds the
 * action that leaves each screen, so a test names the screen it wants and openAt gets there
 * through the earlier ones, which fill the shared workflow data on the way. Answers that must meet
 * an early request are set before openAt, and those meant for one later step are set after it.
 * Tests that hold an answer back release it once the agent has gone, to see what a late answer
 * still does.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DEVICES, SIMS } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { pressBackTwice, scanWith, walkTo } from '../../../../test/deviceFlow';
import { lastMoves, trackMoves } from '../../../../test/events';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { redirectNotification } from '../../../routing/redirectNotification';
import { emptyAgentStores } from '../../../utils/agentStore';
import { getObjectValue } from '../../../utils/object';
import { SbWorkFlowDataSource } from './SbWorkFlowDataSource';

const INIT = 'apis/meridel/v1/device/pre_fulfillment/zub/:id/init';
const CONFIRM = 'apis/meridel/v1/device/pre_fulfillment/zub/:id/confirm';
const SERVICE = 'apis/meridel/v1/service/REGISTRATION_PRE_FULFILLMENT';
/**
 * The device check and the SIM check both go to this address, so an answer set for it meets
 * whichever of the two is sent next.
 */
const STEP = `${SERVICE}/step/context`;
const LOGIN = `${SERVICE}/:id/login/init`;
const FORM = 'apis/holvern/:version/:form';
const DETAILS = 'SbOrderDetails';

/**
 * A function, since the merchant is looked up in the simulated world at the time of the call.
 */
const order = () => ({
  ORDER_ID: 'ORDER-A',
  FLOW_ID: 'ORDER-FLOW-A',
  SKU: 'TQ_2_0',
  merchantId: remote.world().store(STORES.lakshmiFar).merchantId,
  storeId: STORES.lakshmiFar,
  taskInstanceId: 'TI1',
  sourceScreen: 'TaskSteps',
});

const sees = (text: string | RegExp) => expect(screen.getByText(text)).toBeTruthy();
const happen = (label: string) => settle(() => remote.happen(label));
const closeSheet = () => settle(() => fireEvent.press(screen.getByLabelText('Close')));
/**
 * Without an actionType the action is still in the list but has no type, which is a case of its
 * own in the table of failing steps.
 */
const refusal = (actionType?: string) => ({
  success: false,
  data: { actions: [{ errorCode: 'ODD', message: 'Not this one', actionType }] },
});
/**
 * Replaces only the list of steps in the answer that opens a workflow, which lets a test offer a
 * step the app doesn't know or leave the login out.
 */
const startWith = (...workflowStepTypes: string[]) =>
  remote.answer(INIT, {
    success: true,
    data: {
      workflowId: 'W1',
      workflowStepTypes,
      workflowConfiguration: { serviceType: 'REGISTRATION_PRE_FULFILLMENT' },
    },
  });

/**
 * The SIM type has to be confirmed before the scan. A test that comes back to this screen later
 * scans directly, because the choice is still there.
 */
const scanSim = async (code = 'New SIM') => {
  await tap('Choose SIM type');
  fireEvent.press(screen.getByRole('radio', { name: 'Sample Mobile' }));
  await tap('CONFIRM');
  await scanWith('SCAN', code);
};

/** What takes the agent off each screen of the main road. */
const road: Record<string, () => Promise<void>> = {
  SbOrderDetails: () => tap('PROCEED'),
  SbWorkFlowScanPaymentQR: () => scanWith('SCAN', 'New speaker 2.0, top'),
  SbWorkFlowScanDeviceBarcode: () => scanWith('SCAN', 'New speaker 2.0, bottom'),
  SbWorkFlowScanSIMQR: scanSim,
  SbWorkFlowInsertSIM: () => tap('PROCEED'),
  SbWorkFlowConfirmLED: () => tap('LED IS BLUE', 'YES'),
  // No button leaves this screen: the login request waits until the simulated speaker reports in.
  SbWorkFlowDeviceLoginInit: () => happen('The device comes online'),
  // Nothing is pressed here either. The screen moves on when the faked clock runs, so this entry
  // depends on the fake timers of beforeEach.
  SbWorkFlowStatusCheck: () => letTimePass(31000),
};

/**
 * The params go to the details screen whatever the route, so the wanted step finds data written by
 * the steps before it and not by the test. START lies beneath to give the flow a place to return
 * to.
 */
async function openAt(route: string, params: object = order()): Promise<void> {
  await renderScreen({ route: DETAILS, params, beneath: [START] });
  await settle();
  await walkTo(road, route);
}

// Timers are faked before anything renders, so that waits and polls begin on the faked clock. The
// stores are emptied so that no test leans on what an earlier one scanned.
beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

describe('the main road', () => {
  it("keeps the order's id and the attempt's apart, places the speaker and goes on to the mandate", async () => {
    await trackMoves();
    await openAt('MandateSetupInit');
    const { merchantId, storeId } = order();
    // Read after the walk, because the attempt gets its id only from the answer to INIT. INIT
    // carries the order's ORDER-FLOW-A as flowId, while the confirmation must carry this
    // workflowId.
    const { workflowId } = SbWorkFlowDataSource.getInstance().getWorkFlowDetails();
    expect(lastMoves(1)).toEqual(['navigate MandateSetupInit']);
    expect(remote.lastRequest(INIT)?.body).toEqual({
      buyer: { buyerType: 'MERCHANT', merchantId, storeId },
      clientServiceContext: {
        type: 'REGISTRATION_PRE_FULFILLMENT',
        flowId: 'ORDER-FLOW-A',
        checkoutOrderId: 'ORDER-A',
      },
      entryPoint: { type: 'TASK', taskId: 'TI1' },
    });
    expect(remote.lastRequest(LOGIN)?.record).toMatchObject({
      isMailBoxRequest: true,
      mailboxPollTimeout: 300000,
    });
    expect(remote.lastRequest(CONFIRM)?.body).toEqual({
      flowId: workflowId,
      appKestrumContext: expect.any(String),
    });
    const deviceId = DEVICES.newSpeakerOfSecondVariant;
    // Looks at the simulated world and not at a screen: the speaker must now belong to the store
    // and hold the scanned SIM.
    expect(remote.world().device(deviceId)).toMatchObject({ storeId, simNumber: SIMS.unused });
    expect(topRoute()?.params).toEqual({
      deviceId,
      parentScreen: 'SbWorkFlowStatusCheck',
      merchantInfo: { merchantId },
    });
    // Each event names the step being entered, counted from 1. Leaving NEW_DEVICE, the first,
    // reports NEW_SIM as 2, and leaving that reports LOGIN_INIT as 3.
    expect(remote.events('SMART_DEVICE_JOURNEY_NEXT_STEP').map(({ data }) => data)).toMatchObject([
      { workflowId, stepName: 'NEW_SIM', stepNumber: 2 },
      { workflowId, stepName: 'LOGIN_INIT', stepNumber: 3 },
    ]);
  });

  it("tries the survey again when its address didn't come, and leaves no screen of the fulfilment", async () => {
    await deliverSettings('Speaker without a mandate');
    await openAt('SbWorkFlowStatusCheck');
    sees('Order Status: IN PROGRESS');
    await happen('The fulfilment completes');
    // Fails only the request for the survey's address. The order itself has completed by now, so
    // going back must neither leave the screen nor ask whether to leave.
    remote.fail(FORM, 500);
    await tap('CHECK STATUS');
    await pressBackTwice();
    expect([topRouteName(), screen.queryByText('Yes, leave')]).toEqual(['SbWorkFlowStatusCheck', null]);
    remote.restore(FORM);

    await tap('CHECK STATUS');
    // The survey page isn't operated here. Its backHandler is taken from the route's params and
    // called with true, as after a submitted survey.
    const closeSurvey = getObjectValue(topRoute(), 'params.backHandler') as (isSubmitted: boolean) => void;
    await settle(() => closeSurvey(true));
    sees('Your Tonquil is ready to use.');
    await tap('PROCEED');
    expect(openRouteNames()).toEqual([START]);
  });
});

describe('the start', () => {
  it("takes another order whole from a push, without the last one's task or speaker", async () => {
    await openAt('SbWorkFlowScanSIMQR');
    // The flow id holds a slash and a question mark, which would break up the request's path
    // unless encoded: a/b?c has to arrive as a%2Fb%3Fc. There is no SKU and no taskInstanceId, so
    // the screen falls back to Tonquil 1.0 and the entry point becomes GLOBAL, not TASK.
    const params = { ORDER_ID: 'B', FLOW_ID: 'a/b?c', merchantId: MERCHANTS.chai, storeId: STORES.chai };
    await settle(() => redirectNotification({ nav: { key: DETAILS, params } }));
    sees(remote.world().store(STORES.chai).name);
    sees('Tonquil 1.0');
    // The first order had got as far as the SIM, so both its speaker and its payment QR were
    // stored. Kept, they would be sent along with the second order.
    expect(SbWorkFlowDataSource.getInstance().getWorkFlowData()).toMatchObject({
      deviceId: '',
      activationData: { qrCodeId: '' },
    });
    await tap('PROCEED');
    expect(remote.lastRequest(INIT)).toMatchObject({
      path: expect.stringContaining('/a%2Fb%3Fc/'),
      body: { buyer: { storeId: STORES.chai }, entryPoint: { type: 'GLOBAL' } },
    });
  });

  it('can be left and begun again: nothing has been delivered yet', async () => {
    await openAt('SbWorkFlowScanSIMQR');
    await pressBackTwice();
    sees(/start it from the beginning/);
    await tap('Yes, leave');
    expect(openRouteNames()).toEqual([START]);
  });

  it('refuses a list with a step that the app cannot perform', async () => {
    // The first step is known and the second isn't. The list must be refused before any step
    // opens, or the agent would get stuck halfway.
    startWith('NEW_DEVICE', 'FIRMWARE');
    await openAt('ErrorModal');
    sees("Current app version doesn't support this flow, please update the app");
    expect(openRouteNames()).toEqual([START, DETAILS, 'ErrorModal']);
    // The answer did carry the id W1, yet the event reports an empty one, since a refused list
    // starts no workflow.
    expect(remote.events('TQ_ORDER_FULFILLMENT_RESOLVED')).toMatchObject([
      { data: { success: false, workflowId: '' } },
    ]);
  });

  it("shows a refusal's action", async () => {
    remote.answer(INIT, refusal());
    await openAt('ErrorModal');
    sees('Not this one');
  });

  it('ends without a confirmation after a list that has no login', async () => {
    startWith('NEW_DEVICE');
    remote.answer(STEP, { success: true });
    await openAt(START);
    // The number is one past the end of the list: a single step was done, so completion is
    // reported as 2. The screen name is the order's sourceScreen.
    expect(remote.events('SMART_DEVICE_JOURNEY_COMPLETED')).toMatchObject([
      { data: { stepNumber: 2, screenName: 'TaskSteps' } },
    ]);
    expect(remote.requests(CONFIRM)).toEqual([]);
  });
});

describe('a step that fails', () => {
  const BARCODE = 'SbWorkFlowScanDeviceBarcode';
  const SIM = 'SbWorkFlowScanSIMQR';

  // Columns are the failing step, the type of the action in the refusal, and the screen left under
  // the error sheet. PRIORITY on the barcode leads back to the payment QR, because the two codes
  // are checked together, while TERMINAL leads to the details from either step.
  it.each([
    [BARCODE, 'PRIORITY', 'SbWorkFlowScanPaymentQR'],
    [BARCODE, 'TERMINAL', DETAILS],
    [SIM, undefined, SIM],
    [SIM, 'TERMINAL', DETAILS],
  ])('%s with an action of type %s goes on at %s', async (step, actionType, next) => {
    await openAt(step);
    // Set only after the walk. Set earlier, it would refuse the device check on the way to the
    // SIM, which uses the same address.
    remote.answer(STEP, refusal(actionType));
    await road[step]?.();
    sees('Not this one');
    expect(openRouteNames().slice(-2)).toEqual([next, 'ErrorModal']);
  });

  it.each([
    [BARCODE, 'Device Error'],
    [SIM, 'SIM Card Error'],
    ['SbWorkFlowConfirmLED', 'Error'],
  ])('%s starts over after an expired session', async (step, heading) => {
    await openAt(step);
    await happen('The device flow expires');
    await road[step]?.();
    sees(heading);
    expect(openRouteNames()).toEqual([START, DETAILS, 'ErrorModal']);
    await closeSheet();
    // The details screen must be able to open a new workflow after the expired one, and walking on
    // past both scans shows that it can.
    await walkTo(road, 'SbWorkFlowInsertSIM');
  });

  it("takes another front in place of one that was another device's", async () => {
    await openAt('SbWorkFlowScanPaymentQR');
    // The front is accepted here without a check, so the flow moves on to the barcode. Going back
    // and scanning the right front must replace the stored code, or the device check on the way to
    // the SIM would fail.
    await scanWith('SCAN', 'New speaker, top');
    await pressBack();
    expect(topRouteName()).toBe('SbWorkFlowScanPaymentQR');
    await walkTo(road, SIM);
  });

  it('asks for a different payment QR after one without a code', async () => {
    await openAt('SbWorkFlowScanPaymentQR');
    await tap('SCAN');
    // The callback is taken from the scanner's params while the scanner is open and called after
    // it has closed, with a result that holds no code.
    const onProcessQR = getObjectValue(topRoute()?.params, 'onProcessQR');
    await pressBack();
    await settle(() => typeof onProcessQR === 'function' && onProcessQR({}, true));
    sees('Invalid QR. Please scan a different QR Code');
  });

  it('keeps what was scanned when the wait for the speaker breaks off', async () => {
    // In place before the walk, so that the first login request already meets it.
    remote.failEmpty(LOGIN, 781);
    await openAt('SbWorkFlowDeviceLoginInit');
    await tap('GOT IT');
    expect(topRouteName()).toBe('SbWorkFlowConfirmLED');
  });

  it('returns to the LED after a time-out, to the SIM after a poor signal, or confirms in spite of it', async () => {
    await trackMoves();
    await openAt(SIM);
    // Scanned by hand because the road's own entry would use the SIM with a good signal. The walk
    // then carries on from the next screen.
    await scanSim('SIM with poor signal');
    await walkTo(road, 'SbWorkFlowDeviceLoginInit');
    await settle(() => remote.endPolls());
    await tap('GOT IT');
    await walkTo(road, ROUTERS.RSSIWarningPopUp);
    await tap('Go Back');
    // The order matters: the warning closes first and the SIM screen is reached after that, so the
    // warning isn't left in the stack.
    expect(lastMoves(3)).toEqual([`navigate ${ROUTERS.RSSIWarningPopUp}`, 'goBack', `navigate ${SIM}`]);
    expect(topRouteName()).toBe(SIM);
    // Nothing may be confirmed while the agent is still deciding about the signal. Only Continue
    // sends the confirmation.
    expect(remote.requests(CONFIRM)).toEqual([]);

    await scanWith('SCAN', 'SIM with poor signal');
    await walkTo(road, ROUTERS.RSSIWarningPopUp);
    await tap('Continue');
    sees('Order Status: IN PROGRESS');
  });

  it('warns of a poor signal whatever the status of the refusal', async () => {
    // The error code decides, not the status: even a 500 with this code must show the warning
    // instead of a plain failure.
    remote.fail(LOGIN, 500, 'RSSI_THRESHOLD_DEVICE_WARN');
    await openAt(ROUTERS.RSSIWarningPopUp);
    sees('Poor signal strength in the area');
  });

  it('lets the status decide after a refused confirmation', async () => {
    // A refusal doesn't end the flow by itself. The status screen opens all the same and shows
    // what the order's status is, here FAILED, and RETRY returns to the details.
    remote.fail(CONFIRM, 500);
    await openAt('SbWorkFlowStatusCheck');
    sees('Order Status: FAILED');
    await tap('RETRY');
    expect(openRouteNames()).toEqual([START, DETAILS]);
  });

  it('reports its confirmation as its own, though the agent has begun another order', async () => {
    await openAt('SbWorkFlowDeviceLoginInit');
    // Holds the confirmation open while the agent leaves and the shared data source gets another
    // merchant. The event for the late answer must still carry the first order's merchant, so it
    // can't be read from the shared data at that moment.
    const confirmation = remote.hold(CONFIRM);
    await happen('The device comes online');
    await pressBackTwice();
    await tap('Yes, leave');
    SbWorkFlowDataSource.getInstance().setWorkFlowConfig({ merchantId: 'NEXT' });
    await settle(confirmation.answer);
    expect(remote.events('TQ_ORDER_FULFILLMENT_STEP_RESOLVED').at(-1)?.data).toMatchObject({
      stepName: 'serviceConfirm',
      MID: order().merchantId,
    });
  });

  it('waits for no status of a confirmation that could not be sent, and offers it again', async () => {
    await openAt('SbWorkFlowDeviceLoginInit');
    // The context is fetched before the request is built, so this failure means that nothing was
    // sent and there is no status to wait for.
    remote.answerCall('DeviceInfo.getKestrumContext', () => Promise.reject(new Error('No context')));
    await happen('The device comes online');
    expect([topRouteName(), remote.requests(CONFIRM)]).toEqual(['ErrorModal', []]);
    await closeSheet();
    expect(topRouteName()).toBe('SbWorkFlowConfirmLED');

    // The context still fails, so the second walk ends at the same sheet. Only then is it mended,
    // and RETRY sends the confirmation from the sheet itself, exactly once.
    await walkTo(road, 'ErrorModal');
    remote.answerCall('DeviceInfo.getKestrumContext', async () => '{}');
    await tap('RETRY');
    expect(remote.requests(CONFIRM)).toMatchObject([{ body: { appKestrumContext: '{}' } }]);
    sees('Order Status: IN PROGRESS');
  });

  it('is left by "Help", and its late answer moves nothing', async () => {
    await openAt(BARCODE);
    // The device check stays open while the agent closes the task. Its success would normally open
    // the SIM step, and here it must leave START alone on the stack.
    const late = remote.hold(STEP);
    await road[BARCODE]?.();
    await tap('Help', 'YES', 'Bad network', 'Confirm & Close Task');
    await settle(() => late.answer());
    expect(openRouteNames()).toEqual([START]);
    expect(remote.toasts().at(-1)).toBe('Task closed due to Bad network');
    expect(remote.events('SMART_DEVICE_TASK_CLOSE_REASON')).toMatchObject([
      { data: { value: 'Bad network' } },
    ]);
  });
});
