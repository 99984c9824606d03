/*
 * Takes a paid service through to its new device: init opens a second workflow, the step checks
 * take the device and the SIM, then come login and confirmation. The new workflow points to its
 * parent through `parentId` in its context, which confirmation and status rely on. Init and
 * confirm look for a speaker order under the path's id first and hand over to the order's own
 * functions if there is one.
 */
import { readText } from '../../../../src/utils/read';
import { field, ok } from '../../answers';
import type { ServerAnswer, Service } from '../../types';
import type { World } from '../../world/World';
import { checkoutBy } from '../checkout/checkouts';
import { logDeviceIn, takeNewDevice, takeNewSim } from '../devices/workflowSteps';
import type { Workflow } from '../devices/workflows';
import { pass, refuse, startWorkflow, workflowOf, workflowsOf } from '../devices/workflows';
import { confirmOrder, speakerOrdersOf, startOrder } from '../speakerOrders/speakerOrders';
import { attributesOf, oldSpeakerOf, swapSpeakers } from '../speakerReplacement/speakerReplacementTopic';

const MERIDEL = 'apis/meridel/v1';
const SERVICE = `${MERIDEL}/service/:serviceType`;

const STEPS = ['DEVICE_DETAILS', 'NEW_DEVICE', 'SELECT_SIM'];

/** The workflow that brings the new device of a paid service. Its context names the parent and the old device. */
function startFulfilment(world: World, parent: Workflow): Workflow {
  if (checkoutBy(world, 'workflowId', parent.id).paymentStatus !== 'SUCCESS')
    refuse('STEP_OUT_OF_ORDER', 'The fee comes first');
  const { merchantId, storeId, deviceId } = parent;
  // startWorkflow copies the three ids into fields of their own and keeps the whole object as
  // context, which is where `parentId` stays readable.
  return startWorkflow(world, `${parent.type}_PRE_FULFILLMENT`, {
    merchantId,
    storeId,
    deviceId,
    parentId: parent.id,
  });
}

function checkStep(world: World, workflow: Workflow, context: unknown): ServerAnswer {
  const text = (name: string) => readText(context, name);
  // Any type other than NEW_DEVICE is handled as the SIM step. Login demands both steps, so each
  // must be noted under exactly the name used here.
  if (text('type') === 'NEW_DEVICE') {
    const { serialNumber } = takeNewDevice(world, workflow, text('deviceSerialNumber'), text('qrCodeId'));
    return pass(workflow, 'validate/device', {
      actions: [],
      workflowStepResponseContext: { deviceId: serialNumber },
    });
  }
  // The old SIM moves along with its number; any other choice takes a new one by its bar code.
  if (text('simType') === 'OLD_SIM') workflow.simNumber = oldSpeakerOf(world, workflow).simNumber ?? '';
  else takeNewSim(world, workflow, text('barCode'));
  return pass(workflow, 'validate/sim', { actions: [] });
}

/** From a paid service to its new device standing in the store. */
export const preFulfilmentAnswers: Service = (world) => ({
  [`POST ${MERIDEL}/device/pre_fulfillment/zub/:flowId/init`]: (request) => {
    const order = speakerOrdersOf(world).get(request.params.flowId);
    if (order) return startOrder(world, order);
    return ok({
      workflowId: startFulfilment(world, workflowOf(world, request)).id,
      workflowStepTypes: STEPS,
      operationTypes: ['LOGIN_INIT'],
    });
  },
  [`POST ${SERVICE}/metadata`]: (request) =>
    ok({ requestMetaData: { oldServiceItemMetaData: [attributesOf(world, workflowOf(world, request))] } }),
  [`POST ${SERVICE}/step/context`]: (request) =>
    checkStep(world, workflowOf(world, request), field(request, 'context')),
  // The checks run inside the async function, so a refusal arrives as a rejected promise.
  [`POST ${SERVICE}/:flowId/login/init`]: async (request) => {
    await logDeviceIn(world, workflowOf(world, request, 'validate/device', 'validate/sim'));
    return ok();
  },
  [`POST ${MERIDEL}/device/pre_fulfillment/zub/:parentId/confirm`]: (request) => {
    // This path has no flow id, so the workflow comes from the body's `flowId`, while the path
    // names its parent.
    const workflow = workflowOf(world, request, 'login/init');
    const order = speakerOrdersOf(world).get(request.params.parentId);
    if (order) return confirmOrder(order, workflow);
    if (workflow.context.parentId !== request.params.parentId)
      refuse('BAD_REQUEST', 'Not the parent of this workflow');
    // Once "confirm" is noted, a repeated call answers ok without swapping again.
    if (!workflow.done.has('confirm')) swapSpeakers(world, workflow);
    return ok();
  },
  [`GET ${SERVICE}/status/:parentId`]: ({ params }) => {
    // Init can open several workflows for one parent, and one confirmed among them is enough. An
    // unknown parent reads as in progress.
    const isDone = [...workflowsOf(world).values()].some(
      ({ context, done }) => context.parentId === params.parentId && done.has('confirm'),
    );
    return ok(isDone ? { status: 'COMPLETED' } : { status: 'IN_PROGRESS', etaTillFailure: 270_000 });
  },
});
