/*
 * Makes the tasks of the sample world from the list of merchants. `sampleTasks` walks through
 * every store and calls `task` twice with neighbouring kinds; due dates and reminders are counted
 * from the `now` it is given.
 */
import { type Merchant, merchants, type Store } from './merchants';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const kinds = [
  { taskType: 'DEVICE_DEPLOYMENT', description: 'Deploy a speaker', points: 40, badges: ['HIGH_PRIORITY'] },
  { taskType: 'STORE_AUDIT', description: 'Check the QR code at the counter', points: 15, badges: [] },
  { taskType: 'LEAD', description: 'Follow up: interested in a card machine', points: 25, badges: [] },
];

/**
 * Derived from what `task` returns, so a field added there is part of the type at once.
 */
export type SampleTask = ReturnType<typeof task>;

/** Two tasks for each store; the first of a store has a reminder for later today. */
export const sampleTasks = (now: number): SampleTask[] =>
  merchants.flatMap((merchant, index) =>
    merchant.stores.flatMap((store) => [
      task(merchant, store, index, now, now + 2 * HOUR),
      task(merchant, store, index + 1, now, 0),
    ]),
  );

function task(merchant: Merchant, store: Store, kindIndex: number, now: number, reminder: number) {
  // The remainder keeps the index within the three kinds: the third merchant, index 2, gets kinds
  // 2 and 3 % 3 = 0. The task id keeps the plain index, here 3, so a store's two ids differ.
  const kind = kinds[kindIndex % kinds.length] ?? kinds[0];
  const location = { lat: store.place.latitude, lon: store.place.longitude };
  // A `resheduledAt` of 0 means no reminder; the task search tests for that.
  return {
    ...kind,
    taskInstanceId: `TI-${store.storeId}-${kindIndex}`,
    taskDefinitionId: `TD-${kind?.taskType}`,
    entityId: store.storeId,
    taskStatus: 'ASSIGNED',
    location,
    attributes: [{ displayText: 'pts', value: kind?.points ?? 0 }],
    resheduledAt: reminder,
    dueDate: now + 3 * DAY,
    entityMeta: {
      entityId: store.storeId,
      entityType: 'STORE',
      name: store.name,
      genre: store.category,
      merchantId: merchant.merchantId,
      storeId: store.storeId,
      phoneNumber: merchant.phoneNumber,
      location,
      attributes: [{ displayText: 'Address', value: store.address }],
    },
  };
}
