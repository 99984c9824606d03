/*
 * Lets an agent take a speaker back along two routes that share the same pickup helpers. The
 * legacy route opens its own workflow and leads through consent, the service request, the items
 * and photos to a confirmation that settles the pickup. The platform route works on a workflow
 * that already exists and offers items and photos as separate steps. Both keep their progress in
 * the workflow, found again through the flow id in the path.
 */
import { field, ok } from '../../answers';
import type { Service, Topic } from '../../types';
import {
  IMAGE_CATEGORIES,
  PICKUP_ITEMS,
  PICKUP_REASONS,
  pickupAnswers,
  settlePickup,
  takeItems,
  takePhoto,
  takePhotoSet,
} from '../devices/pickupSteps';
import { consentAnswers } from '../devices/workflowSteps';
import { pass, passOnce, refuse, startWorkflow, workflowOf } from '../devices/workflows';

const LEGACY = 'apis/meridel/v2/device/sb/flow/reverse_pickup';
const PLATFORM = 'apis/meridel/v1';

const legacyAnswers: Service = (world) => ({
  [`POST ${LEGACY}/init`]: (request) => {
    // Checked before the workflow starts, so a mismatch between device and store leaves no
    // workflow behind. `refuse` does not return.
    if (world.device(field(request, 'deviceId')).storeId !== field(request, 'storeId'))
      refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device does not stand in this store');
    return ok({ flowId: startWorkflow(world, 'reverse_pickup', request.body).id });
  },
  ...consentAnswers(world, LEGACY),
  // The last argument of `workflowOf` names the step that has to come before this one; here that
  // is the verified consent.
  [`POST ${LEGACY}/:flowId/service/request`]: (request) =>
    passOnce(workflowOf(world, request, 'consent/verify'), 'service/request'),
  ...pickupAnswers(world, LEGACY, 'service/request'),
  [`POST ${LEGACY}/:flowId/confirm`]: async (request) => {
    // The photo set is taken before the pickup is settled, so a failure there ends the request
    // with nothing settled. The reply then waits for `settlePickup`, and a falsy result becomes
    // the PICKUP_ABORTED refusal.
    const workflow = workflowOf(world, request, 'items');
    takePhotoSet(workflow, request);
    return (await settlePickup(world, workflow))
      ? ok()
      : refuse('PICKUP_ABORTED', 'The pickup could not be recorded');
  },
  // Names no earlier step, so the app can ask at any point; until a status has been written to the
  // context, the answer is INIT.
  [`GET ${LEGACY}/:flowId/status`]: (request) =>
    ok({ status: workflowOf(world, request).context.status ?? 'INIT' }),
});

/** The steps of a service that the checkout's topic has opened, for every kind of device. */
const platformAnswers: Service = (world) => ({
  [`GET ${PLATFORM}/reverse_pickup/:deviceType/reasons`]: () => ok({ reasons: PICKUP_REASONS }),
  [`GET ${PLATFORM}/step/accessory_pickup/fetch/items/:flowId`]: (request) => {
    // The result is not used, as the items are the same for each workflow.
    workflowOf(world, request);
    return ok({ items: PICKUP_ITEMS });
  },
  [`POST ${PLATFORM}/step/accessory_pickup/:flowId/items`]: (request) =>
    takeItems(workflowOf(world, request), request),
  [`GET ${PLATFORM}/step/image_upload/image/categories`]: () => ok({ imageCategories: IMAGE_CATEGORIES }),
  [`POST ${PLATFORM}/step/image_upload/:flowId/image/upload`]: (request) =>
    takePhoto(world, workflowOf(world, request), request),
  [`POST ${PLATFORM}/step/image_upload/:flowId/confirm`]: (request) => {
    const workflow = workflowOf(world, request);
    // Has to come before `pass`: if the photo set is refused, the step must not count as done.
    takePhotoSet(workflow, request);
    return pass(workflow, 'image_upload');
  },
});

/** Taking a speaker back, on both paths. */
export const speakerPickupTopic: Topic = {
  answers: (world) => ({
    ...legacyAnswers(world),
    ...platformAnswers(world),
    [`POST ${PLATFORM}/merchant/devices/fetch/all`]: (request) => {
      const { storeId } = world.store(field(request, 'storeId'));
      // Other kinds of device in the store are left out, and each speaker goes by its serial
      // number as `deviceId`.
      const speakers = world.devices.filter(
        (device) => device.kind === 'SPEAKER' && device.storeId === storeId,
      );
      return ok({ results: speakers.map(({ serialNumber }) => ({ deviceId: serialNumber })) });
    },
  }),
  switches: {
    "Speaker pickup with the merchant's code": {
      appConfig: { generalConfig: { TONQUIL_PLATFORMIZATION_REVERSE_PICKUP_ENABLED: false } },
    },
  },
};
