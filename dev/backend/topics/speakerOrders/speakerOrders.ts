import { readText } from '../../../../src/utils/read';
import { ok } from '../../answers';
import type { ServerAnswer } from '../../types';
import { speakerOrderTask } from '../../world/flowTasks';
import { newTask } from '../../world/tasks';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import type { Checkout } from '../checkout/checkouts';
import { placeDevice } from '../devices/subscriptions';
import type { Workflow } from '../devices/workflows';
import { refuse, startWorkflow } from '../devices/workflows';

const SERVICE_TYPE = 'REGISTRATION_PRE_FULFILLMENT';

/** How long a confirmed fulfilment takes by itself. */
const ACTIVATION_MS = 30_000;

/** A speaker that is paid for and has to be brought. Each start is a new workflow, and only the newest counts. */
export interface SpeakerOrder {
  storeId: string;
  planId: string;
  language: string;
  workflow?: Workflow;
  /** Absent until the newest workflow has been confirmed. */
  status?: 'IN_PROGRESS' | 'COMPLETED' | 'FAILED';
  completesAt?: number;
}

/** By the flow id that the order's task names. */
export const speakerOrdersOf = state((world) => {
  const orders = new Map<string | undefined, SpeakerOrder>();
  for (const { facts, storeId } of world.tasks) {
    if (facts?.FLOW_ID && facts.SKU)
      orders.set(facts.FLOW_ID, { storeId, planId: 'PLAN_MONTHLY', language: 'en' });
  }
  return orders;
});

/** A paid order becomes a task of the agent in that store. */
export function placeSpeakerOrder(
  world: World,
  { id, storeId, context }: Workflow,
  { orderReferenceId, selected }: Checkout,
): void {
  speakerOrdersOf(world).set(id, {
    storeId,
    planId: readText(selected, 'suggestion.vandrelReferenceId'),
    language: readText(context, 'language') || 'en',
  });
  const SKU = readText(context, 'product.deviceBaseVariantType');
  const task = speakerOrderTask({ ORDER_ID: orderReferenceId, FLOW_ID: id, SKU });
  world.tasks.push(newTask(storeId, 1, { ...task, taskInstanceId: `TI-${orderReferenceId}` }));
}

export function startOrder(world: World, order: SpeakerOrder): ServerAnswer {
  const { storeId, planId, language } = order;
  if (order.status === 'COMPLETED') {
    const action = {
      errorCode: 'ORDER_FULFILLED',
      message: 'This order has been fulfilled',
      actionType: 'TERMINAL',
    };
    return { status: 200, body: { success: false, data: { actions: [action] } } };
  }
  const { merchantId } = world.store(storeId);
  order.workflow = startWorkflow(world, SERVICE_TYPE, { merchantId, storeId, planId, language });
  order.status = undefined;
  return ok({
    workflowId: order.workflow.id,
    workflowStepTypes: ['NEW_DEVICE', 'NEW_SIM'],
    operationTypes: ['LOGIN_INIT'],
    workflowConfiguration: { serviceType: SERVICE_TYPE, serviceMode: 'ASSISTED' },
  });
}

export function confirmOrder(order: SpeakerOrder, workflow: Workflow): ServerAnswer {
  if (workflow !== order.workflow) refuse('BAD_REQUEST', 'Not the newest workflow of this order');
  order.status ??= 'IN_PROGRESS';
  order.completesAt = Date.now() + ACTIVATION_MS;
  return ok();
}

/** False for an order that was not waiting for its outcome. */
export function finishOrder(world: World, order: SpeakerOrder, status: 'COMPLETED' | 'FAILED'): boolean {
  if (order.status !== 'IN_PROGRESS' || !order.workflow) return false;
  order.status = status;
  if (status === 'COMPLETED') placeDevice(world, order.workflow);
  return true;
}

export function orderStatus(world: World, order: SpeakerOrder): ServerAnswer {
  const timeLeft = (order.completesAt ?? 0) - Date.now();
  // The app counts in whole seconds, and asks when less than one is left.
  if (timeLeft < 1000) finishOrder(world, order, 'COMPLETED');
  const { status = 'FAILED' } = order;
  return ok({ status, etaTillFailure: status === 'IN_PROGRESS' ? timeLeft : 0 });
}
