/*
 * Takes a card machine back from a store, step by step: init starts a workflow and returns its
 * flowId, and later requests find the workflow by that id. The shared pickup and consent answers
 * are spread in first, so the keys defined here win over equal ones. Confirm takes the photos and
 * settles the pickup, and status tells the app how it ended.
 */
import { readList, readText } from '../../../../src/utils/read';
import { field, ok } from '../../answers';
import type { Service } from '../../types';
import { DAMAGE_PARAMS, pickupAnswers, settlePickup, takePhotoSet } from '../devices/pickupSteps';
import { consentAnswers } from '../devices/workflowSteps';
import { pass, passOnce, refuse, startWorkflow, workflowOf } from '../devices/workflows';

const PATH = 'apis/meridel/v1/device/edc/flow/reverse_pickup';

/* In paise. */
const DEPOSIT = 50000;
/**
 * Two damaged parts give a finalAmount of 2 × 30000 = 60000 paise, and none gives 0. The deposit
 * is reported beside it and is not subtracted.
 */
const CHARGE_FOR_EACH_DAMAGE = 30000;

const TIME_LEFT_MS = 30_000;

/**
 * Looks at the first option only. Any other title counts as damage, and so does a part without a
 * readable option.
 */
const isDamaged = (param: unknown): boolean => readText(param, 'options[0].title') !== 'No damage';

/** The pickup of a card machine. Once it is recorded, the machine has left its store. */
export const cancellationAnswers: Service = (world) => ({
  ...pickupAnswers(world, PATH, 'service/request'),
  ...consentAnswers(world, PATH),
  [`POST ${PATH}/init`]: (request) => {
    // This relies on refuse not returning: otherwise a workflow would be started for a machine
    // from another store.
    if (world.device(field(request, 'deviceId')).storeId !== field(request, 'storeId'))
      refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device does not stand in this store');
    return ok({ flowId: startWorkflow(world, 'reverse_pickup', request.body).id });
  },
  [`GET ${PATH}/damage/params`]: () => ok({ params: DAMAGE_PARAMS }),
  [`POST ${PATH}/:flowId/damage/params`]: (request) =>
    pass(workflowOf(world, request), 'damage/params', {
      adjustmentAmount: DEPOSIT,
      finalAmount: readList(request.body, 'params').filter(isDamaged).length * CHARGE_FOR_EACH_DAMAGE,
    }),
  [`POST ${PATH}/:flowId/service/request`]: (request) =>
    passOnce(workflowOf(world, request, 'damage/params', 'consent/verify'), 'service/request'),
  [`POST ${PATH}/:flowId/confirm`]: async (request) => {
    const workflow = workflowOf(world, request, 'items');
    // The photos are taken in before the pickup is settled.
    takePhotoSet(workflow, request);
    // Settling is asynchronous, so its result has to be awaited: a bare promise is truthy and
    // would always answer ok.
    return (await settlePickup(world, workflow))
      ? ok()
      : refuse('PICKUP_ABORTED', 'The pickup could not be recorded');
  },
  [`POST ${PATH}/:flowId/status`]: (request) => {
    // For a card machine "IN_PROGRESS" would already mean that the pickup is accepted.
    const { status } = workflowOf(world, request).context;
    // Only the two final states are passed on; any other is reported as INIT. The time left is the
    // same 30 seconds in each such answer and does not count down.
    return ok(
      status === 'COMPLETED' || status === 'ABORTED'
        ? { status }
        : { status: 'INIT', etaTillFailure: TIME_LEFT_MS },
    );
  },
});
