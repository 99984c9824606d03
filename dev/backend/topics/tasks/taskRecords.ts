/*
 * Turns a task of the world into the records that the app receives: a list entry, and a detail
 * record built on top of it. Store, merchant and holder are looked up by id on each call, so
 * changes to them show at once. An id that leads nowhere ends the request with status 404. The
 * distance helper and the entity id also serve the search, which keeps sorting and matching in
 * line with what the records show.
 */
import { getDistance } from 'geolib';
import { categoryName } from '../../world/categories';
import { addressLine, HOME, type Place } from '../../world/places';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';

const MONTH = 30 * 86_400_000;

/**
 * The merchant comes from the store, not from the task. Entity listings compare against this exact
 * text, so both must keep the same format.
 */
export function entityIdOf(world: World, { storeId }: Task): string {
  return `${world.store(storeId).merchantId}_${storeId}`;
}

export const metresTo = (world: World, { storeId }: Task, from: Place): number =>
  getDistance(from, world.store(storeId).place);

function agentMeta(world: World, holderId: string) {
  const { name, role, phoneNumber } = world.person(holderId);
  return { agentId: holderId, name, role, cta: { type: 'CALL', value: phoneNumber, action: 'CALL' } };
}

/** A task as the task service lists it for somebody who stands at `from`, with its store as that is now. */
export function taskRecord(world: World, task: Task, from = HOME) {
  const { storeId, merchantId, name, categoryId, address, place } = world.store(task.storeId);
  const { taskInstanceId, taskDefinitionId, taskType, description, points, badges, dueDate, completedOn } =
    task;
  const entityId = entityIdOf(world, task);
  const location = { lat: place.latitude, lon: place.longitude };
  // A text with one decimal, used in both attribute lists: 1234 metres become "1.2", and 40 metres
  // become "0.0".
  const kilometres = (metresTo(world, task, from) / 1000).toFixed(1);
  // A missing reminder is sent as 0 and a missing holder as null. The last date for a lead's
  // intent lies 30 days after the due date.
  return {
    ...{ taskInstanceId, taskDefinitionId, taskType, description, points, badges, dueDate, completedOn },
    entityId,
    taskStatus: task.status,
    location,
    attributes: [
      { displayText: 'pts', value: points },
      { displayText: 'kms', value: kilometres },
    ],
    attributeMeta: [
      { label: 'Points', value: points },
      { label: 'Distance', value: kilometres, unit: 'km' },
    ],
    resheduledAt: task.reminderAt ?? 0,
    agentMeta: task.holderId ? agentMeta(world, task.holderId) : null,
    leadIntent: task.facts?.LEAD_INTENT,
    allowLeadIntentUpdate: taskType.endsWith('LEAD'),
    maxAllowedDateForIntent: dueDate + MONTH,
    entityMeta: {
      entityId,
      entityType: 'STORE',
      name,
      genre: categoryName(categoryId),
      merchantId,
      storeId,
      phoneNumber: world.merchant(merchantId).phoneNumber,
      location,
      attributes: [{ value: `${address.street}, ${address.locality}` }],
      additionalAttributes: [{ displayText: 'Address', value: addressLine(address) }],
      sourceMeta: { source: 'storeDetails' },
    },
  };
}

export function taskDetails(world: World, task: Task) {
  // No place is passed on, so the distance in the details is measured from HOME, even when the
  // list measured it from elsewhere.
  const record = taskRecord(world, task);
  const { merchantId, storeId, phoneNumber } = record.entityMeta;
  // Steps are numbered from 1 in their stored order. The task's facts are spread last in
  // taskMetaMap and so win over the store's values of the same name.
  return {
    ...record,
    taskSteps: task.steps.map((step, index) => ({ step: index + 1, ...step })),
    taskMeta: [{ displayText: 'Store ID', value: storeId }],
    // A task that a push has opened has no entity to take these from.
    taskMetaMap: { merchantId, storeId, phoneNumber, ...task.facts },
    taskDefinitionAttributes: [{ attributeType: 'OBJECTIVE', name: 'Merchant activation' }],
  };
}
