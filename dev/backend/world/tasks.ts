import type { tasks } from '../../../src/constants/tables/tasks';
import { AGENT } from './people';
import { STORES } from './sampleMerchants';
import type { World } from './World';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export interface Task {
  taskInstanceId: string;
  taskDefinitionId: string;
  taskType: string;
  description: string;
  points: number;
  badges: string[];
  storeId: string;
  status: keyof typeof tasks.TASK_STATUS;
  /** The agent who has it; null while anybody may take it. */
  holderId: string | null;
  reminderAt: number | null;
  dueDate: number;
  completedOn: number | null;
}

const kinds = [
  { taskType: 'DEVICE_DEPLOYMENT', description: 'Deploy a speaker', points: 40, badges: ['HIGH_PRIORITY'] },
  { taskType: 'STORE_AUDIT', description: 'Check the QR code at the counter', points: 15, badges: [] },
  { taskType: 'LEAD', description: 'Follow up: interested in a card machine', points: 25, badges: [] },
] as const;

/** A task that the agent has been given, due in three days; `more` says what else it is. */
export function newTask(storeId: string, kindIndex: number, more: Partial<Task> = {}): Task {
  const kind = kinds[kindIndex % kinds.length] ?? kinds[0];
  return {
    ...kind,
    badges: [...kind.badges],
    taskInstanceId: `TI-${storeId}-${kindIndex}`,
    taskDefinitionId: `TD-${more.taskType ?? kind.taskType}`,
    storeId,
    status: 'BOUNDED_ASSIGNED',
    holderId: AGENT,
    reminderAt: null,
    dueDate: Date.now() + 3 * DAY,
    completedOn: null,
    ...more,
  };
}

/**
 * The agent has two tasks in each named store, the first with a reminder for later today. Every other active store
 * has one that anybody may take, and one that the agent or a colleague has or has done.
 */
export function sampleTasks(world: World): Task[] {
  const now = Date.now();
  const named: string[] = Object.values(STORES);
  const others = world.stores.filter(
    ({ storeId, merchantId }) => !named.includes(storeId) && world.merchant(merchantId).stage === 'ACTIVE',
  );
  const colleagues = world.people.filter(
    ({ userId, role, status }) => userId !== AGENT && role === 'AGENT' && status === 'ACTIVE',
  );
  const held = (index: number): Partial<Task> => {
    if (index % 5 === 3) {
      return { status: 'COMPLETED', completedOn: now - index * HOUR };
    }
    return index % 5 === 4 ? { holderId: colleagues[index % colleagues.length]?.userId ?? null } : {};
  };
  return [
    ...named.flatMap((storeId, index) => [
      newTask(storeId, index, { reminderAt: now + 2 * HOUR }),
      newTask(storeId, index + 1),
    ]),
    ...others.flatMap(({ storeId }, index) => [
      newTask(storeId, index, { status: 'AVAILABLE', holderId: null }),
      newTask(storeId, index + 1, held(index)),
    ]),
  ];
}
