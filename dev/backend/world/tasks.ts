import type { TaskStatus } from '../../../src/features/tasks/shared/taskEnums';
import { flowTasks } from './flowTasks';
import { AGENT } from './people';
import { STORES } from './sampleMerchants';
import { type SampleStep, TASK_KINDS } from './taskKinds';
import type { World } from './World';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const OUTCOMES = ['COMPLETED', 'VERIFICATION_SUCCESS', 'VERIFICATION_FAILED'] as const;

export interface Task {
  taskInstanceId: string;
  taskDefinitionId: string;
  taskType: string;
  description: string;
  points: number;
  badges: string[];
  storeId: string;
  status: keyof typeof TaskStatus;
  /** The agent who has it; null while anybody may take it. */
  holderId: string | null;
  reminderAt: number | null;
  dueDate: number;
  completedOn: number | null;
  steps: SampleStep[];
  /** Facts by name, which the steps' params may name; LEAD_INTENT is the status of a lead. */
  facts?: Record<string, string>;
  /** What the list of all tasks of one action goes by. */
  actionId?: string;
  isEscalated?: boolean;
  /** What the agent sent along on completing it. */
  completionMeta?: unknown;
}

/** A task that the agent has been given, due in three days; `more` says what else it is. */
export function newTask(storeId: string, kindIndex: number, more: Partial<Task> = {}): Task {
  const kind = TASK_KINDS[kindIndex % TASK_KINDS.length] ?? TASK_KINDS[0];
  return {
    ...kind,
    badges: [...kind.badges],
    facts: { ...kind.facts },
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
  // Late in the evening too they are today's.
  const reminderAt = Math.min(now + 2 * HOUR, new Date(now).setHours(23, 59));
  const named: string[] = Object.values(STORES);
  const others = world.stores.filter(
    ({ storeId, merchantId }) => !named.includes(storeId) && world.merchant(merchantId).stage === 'ACTIVE',
  );
  const colleagues = world.people.filter(
    ({ userId, role, status }) => userId !== AGENT && role === 'AGENT' && status === 'ACTIVE',
  );
  const held = (index: number): Partial<Task> => {
    if (index % 5 === 3) {
      const status = OUTCOMES[index % OUTCOMES.length];
      return { status, completedOn: now - DAY * (index < 20 ? 1 : 3) };
    }
    return index % 5 === 4
      ? { holderId: colleagues[index % colleagues.length]?.userId ?? null, isEscalated: true }
      : {};
  };
  return [
    ...named.flatMap((storeId, index) => [
      newTask(storeId, index, { reminderAt }),
      newTask(storeId, index + 1),
    ]),
    ...others.flatMap(({ storeId }, index) => [
      newTask(storeId, index, { status: 'AVAILABLE', holderId: null, isEscalated: index % 9 === 0 }),
      newTask(storeId, index + 1, held(index)),
    ]),
    ...flowTasks().map(({ storeId, ...task }, index) =>
      newTask(storeId, 1, { taskInstanceId: `TI-FLOW-${index + 1}`, ...task }),
    ),
  ];
}
