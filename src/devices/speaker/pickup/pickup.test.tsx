/*
 * Walks the speaker pickup and the dues question against a simulated backend, checking requests,
 * stored ids, open routes and messages. The road maps screens to the taps that carry them forward;
 * openAt renders a start screen and follows the road to the wanted one, and step performs the taps
 * of the screen on top, often after a request has been made to fail, hang or answer differently.
 * Settings, fake timers and emptied stores are set up before each test, so a test can rely only on
 * what it arranges itself. Tests run on the platform path unless they switch to the legacy one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DEVICES } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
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
import { lastMoves, trackMoves } from '../../../../test/events';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { redirectNotification } from '../../../routing/redirectNotification';
import { emptyAgentStores } from '../../../utils/agentStore';
import { SbDataStore } from '../core/SbDataStore';

const IDS = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi };
/**
 * Passed to deliverSettings to turn the legacy path on. The table of ended sessions also uses it
 * as a condition and as part of its test names.
 */
const LEGACY_PATH = "Speaker pickup with the merchant's code";

// Settings arrive while the timers are still real. The stores are emptied last, so no agent data
// of an earlier test is left when one begins.
beforeEach(async () => {
  await deliverSettings();
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

/**
 * Comes on top of the common setup: the default settings have been delivered by then, so the
 * legacy ones replace them and the stores are emptied a second time.
 */
async function switchToLegacyPath(): Promise<void> {
  await settle(() => deliverSettings(LEGACY_PATH));
  emptyAgentStores();
}

const LEGACY = 'apis/meridel/v2/device/sb/flow/reverse_pickup';
const INIT = 'apis/meridel/v1/service/REVERSE_PICKUP/init';
/**
 * Some keys carry a method in front. The :id part holds the place of whatever id a request has,
 * such as F1 in the poll of the confirmation tests.
 */
const ITEMS = 'GET apis/meridel/v1/step/accessory_pickup/fetch/items/:id';
const ADD_ITEMS = 'POST apis/meridel/v1/step/accessory_pickup/:id/items';
const CATEGORIES = 'apis/meridel/v1/step/image_upload/image/categories';
const UPLOAD = 'apis/meridel/v1/step/image_upload/:id/image/upload';
const CONFIRM = 'apis/meridel/v1/step/image_upload/:id/confirm';
const PLANS = 'apis/cadra/v2/checkout/product/pricing/suggestions';
const SELECT = `${PLANS}/select`;
const ORDER = 'apis/cadra/v2/checkout/product/order/init';
const POLL = 'apis/cadra/v2/checkout/referenceId/:id/poll/init';
const STATUS = 'apis/cadra/v2/checkout/product/fulfilment/status/:id';
/**
 * The route params of a task. Links and the dues flow must hand them to the pickup unchanged, and
 * TI1 has to come back as the taskId of the init request.
 */
const TASK = { ...IDS, sourceScreen: 'TaskSteps', taskInstanceId: 'TI1' };

const remove = (slot: string) => settle(() => fireEvent.press(screen.getByLabelText(`REMOVE ${slot}`)));
/**
 * These two photos are enough to enable CONTINUE; the back and bottom ones may stay empty.
 */
const takeRequiredPhotos = async () => {
  await takePhoto('store front photo');
  await takePhoto('device front photo');
};

/**
 * Keys are route names, values the shortest way past that screen. Both paths share the table,
 * since an entry whose screen is not met is not used. The loader is passed by an event in the
 * simulated world, not by a tap.
 */
const road: Road = {
  SbMapping: () => tap('Pick up'),
  SbReversePickup: () => scanWith('SCAN DEVICE QR', 'Speaker in a store, top'),
  SbPickupReason: () => tap('Device Status', 'Not working', 'SAVE', 'CONTINUE'),
  SbRVerifyOTP: async () => {
    await typeMerchantCode('12345');
    await tap('CONTINUE');
  },
  SbPickupListItems: () => tap('SIM*', 'DEVICE*', 'CHARGER', 'CONTINUE'),
  SbPickPlanSelection: () => tap('PROCEED'),
  SbPickupUploadImages: async () => {
    await takeRequiredPhotos();
    await tap('CONTINUE');
  },
  SbPickupActivationLoader: () => happen('The pickup is recorded'),
};

/**
 * A screen without an entry, such as an error modal, gives undefined and nothing is pressed.
 */
const step = () => road[topRouteName() ?? '']?.();

/**
 * The goal may also be ErrorModal, when a request on the way has been set to fail beforehand.
 * Without a start the walk begins at the landing page.
 */
async function openAt(
  route: string,
  start: Parameters<typeof renderScreen>[0] = { route: 'SbMapping' },
): Promise<void> {
  await renderScreen(start);
  await walkTo(road, route);
}

describe('the platform path', () => {
  it('records reason, items, fee and photos, and returns to the landing page', async () => {
    // Leaves an old entry in storage, a JSON text that itself holds the text of an empty list. The
    // walk must get past it, and the entry must be gone at the end.
    remote.store('REV_PICKUP_IMAGES', JSON.stringify('[]'));
    await openAt('SbReverseSuccess');
    // The getters are taken off the instance and called bare, which works only while they do not
    // depend on their receiver.
    const { getFlowId, getOrderReferenceId } = SbDataStore.getInstance();
    const deviceId = DEVICES.speaker;
    expect(remote.lastRequest(INIT)?.body).toEqual({
      buyer: { buyerType: 'MERCHANT', ...IDS },
      clientServiceContext: {
        type: 'REVERSE_PICKUP',
        deviceId,
        reasonType: 'NOT_WORKING',
        reasons: 'NOT_WORKING',
        product: { productType: 'DEVICE', deviceId, deviceBaseVariantType: 'TQ_1_0', deviceType: 'sb' },
      },
      entryPoint: { type: 'GLOBAL' },
    });
    expect(remote.lastRequest(SELECT)).toMatchObject({
      body: { selectedFee: { finalFeeAmount: 15000 }, skipOtp: false, clientContext: expect.any(String) },
      record: { isEncryptionRequired: true },
    });
    // Checks the first image of the first category, which on this path is confirmed by its path;
    // the legacy path sends a reference id instead.
    expect(remote.lastRequest(CONFIRM)?.body).toHaveProperty('images.0.images.0.imagePath');
    expect(remote.lastRequest(ORDER)?.body).toMatchObject({
      serviceRequestId: getFlowId(),
      orderReferenceId: getOrderReferenceId(),
      suggestionReferenceId: 'SERVICE_FEE',
      entity: { entityId: IDS.merchantId, type: 'MERCHANT', storeId: IDS.storeId },
    });
    // The simulated world has released the device from its store, so the pickup took effect and
    // did not merely reach its last screen.
    expect(remote.world().device(deviceId).storeId).toBeNull();
    expect(remote.stored('REV_PICKUP_IMAGES')).toBeNull();

    // Back does nothing on the success screen. DONE is the way out, and it closes the pickup's
    // screens together.
    await pressBack();
    expect(topRouteName()).toBe('SbReverseSuccess');
    await tap('DONE');
    expect(openRouteNames()).toEqual(['SbMapping']);
  });

  it('starts afresh after another flow, and has a way out where no task lies beneath', async () => {
    // A workflow and a variant of another flow are planted in the store, and the pickup must still
    // run to its end. With a taskInstanceId the entry point is TASK, where the walk from the
    // landing page gave GLOBAL.
    SbDataStore.getInstance().setTQWorkFlow('SIM_REPLACEMENT');
    SbDataStore.getInstance().setTQVariant('TQ_2_0');
    await openAt('SbReverseSuccess', { route: 'SbReversePickup', params: TASK, beneath: [START] });
    expect(remote.lastRequest(INIT)?.body).toHaveProperty('entryPoint', { type: 'TASK', taskId: 'TI1' });
    await tap('DONE');
    // The task names TaskSteps as its source, but that screen is not open, so DONE falls back to
    // the screen beneath.
    expect(openRouteNames()).toEqual([START]);
  });

  // A link may open these two entry screens with the task's params, but the isTroubleshoot flag
  // has to be stripped from them on the way.
  it.each(['SbReversePickup', 'SbDuesCollection'])('lets no link to %s skip the scan', async (key) => {
    await renderScreen({ route: 'SbMapping' });
    await settle(() => redirectNotification({ nav: { key, params: { ...TASK, isTroubleshoot: true } } }));
    expect(topRoute()).toMatchObject({ name: key, params: TASK });
    expect(topRoute()?.params).not.toHaveProperty('isTroubleshoot');
  });

  // These screens lie in the middle or at the end of a flow, so a link to one opens SbMapping
  // instead, on top of what was already open.
  it.each(['SbPickupReason', 'SbPickupActivationLoader', 'SbReverseSuccess', 'SbDuesSuccess'])(
    'leads a link to %s to the landing page',
    async (key) => {
      await renderScreen({ route: 'SbDuesCollection' });
      await settle(() => redirectNotification({ nav: { key, params: { imageCategories: [] } } }));
      expect(openRouteNames().slice(-2)).toEqual(['SbDuesCollection', 'SbMapping']);
    },
  );

  it('stops at a device that is not the task’s', async () => {
    // The task expects the device OTHER while the step scans the store's own speaker, so the error
    // must appear over the scan screen.
    await renderScreen({ route: 'SbReversePickup', params: { ...TASK, deviceId: 'OTHER' } });
    sees('Reverse Pickup 1 of 4');
    await step();
    expectErrorOver('SbReversePickup', /does not match with the device/);
  });

  // Rows give the start screen, the failing request and the screen under the error. A refused
  // SELECT is the row that ends elsewhere, one screen back. The PLANS row ends where it began
  // because the fee screen opens, fails to load and goes back.
  it.each([
    ['SbReversePickup', 'apis/meridel/v1/reverse_pickup/SOUND_BOX/reasons', 'SbReversePickup'],
    ['SbPickupReason', INIT, 'SbPickupReason'],
    ['SbPickupListItems', ADD_ITEMS, 'SbPickupListItems'],
    ['SbPickupListItems', PLANS, 'SbPickupListItems'],
    ['SbPickPlanSelection', SELECT, 'SbPickupListItems'],
    ['SbPickupUploadImages', CONFIRM, 'SbPickupUploadImages'],
    ['SbPickupUploadImages', ORDER, 'SbPickupUploadImages'],
  ])('after %s shows the failure of %s over %s', async (from, path, to) => {
    await openAt(from);
    remote.fail(path, 400);
    await step();
    expectErrorOver(to);
  });

  it('drops an init that is answered after the agent has left', async () => {
    await openAt('SbPickupReason');
    // A held request stays unanswered until held.answer runs, here after the agent has gone back.
    // The late answer may neither open the next screen nor store a flow id.
    const held = remote.hold(INIT);
    await step();
    await pressBack();
    await settle(() => held.answer());
    expect(topRouteName()).toBe('SbReversePickup');
    expect(SbDataStore.getInstance().getFlowId()).toBe('');
  });
});

describe('the checklist', () => {
  it('has no way on without its list, and asks once about what stays unticked', async () => {
    remote.fail(ITEMS, 400);
    await openAt('SbPickupListItems');
    sees('It did not work');
    // Without the list CONTINUE is off, and after a retry it stays off with DEVICE alone ticked,
    // since SIM is required too.
    expect(isOff()).toBe(true);

    remote.restore(ITEMS);
    await tap('RETRY', 'DEVICE*');
    expect(isOff()).toBe(true);
    // CANCEL and then CONFIRM answer the question about the unticked rows. Even CONFIRM posts
    // nothing; the items go out with the CONTINUE after it, which does not ask again.
    await tap('SIM*', 'CONTINUE', 'CANCEL', 'CONTINUE', 'CONFIRM');
    sees('Unchecked Items');
    expect(remote.requests(ADD_ITEMS)).toHaveLength(0);
    await tap('CONTINUE');
    expect(remote.lastRequest(ADD_ITEMS)?.body).toEqual({
      merchantId: IDS.merchantId,
      items: ['DEVICE', 'SIM'].map((itemType) => ({ itemType, accessories: [] })),
    });
  });

  it('takes two required rows of one type as one', async () => {
    const item = (itemType: string) => ({
      itemType,
      accessories: [{ accessoryType: 'CABLE', isRequired: true }],
    });
    // Two items each require a CABLE. Ticking the first row must satisfy both, as requirements are
    // counted by type; counted by row, the button would stay off.
    remote.answer(ITEMS, { success: true, data: { items: [item('DEVICE'), item('STAND')] } });
    await openAt('SbPickupListItems');
    await settle(() => fireEvent.press(screen.getAllByText('CABLE*')[0] as never));
    expect(isOff()).toBe(false);
  });

  // The skip needs the permission and 60000 ms on the fake clock. While the items are being posted
  // the button is off again, so one wait cannot start two posts.
  it('lets a permitted agent skip the code after a minute, but not during a post', async () => {
    UserContext.getInstance().setRolePermissions(['skip_otp_tq_reverse_pickup_access']);
    await openAt('SbPickupListItems');
    await tap('SIM*', 'DEVICE*');
    expect(isOff('SKIP OTP')).toBe(true);
    await letTimePass(60000);
    const held = remote.hold(ADD_ITEMS);
    await tap('SKIP OTP');
    expect(isOff('SKIP OTP')).toBe(true);
    await settle(() => held.answer());

    // An unaccepted skip returns to the checklist without an error, whereas the 429 below first
    // shows the limit card, and GOT IT then leads to the same place.
    remote.fail(SELECT, 403, 'HURDLE_NOT_VERIFIED');
    await tap('PROCEED');
    expect(remote.lastRequest(SELECT)?.body).toHaveProperty('skipOtp', true);
    expect(topRouteName()).toBe('SbPickupListItems');

    remote.fail(SELECT, 429);
    await tap('SKIP OTP', 'PROCEED');
    sees('Skip OTP limit reached!');
    await tap('GOT IT');
    expect(topRouteName()).toBe('SbPickupListItems');
  });
});

describe('the fee', () => {
  // Both plans start from 20000. One that ends at 20000 has no reduction, while one that ends at
  // 150 does, which is why a single offer tag is expected.
  const plan = (vandrelReferenceId: string, finalFeeAmount: number) => ({
    vandrelReferenceId,
    fees: [{ initialFeeAmount: 20000, finalFeeAmount }],
  });

  it('freezes the plan that was pressed', async () => {
    remote.answer(PLANS, { pricingSuggestions: [plan('A', 20000), plan('B', 150)], orderReferenceId: 'O1' });
    await openAt('SbPickPlanSelection');
    expect(screen.getAllByText('Offer Applied')).toHaveLength(1);
    // Plan B is picked by its price, 150 paise shown as ₹1.5. Both the request and the stored
    // reference must then be those of B and not of the first plan.
    await tap('₹1.5', 'PROCEED');
    expect(remote.lastRequest(SELECT)?.body).toMatchObject({
      orderReferenceId: 'O1',
      selectedFee: { finalFeeAmount: 150 },
    });
    expect(SbDataStore.getInstance().getVandrelReferenceId()).toBe('B');
  });

  // From the checklist the step leaves the plan request hanging, from the fee screen the freeze.
  // Back leads to the checklist in both cases, and the late 500 must not go back once more from
  // there.
  it.each([
    [PLANS, 'SbPickupListItems'],
    [SELECT, 'SbPickPlanSelection'],
  ])('closes no other screen when %s fails after the agent has left', async (path, from) => {
    await openAt(from);
    const held = remote.hold(path);
    await step();
    await pressBack();
    await settle(() => held.answer({}, 500));
    expect(topRouteName()).toBe('SbPickupListItems');
  });

  // Plan A alone would be usable, but the id ending in _NO_FEE_APPLIED voids the whole list. The
  // answer has no error message, so the provider's own text is shown.
  it('is refused whole when one plan says that none is set', async () => {
    await trackMoves();
    remote.answer(PLANS, { pricingSuggestions: [plan('A', 1), plan('X_NO_FEE_APPLIED', 0)] });
    await openAt('ErrorModal');
    expectErrorOver('SbPickupListItems', 'No cancellation plan has been set for this merchant.');
    // The order matters: the fee screen closes first, so the error lies over the checklist.
    expect(lastMoves(2)).toEqual(['goNavBack', 'navigate ErrorModal']);
  });
});

describe('the photos', () => {
  it('have no way on without their slots', async () => {
    // The first back closes the error over the photo screen, after which RETRY can load the slots
    // again.
    remote.answer(CATEGORIES, { success: false, message: 'No slots' });
    await openAt('SbPickupUploadImages');
    expect(isOff()).toBe(true);
    await pressBack();
    remote.restore(CATEGORIES);
    await tap('RETRY');
    sees('Upload device images');
  });

  it('keep a removal made during an upload, and hold the button until it has ended', async () => {
    await openAt('SbPickupUploadImages');
    await takeRequiredPhotos();
    expect(isOff()).toBe(false);
    // The front photo is removed while the back photo is still uploading. The result must be
    // merged into the slots as they are on arrival; writing back an earlier snapshot would restore
    // the removed photo. CONTINUE stays off at the end because a required slot is empty.
    const held = remote.hold(UPLOAD);
    await takePhoto('device back photo');
    expect(isOff()).toBe(true);
    await remove('device front photo');
    await settle(() => held.answer());
    expect(screen.getByLabelText('Add device front photo')).toBeTruthy();
    expect(screen.getByLabelText('REMOVE device back photo')).toBeTruthy();
    expect(isOff()).toBe(true);
  });

  // Ignoring the blur warning uploads the picture as it is. A failed upload must leave its slot
  // offering Add, so that the photo can be taken again.
  it('put a blurred one that is kept into its slot, and leave a failed one empty', async () => {
    await openAt('SbPickupUploadImages');
    remote.nextPicture({ blurry: true });
    await takePhoto('device bottom photo');
    await tap(/^ignore$/i);
    expect(lastEvent('SB_REVERSE_UPLOAD_IMAGE_SUCCESS')).toMatchObject({
      imageType: 'BOTTOM',
      imageCategory: 'DEVICE',
    });

    remote.fail(UPLOAD, 400);
    await takePhoto('store front photo');
    expectErrorOver('SbPickupUploadImages');
    await closeSheet();
    expect(screen.getByLabelText('Add store front photo')).toBeTruthy();
  });

  // A success flag alone is not enough: an answer without the uploaded image's data counts as a
  // failure, both on screen and in the events.
  it.each([{}, { success: true, data: {} }])(
    'take an upload answered with %j for a failure',
    async (body) => {
      await openAt('SbPickupUploadImages');
      remote.answer(UPLOAD, body);
      await takePhoto('store front photo');
      expectErrorOver('SbPickupUploadImages', /^Something went wrong/);
      expect(remote.events('SB_REVERSE_UPLOAD_IMAGE_SUCCESS')).toEqual([]);
      expect(lastEvent('SB_REVERSE_UPLOAD_IMAGE_FAILURE')).toMatchObject({ success: false });
      await closeSheet();
      expect(screen.getByLabelText('Add store front photo')).toBeTruthy();
    },
  );
});

describe('the confirmation', () => {
  // After a 503 the first order may still go through, so the second attempt polls it again and 1
  // order is made. A 400 settles the first as failed, so a second is placed, giving 2. The warning
  // on leaving differs to match.
  it.each([
    [503, 1, /may already be done/],
    [400, 2, /will not be completed/],
  ])('after a poll that ended with status %i has made %i orders', async (status, orders, warning) => {
    // An id left by an earlier pickup must not be polled; the last check expects F1, the id this
    // order returned.
    SbDataStore.getInstance().setStatusFulfilmentId('OF_THE_LAST_PICKUP');
    remote.answer(ORDER, { fulfilmentId: 'F1' });
    remote.fail(POLL, status);
    await openAt('ErrorModal');
    expect(openRouteNames().at(-2)).toBe('SbPickupUploadImages');
    await closeSheet();
    await pressBackTwice();
    sees(warning);
    await tap('No, stay');
    remote.answer(POLL, { status: 'SUCCESS' });
    await tap('CONTINUE');
    expect(topRouteName()).toBe('SbReverseSuccess');
    expect(remote.requests(CONFIRM)).toHaveLength(2);
    expect(remote.requests(ORDER)).toHaveLength(orders);
    expect(remote.lastRequest(POLL)?.path).toContain('/F1/');
  });

  // The two rows differ in how the status check ends, still open or with an expired session.
  // Either way the agent may leave, but only after the warning that the merchant may have paid.
  it.each([
    ['its status stays open', false],
    ['the session ends', true],
  ])('can be left once the wait has run out and %s', async (_case, hasExpired) => {
    await openAt('SbPickupActivationLoader');
    await settle(remote.endPolls);
    if (hasExpired) remote.fail(STATUS, 400, 'SESSION_EXPIRED');
    await tap('CHECK STATUS');
    if (hasExpired) await closeSheet();
    await pressBackTwice();
    sees(/may already have paid. If you leave now/);
    await tap('Yes, leave');
    expect(openRouteNames()).toEqual(['SbMapping']);
  });

  it('is told once to an agent who has left two checks behind', async () => {
    await openAt('SbPickupActivationLoader');
    await settle(remote.endPolls);
    // Both checks hang on the same hold and are answered together after the agent has left, yet
    // one toast is expected.
    const checks = remote.hold(STATUS);
    await tap('CHECK STATUS');
    await settle(() => fireEvent.press(screen.getByLabelText('CHECK STATUS')));
    await pressBackTwice();
    await tap('Yes, leave');
    await settle(() => checks.answer({ status: 'SUCCESS' }));
    expect(remote.toasts()).toEqual(['Device picked up successfully']);
  });

  it('does not tell the agent to start over whose order may have been made', async () => {
    await openAt('SbPickupUploadImages');
    // The order request goes out but its answer is lost, so the order may exist. A second attempt
    // does not clear that doubt, and the leave warning must still mention a payment.
    remote.loseAnswer(ORDER);
    await step();
    await closeSheet();
    await tap('CONTINUE');
    await closeSheet();
    await pressBackTwice();
    sees(/may already have paid. If you leave now/);
  });

  // The session expires while the order is being polled. The pickup starts again from the scan,
  // with a message that warns against taking a second payment.
  it('tells nobody to start over whose session ends while their order is under way', async () => {
    remote.fail(POLL, 400, 'SESSION_EXPIRED');
    await openAt('ErrorModal');
    expectErrorOver('SbReversePickup', /do not take another payment/);
  });

  // Unlike an expired session, this error leads out of the pickup to the landing page, because
  // there is nothing left to scan again.
  it('leaves the pickup when the device is no longer the merchant’s', async () => {
    remote.fail(POLL, 400, 'DEVICE_NOT_MAPPED_TO_MERCHANT');
    await openAt('ErrorModal');
    expectErrorOver('SbMapping', /not mapped to the store/);
  });

  it('offers another check after a failed one, counts only the newest, and starts over after a failure', async () => {
    await openAt('SbPickupActivationLoader');
    remote.fail(STATUS);
    await settle(remote.endPolls);
    await pressBack();
    sees(/Attempting to reverse pickup/);

    // The older check is held back while a newer one learns of the failure. Its PENDING arrives
    // last and must not overwrite the newer result.
    const older = remote.hold(STATUS);
    await tap('CHECK STATUS');
    remote.restore(STATUS);
    await happen('The pickup fails');
    await settle(() => fireEvent.press(screen.getByLabelText('CHECK STATUS')));
    await settle(() => older.answer({ status: 'PENDING' }));
    sees('Reverse pickup failed');
    await tap('RETRY');
    expect(openRouteNames()).toEqual(['SbMapping', 'SbReversePickup']);
  });
});

// Rows with no path text stay on the platform path. In each row the expired session sends the
// agent back to the scan, whichever request reported it.
it.each([
  ['SbPickupListItems', '', ADD_ITEMS],
  ['SbPickupUploadImages', '', CONFIRM],
  ['SbRVerifyOTP', LEGACY_PATH, `${LEGACY}/:id/consent/verify`],
  ['SbPickupUploadImages', LEGACY_PATH, `${LEGACY}/:id/confirm`],
])('begins again when the session has ended on %s (%s)', async (route, path, request) => {
  if (path) await switchToLegacyPath();
  await openAt(route);
  remote.fail(request, 400, 'SESSION_EXPIRED');
  await step();
  expectErrorOver('SbReversePickup', /Please restart the process/);
});

describe('the legacy path', () => {
  beforeEach(switchToLegacyPath);

  it('keeps the session after a failed resend, and empties a refused code', async () => {
    await openAt('SbRVerifyOTP');
    await letTimePass(59000);
    remote.fail(`${LEGACY}/:id/consent/init`, 400);
    await tap('Resend SMS');
    expectErrorOver('SbRVerifyOTP');
    await closeSheet();
    // The code 00000 is refused, and an emptied field turns the button off. The step then types
    // 12345 within the same session, and going back leads to the checklist, not to the code
    // screen.
    await typeMerchantCode('00000');
    await tap('CONTINUE');
    await closeSheet();
    expect(isOff()).toBe(true);
    await step();
    await pressBack();
    expect(topRouteName()).toBe('SbPickupListItems');
  });

  it('finds its photos again, confirms with their ids and asks for its own status', async () => {
    await openAt('SbPickupUploadImages');
    await takeRequiredPhotos();
    await pressBack();
    await tap('CONTINUE', 'CONTINUE');
    // The photo screen has been opened twice by now, but the categories were requested once, so
    // the second visit uses what the first one kept.
    expect(remote.requests(`${LEGACY}/image/categories`)).toHaveLength(1);
    expect(remote.lastRequest(`${LEGACY}/:id/confirm`)).toMatchObject({
      record: { mailboxPollTimeout: 300000 },
    });
    expect(remote.lastRequest(`${LEGACY}/:id/confirm`)?.body).toHaveProperty('images.1', {
      imageCategory: 'STORE',
      images: [{ imageType: 'FRONT', imageReferenceId: expect.stringContaining('PHOTO') }],
    });

    // The wait runs out before the pickup is recorded, so the agent has to ask for the status, and
    // that check must find the result.
    await settle(remote.endPolls);
    await happen('The pickup is recorded');
    await tap('CHECK STATUS');
    expect(topRouteName()).toBe('SbReverseSuccess');
  });
});

describe('dues', () => {
  const MAPPED = 'apis/meridel/v1/merchant/devices/fetch/all';
  // START lies beneath instead of TaskSteps, so the ways back are tested where the task's own
  // screen is not open.
  const open = (duesAmount: unknown = 100) =>
    renderScreen({ route: 'SbDuesCollection', params: { ...TASK, duesAmount }, beneath: [START] });

  it.each([
    [150, '₹1.5'],
    ['125', '₹1.25'],
    ['many', '₹0.0'],
    [null, '₹0.0'],
  ])('shows %j paise as %s', async (paise, text) => {
    await open(paise);
    sees(text);
  });

  // In the second row RE-TRY closes the question without leaving the screen, so MARK UNAVAILABLE
  // is pressed again before YES.
  it.each([
    ['paid', ['Yes', 'CONFIRM PAYMENT', 'CONFIRM'], 'SbDuesSuccess'],
    [
      'without devices',
      ['No', 'INITIATE REVERSE PICK-UP', 'MARK UNAVAILABLE', 'RE-TRY', 'MARK UNAVAILABLE', 'YES'],
      'SBMarkedUnavailable',
    ],
  ])('%s: ends by itself, also where no task lies beneath', async (_, taps, route) => {
    await open();
    await tap(...taps);
    expect(topRouteName()).toBe(route);
    // Nothing is tapped here: 2000 ms on the fake clock are enough for the timed screen to close,
    // and it ends on START because TaskSteps is not open.
    await letTimePass(2000);
    expect(openRouteNames()).toEqual([START]);
  });

  // None of these answers holds a results list, so they must end as an error over the question and
  // not as a count of 0.
  it.each([null, {}, { success: true }])('does not call the answer %j "no device"', async (body) => {
    remote.answer(MAPPED, body);
    await open();
    await tap('No', 'INITIATE REVERSE PICK-UP');
    expectErrorOver('SbDuesCollection', /^Something went wrong/);
  });

  it('counts an empty list, and leads back to the task', async () => {
    // An empty list counts as a real answer even without a success flag. The text uses the
    // singular, since only counts above 1 take the plural.
    remote.answer(MAPPED, { data: { results: [] } });
    await open();
    await tap('No', 'INITIATE REVERSE PICK-UP');
    for (const text of ['0 Device found!', 'RETURN TO TASK STEPS']) sees(text);
  });

  it('does not call a failed count "no device", and hands the task on to the pickup', async () => {
    remote.fail(MAPPED, 400);
    await open();
    await tap('No', 'INITIATE REVERSE PICK-UP');
    expectErrorOver('SbDuesCollection');
    await closeSheet();
    remote.restore(MAPPED);
    // The NO is still selected after the error has sent the agent back, so the button can be
    // pressed again without answering anew.
    await tap('INITIATE REVERSE PICK-UP');
    sees('1 Device found!');
    await tap('START DEVICE PICK-UP');
    expect(topRoute()).toMatchObject({ name: 'SbReversePickup', params: TASK });
  });
});
