/*
 * Drives the speaker deployment flow from its landing page to the paid setup fee and beyond,
 * checking it by what an agent would see and by what the backend receives. Tests reach a screen
 * with `openAt`, which renders a start route and lets `walkTo` use the `road` table of exits.
 * `remote` then plays the outside world: it fails, holds or answers requests, ends polls, and
 * reports requests, events and toasts. A held request stays open until the test answers it, which
 * is how late and doubled answers are staged. Failures are arranged before the step that sends the
 * request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DEVICES, SIMS } from '../../../../dev/backend/world/devices';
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
  typeMerchantCode,
  walkTo,
} from '../../../../test/deviceFlow';
import { expectSetupFee } from '../../../../test/deviceRoad';
import { shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, openRoutes, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { redirectNotification } from '../../../routing/redirectNotification';
import { emptyAgentStores } from '../../../utils/agentStore';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { SbDataStore } from '../core/SbDataStore';
import { SbOCController } from '../core/SbOCController';
import { SB_ORDER_FAILED_MSG, SURVEY_FORM_MANDATORY } from '../shared/constants/SbFlowTexts';
import { SbScanStoreQR } from './entry/SbScanStoreQR';

const REGISTRATION = 'apis/meridel/v2/device/sb/flow/registration';
/**
 * Builds the pattern that `remote` matches, with `:id` left as a placeholder. `step('login/init')`
 * gives `apis/meridel/v2/device/sb/flow/registration/:id/login/init`, whatever the registration id
 * in the real path.
 */
const step = (operation: string) => `${REGISTRATION}/:id/${operation}`;
const MERCHANT = 'POST apis/merchant-onboarding/v2/merchants/:id';
const POLL = step('order/:order/fulfillment/poll/init');
const STATUS = step('order/:order/status');
const EXPIRED = 'Your session has expired. Please restart the process';
/**
 * Route params of a deployment begun from a task. They name the Chai store, so the road's own scan
 * is accepted, while a scan of another store must be refused.
 */
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.chai,
  storeId: STORES.chai,
  taskInstanceId: 'TI1',
};

const qrCode = () => screen.queryByLabelText('Payment QR code');
const chooseVariant = (name: string) => tap('Select Variant', name, 'SELECT DEVICE TYPE');
/**
 * Language comes first, then the plan. In the registration request these choices arrive as `hi`
 * and `PLAN_MONTHLY`.
 */
const choosePlan = () =>
  tap('Select Language', 'Hindi', 'CONFIRM', 'Choose Rental Plan', '1 Month', 'SAVE PLAN');

/**
 * The default code lets `road` call this without arguments; tests of a wrong code pass their own.
 */
const confirmCode = async (otp = '12345') => {
  await typeMerchantCode(otp);
  // The box is pressed only when it is not ticked yet, since a second press would take the tick
  // away when this runs again on the same screen.
  if (!screen.queryByRole('checkbox', { checked: true })) fireEvent.press(screen.getByRole('checkbox'));
  await tap('CONTINUE');
};

/**
 * The provider has to be chosen before the scan. The argument lets the signal tests put in another
 * SIM than the one the road uses.
 */
const scanSim = async (code = 'New SIM') => {
  await tap('Choose SIM type', 'Sample Mobile', 'CONFIRM');
  await scanWith('SCAN', code);
};

/** What takes the agent off each screen of the main road. */
const road: Record<string, () => Promise<void>> = {
  SbMapping: () => tap('START NOW'),
  SbBenefits: () => tap('CONTINUE'),
  SbScanStoreQR: () => scanWith('SCAN', 'Store without a device'),
  // A variant must be chosen before language and plan: changing it later drops both, as a test
  // below shows.
  SbPlanDetails: async () => {
    await chooseVariant('Tonquil 1.0');
    await choosePlan();
    await tap('PROCEED');
  },
  SbVerifyNumber: confirmCode,
  // Nothing is tapped here: the success screen moves on by itself after a while, so the fake clock
  // is run forward instead.
  SbOtpSuccess: () => letTimePass(2000),
  SbScanPaymentQR: () => scanWith('SCAN', 'New speaker, top'),
  SbScanDeviceBarcode: () => scanWith('SCAN', 'New speaker, bottom'),
  SbScanSIMQR: scanSim,
  SbInsertSIM: () => tap('PROCEED'),
  SbConfirmLED: () => tap('LED IS BLUE', 'YES'),
  // The loader waits for the device and not for the agent, so the exit is an event in the
  // simulated world. The setup fee is left the same way, by the merchant's payment.
  SbActivationLoader: () => happen('The device comes online'),
  SbDeviceActivationSuccess: () => tap('CONTINUE'),
  SbSetupFeesInit: () => happen('The merchant pays'),
};

/**
 * The target need not be a stop on `road`. With a failure arranged beforehand, `ErrorModal` or
 * `SbOrderInProgress` can be named, and the walk ends where that failure brings the flow.
 */
async function openAt(
  route: string,
  start: Parameters<typeof renderScreen>[0] = { route: 'SbMapping' },
): Promise<void> {
  await renderScreen(start);
  await walkTo(road, route);
}

/**
 * Starts straight at the store scan with the start page beneath, so that a finished task
 * deployment has somewhere to return to.
 */
const byTask = { route: 'SbScanStoreQR', params: TASK, beneath: [START] };

// Settings are delivered while real timers still run; fake ones come after that, so that waits of
// up to a minute cost no real time. Emptying the agent stores keeps one test's data out of the
// next.
beforeEach(async () => {
  await deliverSettings();
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

describe('the main road', () => {
  it('shows the setup fee that the merchant will pay beside the list price', async () => {
    await openAt('SbPlanDetails');
    await chooseVariant('Tonquil 1.0');
    await choosePlan();
    expectSetupFee('₹499', '₹299');
  });

  it('registers the choices, places the device and goes on to the mandate', async () => {
    await openAt('SbSetupFeesPaymentSuccess');
    const ids = { merchantId: MERCHANTS.chai, storeId: STORES.chai };
    // `toEqual` fixes the whole body, so an added or a missing field fails here. The entry point
    // is `GLOBAL` because this walk starts without a task; the task test below expects `TASK` with
    // its id.
    expect(remote.lastRequest(`${REGISTRATION}/init`)?.body).toEqual({
      ...ids,
      language: 'hi',
      deviceVariantType: 'TQ_1_0',
      planId: 'PLAN_MONTHLY',
      terminalId: 'T100200303',
      planSuggestionId: 'SUGGESTION_TQ_1_0',
      entryPoint: { type: 'GLOBAL' },
    });
    // The wait for the device is 300000 ms, which is the 5 minutes that the activation screen
    // promises the agent.
    expect(remote.lastRequest(step('login/init'))?.record).toMatchObject({
      isMailBoxRequest: true,
      mailboxPollTimeout: 300000,
    });
    // The registration id doubles as the order id in the poll's path, hence the same value on both
    // sides of `/order/`.
    const registrationId = SbDataStore.getInstance().getRegistrationId();
    expect(remote.lastRequest(POLL)?.path).toContain(`/${registrationId}/order/${registrationId}/`);
    // Looks at the simulated world and not at the screen: the device must really have ended up in
    // this store with the scanned SIM.
    expect(remote.world().device(DEVICES.newSpeaker)).toMatchObject({
      storeId: STORES.chai,
      simNumber: SIMS.unused,
    });
    expect(lastEvent('SB_SETUPFEES_PAYMENT_SUCCESSFUL')).toMatchObject({
      MID: ids.merchantId,
      SID: ids.storeId,
      registrationId,
    });

    // Once paid, back must not lead into the steps already done; the only way is on to the
    // mandate.
    await pressBack();
    expect(topRouteName()).toBe('SbSetupFeesPaymentSuccess');
    await tap('SETUP UPI MANDATE');
    expect(topRoute()).toEqual({
      name: 'MandateSetupInit',
      params: { deviceId: DEVICES.newSpeaker, merchantInfo: { merchantId: ids.merchantId } },
    });
  });

  it('insists on the survey, and leaves no screen of a deployment that a task has started', async () => {
    // Without a mandate the paid screen offers CONTINUE, which opens the survey, in place of SETUP
    // UPI MANDATE.
    await deliverSettings('Speaker without a mandate');
    await openAt('SbSetupFeesPaymentSuccess', byTask);
    expect(remote.lastRequest(`${REGISTRATION}/init`)?.body).toMatchObject({
      entryPoint: { type: 'TASK', taskId: 'TI1' },
    });
    await tap('CONTINUE');
    // The survey gets its way out as a function in the route params. Calling it directly stands
    // for closing the page: `false` means that nothing was submitted, `true` that the answers were
    // sent.
    const closeSurvey = getObjectValue(topRoute(), 'params.backHandler') as (isSubmitted: boolean) => void;

    await settle(() => closeSurvey(false));
    expect([topRouteName(), remote.toasts().at(-1)]).toEqual(['TurnmossSurvey', SURVEY_FORM_MANDATORY]);
    await settle(() => closeSurvey(true));
    await pressBack();
    await tap('PROCEED');
    // Only the start page may be left. A deployment screen still in the stack could be reached
    // again with back after the work is done.
    expect(openRouteNames()).toEqual([START]);
  });

  it("stays with its own merchant and device after a push has led into another store's speaker", async () => {
    // Opens the service flow on top of the current screen and scans a speaker of another merchant,
    // which overwrites the merchant in the shared `SbDataStore`. Two steps back return to the
    // deployment, while the store may still hold the other merchant.
    const serviceAnotherSpeaker = async () => {
      const route = topRouteName();
      await settle(() => redirectNotification({ nav: { key: 'SbServiceScanQR' } }));
      await scanWith('SCAN QR', 'Speaker in a store, top');
      expect(SbDataStore.getInstance().getMerchantId()).toBe(MERCHANTS.lakshmi);
      await pressBack();
      await pressBack();
      expect(topRouteName()).toBe(route);
    };
    // The detour is made twice, once while the payment is awaited and once on the paid screen.
    // After each one, event, mandate request and survey params must still name the Chai store or
    // its merchant, so these screens cannot rely on what the shared store holds at that moment.
    await openAt('SbSetupFeesInit', byTask);
    await serviceAnotherSpeaker();
    await walkTo(road, 'SbSetupFeesPaymentSuccess');
    expect(lastEvent('SB_SETUPFEES_PAYMENT_SUCCESSFUL')).toMatchObject({ SID: STORES.chai });

    await serviceAnotherSpeaker();
    await tap('SETUP UPI MANDATE');
    expect(remote.lastRequest('apis/ombrile/v1/mandate/setup')?.body).toMatchObject({
      merchantId: MERCHANTS.chai,
      productId: DEVICES.newSpeaker,
    });
    await happen('The merchant pays');
    await tap('CONTINUE');
    expect(topRouteName()).toBe('TurnmossSurvey');
    expect(JSON.stringify(topRoute()?.params)).toContain(STORES.chai);
  });

  it.each([
    'SbScanPaymentQR',
    'SbScanSIMQR',
    'SbActivationLoader',
    'SbDeviceActivationSuccess',
    'SbSetupFeesInit',
  ])('stays on %s when the back key is pressed', async (route) => {
    await openAt(route);
    await pressBack();
    expect(topRouteName()).toBe(route);
  });
});

// The front belongs to one device and the back, scanned by the road, to another. After the error,
// back must reach the front scan and the new front must replace the old one; if the first stayed,
// the matching pair would be refused again and the SIM step never reached.
it("takes another front in place of one that was another device's", async () => {
  await openAt('SbScanPaymentQR');
  await scanWith('SCAN', 'New speaker 2.0, top');
  await road.SbScanDeviceBarcode?.();
  await tap('OK');
  await pressBack();
  expect(topRouteName()).toBe('SbScanPaymentQR');
  await walkTo(road, 'SbScanSIMQR');
});

describe('a survey that cannot be had', () => {
  // Takes the offered way round the survey and checks that the deployment still ends in success.
  const finishes = async () => {
    await tap('Finish');
    expect(topRouteName()).toBe('SbSuccess');
  };
  // Uses the settings without a mandate, so that CONTINUE on the paid screen leads to the survey.
  const openPaid = async () => {
    await deliverSettings('Speaker without a mandate');
    await openAt('SbSetupFeesPaymentSuccess', byTask);
  };

  it('may be left out after the second request for its page', async () => {
    await openPaid();
    remote.fail('apis/holvern/:version/:form', 500);
    await tap('CONTINUE');
    // One failure is not enough: the way out shows only after CONTINUE has asked for the page a
    // second time.
    expect(screen.queryByText('Finish')).toBeNull();
    await tap('CONTINUE');
    await finishes();
  });

  it.each([
    ['without an answer', 500],
    ['that was refused', 400],
  ])('and the second submission %s', async (_how, status) => {
    await openPaid();
    await tap('CONTINUE');
    // Set only after CONTINUE, so the request for the page has already succeeded and just the
    // submissions fail.
    remote.fail('apis/holvern/:version/:form', status);
    await webPage.load();
    // Two submissions, because the first failure alone does not open the way out.
    for (let tries = 0; tries < 2; tries += 1) {
      await webPage.say(JSON.stringify({ type: 'turnmoss', data: {} }));
      await settle();
    }
    await pressBack();
    // A 500 leaves the survey unanswered through no doing of the agent, so it may be skipped. A
    // 400 is a real answer to what was sent, so skipping is not offered even after two tries.
    if (status === 500) await finishes();
    else expect(screen.queryByText('Finish')).toBeNull();
  });

  // The empty function is the case itself: the page neither loads nor fails, and back is pressed
  // while it is pending.
  it.each([
    ['is an error page', () => webPage.refuse(503)],
    ['cannot be reached', () => webPage.fail()],
    ['is still loading', () => {}],
  ])('while its page %s', async (_what, happens) => {
    await openPaid();
    await tap('CONTINUE');
    await happens();
    await pressBack();
    await tap('Try once more');
    // `getByLabelText` throws when nothing matches, so this line checks that the second try really
    // loads the page again.
    screen.getByLabelText('Loading');
    await happens();
    await pressBack();
    await finishes();
  });

  it('is asked about once, though back is pressed twice before the question shows', async () => {
    await openPaid();
    await tap('CONTINUE');
    // Both presses fall into one `settle`, so the second arrives before the question has been
    // drawn. A doubled question would still show Finish after the first one is answered.
    await settle(() => {
      remote.pressBack();
      remote.pressBack();
    });
    await finishes();
    expect(screen.queryByText('Finish')).toBeNull();
  });

  it.each(['Try once more', 'Finish'])(
    'is mandatory again when its page comes up behind the question, and "%s" takes no answers away',
    async (button) => {
      await openPaid();
      await tap('CONTINUE');
      await webPage.refuse(503);
      await pressBack();
      await tap('Try once more');
      await pressBack();
      // The page loads while the question about its failure is still open. From then on the survey
      // can be filled in, so neither button may close or reload it: no loader appears, and back
      // again meets the mandatory notice without an offer to finish.
      await webPage.load();
      await tap(button);
      expect(screen.queryByLabelText('Loading')).toBeNull();
      await pressBack();
      expect([topRouteName(), remote.toasts().at(-1)]).toEqual(['TurnmossSurvey', SURVEY_FORM_MANDATORY]);
      expect(screen.queryByText('Finish')).toBeNull();
    },
  );
});

describe('the store scan', () => {
  it.each([
    ['Unused sticker', /./, 'SB_STOREQR_RESOLUTION_FAILURE'],
    ['Store with a speaker', /not related to the task/, 'WRONG_DEVICE_ATTEMPTED'],
  ])('refuses "%s" in a task, and lets the agent scan again', async (code, message, event) => {
    await openAt('SbScanStoreQR', byTask);
    await scanWith('SCAN', code);
    expect(readText(shownErrorModal(), 'body')).toMatch(message);
    // Exactly one event for a refused scan, so a failure reported twice is caught too.
    expect(remote.events(event)).toHaveLength(1);
    await tap('OK');
    await walkTo(road, 'SbPlanDetails');
  });

  it('checks the store against the task that a push has brought the open screen', async () => {
    await openAt('SbScanStoreQR');
    // The scan screen is already open without a task, and the navigation hands it new params. The
    // check has to use the params current at the time of the scan, not those it was opened with.
    await settle(() => NavigationHelper.navigate('SbScanStoreQR', TASK));
    await scanWith('SCAN', 'Store with a speaker');
    sees(/not related to the task/);
  });

  it('does not open the plan for a store once another one is being scanned', async () => {
    await openAt('SbScanStoreQR');
    // The first store's lookup is held and the normal answer restored, so the second lookup is
    // free to finish. The late first answer then arrives while the scanner is open for the second
    // store.
    const first = remote.hold(MERCHANT);
    await scanWith('SCAN', 'Store with a speaker');
    remote.restore(MERCHANT);
    await tap('SCAN');
    await settle(() => first.answer());
    await settle(() => remote.scanCode('Store without a device'));
    // One plan, for the second store, and one catalog request. A late answer that still counted
    // would show up as a further entry in either list.
    expect(openRoutes().filter(({ name }) => name === 'SbPlanDetails')).toMatchObject([
      { params: { merchantLocation: 'Chai Katta' } },
    ]);
    expect(remote.requests(`${REGISTRATION}/catalog`).map(({ query }) => query.storeId)).toEqual([
      STORES.chai,
    ]);
  });

  it("opened by a link, does not run under an earlier flow's task, and back leads to the landing page", async () => {
    // Leaves a task with another store in the shared data store. If the link's flow took it up,
    // the road's scan would be refused as not related to the task and the plan would not open.
    SbDataStore.getInstance().setSourceParams({ ...TASK, storeId: 'another' });
    await openAt('SbPlanDetails', { route: 'SbBenefits', beneath: [START] });
    await pressBack();
    await pressBack();
    // The landing page was not in the stack at the start; back has to put it there, above the
    // start page.
    expect(openRouteNames()).toEqual([START, 'SbMapping']);
  });

  it('with orders switched on, lists the store’s orders and hands an empty list over to ordering', async () => {
    await deliverSettings('Speaker by order');
    await renderScreen({ route: 'SbScanStoreQR', screen: SbScanStoreQR });
    await tap('SCAN');
    // Plays the screen on top: takes its callback from the route params, closes it, then calls
    // back. The callback is read before `goBack`, since afterwards another route is on top and its
    // params differ.
    const call = (name: string, ...args: unknown[]) =>
      settle(() => {
        const handler = getObjectValue(topRoute(), `params.${name}`) as (...all: unknown[]) => void;
        NavigationHelper.goBack();
        handler(...args);
      });
    await call(
      'onProcessQR',
      { qrCodeId: 'Q1', terminalId: 'T1', merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmiFar },
      true,
    );
    expect(topRoute()).toMatchObject({
      name: 'TaskList',
      params: {
        action_id: 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER',
        entityMeta: {
          entityId: `${MERCHANTS.lakshmi}_${STORES.lakshmiFar}`,
          name: 'Lakshmi Provision Store HSR',
          location: { lat: expect.any(Number) },
        },
      },
    });
    // The same helper now acts on the `TaskList` route, which was given this callback for a store
    // that has no orders.
    await call('onEntityListEmptyRedirect');
    expect(topRoute()).toEqual({
      name: 'SbOCEmptyOrder',
      params: { qrCodeId: 'Q1', terminalId: 'T1' },
    });
    // The scanned store must be kept in the controller, since the empty-order route carries only
    // the code and the terminal.
    expect(SbOCController.getInstance().getStoreDetails()).toMatchObject({ storeId: STORES.lakshmiFar });
  });
});

describe('the plan', () => {
  it('reminds the agent at a merchant of a listed tier', async () => {
    await openAt('SbScanStoreQR');
    await scanWith('SCAN', 'Store with two speakers');
    sees('Deploy Tonquil');
  });

  it('closes when there is no catalog', async () => {
    remote.answer(`${REGISTRATION}/catalog`, { success: true, data: { catalog: [] } });
    await openAt('ErrorModal');
    // The plan screen itself must be gone: the error lies directly on the store scan, so closing
    // it lets the agent scan again.
    expect(openRouteNames().slice(-2)).toEqual(['SbScanStoreQR', 'ErrorModal']);
  });

  it("drops a variant's offer with the variant, and its late answers too", async () => {
    await openAt('SbPlanDetails');
    await chooseVariant('Tonquil 1.0');
    await choosePlan();
    sees('1 Month Validity Window');
    // Holds the plans of the 2.0 variant, so that they arrive only after the agent has gone back
    // to 1.0.
    const late = remote.hold(`${REGISTRATION}/plans`);
    await chooseVariant('Tonquil 2.0');
    expect(screen.queryByText(/Choose Rental Plan|हिन्दी/)).toBeNull();

    remote.restore(`${REGISTRATION}/plans`);
    await chooseVariant('Tonquil 1.0');
    await settle(() => late.answer());
    await choosePlan();
    await tap('PROCEED');
    // Had the late answer won, the request would carry the other variant's suggestion beside
    // `TQ_1_0`.
    expect(remote.lastRequest(`${REGISTRATION}/init`)?.body).toMatchObject({
      deviceVariantType: 'TQ_1_0',
      planSuggestionId: 'SUGGESTION_TQ_1_0',
    });
  });

  it('sends no code for a registration whose step was left', async () => {
    await openAt('SbPlanDetails');
    // Registration is held, the agent steps back, and only then does the answer come. It must
    // neither trigger the consent request, which would send the merchant a code, nor leave a
    // registration id behind.
    const init = remote.hold(`${REGISTRATION}/init`);
    await road.SbPlanDetails?.();
    await pressBack();
    await settle(() => init.answer());
    expect(remote.requests(step('consent/init'))).toEqual([]);
    expect(SbDataStore.getInstance().getRegistrationId()).toBe('');
  });
});

describe("the merchant's code", () => {
  it('needs the tick, goes out once, and is cleared when it is wrong', async () => {
    await openAt('SbVerifyNumber');
    // Submits from the keyboard, a second way to send the code beside CONTINUE; both must ask for
    // the tick and share the guard against sending twice.
    const submit = () => settle(() => fireEvent(screen.getByLabelText('OTP'), 'submitEditing'));
    await typeMerchantCode('11111');
    await submit();
    expect(remote.requests(step('consent/verify'))).toEqual([]);

    // While the first verification is held, the keyboard submits again. The count of one shows
    // that the second attempt was dropped and not queued.
    const verify = remote.hold(step('consent/verify'));
    await confirmCode('11111');
    await submit();
    await settle(() => verify.answer());
    expect(remote.requests(step('consent/verify'))).toHaveLength(1);
    await tap('OK');
    expect(screen.getByLabelText('OTP').props.value).toBe('');
  });

  // One step back lands on the front scan, as waiting would. Two steps lead to the plan, and there
  // the timer of the success screen must no longer pull the agent forward.
  it.each([
    [1, 'SbScanPaymentQR'],
    [2, 'SbPlanDetails'],
  ])('%d steps back from its success end on %s', async (steps, route) => {
    await openAt('SbOtpSuccess');
    for (let taken = 0; taken < steps; taken++) await act(async () => void remote.pressBack());
    // Longer than the 2000 ms with which the road leaves this screen, so a timer still running
    // would have fired.
    await letTimePass(3000);
    expect(topRouteName()).toBe(route);
  });

  it('keeps the session when a new code cannot be sent', async () => {
    await openAt('SbVerifyNumber');
    expect(screen.queryByText('Resend SMS')).toBeNull();
    // Resending is hidden at first and offered once these 59 seconds have passed.
    await letTimePass(59000);
    remote.fail(step('consent/init'));
    await tap('Resend SMS', 'OK');
    // The walk enters the code already sent, which proves that the failed resend did not spoil the
    // session.
    await walkTo(road, 'SbOtpSuccess');
  });
});

describe('failures', () => {
  it.each([
    ['SbVerifyNumber', 'Error'],
    ['SbScanDeviceBarcode', 'Device Error'],
    ['SbScanSIMQR', 'SIM Card Error'],
    ['SbConfirmLED', 'Error'],
    ['SbDeviceActivationSuccess', 'Error'],
  ])('an expired session on %s leads back to the store scan', async (route, heading) => {
    await openAt(route);
    await happen('The device flow expires');
    // The step's usual action is what meets the expired session. The flow returns to the store
    // scan, since a new session has to start there, with the error on top.
    await road[route]?.();
    expect(openRouteNames().slice(-2)).toEqual(['SbScanStoreQR', 'ErrorModal']);
    expect(shownErrorModal()).toMatchObject({ heading, body: EXPIRED });
  });

  it.each([
    ['SbScanDeviceBarcode', 'validate/device'],
    ['SbScanSIMQR', 'validate/sim'],
    ['SbConfirmLED', 'login/init'],
    ['SbDeviceActivationSuccess', 'order/create'],
  ])('after a refusal the agent tries again on %s', async (route, operation) => {
    await openAt(route);
    remote.answer(step(operation), { success: false, message: 'Not today' });
    await road[route]?.();
    // Unlike an expired session, a refusal keeps the step's screen right beneath the error, so the
    // agent can repeat it.
    expect(openRouteNames().slice(-2)).toEqual([route, 'ErrorModal']);
    sees('Not today');
  });

  it('tells that the SIM providers are missing, and asks again on a tap', async () => {
    remote.fail(`${REGISTRATION}/sim/providers`);
    await openAt('ErrorModal');
    sees('SIM Card Error');
    remote.restore(`${REGISTRATION}/sim/providers`);
    // Closing the error is not enough to load the providers; the tap on the SIM type sends the
    // request again.
    await tap('OK', 'Choose SIM type');
    await walkTo(road, 'SbInsertSIM');
  });

  it('returns to the LED when the device stays silent, and can be left when it does so twice', async () => {
    await openAt('SbActivationLoader');
    sees(/may take upto 5 minutes\./);
    // Ends the wait without word from the device, with no need to run the five minutes down.
    await settle(remote.endPolls);
    await tap('GOT IT');
    expect(topRouteName()).toBe('SbConfirmLED');
    await walkTo(road, 'SbActivationLoader');
    await settle(remote.endPolls);
    await pressBackTwice();
    await tap('Yes, leave');
    expect(openRouteNames()).toEqual(['SbMapping']);
  });

  it('offers only another SIM without a signal, and lets a poor one pass', async () => {
    // Goes from the SIM scan through the LED step to the signal warning, so both SIMs take the
    // same path and differ only in signal.
    const activateWith = async (sim: string) => {
      await scanSim(sim);
      await walkTo(road, ROUTERS.RSSIWarningPopUp);
    };
    await openAt('SbScanSIMQR');
    await activateWith('SIM without signal');
    expect(screen.queryByText('Continue')).toBeNull();
    await tap('Go Back');
    // Go Back opens the SIM scan above the loader, which stays in the stack, and the next SIM
    // walks on from there.
    expect(openRouteNames().slice(-2)).toEqual(['SbActivationLoader', 'SbScanSIMQR']);

    await activateWith('SIM with poor signal');
    await tap('Continue');
    await walkTo(road, 'SbSetupFeesInit');
  });
});

describe('the setup fee', () => {
  const payments = () => remote.requests(step('payment/init'));
  // Lets the wait for the payment end without a result, which moves the flow from the code to the
  // countdown.
  const runOut = async () => {
    await openAt('SbSetupFeesInit');
    await settle(remote.endPolls);
    expect(topRouteName()).toBe('SbOrderInProgress');
  };

  it('counts down to the failure, and RETRY brings a new code that can be paid', async () => {
    await runOut();
    sees('00:29 min');
    await letTimePass(30000);
    sees(SB_ORDER_FAILED_MSG);
    // One request when the countdown opens and one when it reaches zero; the failure is shown only
    // after that last check.
    expect(remote.requests(STATUS)).toHaveLength(2);
    await tap('RETRY');
    expect(payments()).toHaveLength(2);
    await walkTo(road, 'SbSetupFeesPaymentSuccess');
  });

  it('shows a late payment once, and stops counting', async () => {
    await runOut();
    await happen('The merchant pays');
    const statuses = remote.hold(STATUS);
    await tap('CHECK STATUS', 'CHECK STATUS');
    await settle(() => statuses.answer());
    await letTimePass(60000);
    expect(openRouteNames().slice(-2)).toEqual(['SbOrderInProgress', 'SbSetupFeesPaymentSuccess']);
    // One request on opening and one for each tap. Two paid answers arrive together, yet one
    // success screen opens, and the minute that follows brings no further request.
    expect(remote.requests(STATUS)).toHaveLength(3);
    expect(remote.events('SB_ORDER_STATUS_CHECK')).toHaveLength(2);
  });

  it.each([0, 600])('does not ask without end when %d ms are left', async (etaTillFailure) => {
    remote.answer(STATUS, { success: true, data: { orderStatus: 'INIT', etaTillFailure } });
    await runOut();
    await letTimePass(10000);
    // With 0 ms left, the opening request is the only one. With 600 ms one more follows at the
    // end, though its answer again says 600; obeying it each time would give some 16 requests in
    // these 10 seconds.
    expect(remote.requests(STATUS)).toHaveLength(etaTillFailure ? 2 : 1);
  });

  it('takes no time in the background off an answer that comes after it', async () => {
    const open = (etaTillFailure: number) => ({
      success: true,
      data: { orderStatus: 'INIT', etaTillFailure },
    });
    remote.answer(STATUS, open(600_000));
    await runOut();
    const status = remote.hold(STATUS);
    await tap('CHECK STATUS');
    // Moves the clock five minutes without firing timers, as when the app sleeps, while the status
    // request is under way. The answer's 290000 ms are 4:50 and count from its arrival; taking the
    // five minutes off would leave less than nothing.
    jest.setSystemTime(Date.now() + 300_000);
    await settle(() => status.answer(open(290_000)));
    sees(/04:4\d/);
  });

  it.each([
    ['after the wait', 'SbSetupFeesInit', () => {}],
    ['during the wait', 'ErrorModal', () => remote.fail(POLL, 400, 'SESSION_EXPIRED')],
    [
      'while another payment is open',
      'ErrorModal',
      () => remote.fail(step('payment/init'), 400, 'ANOTHER_TRANSACTION_IN_PROGRESS'),
    ],
  ])(
    'asks for no second payment when the session ends %s, and can be left',
    async (_when, route, arrange) => {
      // The status check fails in all three cases, so the flow cannot learn whether money has
      // moved. It must therefore warn against a second payment, and leaving has to repeat that
      // warning.
      remote.fail(STATUS, 400, 'SESSION_EXPIRED');
      arrange();
      await openAt(route);
      await settle(remote.endPolls);
      sees(/may already have paid: do not take another payment/);
      await closeSheet();
      await pressBackTwice();
      sees(/may already have paid. If you leave/);
      await tap('Yes, leave');
      expect(openRouteNames()).toEqual(['SbMapping']);
    },
  );

  it('can be left when the merchant will not pay', async () => {
    await runOut();
    // Two rounds of waiting and retrying without a payment; the second RETRY must not close the
    // way out.
    await letTimePass(30000);
    await tap('RETRY');
    await settle(remote.endPolls);
    await letTimePass(30000);
    await tap('RETRY');
    await pressBackTwice();
    await tap('Yes, leave');
    expect(openRouteNames()).toEqual(['SbMapping']);
  });

  it('starts over after a failed order', async () => {
    remote.answer(STATUS, { success: true, data: { orderStatus: 'ORDER_FAILED' } });
    await runOut();
    // A failed order cannot be paid again, so here RETRY goes back to the store scan, where after
    // a mere timeout it brings a new code.
    await tap('RETRY');
    expect(topRouteName()).toBe('SbScanStoreQR');
  });

  it('starts one payment at a time, and only when asked to', async () => {
    await openAt('SbSetupFeesInit');
    await happen('The payment fails');
    await tap('Cancel deployment', "No, don't cancel");
    // Opening the cancel question and declining it must not start a payment: the count is still
    // that of the first code.
    expect(payments()).toHaveLength(1);

    const init = remote.hold(step('payment/init'));
    await tap('CHECK STATUS');
    // Pressed again while the first request is held. Two payments in total, the original and one
    // more, show that the second press was ignored.
    await settle(() => fireEvent.press(screen.getByLabelText('CHECK STATUS')));
    await settle(() => init.answer());
    expect(payments()).toHaveLength(2);

    await happen('The payment fails');
    await tap('Try Payment Again');
    await walkTo(road, 'SbSetupFeesPaymentSuccess');
  });

  it('goes to the countdown while another payment is open', async () => {
    remote.fail(step('payment/init'), 400, 'ANOTHER_TRANSACTION_IN_PROGRESS');
    await openAt('SbOrderInProgress');
    // No poll is started, since this attempt has no payment of its own to wait for.
    expect(remote.requests(POLL)).toEqual([]);
  });

  it('leaves a way out when no code can be had', async () => {
    remote.fail(step('payment/init'));
    await openAt('ErrorModal');
    await tap('RETRY');
    expect([topRouteName(), payments().length]).toEqual(['ErrorModal', 2]);
    await closeSheet();
    sees('CHECK STATUS');
    // The screen stays usable without a code: CHECK STATUS is there, and back offers to cancel.
    expect(qrCode()).toBeNull();
    await pressBack();
    await tap('Yes, cancel');
    expect(topRouteName()).toBe('SbScanStoreQR');
  });

  it('leaves a way out when no second code can be had', async () => {
    await openAt('SbSetupFeesInit');
    await happen('The payment fails');
    remote.fail(step('payment/init'));
    await tap('Try Payment Again');
    await closeSheet();
    await pressBack();
    await tap('Yes, cancel');
    expect(topRouteName()).toBe('SbScanStoreQR');
  });

  it('asks for the order again when the repeat of a lost one is refused, and tells why', async () => {
    await openAt('SbDeviceActivationSuccess');
    const ORDER = step('order/create');
    // The first order request gets an empty 502, so the app cannot tell whether the order was
    // made.
    remote.failEmpty(`POST ${ORDER}`, 502);
    await tap('CONTINUE');
    await closeSheet();
    remote.answer(`POST ${ORDER}`, { success: false, message: 'Try again in a minute' });
    remote.answer(`POST ${step('payment/init')}`, { success: false, message: 'No such order' });
    // The repeat may be refused because the order exists already, so the flow goes on to the
    // payment. When that is refused too, RETRY asks for the order again and shows the order's own
    // reason.
    await tap('CONTINUE', 'RETRY');
    sees('Try again in a minute');
    remote.restore(`POST ${ORDER}`);
    await tap('RETRY', 'RETRY');
    sees('No such order');
    remote.restore(`POST ${step('payment/init')}`);
    await tap('RETRY');
    expect(qrCode()).not.toBeNull();
    // The lost request, two refused ones and one accepted after the restore. Once the order is
    // accepted, the last RETRY asks for the payment alone.
    expect(remote.requests(ORDER)).toHaveLength(4);
  });

  it('asks for no payment once the agent has left the order that is sent again', async () => {
    await openAt('SbDeviceActivationSuccess');
    const ORDER = step('order/create');
    const PAYMENT = step('payment/init');
    remote.failEmpty(`POST ${ORDER}`, 502);
    await tap('CONTINUE');
    await closeSheet();
    remote.answer(`POST ${ORDER}`, { success: false, message: 'Try again in a minute' });
    remote.answer(`POST ${PAYMENT}`, { success: false, message: 'No such order' });
    await tap('CONTINUE');
    const order = remote.hold(ORDER);
    await tap('RETRY');
    await pressBackTwice();
    await tap('Yes, leave');
    await settle(() => order.answer());
    // The one payment request came from CONTINUE. The order answered after the agent left must not
    // add a second.
    expect(remote.requests(PAYMENT)).toHaveLength(1);
  });

  it('may be paid again once its code shows again, though the text is the same', async () => {
    // Both attempts get the same code text, so a change of text cannot be what marks a new payment
    // as open. The held poll then keeps the second one undecided, and leaving must warn again.
    remote.answer(`POST ${step('payment/init')}`, { success: true, data: { upiIntent: 'upi://pay?pa=one' } });
    remote.fail(POLL, 400, 'PAYMENT_FAILED');
    await openAt('ErrorModal');
    remote.hold(POLL);
    await tap('Try Payment Again');
    await pressBackTwice();
    sees(/may already have paid. If you leave/);
  });

  it('takes the question whether to leave back once it is paid, which stays so when autopay fails', async () => {
    await openAt('SbSetupFeesInit');
    await pressBackTwice();
    sees('Yes, leave');
    await happen('The merchant pays');
    // The payment arrives while the question is open. Its warning no longer holds, so it has to
    // vanish without a tap, and back on the paid screen does not raise it again.
    expect(screen.queryByText('Yes, leave')).toBeNull();
    await pressBackTwice();
    expect([topRouteName(), screen.queryByText('Yes, leave')]).toEqual(['SbSetupFeesPaymentSuccess', null]);
    await tap('SETUP UPI MANDATE');
    await happen('The payment fails');
    await pressBackTwice();
    // A failed mandate does not undo the setup fee, so leaving still warns that the merchant may
    // have paid.
    sees(/may already have paid. If you leave/);
  });

  it('tells an agent who has left that it is paid', async () => {
    await openAt('SbSetupFeesInit');
    await pressBackTwice();
    await tap('Yes, leave');
    await happen('The merchant pays');
    expect(openRouteNames()).toEqual(['SbMapping']);
    // The wait for the payment outlives the screens: the agent stays where they went, and a toast
    // brings the news.
    expect(remote.toasts()).toContain('Payment is successful. Tonquil is ready for use');
  });

  it("does not show a closed screen's payment as paid", async () => {
    await openAt('SbSetupFeesInit');
    expect(qrCode()).not.toBeNull();
    // Leaves by navigation and not through the question, so the payment screen is gone when the
    // result comes. The success screen must not open over the landing page.
    await settle(() => NavigationHelper.navigate('SbMapping'));
    await happen('The merchant pays');
    expect(openRouteNames()).toEqual(['SbMapping']);
  });
});
