/*
 * Drives the speaker order on rendered screens against the simulated backend, from the store scan
 * to the success screen. The road table holds one step for each screen, and openAt walks it as far
 * as a test needs; from there a test holds, fails or replaces single answers through remote and
 * checks the route, the texts or the requests sent. The groups follow the order of the flow: the
 * empty store, the plan, then the fee and its status.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { checkoutsOf } from '../../../../dev/backend/topics/checkout/checkouts';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { pressBackTwice, scanWith, walkTo } from '../../../../test/deviceFlow';
import { expectSetupFee } from '../../../../test/deviceRoad';
import { lastMoves, trackMoves } from '../../../../test/events';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { withTaskScreens } from '../../../../test/tasks';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { redirectNotification } from '../../../routing/redirectNotification';
import { readRecord } from '../../../utils/read';
import { SbDataStore } from '../core/SbDataStore';
import { catalogueDataTransform } from './plan/catalogueTransforms';

const CATALOGUE = 'apis/meridel/v1/catalogue/options';
const CREATE = 'apis/meridel/v1/service/REGISTRATION/init';
const LANGUAGE = 'apis/meridel/v1/service/REGISTRATION/step/context';
const PRODUCT = 'apis/cadra/v2/checkout/product';
const PRICING = `${PRODUCT}/pricing/suggestions`;
const SELECT = `${PRICING}/select`;
const OPTIONS = `${PRODUCT}/payment/options`;
const ORDER = `${PRODUCT}/order/init`;
const STATUS = `${PRODUCT}/fulfilment/status/:id`;
const BYPASS = 'Merchant does not have a smartphone?';
const PLAN = 'SbOCPlanDetails';
const FEE = 'SbOCSetupFeesInit';

const sees = (text: string | RegExp) => expect(screen.getByText(text)).toBeTruthy();
const happen = (label: string) => settle(() => remote.happen(label));
const closeSheet = () => settle(() => fireEvent.press(screen.getByLabelText('Close')));
const choosePlan = () => tap('Choose Rental Plan', '1 MONTH', 'SAVE PLAN');
const chooseVariant = async (name: string) => {
  await tap('Select Variant');
  fireEvent.press(screen.getByRole('radio', { name: new RegExp(name) }));
  await tap('SELECT DEVICE TYPE');
};

/** What takes the agent off each screen of the main road. */
const road: Record<string, () => Promise<void>> = {
  SbScanStoreQR: async () => {
    await scanWith('SCAN', 'Store without a device');
    await settle();
  },
  SbOCEmptyOrder: async () => {
    // The link opens only when its countdown is over; an earlier tap leaves this screen in place.
    await letTimePass(6000);
    await tap(BYPASS);
  },
  SbOCByPassLanding: () => tap('OKAY, UNDERSTAND'),
  SbOCPlanDetails: async () => {
    await chooseVariant('TONQUIL 1.0');
    await choosePlan();
    await tap('PROCEED');
  },
  SbOCSetupFeesInit: async () => {
    await happen('The merchant pays');
    // The payment alone moves nothing on the screen. Time must pass so that a status poll can find
    // it.
    await letTimePass(5000);
  },
};

/**
 * Settings go out before the first render, because the empty-order screen offers its link only
 * with them. START lies beneath the scan, so a test can see where leaving the flow ends.
 */
async function openAt(route: string): Promise<void> {
  await deliverSettings('Speaker by order');
  await renderScreen({ route: 'SbScanStoreQR', beneath: [START] });
  await walkTo(road, route);
}

withTaskScreens();

it('orders the chosen speaker, which becomes a task, and leaves no screen of the order', async () => {
  await openAt('SbOCSuccess');
  const { workflowId, fulfilmentReferenceId, orderReferenceId } = checkoutsOf(remote.world())[0] ?? {};
  const entity = {
    entityId: MERCHANTS.chai,
    merchantId: MERCHANTS.chai,
    storeId: STORES.chai,
    type: 'MERCHANT',
  };
  const ids = {
    entity,
    serviceRequestId: workflowId,
    fulfilmentReferenceId,
    orderReferenceId,
    buEntityId: 'MERIDEL',
  };
  // The road never picks a language. This variant has just one, which the provider submits by
  // itself as soon as the list arrives.
  expect(remote.lastRequest(LANGUAGE)?.body).toEqual({
    flowId: workflowId,
    context: { type: 'LANGUAGE', languageType: 'en', langVersion: '1' },
  });
  // Comparing the keys as a list also fixes their order and rules out additions: the suggestion
  // must go back as the pricing call gave it.
  expect(Object.keys(readRecord(remote.lastRequest(SELECT)?.body, 'selectedSuggestion.suggestion'))).toEqual([
    'vandrelReferenceId',
    'setupFee',
    'subscriptionFee',
  ]);
  expect(remote.lastRequest(OPTIONS)?.body).toEqual({ ...ids, paymentOptions: ['DYNAMIC_QR', 'MANDATE'] });
  expect(remote.lastRequest(ORDER)?.body).toMatchObject({
    ...ids,
    suggestionReferenceId: 'PLAN_MONTHLY',
    context: { serviceContext: { deviceBaseVariantType: 'TQ_1_0' } },
  });
  expect(remote.world().tasks.at(-1)).toMatchObject({ storeId: STORES.chai, facts: { SKU: 'TQ_1_0' } });

  await pressBack();
  await tap('CONTINUE');
  expect(openRouteNames()).toEqual([START, 'SbMapping']);
  // The merchant paid before the first poll, so one request is enough; a second would mean that
  // polling went on after the outcome.
  expect(remote.requests(STATUS)).toHaveLength(1);
});

it.each([PLAN, FEE, 'SbWorkFlowDeviceLoginInit'])('a link to %s leads to the first page', async (key) => {
  await renderScreen({ route: 'HelpOptions' });
  await settle(() => redirectNotification({ nav: { key } }));
  expect(openRouteNames()).toEqual(['HelpOptions', 'SbMapping']);
});

it('can be left when the merchant will not pay', async () => {
  await openAt(FEE);
  await letTimePass(20000);
  // The answer is held until the flow has been left and the shared store names another merchant.
  // An event that read the store at that moment would carry the next flow's id.
  const status = remote.hold(STATUS);
  await tap('CHECK STATUS');
  await pressBackTwice();
  await tap('Yes, leave');
  expect(openRouteNames()).toEqual([START]);

  SbDataStore.getInstance().setMerchantId('OF_THE_NEXT_FLOW');
  await settle(status.answer);
  expect(JSON.stringify(remote.events())).not.toContain('OF_THE_NEXT_FLOW');
});

describe('a store without an order', () => {
  it('holds the link back until the countdown has ended, and goes back to the scan', async () => {
    await openAt('SbOCEmptyOrder');
    sees(/^\(\ds\)$/);
    // This tap comes during the countdown. Had it opened the landing page, the back press would
    // end on the empty-order screen and not on the scan.
    await tap(BYPASS);
    await pressBack();
    expect(topRouteName()).toBe('SbScanStoreQR');
  });

  it('never offers the link with the built-in settings', async () => {
    await renderScreen({ route: 'SbOCEmptyOrder' });
    // No settings were delivered here, so the same wait and tap as on the main road lead nowhere.
    await road.SbOCEmptyOrder?.();
    expect(topRouteName()).toBe('SbOCEmptyOrder');
  });
});

describe('the plan', () => {
  it('marks the chosen variant and plan in the secondary colour', async () => {
    const SECONDARY_TINT = '#E5F1FB';
    // The tint may sit on any view inside the checked row, so the whole row is searched and one
    // match is enough.
    const expectMarked = (text: string) => {
      const row = screen.getByRole('radio', { name: new RegExp(text), checked: true });
      expect(
        row.findAll(
          ({ props }: typeof row) => StyleSheet.flatten(props.style)?.backgroundColor === SECONDARY_TINT,
        ),
      ).not.toEqual([]);
    };
    await openAt(PLAN);
    await chooseVariant('TONQUIL 1.0');
    await tap('Select Variant');
    expectMarked('TONQUIL 1.0');
    await tap('SELECT DEVICE TYPE', 'Choose Rental Plan', '1 MONTH');
    expectMarked('1 MONTH');
  });

  // The three rows follow the order of the sources: a listed type takes its title from the table
  // even against a displayName, an unlisted one takes its displayName, and without that the type
  // itself is shown.
  it.each([
    [{ deviceBaseVariantType: 'TQ_2_0', displayName: 'Other' }, 'TONQUIL 2.0'],
    [{ deviceBaseVariantType: 'TQ_3_0', displayName: 'Tonquil Max' }, 'Tonquil Max'],
    [{ deviceBaseVariantType: 'TQ_3_0' }, 'TQ_3_0'],
  ])('names the variant %j "%s"', (productMetaData, title) => {
    expect(catalogueDataTransform({ productMetaData }).value).toBe(title);
  });

  it("drops a variant's offer with the variant, and its late answers too", async () => {
    await openAt(PLAN);
    await chooseVariant('TONQUIL 1.0');
    await choosePlan();
    expectSetupFee('₹499', '₹299');
    sees('One time Setup Fee Rs. 499 Service Fee Rs. 99 for 1 MONTH');
    // From here the workflow of TONQUIL 2.0 stays unanswered until TONQUIL 1.0 has been chosen
    // again.
    const late = remote.hold(CREATE);
    await chooseVariant('TONQUIL 2.0');
    expect(screen.queryByText(/Choose Rental Plan|Select Language/)).toBeNull();
    await chooseVariant('TONQUIL 1.0');
    await settle(() => late.answer());
    // The first and the third choice ask for prices, the second doesn't: its workflow answer comes
    // when it is no longer the newest choice, so serviceInit returns false.
    expect(remote.requests(PRICING)).toHaveLength(2);
    expect(remote.lastRequest(PRICING)?.body).toMatchObject({ productId: 'DEVICE_TQ_1_0' });
  });

  it("offers no plan, and keeps no earlier order's id, when the pricing names none", async () => {
    await openAt(PLAN);
    await chooseVariant('TONQUIL 1.0');
    // The answer has a suggestion but no fulfilmentReferenceId, which the provider treats as no
    // plan. The id stored for TONQUIL 1.0 is gone by then, since a new choice clears it before any
    // request.
    remote.answer(PRICING, { bundledSuggestions: { only: { vandrelReferenceId: 'P' } } });
    await chooseVariant('TONQUIL 2.0');
    sees('No Plans available');
    expect(SbDataStore.getInstance().getStatusFulfilmentId()).toBe('');
  });

  it.each([
    ['a refusal', { actions: [{ errorCode: 'ODD', message: 'Not in this town' }] }, 'Not in this town'],
    ['no workflow', {}, /^Something went wrong/],
  ])('asks for nothing more when a variant gets %s', async (_case, data, message) => {
    await openAt(PLAN);
    remote.answer(CREATE, { success: true, data });
    await chooseVariant('TONQUIL 1.0');
    sees(message);
    // The one catalogue request is that for the variants. Languages and prices wait for a
    // workflow, so neither is asked for.
    expect([remote.requests(PRICING).length, remote.requests(CATALOGUE).length]).toEqual([0, 1]);
  });

  it('shows no language that the service has not taken', async () => {
    await openAt(PLAN);
    await chooseVariant('TONQUIL 2.0');
    await tap('Select Language', 'CONFIRM');
    // CONFIRM without a choice sends nothing. It also shows that this variant has several
    // languages, as a single one would have been submitted already.
    expect(remote.requests(LANGUAGE)).toEqual([]);
    remote.fail(LANGUAGE, 500);
    await tap('Select Language', 'Hindi', 'CONFIRM');
    await closeSheet();
    expect(screen.queryByText('हिन्दी')).toBeNull();
  });

  it('stays busy until the payment options have come, and stays when they name no plan', async () => {
    await openAt(PLAN);
    const options = remote.hold(OPTIONS);
    await road[PLAN]?.();
    await settle(() => fireEvent.press(screen.getByLabelText('PROCEED')));
    expect(remote.requests(SELECT)).toHaveLength(1);
    // Without the selected plan in the backend's checkout, the held answer names no
    // selectedSuggestion, and the provider shows an error in place of the next step.
    delete checkoutsOf(remote.world())[0]?.selected;
    await settle(() => options.answer());
    expect(openRouteNames().slice(-2)).toEqual([PLAN, 'ErrorModal']);
  });
});

describe('the fee', () => {
  it('asks four times, then on request, and returns to the plan after a failed payment', async () => {
    await openAt(FEE);
    await letTimePass(60000);
    expect(remote.requests(STATUS)).toHaveLength(4);
    await happen('The payment fails');
    await tap('CHECK STATUS');
    expect(topRouteName()).toBe(PLAN);
    // The plan screen has kept its variant and plan, so PROCEED works without choosing again.
    await tap('PROCEED');
    await walkTo(road, 'SbOCSuccess');
  });

  it('shows one sheet for polls that fail, which holds up no payment', async () => {
    await openAt(FEE);
    remote.fail(STATUS, 500);
    await letTimePass(10000);
    remote.restore(STATUS);
    await road[FEE]?.();
    await closeSheet();
    // One press of Close uncovers the success screen, so the failed polls have not stacked a sheet
    // each.
    expect(topRouteName()).toBe('SbOCSuccess');
  });

  it('tries again without a code, and returns to the plan when the agent declines', async () => {
    await openAt(PLAN);
    remote.answer(ORDER, { data: { errorMsg: 'No code today' } });
    await road[PLAN]?.();
    await tap('RETRY');
    sees('No code today');
    await closeSheet();
    expect([topRouteName(), remote.requests(ORDER).length]).toEqual([PLAN, 2]);
  });

  it('returns to the plan when the order is refused', async () => {
    await trackMoves();
    remote.fail(ORDER, 500);
    await openAt('ErrorModal');
    // The order of the two moves matters: the fee screen is left first, so that the error lies
    // over the plan and closing it leads there.
    expect(lastMoves(2)).toEqual(['goNavBack', 'navigate ErrorModal']);
    expect(openRouteNames().slice(-2)).toEqual([PLAN, 'ErrorModal']);
  });

  it.each([
    ['IN_PROGRESS', undefined, 'SbOCSuccess'],
    ['CONFIRMED', 'CHECK AGAIN', 'SbOCStatusCheck'],
    ['FAILED', 'TRY AGAIN', PLAN],
    [undefined, undefined, 'ErrorModal'],
  ])('the status screen leads from %s by %s to %s', async (fulfilmentStatus, button, next) => {
    await trackMoves();
    await openAt(PLAN);
    // Opening the status screen directly skips the steps before it. Choosing a variant is what
    // puts a fulfilment id into the store.
    await chooseVariant('TONQUIL 1.0');
    remote.answer(STATUS, { fulfilmentStatus });
    await settle(() => NavigationHelper.navigate('SbOCStatusCheck'));
    // Rows without a button must move on by themselves from the status alone.
    if (button) await tap(button);
    expect(topRouteName()).toBe(next);
    if (next !== 'SbOCStatusCheck') expect(lastMoves(1)).toEqual([`navigate ${next}`]);
  });
});
