/*
 * Replaces a speaker in a store: the old one is handed back with items and photos, a new one is
 * scanned, and a SIM is chosen. Each step names the one it follows, and the workflow collects what
 * the swap needs. Confirming does not finish by itself: the request stays open until an outside
 * event decides the outcome, while status requests read the progress from the workflow's context.
 * Only a recorded outcome swaps the speakers.
 */
import { readText } from '../../../../src/utils/read';
import { ok, textField } from '../../answers';
import type { ServerAnswer, Topic } from '../../types';
import { Wait } from '../../Wait';
import type { Device } from '../../world/devices';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { pickupAnswers, takePhotoSet } from '../devices/pickupSteps';
import { placeDevice, RENTAL_PLANS, SPEAKER_LANGUAGES, subscriptionsOf } from '../devices/subscriptions';
import { takeNewDevice, takeNewSim } from '../devices/workflowSteps';
import type { Workflow } from '../devices/workflows';
import { pass, passOnce, refuse, startWorkflow, workflowOf } from '../devices/workflows';

const PATH = 'apis/meridel/v1/device/sb/flow/device_replacement';

/** What the status names as the time left, for as long as nobody has decided the outcome. */
const TIME_TO_FAILURE_MS = 30_000;

/**
 * Confirm waits on this and the outside events end it, so both must reach the same object. It
 * belongs to the world, not to a workflow, so an outcome is not addressed to one particular flow.
 */
const outcomeOf = state(() => new Wait<boolean>());

/** The workflow's own `deviceId` is the new speaker's, once that has been scanned. */
export const oldSpeakerOf = (world: World, { context }: Workflow): Device =>
  world.device(readText(context, 'deviceId'));

/**
 * Describes the old speaker's contract, so the app can show what the new one will inherit. Without
 * a subscription, the language and the plan's fields stay undefined and are missing from the JSON,
 * but the call does not fail.
 */
export function attributesOf(world: World, workflow: Workflow): object {
  const { planId, language } = subscriptionsOf(world).get(oldSpeakerOf(world, workflow).serialNumber) ?? {};
  const plan = RENTAL_PLANS.find(({ id }) => id === planId);
  return {
    merchantId: workflow.merchantId,
    mappedStoreDetails: { displayName: world.store(workflow.storeId).name },
    language: SPEAKER_LANGUAGES.find(({ id }) => id === language)?.language,
    plan: {
      description: plan?.description,
      subscriptionFee: {
        initialAmount: plan?.setupFee.finalAmount,
        finalAmount: plan?.subscriptionFee.finalAmount,
      },
    },
  };
}

/** The new speaker takes the old one's place, with its plan and language; the old one goes back to the stock. */
export function swapSpeakers(world: World, workflow: Workflow): void {
  // Looked up first, because the steps below change the context from which the old speaker is
  // found.
  const old = oldSpeakerOf(world, workflow);
  // Copies plan and language to where `placeDevice` can find them. This must precede the delete,
  // after which they would be lost; with no subscription the assignment changes nothing.
  Object.assign(workflow.context, subscriptionsOf(world).get(old.serialNumber));
  subscriptionsOf(world).delete(old.serialNumber);
  old.storeId = null;
  // True when the agent chose to keep the old SIM, which then moves to the new speaker. With a new
  // SIM the numbers differ, and the old speaker keeps its own.
  if (old.simNumber === workflow.simNumber) old.simNumber = null;
  placeDevice(world, workflow);
}

async function confirm(world: World, workflow: Workflow): Promise<ServerAnswer> {
  if (workflow.done.has('confirm')) refuse('STEP_OUT_OF_ORDER', 'The replacement is recorded');
  // Set before the wait, so that status requests arriving meanwhile see the replacement in
  // progress.
  workflow.context.status = 'REPLACEMENT_IN_PROGRESS';
  const isRecorded = await outcomeOf(world).next();
  // Written before the refusal, which ends the function; otherwise the status would stay in
  // progress after a failure. On success no other request can run between this line and the swap,
  // as nothing is awaited.
  workflow.context.status = isRecorded ? 'COMPLETED' : 'ABORTED';
  if (!isRecorded) refuse('REPLACEMENT_ABORTED', 'The replacement was given up');
  swapSpeakers(world, workflow);
  return ok();
}

/** The replacement of a faulty speaker. The merchant's code and the login are those of all flows with a placed speaker. */
export const speakerReplacementTopic: Topic = {
  answers: (world) => ({
    [`POST ${PATH}/init`]: (request) => {
      // The speaker must stand in the store that the request names, or no workflow is started.
      if (world.device(textField(request, 'deviceId')).storeId !== textField(request, 'storeId'))
        refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device does not stand in this store');
      return ok({ flowId: startWorkflow(world, 'device_replacement', request.body).id });
    },
    [`POST ${PATH}/:flowId/service/request`]: (request) =>
      passOnce(workflowOf(world, request, 'consent/verify'), 'service/request'),
    ...pickupAnswers(world, PATH, 'service/request'),
    [`POST ${PATH}/:flowId/submit/request`]: (request) => {
      // Follows the returned items, and the photo set must be accepted before the request counts
      // as submitted.
      const workflow = workflowOf(world, request, 'items');
      takePhotoSet(workflow, request);
      return passOnce(workflow, 'submit/request');
    },
    [`POST ${PATH}/:flowId/fetch/device/attributes`]: (request) =>
      ok(attributesOf(world, workflowOf(world, request, 'submit/request'))),
    [`POST ${PATH}/:flowId/validate/device`]: (request) => {
      const workflow = workflowOf(world, request, 'submit/request');
      // The scan is checked and stored on the workflow, while the old speaker remains in place
      // until the confirmation.
      takeNewDevice(
        world,
        workflow,
        textField(request, 'deviceSerialNumber'),
        textField(request, 'qrCodeId'),
      );
      return pass(workflow, 'validate/device');
    },
    [`POST ${PATH}/:flowId/validate/sim`]: (request) => {
      const workflow = workflowOf(world, request, 'validate/device');
      // For OLD_SIM the number is copied from the old speaker, and `swapSpeakers` later recognises
      // the kept SIM by that equality. Any other type takes the SIM by its bar code.
      if (textField(request, 'simType') === 'OLD_SIM')
        workflow.simNumber = oldSpeakerOf(world, workflow).simNumber ?? '';
      else takeNewSim(world, workflow, textField(request, 'barCode'));
      return pass(workflow, 'validate/sim');
    },
    [`POST ${PATH}/:flowId/confirm`]: (request) => confirm(world, workflowOf(world, request, 'login/init')),
    // The time left is a constant and does not count down between requests; only `status` shows
    // progress.
    [`POST ${PATH}/:flowId/status`]: (request) =>
      ok({ status: workflowOf(world, request).context.status ?? 'INIT', etaTillFailure: TIME_TO_FAILURE_MS }),
  }),
  outside: {
    'The replacement is recorded': (world) =>
      outcomeOf(world).end(true) ? 'The new speaker stands in the store.' : undefined,
    'The replacement fails': (world) =>
      outcomeOf(world).end(false) ? 'The replacement is aborted.' : undefined,
  },
};
