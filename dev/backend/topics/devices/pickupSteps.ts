/*
 * Holds the steps by which a device is taken back from a store: reasons, items, photos and the
 * final outcome. Items must be accepted before a photo can be uploaded, and uploaded ids gather in
 * the workflow's context until `takePhotoSet` checks them against the required slots.
 * `settlePickup` then waits for an outcome that comes from outside the app. When the pickup is
 * recorded, `takeDeviceBack` frees the device from its store and ends its subscription.
 */
import { readList, readText } from '../../../../src/utils/read';
import { ok } from '../../answers';
import type { Handler, ServerAnswer, ServerRequest } from '../../types';
import { Wait } from '../../Wait';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { subscriptionsOf } from './subscriptions';
import type { Workflow } from './workflows';
import { pass, refuse, workflowOf } from './workflows';

/* The steps of taking a device back, which pickups and replacements of every kind of device have. */

export const PICKUP_REASONS = [
  {
    reasonType: 'NOT_WORKING',
    title: 'Not working',
    description: 'The device does not switch on or stays silent',
  },
  {
    reasonType: 'NOT_NEEDED',
    title: 'No longer needed',
    description: 'The device works, but the merchant gives it back',
  },
  { reasonType: 'SHOP_CLOSED', title: 'Shop closed', description: 'The merchant has given up the shop' },
];

export const DAMAGE_PARAMS = ['Screen', 'Body'].map((title) => ({
  title,
  paramType: title.toUpperCase(),
  options: ['No damage', 'Minor damage', 'Major damage'].map((name) => ({ title: name, isSelected: false })),
}));

/**
 * `takeItems` checks the required items but not their accessories, so a missing charger does not
 * stop a pickup.
 */
export const PICKUP_ITEMS = [
  { itemType: 'DEVICE', isRequired: true, accessories: [{ accessoryType: 'CHARGER', isRequired: false }] },
  { itemType: 'SIM', isRequired: true, accessories: [] },
];

/**
 * FRONT occurs in both categories, so a slot is known by its category and type together. Two
 * photos are required: the front of the device and the front of the store.
 */
export const IMAGE_CATEGORIES = [
  {
    imageCategory: 'DEVICE',
    images: [
      { imageType: 'FRONT', isRequired: true },
      { imageType: 'BACK', isRequired: false },
      { imageType: 'BOTTOM', isRequired: false },
    ],
  },
  { imageCategory: 'STORE', images: [{ imageType: 'FRONT', isRequired: true }] },
];

export function takeItems(workflow: Workflow, request: ServerRequest): ServerAnswer {
  const items = readList(request.body, 'items');
  // Finds the first required item that was not sent: a body with DEVICE alone is refused for SIM.
  // Nothing is stored before this check has passed.
  const missing = PICKUP_ITEMS.find(
    ({ itemType, isRequired }) =>
      isRequired && !items.some((item) => readText(item, 'itemType') === itemType),
  );
  if (missing) refuse('ITEM_MISSING', `The item ${missing.itemType} must be picked up`);
  workflow.context.items = items;
  return pass(workflow, 'items');
}

export function takePhoto(world: World, workflow: Workflow, { file }: ServerRequest): ServerAnswer {
  if (!file) refuse('BAD_REQUEST', 'The photo is missing');
  const referenceId = world.nextId('PHOTO');
  // Ids are added, not replaced, so a photo taken again leaves the earlier id valid for the photo
  // set.
  workflow.context.uploads = [...readList(workflow.context, 'uploads'), referenceId];
  return ok({ referenceId });
}

/** Keeps the body's `images`. Each required slot must name a photo that was uploaded in this workflow. */
export function takePhotoSet(workflow: Workflow, request: ServerRequest): void {
  const sent = readList(request.body, 'images');
  const isUploaded = (imageCategory: string, imageType: string) =>
    readList(
      sent.find((category) => readText(category, 'imageCategory') === imageCategory),
      'images',
    ).some(
      (slot) =>
        readText(slot, 'imageType') === imageType &&
        readList(workflow.context, 'uploads').includes(readText(slot, 'imageReferenceId')),
    );
  // Optional slots pass without a look at what was sent for them. This marks no step as done; that
  // is left to the caller.
  const isWhole = IMAGE_CATEGORIES.every(({ imageCategory, images }) =>
    images.every(({ imageType, isRequired }) => !isRequired || isUploaded(imageCategory, imageType)),
  );
  if (!isWhole) refuse('PHOTO_MISSING', 'A photo is missing');
  workflow.context.images = sent;
}

/** The devices that stores have given back, oldest first. */
export const pickupsOf = state(
  (): { serialNumber: string; storeId: string | null; pickedUpAt: number }[] => [],
);

/**
 * The store id is copied into the pickup record before it is cleared on the device, or the record
 * would not say where the device came from.
 */
export function takeDeviceBack(world: World, workflow: Workflow): void {
  const { serialNumber, storeId } = world.device(workflow.deviceId);
  pickupsOf(world).push({ serialNumber, storeId, pickedUpAt: Date.now() });
  world.device(workflow.deviceId).storeId = null;
  subscriptionsOf(world).delete(workflow.deviceId);
  workflow.done.add('confirm');
}

export const pickupOutcomeOf = state(() => new Wait<boolean>());

/** Waits until the service has recorded the pickup, or given it up. The device then goes back to the stock. */
export async function settlePickup(world: World, workflow: Workflow): Promise<boolean> {
  // Checked before the wait, so a device that has already been taken back is refused at once
  // instead of holding the request.
  if (!world.device(workflow.deviceId).storeId)
    refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device stands in no store');
  workflow.context.status = 'IN_PROGRESS';
  const isRecorded = await pickupOutcomeOf(world).next();
  workflow.context.status = isRecorded ? 'COMPLETED' : 'ABORTED';
  // An aborted pickup changes nothing but the workflow's status: the device keeps its store and
  // its subscription.
  if (isRecorded) takeDeviceBack(world, workflow);
  return isRecorded;
}

/** Reasons, items and photos under the path of a kind of flow; the items come once the step `after` has passed. */
export const pickupAnswers = (world: World, path: string, after: string): Record<string, Handler> => ({
  [`GET ${path}/reasons`]: () => ok({ reasons: PICKUP_REASONS }),
  [`GET ${path}/fetch/items`]: () => ok({ items: PICKUP_ITEMS }),
  [`POST ${path}/:flowId/items`]: (request) => takeItems(workflowOf(world, request, after), request),
  [`GET ${path}/image/categories`]: () => ok({ imageCategories: IMAGE_CATEGORIES }),
  // Needs the step `items`, which `takeItems` passes, so the order is `after`, then items, then
  // photos.
  [`POST ${path}/:flowId/image/upload`]: (request) =>
    takePhoto(world, workflowOf(world, request, 'items'), request),
});
