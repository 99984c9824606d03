/*
 * Deploys a new speaker in a store: the app picks a variant, language and plan, then goes through
 * consent, device, SIM and login before it orders and pays. The plan chosen at the start stays in
 * the workflow's context and sets the amount of the order later. Payment runs beside the requests:
 * one request starts it, one waits for it, and one reads its state. The placing of the device
 * hangs on the payment as a callback.
 */
import { field, ok, textField } from '../../answers';
import type { ServerRequest, Service } from '../../types';
import {
  awaitPayment,
  createDeviceOrder,
  deviceOrderOf,
  paymentStatus,
  startPayment,
} from '../devices/deviceOrders';
import { placeDevice, RENTAL_PLANS, SPEAKER_LANGUAGES, SPEAKER_VARIANTS } from '../devices/subscriptions';
import { consentAnswers, simAnswers, takeNewDevice } from '../devices/workflowSteps';
import { pass, refuse, startWorkflow, workflowOf } from '../devices/workflows';

const PATH = 'apis/meridel/v2/device/sb/flow/registration';

/**
 * Translates the payment's state into the words the app expects; a paid order, for example, is
 * shown as ORDER_COMPLETED.
 */
const ORDER_STATUS = {
  NONE: 'INIT',
  OPEN: 'PAYMENT_IN_PROGRESS',
  PAID: 'ORDER_COMPLETED',
  FAILED: 'PAYMENT_FAILED',
};

/**
 * Returns a plan or refuses, so callers can read its fees without checking for undefined.
 */
const planOf = (planId: unknown) =>
  RENTAL_PLANS.find(({ id }) => id === planId) ?? refuse('UNKNOWN_PLAN', 'There is no such plan');

/** The deployment of a speaker. Once its fee is paid, the device stands in the store. */
export const registrationAnswers: Service = (world) => {
  const orderOf = (request: ServerRequest) => deviceOrderOf(world, workflowOf(world, request));
  return {
    [`GET ${PATH}/catalog`]: () => ok({ catalog: SPEAKER_VARIANTS }),
    [`GET ${PATH}/languages`]: () => ok({ languages: SPEAKER_LANGUAGES }),
    // All plans are returned whatever the variant; it only shapes the suggestion id, as in
    // SUGGESTION_TQ_1_0.
    [`GET ${PATH}/plans`]: ({ query }) =>
      ok({ plans: RENTAL_PLANS, planSuggestionId: `SUGGESTION_${query.deviceVariantType}` }),
    [`POST ${PATH}/init`]: (request) => {
      // Store, plan and terminal are looked at before `startWorkflow`, so a refused request leaves
      // no workflow behind.
      world.store(field(request, 'storeId'));
      planOf(field(request, 'planId'));
      if (!field(request, 'terminalId')) refuse('BAD_REQUEST', 'The terminal is missing');
      return ok({ registrationId: startWorkflow(world, 'registration', request.body).id });
    },
    ...consentAnswers(world, PATH),
    [`POST ${PATH}/:flowId/validate/device`]: (request) => {
      const workflow = workflowOf(world, request, 'consent/verify');
      const device = takeNewDevice(
        world,
        workflow,
        textField(request, 'deviceSerialNumber'),
        textField(request, 'qrCodeId'),
      );
      return pass(workflow, 'validate/device', { deviceId: device.serialNumber });
    },
    ...simAnswers(world, PATH, 'validate/device'),
    [`POST ${PATH}/:flowId/order/create`]: (request) => {
      const workflow = workflowOf(world, request, 'login/init');
      // The amount comes from the plan's set-up fee, not from the request, so the app cannot name
      // its own price.
      createDeviceOrder(world, workflow, planOf(workflow.context.planId).setupFee.finalAmount);
      return ok();
    },
    [`POST ${PATH}/:flowId/payment/init`]: (request) => {
      const workflow = workflowOf(world, request);
      // The placement is handed over as a callback that keeps this workflow; the handler itself
      // only returns the payment intent.
      return ok({ upiIntent: startPayment(world, orderOf(request), () => placeDevice(world, workflow)) });
    },
    [`POST ${PATH}/:flowId/order/:orderId/fulfillment/poll/init`]: async (request) => {
      // Holds the reply until the wait is over, and then says nothing about the result. The app
      // learns that from the status below.
      await awaitPayment(orderOf(request));
      return ok();
    },
    // The order is found through the flow id; the `orderId` in the path is not read.
    [`GET ${PATH}/:flowId/order/:orderId/status`]: (request) => {
      const { status, etaTillFailure } = paymentStatus(orderOf(request));
      return ok({ orderStatus: ORDER_STATUS[status], etaTillFailure });
    },
  };
};
