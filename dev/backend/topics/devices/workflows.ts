import type { UnknownRecord } from '../../../../src/utils/object';
import { readRecord, readText } from '../../../../src/utils/read';
import { failure, field, notFound, ok, Refusal, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import { state, type World } from '../../world/World';

/** One piece of work on a device, from its start to its confirmation: a deployment, a pickup, a replacement. */
export interface Workflow {
  id: string;
  /** The flow type of its paths: "registration", "sim_replacement". */
  type: string;
  merchantId: string;
  storeId: string;
  /** The serial number of the device that it is about, and the SIM that is to go into it; "" until they are known. */
  deviceId: string;
  simNumber: string;
  /** What the app has sent along: the start's body, and whatever later steps add. */
  context: UnknownRecord;
  /** The steps that have passed, by the last words of their paths: "consent/verify", "validate/sim". */
  done: Set<string>;
  /** The token of the merchant's session. */
  sessionId: string;
  isExpired: boolean;
}

export const workflowsOf = state(() => new Map<string, Workflow>());

export function startWorkflow(
  world: World,
  type: string,
  context: unknown,
  id = world.nextId('WF'),
): Workflow {
  const workflow: Workflow = {
    id,
    type,
    merchantId: world.merchant(readText(context, 'merchantId')).merchantId,
    storeId: readText(context, 'storeId'),
    deviceId: readText(context, 'deviceId'),
    simNumber: '',
    context: { ...readRecord(context, '') },
    done: new Set(),
    sessionId: '',
    isExpired: false,
  };
  workflowsOf(world).set(workflow.id, workflow);
  return workflow;
}

export function refuse(code: string, message: string): never {
  throw new Refusal(failure(400, code, message));
}

/** The workflow of a request, by the path's ":flowId" or the body's `flowId`. Refuses it unless the steps `after` have passed. */
export function workflowOf(world: World, request: ServerRequest, ...after: string[]): Workflow {
  const workflow = workflowsOf(world).get(request.params.flowId ?? textField(request, 'flowId'));
  const merchantId = field(request, 'merchantId') ?? request.query.merchantId;
  if (!workflow || (merchantId && merchantId !== workflow.merchantId))
    throw new Refusal(notFound('Workflow'));
  if (workflow.isExpired) refuse('SESSION_EXPIRED', 'The session has expired');
  const missing = after.find((step) => !workflow.done.has(step));
  if (missing) refuse('STEP_OUT_OF_ORDER', `The step "${missing}" comes first`);
  return workflow;
}

/** Notes a step as passed, and answers with `data`. */
export function pass(workflow: Workflow, step: string, data?: unknown): ServerAnswer {
  workflow.done.add(step);
  return ok(data);
}

/** As `pass`, for what must not exist twice. */
export function passOnce(workflow: Workflow, step: string): ServerAnswer {
  if (workflow.done.has(step)) refuse('STEP_OUT_OF_ORDER', `The step "${step}" has been taken`);
  return pass(workflow, step);
}

export function expireWorkflows(world: World): string | undefined {
  const open = [...workflowsOf(world).values()].filter(
    ({ isExpired, done }) => !isExpired && !done.has('confirm'),
  );
  for (const workflow of open) workflow.isExpired = true;
  return open.length > 0 ? 'The next step of the device flow is refused.' : undefined;
}
