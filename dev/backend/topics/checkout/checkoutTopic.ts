/*
 * Answers the checkout requests for paid device services, from creating the service to the outcome
 * of its payment. `init` opens a checkout and a workflow under one id; the app then fetches
 * prices, sends back its choice, asks for payment options and starts the order. Starting returns
 * at once, and the outcome arrives later on the shared checkout, where the status request and the
 * long poll read it. Requests find that checkout by its workflow id or its fulfilment id, and an
 * unknown id is answered with 404.
 */
import { deploymentSettings } from '../../../../src/constants/deploymentSettings';
import { readList, readRecord, readText } from '../../../../src/utils/read';
import { failure, field, textField } from '../../answers';
import type { Handler, ServerAnswer, ServerRequest, Topic } from '../../types';
import { startWorkflow } from '../devices/workflows';
import { serviceAnswer } from '../journey/serviceSteps';
import {
  type Checkout,
  checkoutBy,
  checkoutsOf,
  fulfilmentStatusOf,
  openCheckout,
  startPayment,
  startSettlement,
} from './checkouts';

/**
 * The version is a path parameter that no handler here reads, so both versions behave alike.
 */
const PRODUCT = 'apis/cadra/:version/checkout/product';

/** The checkout service writes its fields beside `success`, not under `data`. */
const answer = (fields: object): ServerAnswer => ({ status: 200, body: { success: true, ...fields } });

/**
 * The setup fee is the same for both plans. `rollingPeriod` counts months: the half-yearly plan
 * asks 49900 for 6, against 6 × 9900 = 59400 by the month.
 */
const plan = (
  vandrelReferenceId: string,
  planTitle: string,
  amountPerCycle: number,
  rollingPeriod: number,
) => ({
  vandrelReferenceId,
  setupFee: { initialFeeAmount: 49900, finalFeeAmount: 29900 },
  subscriptionFee: {
    planTitle,
    amountPerCycle,
    pricingCycle: { window: { rollingPeriod, timeSpec: 'MONTH' } },
  },
});

const PLANS = {
  monthly: plan('PLAN_MONTHLY', 'Monthly', 9900, 1),
  halfYearly: plan('PLAN_HALF_YEARLY', 'Half-yearly', 49900, 6),
};

const FEES = [
  { vandrelReferenceId: 'SERVICE_FEE', fees: [{ initialFeeAmount: 20000, finalFeeAmount: 15000 }] },
];

/** What each way of paying needs. */
const paymentData = (instrumentType: string, { orderReferenceId: orderId }: Checkout): object => {
  // The order id goes into the link as `tr`, so asking again for the same checkout gives the same
  // payee and reference.
  const payee = `pa=devices@${deploymentSettings.PAYMENT_HANDLE_SUFFIXES[0]}&tr=${orderId}`;
  switch (instrumentType) {
    case 'MANDATE':
      return { intentUrl: `upi://mandate?${payee}`, pennyAuthAmount: 100 };
    case 'B2B_PG_DIRECT':
      return { redirectUrl: `https://pay.zorvane.example/order?id=${orderId}` };
    case 'B2B_PG_SDK':
      return { payeeMerchantId: 'DEVICES', token: `token-${orderId}`, orderId };
    default:
      return { intentUrl: `upi://pay?${payee}` };
  }
};

/** The checkout service, in both of its versions, and the creation of the service that it prices. */
export const checkoutTopic: Topic = {
  answers: (world) => {
    const checkoutOf = (request: ServerRequest) =>
      checkoutBy(world, 'workflowId', field(request, 'serviceRequestId'));

    // Serves both `order/init` and `fulfilment/init`. Either way the handler does not wait for the
    // money: it leaves the checkout PENDING and answers.
    const startOrder: Handler = (request) => {
      const checkout = checkoutOf(request);
      // Payment after the service goes through the merchant's settlement, so the answer holds no
      // payment data. `startSettlement` refuses it until the pickup's items and photos are done,
      // or if the fee was already ordered. Without a chosen fee the request falls through to the
      // 400 below.
      if (checkout.selected && field(request, 'paymentType') === 'POST_PAYMENT') {
        startSettlement(world, checkout);
        return answer({ fulfilmentId: checkout.fulfilmentReferenceId });
      }
      if (field(request, 'fulfilmentReferenceId') !== checkout.fulfilmentReferenceId || !checkout.selected) {
        return failure(400, 'INVALID_ORDER', 'No plan was chosen for this order');
      }
      // A repeated start keeps a pending payment, a paid order is refused, and a failed one gets a
      // new attempt.
      startPayment(world, checkout);
      return answer({
        fulfilmentId: checkout.fulfilmentReferenceId,
        data: paymentData(textField(request, 'instrumentType'), checkout),
      });
    };

    return {
      'POST apis/meridel/v1/service/:serviceType/init': ({ params, body }) => {
        const checkout = openCheckout(world, params.serviceType ?? '', readText(body, 'buyer.storeId'));
        // Later entries win: the buyer's fields replace those of the client's context, and the
        // merchant id of the store's record replaces whatever the body said.
        const context = {
          ...readRecord(body, 'clientServiceContext'),
          ...readRecord(body, 'buyer'),
          merchantId: checkout.merchantId,
        };
        // The workflow takes the checkout's id, because `startSettlement` looks up the pickup's
        // workflow by it.
        const workflow = startWorkflow(world, checkout.serviceType, context, checkout.workflowId);
        return serviceAnswer(world, workflow, checkout);
      },
      [`POST ${PRODUCT}/pricing/suggestions`]: (request) => {
        const { serviceType, orderReferenceId, fulfilmentReferenceId, storeId } = checkoutBy(
          world,
          'workflowId',
          field(request, 'referenceId'),
        );
        return answer({
          orderReferenceId,
          fulfilmentReferenceId,
          ...(serviceType === 'REGISTRATION' ? { bundledSuggestions: PLANS } : { pricingSuggestions: FEES }),
          context: { serviceContext: { subscriptionId: `SUBSCRIPTION-${storeId}` } },
        });
      },
      [`POST ${PRODUCT}/pricing/suggestions/select`]: (request) => {
        // A plan and a fee arrive under different names but share one field. It must be set before
        // an order can start, and a second choice replaces the first.
        checkoutOf(request).selected = field(request, 'selectedSuggestion') ?? field(request, 'selectedFee');
        return answer({});
      },
      [`POST ${PRODUCT}/payment/options`]: (request) =>
        answer({
          selectedSuggestion: checkoutOf(request).selected,
          supportedPaymentOptions: readList(request.body, 'paymentOptions').map((instrumentType) => ({
            instrumentType,
            supportedPaymentTypes: ['PRE_PAYMENT'],
          })),
        }),
      [`POST ${PRODUCT}/order/init`]: startOrder,
      [`POST ${PRODUCT}/fulfilment/init`]: startOrder,
      [`POST ${PRODUCT}/fulfilment/status/:fulfilmentId`]: ({ params }) => {
        const checkout = checkoutBy(world, 'fulfilmentReferenceId', params.fulfilmentId);
        return answer({
          fulfilmentStatus: fulfilmentStatusOf(checkout),
          paymentStatus: checkout.paymentStatus,
          status: checkout.paymentStatus,
        });
      },
      'POST apis/cadra/:version/checkout/referenceId/:referenceId/poll/init': async ({ params }) => {
        // The reference may be either id. The first search must not refuse when it finds nothing,
        // or a workflow id would never reach the second lookup.
        const checkout =
          checkoutsOf(world).find(
            ({ fulfilmentReferenceId }) => fulfilmentReferenceId === params.referenceId,
          ) ?? checkoutBy(world, 'workflowId', params.referenceId);
        // The status has to be read after this wait, since the outcome is written to the checkout
        // just before the promise resolves. If no order was started there is nothing to wait for,
        // and the status is absent.
        await checkout.answered;
        return answer({ status: checkout.paymentStatus });
      },
    };
  },
};
