/*
 * Drives the pickup and replacement journeys through rendered screens against the development
 * backend, and checks the open routes, the requests, the analytics events and the backend's own
 * world. configure lays a test's settings over the built-in ones, openAt launches a journey and
 * walks it to a route, and road says how to leave the screens on the way. A test changes answers
 * through remote either before openAt, to meet them on the walk, or after it, so that the walk
 * itself goes undisturbed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DEVICES, SIMS } from '../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../dev/backend/world/sampleMerchants';
import { currentHost } from '../../../dev/host/currentHost';
import { remote } from '../../../dev/host/remoteControl';
import {
  closeSheet,
  happen,
  lastEvent,
  pressBackTwice,
  scanWith,
  sees,
  walkTo as walkRoad,
} from '../../../test/deviceFlow';
import { openRouteNames, renderScreen, START } from '../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, tapLabel, topRoute, topRouteName } from '../../../test/steps';
import { DevicesJourneyConfigProcessor } from '../../config/families/devicesJourney/DevicesJourneyConfig';
import { DevicesJourneyDefaultConfig } from '../../config/families/devicesJourney/DevicesJourneyDefaultConfig';
import { ROUTERS } from '../../constants/ROUTERS';
import { payloadRuleOf } from '../../navigation/routeTable';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { payloadBuilder } from '../../routing/payloadBuilder';
import { redirectNotification } from '../../routing/redirectNotification';
import { emptyAgentStores } from '../../utils/agentStore';
import type { UnknownRecord } from '../../utils/object';
import { deepMerge } from '../../utils/object';
import { readList, readRecord, readText } from '../../utils/read';
import { JourneyRouteKeys } from './config/JourneyRouteKeys';

const MERIDEL = 'apis/meridel/v1';
const PRODUCT = 'apis/cadra/v2/checkout/product';
/**
 * Segments such as :type and :id are placeholders, so one constant serves both to arrange an
 * answer and to find the requests of either journey.
 */
const CREATE = `${MERIDEL}/service/:type/init`;
const FULFIL = `${MERIDEL}/device/pre_fulfillment/zub/:id/init`;
const DAMAGE = `${MERIDEL}/step/damage_analysis/flow/:id/damage/params`;
const ITEMS = `${MERIDEL}/step/accessory_pickup/:id/items`;
const PHOTOS = `${MERIDEL}/step/image_upload/:id/confirm`;
const PRICING = `${PRODUCT}/pricing/suggestions`;
const FREEZE = `${PRICING}/select`;
const ORDER = `${PRODUCT}/order/init`;
const ORDER_STATUS = `${PRODUCT}/fulfilment/status/:id`;
const CHECK = `${MERIDEL}/service/:type/step/context`;
const LOGIN = `${MERIDEL}/service/:type/:id/login/init`;
const CONFIRM = `${MERIDEL}/device/pre_fulfillment/zub/:id/confirm`;
const SERVICE_STATUS = `${MERIDEL}/service/:type/status/:id`;
/**
 * Given through remote.answer, this is a refusal inside an otherwise good reply. remote.fail is
 * the other kind, where the status itself reports the failure.
 */
const REFUSED = { success: false, code: 'NO', message: 'The service says no' };

/**
 * The key is what a notification names, and the node is the prefix of the journey's configuration
 * keys. No device is given here, because the agent finds it by scanning.
 */
const PICKUP = {
  key: 'PosCancelScanQR',
  node: 'edc_reverse_pickup',
  params: { merchantId: MERCHANTS.balaji, storeId: STORES.balaji },
};
/**
 * The device is known from the params, so this journey opens with the reason and not with a scan.
 */
const REPLACEMENT = {
  key: 'SbReplacement',
  node: 'sound_box_replacement',
  params: {
    merchantId: MERCHANTS.lakshmi,
    storeId: STORES.lakshmi,
    deviceDetails: { deviceId: DEVICES.speaker, deviceVariant: 'TQ_2_0', deviceVariantType: 'TQ_2_0' },
  },
};
/**
 * REPLACEMENT fits this type too, as its additional deviceDetails do not matter to a structural
 * type.
 */
type Journey = typeof PICKUP;

/**
 * Gives the body of the latest request only, so a test that counts requests uses remote.requests
 * instead.
 */
const sent = (path: string) => remote.lastRequest(path)?.body;
/**
 * Makes the host call reject, as if the context could not be read. Call it after the walk if
 * earlier steps need the context.
 */
const loseRiskContext = () =>
  remote.answerCall('DeviceInfo.getKestrumContext', () => Promise.reject(new Error('No context')));
/**
 * The '{}' given here is the very text that a later test expects to find in the confirmation.
 */
const regainRiskContext = () => remote.answerCall('DeviceInfo.getKestrumContext', async () => '{}');
/**
 * Compares the whole list, so a journey screen left beneath the starting page's successor would
 * fail the test too.
 */
const hasLeft = () => expect(openRouteNames()).toEqual([START]);

/**
 * The SIM type has to be chosen before the scan can be made.
 */
const scanSim = async (code: string) => {
  await tap('Choose SIM type', 'Sample Mobile', 'Confirm');
  await scanWith('SCAN', code);
};
const chooseSim = async (choice: string) => {
  await settle(() => fireEvent.press(screen.getByRole('button', { name: /Select New or Existing SIM/ })));
  await tap(choice, 'Confirm', 'CONTINUE');
};

/** What takes the agent off each screen. */
const road: Record<string, () => Promise<void>> = {
  ScanDeviceQRCode: () => scanWith('SCAN DEVICE QR', 'Card machine in a store'),
  ReasonForPickUp: () => tap('Reason for pickup', 'Not working', 'SAVE', 'CONTINUE'),
  // The first CONTINUE brings up a second button of the same name, so the last match is the one to
  // press. The cast is there because at(-1) may be undefined for the type checker.
  DegreeOfDamage: async () => {
    await tapLabel('Screen: Minor damage');
    await tapLabel('Body: No damage');
    await tap('CONTINUE');
    await settle(() => fireEvent.press(screen.getAllByText('CONTINUE').at(-1) as never));
  },
  CancellationPlanSelect: () => tap('Continue'),
  UploadImages: async () => {
    await tapLabel('Add device front photo');
    await tapLabel('Add store front photo');
    await tap('CONTINUE');
  },
  PickUpListItems: () => tap('DEVICE*', 'CHARGER', 'SIM*', 'CONTINUE'),
  // The payment comes before CONFIRM, so that the status check finds the order paid. Tests of an
  // unpaid or failed order press CONFIRM themselves.
  OrderInitConfirmationLoader: async () => {
    await happen('The merchant pays');
    await tap('CONFIRM');
  },
  DeviceDetails: () => tap('CONFIRM'),
  ScanNewDevicePaymentQR: () => scanWith('SCAN QR', 'New speaker, top'),
  ScanNewDeviceBarcode: () => scanWith('SCAN QR', 'New speaker, bottom'),
  SelectSim: () => chooseSim('Replace with a new SIM card'),
  ScanSimQrCode: () => scanSim('New SIM'),
  // With the built-in settings the button answers only after a minute, which is 60000 ms of fake
  // time.
  DevicesInsertSim: async () => {
    await letTimePass(60000);
    await tap('LED IS BLUE');
  },
  DeviceLoginInit: () => happen('The device comes online'),
};
/**
 * Does nothing on a route that road does not list, such as JourneySuccess, or when no screen is
 * open.
 */
const goOn = async () => road[topRouteName() ?? '']?.();

const walkTo = (route: string) => walkRoad(road, route);

interface Changes {
  /**
   * Replaces the journey's configured step order. Left out, the built-in order stays.
   */
  steps?: string[];
  /** By step: laid over its first screen's settings. */
  screens?: Record<string, object>;
  killSwitch?: boolean;
}

/**
 * Each call starts from the built-in configuration, so the changes of an earlier test do not add
 * up with these.
 */
async function configure({ node }: Journey, { steps, screens = {}, killSwitch = false }: Changes = {}) {
  const name = `${node}_journey_config`;
  const builtIn = DevicesJourneyDefaultConfig.config;
  // Only the first screen of a step is changed. The rest of its list is put back behind it, so a
  // step with several screens keeps them.
  const changed = Object.entries(screens).map(([step, settings]) => {
    const [first, ...rest] = readList(builtIn, `${name}.${node}_screens_config.${step}.screensConfig`);
    return [step, { screensConfig: [deepMerge(first, settings), ...rest] }];
  });
  const config = deepMerge(builtIn, {
    [name]: {
      [`${node}_killswitch`]: killSwitch,
      [`${node}_workflow_details`]: steps ? { workFlowSteps: steps } : {},
      [`${node}_screens_config`]: Object.fromEntries(changed),
    },
  });
  // The settings go in as raw JSON through the processor, so they take the same way as a
  // configuration that the app receives.
  await new DevicesJourneyConfigProcessor().onRawConfigReceived(
    'SmartDevicesJourneyConfig',
    JSON.stringify(config),
  );
}

/**
 * Launches as a notification does. Such a journey covers a running one, whereas
 * NavigationHelper.push replaces it, and two tests below depend on that difference.
 */
const launch = (key: string, params: object) => settle(() => redirectNotification({ nav: { key, params } }));

/** The page that the journey starts from is its source screen. */
async function openAt(route: string, journey: Journey, changes?: Changes, params: object = {}) {
  // Must come before the launch, because the entry reads the configuration when it starts.
  await configure(journey, changes);
  await renderScreen({ route: START });
  // The test's params come last, so that they can override the journey's own, as a sourceScreen of
  // 'TaskSteps' does.
  await launch(journey.key, { ...journey.params, sourceScreen: START, ...params });
  await walkTo(route);
}

/**
 * The development server still handles the request, so the service exists in its world. Only the
 * step list and the operation types of its reply are exchanged.
 */
const serverSteps = (path: string, workflowStepTypes: string[]) =>
  remote.answerWith(path, async (request) => {
    const { body } = await currentHost().network.askServer(request);
    return { status: 200, body: deepMerge(body, { data: { workflowStepTypes, operationTypes: [] } }) };
  });

// Fake timers let a test pass minutes at once. The agent's stores are emptied, since what one test
// leaves there would reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

describe('the entry', () => {
  it.each([PICKUP, REPLACEMENT])(
    'hands $key to the older flow, which finds its way home',
    async (journey) => {
      // The launch adds the keyParam, which the kill switch needs before it hands over.
      await openAt(journey.key, journey, { killSwitch: true });
      const params = readRecord(topRoute(), 'params');
      expect(params).toMatchObject({ merchantId: journey.params.merchantId, keyParam: journey.key });
      expect(remote.events('SMART_DEVICE_MAIN_CONTROLLER_INITIATE')).toEqual([]);
      // Calls the handler that handOver put into the params. It is there only because openAt gives
      // a source screen, and it has to lead past both the older route and the landing.
      await settle(params.customBackHandler as () => void);
      hasLeft();
    },
  );

  // The three fail at different points: WebView is not among the journey routes that a keyParam
  // may name, the second stops before the configuration is read, and the third finds no workflow
  // for its pair of service and device.
  it.each([
    [
      { keyParam: 'WebView', uri: 'http://evil.example', serviceType: 'REVERSE_PICKUP', deviceType: 'EDC' },
      'Unknown keyParam',
    ],
    [{ deviceType: 'EDC' }, 'serviceType is undefined'],
    [{ serviceType: 'REPLACEMENT', deviceType: 'EDC' }, 'Workflow config not found'],
  ])('refuses %j', async (params, meta) => {
    // The kill switch has to be on for the first case, or its keyParam would not be looked at.
    await configure(PICKUP, { killSwitch: true });
    await renderScreen({ route: START });
    await launch('DevicesInitLanding', params);
    sees('Failed to initialize Journey!');
    expect(lastEvent('SMART_DEVICE_JOURNEY_ERROR')).toMatchObject({ meta });
    await tap('OK');
    hasLeft();
  });

  it('leads a link to any step to the dashboard', async () => {
    await renderScreen({ route: START });
    // Goes through the keys themselves, so a step route added later without this rule fails here.
    for (const route of Object.values(JourneyRouteKeys))
      expect(payloadRuleOf(route).leadsTo).toBe('ZubDashboard');
  });

  it('keeps a running journey beneath the one that a link shows, and nothing of it reaches that one', async () => {
    // Holding the creation leaves the first journey with an open request at the moment the second
    // one covers it.
    const late = remote.hold(CREATE);
    await openAt('ServiceInitLanding', REPLACEMENT);
    await launch('SbReplacement', { merchantId: MERCHANTS.noor, storeId: STORES.noor });
    // The answer for the covered journey arrives now. The top three routes must stay as they are,
    // and the speaker of the first journey must not show up in the second.
    await settle(late.answer);
    expect(openRouteNames().slice(-3)).toEqual([
      'ServiceInitLanding',
      'DevicesInitLanding',
      'ReasonForPickUp',
    ]);
    expect(screen.queryByText(DEVICES.speaker)).toBeNull();

    // One press removes the covering journey. The first one then goes on with the answer it
    // received while covered, and the slice leaves out the screen that this opens.
    await pressBack();
    expect(openRouteNames().slice(0, -1)).toEqual([
      START,
      'DevicesInitLanding',
      'ReasonForPickUp',
      'ServiceInitLanding',
    ]);
  });

  it('lets a task replace a running journey, and nothing of that one reaches it', async () => {
    // A push from within the app covers nothing, so the entry finds the older landing and cuts the
    // stack down to its place.
    const start = (params: UnknownRecord) =>
      settle(() => NavigationHelper.push('DevicesInitLanding', payloadBuilder('SbReplacement', params)));
    const late = remote.hold(CREATE);
    await openAt('ServiceInitLanding', REPLACEMENT);
    await start({ merchantId: MERCHANTS.noor, storeId: STORES.noor });
    await settle(late.answer);
    // There is one landing and not two, and the late answer has opened no screen of the older
    // journey.
    expect(openRouteNames()).toEqual([START, 'DevicesInitLanding', 'ReasonForPickUp']);
    expect(screen.queryByText(DEVICES.speaker)).toBeNull();

    await pressBack();
    hasLeft();
  });
});

describe('the engine', () => {
  it('follows the order of the settings and of the server, and numbers the screens through', async () => {
    // The server names these two in an unusual order, and they have to come right after
    // SERVICE_INIT, ahead of the configured IMAGE_UPLOAD.
    serverSteps(CREATE, ['ACCESSORY_PICKUP', 'DAMAGE_ANALYSIS']);
    await openAt('ReasonForPickUp', PICKUP, {
      steps: ['PICKUP_REASON_SELECTION', 'DEVICE_IDENTIFICATION', 'SERVICE_INIT', 'IMAGE_UPLOAD', 'SUCCESS'],
    });
    await walkTo('UploadImages');
    // UploadImages is the sixth screen since the landing but carries number 5: reason 1, scan 2,
    // items 3, damage 4, photos 5. The loader ServiceInitLanding takes no number.
    sees('Step 5: ');
    await walkTo('JourneySuccess');
    expect(openRouteNames().slice(2)).toEqual([
      'ReasonForPickUp',
      'ScanDeviceQRCode',
      'ServiceInitLanding',
      'PickUpListItems',
      'DegreeOfDamage',
      'UploadImages',
      'JourneySuccess',
    ]);
  });

  it('goes on with the next step when the server names none', async () => {
    // An empty list adds no steps, so the configured ones go on. Without a checkout step among
    // them no order is requested.
    serverSteps(CREATE, []);
    await openAt('JourneySuccess', PICKUP);
    expect(remote.requests(ORDER)).toEqual([]);
  });

  // In the first case the server names a step that has no screens, in the second nothing follows
  // SERVICE_INIT. Both end in the same event, told apart by its meta.
  it.each([
    [['ACTIVATE_DEVICE'], 'No screen configuration found for step: ACTIVATE_DEVICE'],
    [[], 'invalid step'],
  ])('ends a journey that cannot go on with %j', async (steps, meta) => {
    serverSteps(CREATE, steps);
    await openAt('ErrorModal', REPLACEMENT, { steps: ['PICKUP_REASON_SELECTION', 'SERVICE_INIT'] });
    sees('Something went wrong!');
    expect(lastEvent('SMART_DEVICE_MAIN_CONTROLLER_STEP_INIT_ERROR')).toMatchObject({ meta });
    await tap('CONTINUE');
    hasLeft();
  });

  it('steps back, refuses to, or leaves, as the screen and what lies beneath it allow', async () => {
    await openAt('ReasonForPickUp', PICKUP);
    await pressBack();
    expect(topRouteName()).toBe('ScanDeviceQRCode');
    // The service has been created by now, and the screen beneath is its loader. Back therefore
    // changes nothing and a toast says why.
    await walkTo('DegreeOfDamage');
    await pressBack();
    expect([topRouteName(), remote.toasts().at(-1)]).toEqual(['DegreeOfDamage', 'Back not allowed']);
  });

  it('never goes back onto a finished loader, but out of the journey', async () => {
    // Beneath the plan lies the finished ServiceInitLanding. Going back passes over it and the
    // reason screen too, straight to the start.
    await openAt('CancellationPlanSelect', REPLACEMENT);
    await pressBack();
    hasLeft();
    await launch(REPLACEMENT.key, REPLACEMENT.params);
    // The order has been paid on the way here, so back first asks, and only the answer to that
    // question leaves.
    await walkTo('DeviceDetails');
    await pressBack();
    expect(topRouteName()).toBe('DeviceDetails');
    sees(/may already have paid/);
    await tap('Yes, leave');
    hasLeft();
  });

  it('opens the next step only once the agent is back from another screen', async () => {
    const created = remote.hold(CREATE);
    await openAt('ServiceInitLanding', REPLACEMENT);
    // Covers the loader with an unrelated screen while its request is open. The answer must not
    // pull the agent away from it, and the next step waits until the loader is on top again.
    await launch('Sos', {});
    await settle(created.answer);
    expect(topRouteName()).toBe('Sos');
    await settle(NavigationHelper.goBack);
    expect(topRouteName()).toBe('CancellationPlanSelect');
  });
});

describe('the pickup of a card machine', () => {
  it('sends what each step has found out, and takes the machine from the store', async () => {
    await openAt('JourneySuccess', PICKUP);
    const { merchantId, storeId } = PICKUP.params;
    const deviceId = DEVICES.cardMachine;
    // toEqual allows no further fields. The buyer comes from the launch params, the device from
    // the scan, and the reason from the agent's choice.
    expect(sent(CREATE)).toEqual({
      buyer: { buyerType: 'MERCHANT', merchantId, storeId },
      clientServiceContext: {
        type: 'REVERSE_PICKUP',
        deviceId,
        reasonType: 'NOT_WORKING',
        reasons: 'NOT_WORKING',
        product: { productType: 'DEVICE', deviceId, deviceBaseVariantType: 'EDC', deviceType: 'edc' },
      },
      entryPoint: { type: 'GLOBAL' },
    });
    expect(sent(DAMAGE)).toEqual({
      params: [
        { title: 'Screen', paramType: 'SCREEN', options: [{ title: 'Minor damage', isSelected: true }] },
        { title: 'Body', paramType: 'BODY', options: [{ title: 'No damage', isSelected: true }] },
      ],
    });
    expect(sent(PRICING)).toMatchObject({ productType: 'EDC', productId: deviceId, buEntityId: 'MERIDEL' });
    const entity = { entityId: merchantId, type: 'MERCHANT', storeId };
    // The ids must run through the whole checkout: the reference of the pricing request returns as
    // serviceRequestId, and the fee, the payment options and the order share one orderReferenceId.
    const order = {
      serviceRequestId: readText(sent(PRICING), 'referenceId'),
      orderReferenceId: readText(sent(ORDER), 'orderReferenceId'),
      buEntityId: 'MERIDEL',
    };
    expect(sent(`${PRICING}/select`)).toEqual({
      ...order,
      entity,
      selectedFee: expect.objectContaining({ finalFeeAmount: expect.any(Number) }),
      skipOtp: false,
      clientContext: expect.any(String),
    });
    expect(sent(`${PRODUCT}/payment/options`)).toEqual({
      ...order,
      entity: { ...entity, merchantId },
      fulfilmentReferenceId: readText(sent(ORDER), 'fulfilmentReferenceId'),
      paymentOptions: ['DYNAMIC_QR', 'NA', 'SETTLEMENT'],
    });
    expect(sent(ORDER)).toMatchObject({
      entity: { entityId: merchantId, storeId },
      vandrelReferenceId: 'SERVICE_FEE',
      paymentType: 'PRE_PAYMENT',
      instrumentType: 'DYNAMIC_QR',
    });
    // Looks at the backend's world and not at the screen: the machine no longer belongs to a
    // store.
    expect(remote.world().device(deviceId).storeId).toBeNull();

    // Back has no effect on the last screen unless the settings allow it, which the next test
    // does.
    await pressBack();
    sees('POS Device picked up successfully');
    await tap('CONTINUE');
    hasLeft();
  });

  it('lets back leave the last screen when the settings say so', async () => {
    await openAt('JourneySuccess', PICKUP, { screens: { SUCCESS: { allowBackHandler: true } } });
    await pressBack();
    hasLeft();
  });

  // A sourceScreen of 'TaskSteps' ties the scan to the task's store, and a deviceId ties it to one
  // machine. Each case runs into its own message.
  it.each([
    ['another store', { sourceScreen: 'TaskSteps' }, /not related to the task/],
    ['another device', { deviceId: DEVICES.cardMachine }, /does not match with the device/],
  ])('refuses %s than the task’s', async (_, params, message) => {
    await openAt('ScanDeviceQRCode', PICKUP, {}, params);
    await scanWith('SCAN DEVICE QR', 'Card machine of another store');
    sees(message);
    await tap('OK');
    // The walk scans the right machine on the same screen, so the refusal has not ended the
    // journey. The created service then names the task's own store.
    await walkTo('CancellationPlanSelect');
    expect(sent(CREATE)).toMatchObject({ buyer: { storeId: STORES.balaji } });
  });

  it.each([
    ['ReasonForPickUp', `${MERIDEL}/reverse_pickup/EDC/reasons`],
    ['DegreeOfDamage', `${MERIDEL}/step/damage_analysis/damage/params/:id`],
    ['CancellationPlanSelect', PRICING],
    ['UploadImages', `${MERIDEL}/step/image_upload/image/categories`],
    ['PickUpListItems', `${MERIDEL}/step/accessory_pickup/fetch/items/:id`],
  ])('%s has no way on without its list, and keeps RETRY', async (route, path) => {
    // Refused before the launch, so the walk stops at the sheet that opens over the screen under
    // test.
    remote.answer(path, REFUSED);
    await openAt('ErrorModal', PICKUP);
    // Closes the sheet without choosing an answer. The page itself must then offer RETRY, or the
    // agent would be stuck.
    await closeSheet();
    expect(topRouteName()).toBe(route);
    // The query asks for an enabled button, so a greyed one may still be drawn.
    expect(screen.queryByRole('button', { name: /continue/i, disabled: false })).toBeNull();
    remote.restore(path);
    await tap('RETRY');
    await walkTo('OrderInitConfirmationLoader');
  });

  it.each([
    ['DegreeOfDamage', 'POST apis/meridel/v1/step/damage_analysis/flow/:id/damage/params'],
    ['UploadImages', 'POST apis/meridel/v1/step/image_upload/:id/image/upload'],
    ['PickUpListItems', 'POST apis/meridel/v1/step/accessory_pickup/:id/items'],
  ])('ends when the session has ended on %s', async (route, path) => {
    await openAt(route, PICKUP);
    remote.fail(path, 400, 'SESSION_EXPIRED');
    // A photo is uploaded as soon as it is added, so the expiry shows there and not at CONTINUE as
    // on the other two screens.
    if (route === 'UploadImages') await tapLabel('Add device front photo');
    else await goOn();
    sees(/Please restart the process/);
    await tap('CONTINUE');
    hasLeft();
  });

  it('draws every required slot, and waits for the last photo to go up', async () => {
    // The index becomes the image type: slots(true, false) gives '0' as required and '1' as
    // optional.
    const slots = (...required: boolean[]) =>
      required.map((isRequired, place) => ({ imageType: `${place}`, isRequired }));
    const imageCategories = [
      { imageCategory: 'DEVICE', images: slots(false) },
      { imageCategory: 'ACCESSORY', images: slots(true, false) },
    ];
    remote.answer(`${MERIDEL}/step/image_upload/image/categories`, { data: { imageCategories } });
    // No service is created in this journey, so the flowId of the launch stays in use. Its slash
    // and question mark would break the path unless they are encoded.
    await openAt('UploadImages', PICKUP, { steps: ['IMAGE_UPLOAD', 'SUCCESS'] }, { flowId: 'a/b?c' });
    expect(screen.queryByLabelText('Add accessory 1 photo')).toBeNull();

    const upload = `${MERIDEL}/step/image_upload/:id/image/upload`;
    // The first upload is held and the second answers at once, so they finish in the reverse of
    // the order in which they began.
    const slow = remote.hold(upload);
    await tapLabel('Add device 0 photo');
    remote.answer(upload, { data: { referenceId: 'FAST' } });
    await tapLabel('Add accessory 0 photo');
    await tapLabel('CONTINUE');
    // CONTINUE was pressed with one upload still open, and a confirmation now would lack its
    // reference.
    expect(remote.requests(PHOTOS)).toEqual([]);

    remote.answer(PHOTOS, {});
    await settle(() => slow.answer({ data: { referenceId: 'SLOW' } }));
    await tap('CONTINUE');
    // Each reference sits in its own slot although FAST arrived first. The accessory slot that was
    // not drawn keeps its place as an empty entry, and the flowId stands encoded in the path.
    expect(remote.lastRequest(PHOTOS)).toMatchObject({
      path: expect.stringContaining('/a%2Fb%3Fc/'),
      body: { images: [{ images: [{ referenceId: 'SLOW' }] }, { images: [{ referenceId: 'FAST' }, {}] }] },
    });
  });

  it('tells of a photo that went up without a reference', async () => {
    await openAt('UploadImages', PICKUP);
    // The reply claims success but has no data. Without a reference the photo could not be
    // confirmed later, so this counts as a failure and no success event is sent.
    remote.answer(`${MERIDEL}/step/image_upload/:id/image/upload`, { success: true, data: null });
    await tapLabel('Add device front photo');
    sees('Something went wrong!');
    expect(remote.events('SMART_DEVICES_UPLOAD_IMAGE_SUCCESS')).toEqual([]);
  });

  it('lets the agent skip the code after a minute, until the limit is reached', async () => {
    await openAt('CancellationPlanSelect', PICKUP);
    // Pressed before the minute is over, the button sends nothing.
    await tap('SKIP OTP');
    expect(remote.requests(`${PRICING}/select`)).toEqual([]);
    await letTimePass(60000);
    // A refusal of the skip keeps the agent on the plan, though the request did go out with
    // skipOtp set.
    remote.fail(`${PRICING}/select`, 400, 'HURDLE_NOT_VERIFIED');
    await tap('SKIP OTP');
    expect([topRouteName(), sent(`${PRICING}/select`)]).toMatchObject([
      'CancellationPlanSelect',
      { skipOtp: true },
    ]);
    // Status 429 stands for the reached limit here. After GOT IT the journey goes on to the next
    // step.
    remote.fail(`${PRICING}/select`, 429);
    await tap('SKIP OTP', 'GOT IT');
    expect(topRouteName()).toBe('DegreeOfDamage');
  });

  it('never confirms a plan whose card is not drawn', async () => {
    // One plan has no fees and the other has a fee without content, so neither gives a card. A
    // plan must not be confirmed that the agent has not seen.
    remote.answer(PRICING, {
      pricingSuggestions: [
        { vandrelReferenceId: 'A', fees: [] },
        { vandrelReferenceId: 'B', fees: [{}] },
      ],
    });
    await openAt('ErrorModal', PICKUP);
    sees('No cancellation plan has been set for this merchant.');
    // Hidden elements are included, as the button could otherwise go unfound merely because the
    // sheet covers it.
    expect(screen.queryByText('Continue', { includeHiddenElements: true })).toBeNull();
  });
});

it.each([
  ['DegreeOfDamage', PICKUP, DAMAGE],
  ['UploadImages', PICKUP, PHOTOS],
  ['PickUpListItems', PICKUP, ITEMS],
  ['CancellationPlanSelect', REPLACEMENT, `${PRICING}/select`],
  ['ScanNewDeviceBarcode', REPLACEMENT, CHECK],
  ['ScanSimQrCode', REPLACEMENT, CHECK],
])('a refusal with status 200 keeps the agent on %s', async (route, journey, path) => {
  await openAt(route, journey);
  // Set only after the walk, because a path may serve more than one step: CHECK is used for the
  // new speaker as well as for its SIM card.
  remote.answer(path, REFUSED);
  await goOn();
  sees(REFUSED.message);
  await tap('OK');
  expect(topRouteName()).toBe(route);
});

describe('the opening of a service', () => {
  it('tells of an expired session, then offers a new service', async () => {
    // At this point there is no service to lose, so the page offers RETRY and creates a new one.
    // An expiry in a later step ends the journey instead.
    remote.fail(CREATE, 400, 'SESSION EXPIRED');
    await openAt('ErrorModal', REPLACEMENT);
    sees('Session has expired');
    await tap('OK');
    remote.restore(CREATE);
    await tap('RETRY');
    expect(topRouteName()).toBe('CancellationPlanSelect');
  });

  it('leaves after a terminal action', async () => {
    await openAt('ReasonForPickUp', REPLACEMENT);
    // No answer is arranged here: the development server itself replies to this reason with an
    // action that ends the journey.
    await tap('Reason for pickup', 'Shop closed', 'SAVE', 'CONTINUE');
    sees('The speaker of a closed shop is picked up, not replaced');
    await tap('CONTINUE');
    hasLeft();
  });

  it('shows the most urgent action, and a way out after it', async () => {
    // The lowest number is the most urgent and the earlier one wins a tie. Priorities 2, 0, 0
    // belong to Action 0, 1 and 2, so Action 1 is shown.
    const actions = [2, 0, 0].map((priority, place) => ({ priority, message: `Action ${place}` }));
    remote.answer(CREATE, { success: false, data: { actions } });
    await openAt('ErrorModal', REPLACEMENT);
    await tap('OK');
    sees('Action 1');
    await tap('CONTINUE');
    hasLeft();
  });

  it.each([
    [CREATE, 'SMART_DEVICE_SERVICE_INIT_START', 'CancellationPlanSelect'],
    [FULFIL, 'SMART_DEVICE_FULFILMENT_INIT_START', 'DeviceDetails'],
  ])('takes a success of %s without a workflow for a failure', async (path, event, next) => {
    // The reply lists steps but names no workflow that they could belong to. The event has to
    // report a failure, and RETRY has to repeat the request.
    remote.answer(path, {
      success: true,
      data: { workflowStepTypes: ['CHECKOUT_PAGE'], operationTypes: [] },
    });
    await openAt('ErrorModal', REPLACEMENT);
    // Both requests run on the same loader route, so the failure looks alike for either of them.
    expect(openRouteNames().slice(-2)).toEqual(['ServiceInitLanding', 'ErrorModal']);
    expect(remote.events(event)).toMatchObject([{ data: { success: false } }]);
    remote.restore(path);
    await tap('RETRY');
    expect(topRouteName()).toBe(next);
  });

  it('takes a refused fulfilment for a failure, whose offer stays on the page', async () => {
    // Unlike the case before, the reply says openly that it failed. Its empty step list must not
    // be read as leave to go on with the next configured step.
    remote.answer(FULFIL, { ...REFUSED, data: { workflowStepTypes: [], operationTypes: [] } });
    await openAt('ErrorModal', REPLACEMENT);
    await closeSheet();
    sees(REFUSED.message);
    remote.restore(FULFIL);
    await tap('RETRY');
    expect(topRouteName()).toBe('DeviceDetails');
  });
});

describe('the order', () => {
  it.each([
    [
      { fulfilmentStatus: 'IN_PROGRESS', paymentStatus: 'FAILED' },
      'Reverse pickup failed, please retry again',
    ],
    [{ fulfilmentStatus: 'CREATED', paymentStatus: 'FAILED' }, 'Reverse pickup failed'],
    [{ fulfilmentStatus: 'CANCELLATION_REQUESTED' }, /Attempting to reverse pickup/],
  ])('that exists already and stands at %j', async (status, title) => {
    // Brings the pickup straight to the checkout after the service is created.
    serverSteps(CREATE, ['CHECKOUT_PAGE', 'CHECKOUT_INIT']);
    // The refusal says that an order is already there, so the page asks for its status and chooses
    // the title by it. With a failed payment, IN_PROGRESS invites a retry and CREATED does not.
    remote.fail(ORDER, 400, 'FULFILMENT_ALREADY_EXIST');
    remote.answer(ORDER_STATUS, status);
    await openAt('OrderInitConfirmationLoader', PICKUP);
    sees(title);
  });

  it('can be left when the merchant will not pay, and tells when they have paid all the same', async () => {
    await openAt('OrderInitConfirmationLoader', REPLACEMENT);
    // Held, so that the agent leaves while the check is still open.
    const status = remote.hold(ORDER_STATUS);
    await tap('CONFIRM');
    await pressBackTwice();
    await tap('Yes, leave');
    hasLeft();
    // The payment arrives after the journey has gone. The late answer must still reach the agent
    // as a toast, and the event must still carry the ids of the merchant and store.
    await happen('The merchant pays');
    await settle(status.answer);
    expect(remote.toasts().at(-1)).toBe('Changes have been saved');
    expect(lastEvent('SMART_DEVICE_ORDER_STATUS_CHECK')).toMatchObject({
      MID: MERCHANTS.lakshmi,
      SID: STORES.lakshmi,
    });
  });

  it('leads home after a failed payment', async () => {
    await openAt('OrderInitConfirmationLoader', REPLACEMENT);
    // A single press does not leave the payment page, and CONFIRM still works after it.
    await pressBack();
    await happen('The payment fails');
    await tap('CONFIRM');
    sees('Failed to create the replacement order.');
    await tap('GO HOME');
    hasLeft();
  });

  it('starts the next step once, however many polls answer', async () => {
    // Held answers pile up and are then released together, which is when a second start of the
    // next step could happen.
    const status = remote.hold(ORDER_STATUS);
    await openAt('OrderInitConfirmationLoader', REPLACEMENT, {
      screens: { CHECKOUT_INIT: { enablePolling: true } },
    });
    await happen('The merchant pays');
    await letTimePass(9000);
    await settle(status.answer);
    await letTimePass(20000);
    // Over 29 seconds of fake time two status requests went out, and one fulfilment began. The
    // polling has therefore stopped after the success.
    expect([remote.requests(ORDER_STATUS).length, remote.requests(FULFIL).length]).toEqual([2, 1]);
  });

  // When the settings do not ask for the context, the order goes out once without it. When they
  // do, no order is sent.
  it.each([
    [false, 1],
    [true, 0],
  ])('without a risk context, wanted: %s, is sent %i times', async (passClientContext, times) => {
    await openAt('CancellationPlanSelect', REPLACEMENT, {
      screens: { CHECKOUT_INIT: { orderInitRequestPayload: { passClientContext } } },
    });
    // The fee request needs the context as well, so it is sent first and held. The context is then
    // lost before the order is made.
    const freeze = remote.hold(FREEZE);
    await tap('Continue');
    loseRiskContext();
    await settle(() => freeze.answer());
    // Array(1) filled gives ['ORDER'] and Array(0) gives an empty list, so this checks the count
    // and the type together.
    expect(remote.requests(ORDER).map(({ body }) => readText(body, 'orderType'))).toEqual(
      Array(times).fill('ORDER'),
    );
  });

  it('lets back leave once its failure has been closed unanswered', async () => {
    remote.fail(ORDER);
    await openAt('ErrorModal', REPLACEMENT);
    // After the sheet is closed unanswered the page shows RETRY, and one back press leaves without
    // a question.
    await closeSheet();
    sees('RETRY');
    await pressBack();
    hasLeft();
  });
});

describe('the replacement of a speaker', () => {
  it('puts the new speaker with the old SIM card in the old one’s place', async () => {
    await openAt('DeviceDetails', REPLACEMENT);
    sees('Subscription Fee Rs. 125 for 1 month');
    // The picture follows from the device variant TQ_2_0 in the launch params.
    expect(topRoute()).toMatchObject({
      params: { params: { imageSource: expect.stringContaining('tq-2-iso-front') } },
    });
    // Back does not return from the second scan to the first.
    await walkTo('ScanNewDeviceBarcode');
    await pressBack();
    expect(topRouteName()).toBe('ScanNewDeviceBarcode');
    await walkTo('SelectSim');
    await chooseSim('Use Existing SIM card');
    // The minute has not passed yet, so the press has no effect. The walk below waits for it and
    // then presses again.
    await tap('LED IS BLUE');
    expect(topRouteName()).toBe('DevicesInsertSim');
    await walkTo('JourneySuccess');
    // The new speaker stands in the store with the SIM number that was in use before, although no
    // SIM card was scanned.
    expect(remote.world().device(DEVICES.newSpeaker)).toMatchObject({
      storeId: STORES.lakshmi,
      simNumber: SIMS.inUse,
    });
    // By the end the events name the new speaker, not the one from the launch params, and the
    // workflow of the fulfilment.
    expect(lastEvent('SMART_DEVICE_FETCH_SERVICE_CONFIRM_SUCCESS')).toMatchObject({
      smartDeviceId: DEVICES.newSpeaker,
      workFlowType: 'REPLACEMENT_PRE_FULFILLMENT',
    });
  });

  it('checks the existing SIM card once, and stays when it is refused', async () => {
    await openAt('SelectSim', REPLACEMENT);
    // The scan of the new speaker has used the same path already, so only requests after this
    // count matter.
    const before = remote.requests(CHECK).length;
    const check = remote.hold(CHECK);
    await chooseSim('Use Existing SIM card');
    // chooseSim has pressed CONTINUE once. This second press comes while the check is open and
    // must not send another.
    await tapLabel('CONTINUE');
    await settle(() => check.answer(REFUSED));
    sees(REFUSED.message);
    expect(remote.requests(CHECK).slice(before)).toMatchObject([
      { body: { context: { type: 'SELECT_SIM', simType: 'OLD_SIM' } } },
    ]);
    await tap('OK');
    expect(topRouteName()).toBe('SelectSim');
  });

  it('opens the guide that the settings name, and needs no wait without a timer', async () => {
    const actionGuideWidget = {
      show: true,
      title: 'SIM guide',
      link: 'https://help.example/sim',
      actionText: 'VIEW',
    };
    // Puts the insert screen in the place of the SIM choice. The laid-over settings name no timer,
    // so its button is enabled at once.
    await openAt('DevicesInsertSim', REPLACEMENT, {
      steps: ['SELECT_SIM', 'SUCCESS'],
      screens: { SELECT_SIM: { routeName: 'DevicesInsertSim', actionGuideWidget } },
    });
    expect(screen.getByRole('button', { name: 'CONTINUE', disabled: false })).toBeTruthy();
    await tap('VIEW');
    expect(topRoute()).toMatchObject({
      name: 'WebView',
      params: { uri: actionGuideWidget.link, title: 'SIM guide' },
    });
  });

  it('offers the login again on the page once its failure has been closed unanswered', async () => {
    // The login fails on the walk, and RETRY on the page must work after the sheet has gone
    // without an answer.
    remote.fail(LOGIN);
    await openAt('ErrorModal', REPLACEMENT);
    await closeSheet();
    remote.restore(LOGIN);
    await tap('RETRY');
    await walkTo('JourneySuccess');
  });

  it('fixes no fee without a risk context', async () => {
    await openAt('CancellationPlanSelect', REPLACEMENT);
    // Lost only after the plan is on screen, so that the steps before it still had the context.
    loseRiskContext();
    await tap('Continue');
    expect([topRouteName(), remote.requests(FREEZE)]).toEqual(['ErrorModal', []]);
    expect(lastEvent('SMART_DEVICES_PLAN_FREEZE_FAILED')).toMatchObject({ success: false });
    regainRiskContext();
    // The sheet closes back onto the plan, from which the same fee can be chosen again. One
    // request in total shows that the first attempt sent none.
    await tap('OK', 'Continue');
    expect(remote.requests(FREEZE)).toHaveLength(1);
  });

  it('confirms nothing without a risk context, and offers the confirmation again', async () => {
    await openAt('DeviceLoginInit', REPLACEMENT);
    // The confirmation starts once the device is online, so the context has to be gone before
    // goOn.
    loseRiskContext();
    await goOn();
    expect([topRouteName(), remote.requests(CONFIRM)]).toEqual(['ErrorModal', []]);
    expect(lastEvent('SMART_DEVICE_FETCH_SERVICE_CONFIRM_FAILURE')).toMatchObject({ success: false });
    regainRiskContext();
    await tap('RETRY');
    // The context is read afresh for the retry, as the body carries the '{}' that has just been
    // put back.
    expect(sent(CONFIRM)).toMatchObject({ appKestrumContext: '{}' });
    expect(topRouteName()).toBe('JourneySuccess');
  });

  it('shows no rent that it doesn’t know', async () => {
    // Only the price of the rent fails. The page stays usable, and its rent line is left out
    // rather than filled with a made-up amount.
    remote.fail('apis/ombrile/v1/subscription/pricingDetails/:merchant/:id');
    await openAt('ErrorModal', REPLACEMENT);
    await closeSheet();
    expect([topRouteName(), screen.queryByText('Rental fee')]).toEqual(['DeviceDetails', null]);
  });

  it('goes back to the SIM card after a poor signal, or on with it', async () => {
    await openAt('ScanSimQrCode', REPLACEMENT);
    // Without any signal the warning offers only the way back to the SIM card. With a poor one,
    // below, the agent may also go on to the end.
    await scanSim('SIM without signal');
    await walkTo(ROUTERS.RSSIWarningPopUp);
    expect(screen.queryByText('Continue')).toBeNull();
    await tap('Go Back');
    await walkTo('ScanSimQrCode');
    await scanSim('SIM with poor signal');
    await walkTo(ROUTERS.RSSIWarningPopUp);
    await tap('Continue');
    expect(topRouteName()).toBe('JourneySuccess');
  });

  it('logs in again after a SIM step that the journey doesn’t list', async () => {
    // The journey now lists just the login. Going back from the warning therefore opens a SIM step
    // from outside that list, and this counts as step 1.
    serverSteps(FULFIL, ['LOGIN_INIT']);
    remote.fail(LOGIN, 400, 'RSSI_THRESHOLD_DEVICE_BLOCK');
    await openAt(ROUTERS.RSSIWarningPopUp, REPLACEMENT);
    await tap('Go Back');
    sees('Step 1: ');
    await walkTo(ROUTERS.RSSIWarningPopUp);
    // The login was asked for once before the new SIM step and once after it.
    expect(remote.requests(LOGIN)).toHaveLength(2);
  });

  it('goes back from a login that has run out of time, and out of the journey after the second', async () => {
    await openAt('DeviceLoginInit', REPLACEMENT);
    sees(/may take upto 5 minutes/);
    // Ends the waiting as if its time were up. The first time leads back to the SIM card, and
    // after the second the agent can leave.
    await settle(remote.endPolls);
    sees('Time Out');
    await tap('GOT IT');
    expect(topRouteName()).toBe('DevicesInsertSim');
    await goOn();
    await settle(remote.endPolls);
    await pressBackTwice();
    await tap('Yes, leave');
    hasLeft();
  });

  it('starts that login again when only a loader lies beneath', async () => {
    serverSteps(FULFIL, ['LOGIN_INIT']);
    // Held, so that the login stays open and each start can be counted.
    remote.hold(LOGIN);
    await openAt('DeviceLoginInit', REPLACEMENT);
    await settle(remote.endPolls);
    await tap('GOT IT');
    // No question about leaving may appear, because GOT IT starts the login anew here: two
    // requests, on the same route.
    expect(screen.queryByText(/If you leave now/)).toBeNull();
    expect([topRouteName(), remote.requests(LOGIN).length]).toEqual(['DeviceLoginInit', 2]);
  });

  it('leaves when the session has expired', async () => {
    await openAt('DevicesInsertSim', REPLACEMENT);
    // Expires the session on the server between two steps, so the next action of the agent is the
    // one that finds out.
    await happen('The device flow expires');
    await goOn();
    await closeSheet();
    // The order is paid: nothing may tell the agent to start over.
    sees(/do not take another payment/);
    await tap('CONTINUE');
    hasLeft();
  });

  it('confirms once more after a refusal, whose status would stay open for ever', async () => {
    await openAt('DeviceLoginInit', REPLACEMENT);
    // Status 400 is a clear refusal, so the page offers to confirm again. Asking for the status
    // would not help, as nothing was confirmed.
    remote.fail(CONFIRM, 400);
    await goOn();
    remote.restore(CONFIRM);
    await tap('RETRY');
    expect(topRouteName()).toBe('JourneySuccess');
  });

  it('asks for the status after a confirmation without an outcome', async () => {
    await openAt('DeviceLoginInit', REPLACEMENT);
    // The reply is empty, so it stays open whether the confirmation went through. The page offers
    // a status check and not a second confirmation.
    remote.failEmpty(CONFIRM, 779);
    await goOn();
    sees(/taking longer than expected/);
    await tap('CHECK STATUS');
    sees(/may take upto 04:30 minutes/);
    // Once the status is final, the page shows it and CONTINUE leads out.
    remote.answer(SERVICE_STATUS, { data: { status: 'FAILED' } });
    await tap('CHECK STATUS');
    sees('Order Status: FAILED');
    await tap('CONTINUE');
    hasLeft();
  });

  it('can be left while a confirmation that never arrived stays pending', async () => {
    await openAt('DeviceLoginInit', REPLACEMENT);
    remote.failEmpty(CONFIRM, 780);
    await goOn();
    // Both checks find the service still pending. The agent must not be held on the page for that,
    // so back asks and then leaves.
    await tap('CHECK STATUS', 'CHECK STATUS');
    await pressBackTwice();
    await tap('Yes, leave');
    hasLeft();
  });

  it('leaves the last screen by itself when the settings say so', async () => {
    await openAt('JourneySuccess', REPLACEMENT, {
      steps: ['SUCCESS'],
      screens: { SUCCESS: { redirectConfig: { autoRedirect: true, delay: 3000, redirectRoute: 'Sos' } } },
    });
    // Exactly the configured delay. The redirect takes the journey's screens away, so Sos lies
    // directly on the starting page.
    await letTimePass(3000);
    expect(openRouteNames()).toEqual([START, 'Sos']);
  });
});
