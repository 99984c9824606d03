/*
 * Plays the server side of selling a card machine to a merchant, against the stores and merchants
 * of a simulated world. A sale starts at `init`, which opens a workflow with the request's body as
 * its context. The merchant's consent comes next, then `service/request` creates the order and
 * `payment/init` opens a payment on it. The app learns the outcome from the long poll or from
 * `status`. These steps share the workflow and its device order, and one that comes before its
 * order exists is refused.
 */
import { readText } from '../../../../src/utils/read';
import { field, ok, textField } from '../../answers';
import type { ServerRequest, Service } from '../../types';
import { MERCHANTS } from '../../world/sampleMerchants';
import { state } from '../../world/World';
import {
  awaitPayment,
  createDeviceOrder,
  deviceOrderOf,
  paymentStatus,
  startPayment,
} from '../devices/deviceOrders';
import { consentAnswers } from '../devices/workflowSteps';
import { refuse, startWorkflow, workflowOf } from '../devices/workflows';

const PATH = 'apis/meridel/v2/device/edc/flow/registration';
const VENDOR = 'COBREL';

/**
 * Amounts are in paise: 35000 is the ₹350 of the description. The order is made out for
 * `setupFee.finalAmount`, so POS_MONTHLY costs 149900, or ₹1499, at the sale.
 */
const PLANS = [
  {
    id: 'POS_MONTHLY',
    description: '₹350 every month',
    setupFee: { initialAmount: 199900, finalAmount: 149900 },
    subscriptionFee: { finalAmount: 35000, feeCycle: { displayValue: '1 Month' } },
  },
  {
    id: 'POS_LIFETIME',
    description: 'Paid once, no rent',
    setupFee: { initialAmount: 799900, finalAmount: 799900, displayText: 'One-time Fee' },
    subscriptionFee: { finalAmount: 0 },
  },
];

/**
 * This flow's words for the states that `paymentStatus` gives. NONE means that the order exists
 * but no payment was started; without an order the request is refused instead.
 */
const ORDER_STATUS = { NONE: 'INIT', OPEN: 'PAYMENT_IN_PROGRESS', PAID: 'ACCEPTED', FAILED: 'ABORTED' };

const planOf = (planId: unknown) =>
  PLANS.find(({ id }) => id === planId) ?? refuse('UNKNOWN_PLAN', 'There is no such plan');

/** The merchants whose PAN record has no date yet. */
const undatedPansOf = state(() => new Set([MERCHANTS.noor]));

/**
 * Stores at one PIN code can share a city or locality, so the names pass through a Set first. Case
 * is ignored and the filter may match anywhere in the name: "UNE" keeps "Pune".
 */
const matching = (names: string[], filter = '') =>
  [...new Set(names)].filter((name) => name.toLowerCase().includes(filter.toLowerCase()));

/** The vendor's directory knows the places of the stores that share a PIN code. */
const directoryAnswers: Service = (world) => {
  const addressesAt = (pinCode?: string) =>
    world.stores.map(({ address }) => address).filter((address) => address.pinCode === pinCode);
  return {
    'GET apis/tms/v1/address/:merchantId/:storeId': ({ params }) => {
      const { pinCode, state: name, city } = world.store(params.storeId).address;
      // The districts are made up from the store's city: "Pune" gives "Pune Urban" and "Pune
      // Rural".
      return ok({ pinCode, stateDataList: [{ state: name, districts: [`${city} Urban`, `${city} Rural`] }] });
    },
    'GET apis/tms/v1/address/findCity': ({ query }) =>
      ok({
        cities: matching(
          addressesAt(query.pinCode).map(({ city }) => city),
          query.cityFilter,
        ),
      }),
    'GET apis/tms/v1/address/findLocation': ({ query }) =>
      ok({
        locations: matching(
          addressesAt(query.pinCode).map(({ locality }) => locality),
          query.locationFilter,
        ),
      }),
  };
};

/** The sale of a card machine. It ends with a paid order; the vendor delivers later. */
export const saleAnswers: Service = (world) => {
  const orderOf = (request: ServerRequest) => deviceOrderOf(world, workflowOf(world, request));
  return {
    'GET apis/merchant-onboarding/v1/fetch/pan/:merchantId': ({ params }) => {
      const { merchantId, ownerName } = world.merchant(params.merchantId);
      return ok({
        merchantPanNumber: 'ABCDE1234F',
        merchantPanName: ownerName.toUpperCase(),
        dateOfBirth: undatedPansOf(world).has(merchantId) ? undefined : '1984-03-12',
      });
    },
    'POST apis/merchant-onboarding/v1/capture/pan/dob/:merchantId': (request) => {
      const { merchantId, ownerName } = world.merchant(request.params.merchantId);
      // The PAN fetch gives the name in capitals while the merchant's record may not, so case must
      // not count.
      if (textField(request, 'merchantPanName').toUpperCase() !== ownerName.toUpperCase())
        refuse('PAN_NAME_DIFFERS', 'The name is not the one on the PAN');
      // What is kept is that the date is now known, not the date that was sent. The next PAN fetch
      // answers with the sample date.
      undatedPansOf(world).delete(merchantId);
      return ok();
    },
    'GET apis/tms/v1/selection/onboarding/:merchantId/:storeId': () => ({
      status: 200,
      body: { tenant: VENDOR },
    }),
    'POST apis/tms/v2/onboarding/zub/merchant/:merchantId/:storeId/validate': () => ok({ tenant: VENDOR }),
    ...directoryAnswers(world),
    [`GET ${PATH}/plans`]: () => ok({ plans: PLANS, planSuggestionId: 'POS_SUGGESTION' }),
    [`POST ${PATH}/init`]: (request) => {
      // Called for its refusal alone. An unknown plan must stop here, before a workflow exists
      // that has it in its context.
      planOf(field(request, 'planId'));
      if (
        readText(request.body, 'address.pinCode') !== world.store(field(request, 'storeId')).address.pinCode
      )
        refuse('PIN_CODE_DIFFERS', 'The PIN code is not the store’s');
      return ok({ registrationId: startWorkflow(world, 'registration', request.body).id });
    },
    ...consentAnswers(world, PATH),
    [`POST ${PATH}/:flowId/service/request`]: (request) => {
      const workflow = workflowOf(world, request, 'consent/verify');
      // The price comes from the plan chosen at `init`, not from this request. Sending the request
      // again keeps the first order.
      createDeviceOrder(world, workflow, planOf(workflow.context.planId).setupFee.finalAmount);
      return ok();
    },
    [`POST ${PATH}/:flowId/payment/init`]: (request) => {
      const { done } = workflowOf(world, request);
      const order = orderOf(request);
      // `confirm` is marked when the payment succeeds, not when it starts. A failed payment may be
      // followed by a new one; an open or paid one makes `startPayment` refuse. The amount is in
      // paise, while the link carries rupees: 149900 here is `am=1499` there.
      return ok({ upiIntent: startPayment(world, order, () => done.add('confirm')), amount: order.amount });
    },
    [`POST ${PATH}/:flowId/fulfillment/poll/init`]: async (request) => {
      // Holds the request open until the newest payment has its outcome. If none was started there
      // is nothing to wait for, and the poll is refused at once as a failed payment.
      await awaitPayment(orderOf(request));
      return ok();
    },
    [`GET ${PATH}/:flowId/status`]: (request) => {
      // Reading the status has an effect: the first read of an open payment starts its 30 seconds.
      // A read with less than 1000 ms left, say 500, turns the payment to FAILED, which the app
      // sees as ABORTED.
      const { status, etaTillFailure } = paymentStatus(orderOf(request));
      return ok({ edcRegistrationStatus: ORDER_STATUS[status], etaTillFailure });
    },
  };
};
