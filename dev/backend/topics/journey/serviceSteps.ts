/*
 * Decides which steps follow a new service, from the workflow's type and the texts in its context.
 * The answer itself only names steps. Work that has to wait for payment is left on the checkout as
 * its onPaid callback, so the workflow and checkout passed in are changed as well as read.
 */
import { readText } from '../../../../src/utils/read';
import { ok } from '../../answers';
import type { ServerAnswer } from '../../types';
import type { World } from '../../world/World';
import type { Checkout } from '../checkout/checkouts';
import { takeDeviceBack } from '../devices/pickupSteps';
import type { Workflow } from '../devices/workflows';
import { placeSpeakerOrder } from '../speakerOrders/speakerOrders';

const NO_STEPS = { actions: [], workflowStepTypes: [], operationTypes: [] };

const CLOSED_SHOP = {
  priority: 0,
  actionType: 'TERMINAL',
  errorCode: 'SHOP_IS_CLOSED',
  message: 'The speaker of a closed shop is picked up, not replaced',
};

/** What a new service answers: the steps that a journey is to show for it, or why there are none. */
export function serviceAnswer(world: World, workflow: Workflow, checkout: Checkout): ServerAnswer {
  const { id: workflowId, type, context } = workflow;
  const withSteps = (...workflowStepTypes: string[]) =>
    ok({ ...NO_STEPS, workflowId, workflowStepTypes, operationTypes: ['CHECKOUT_INIT'] });

  if (type === 'REPLACEMENT') {
    // Set before the reason is looked at, so a refused replacement also has its old device noted
    // on the workflow.
    workflow.deviceId = world.device(readText(context, 'replacementMetaData.oldDeviceId')).serialNumber;
    return readText(context, 'replacementMetaData.reasonType') === 'SHOP_CLOSED'
      ? { status: 200, body: { success: false, data: { actions: [CLOSED_SHOP] } } }
      : withSteps('CHECKOUT_PAGE');
  }
  if (type === 'REVERSE_PICKUP' && readText(context, 'product.deviceType') === 'edc') {
    // Nothing is taken back yet: the closure keeps the world and workflow for the time of payment.
    checkout.onPaid = () => takeDeviceBack(world, workflow);
    return withSteps('DAMAGE_ANALYSIS', 'CHECKOUT_PAGE', 'IMAGE_UPLOAD', 'ACCESSORY_PICKUP');
  }
  // No return here: a registration also gets the plain answer below, with its workflow id and
  // empty lists.
  if (type === 'REGISTRATION') checkout.onPaid = () => placeSpeakerOrder(world, workflow, checkout);
  return ok({ ...NO_STEPS, workflowId });
}
