/*
 * Raises leads, applies edits to them and logs what each edit changed. createLead picks the
 * product line, refuses a second open lead for the store, then passes the new task to applyLead,
 * which edits of existing leads use too. applyLead compares the task's old values with the request
 * before it overwrites them, so that order matters. The log is one list for each world, shared
 * with the lead history.
 */
import { isPending } from '../../../../src/features/tasks/shared/taskEnums';
import { readList, readText } from '../../../../src/utils/read';
import { failure, field, numberField, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import { AGENT, MANAGER } from '../../world/people';
import { TASK_KINDS } from '../../world/taskKinds';
import type { Task } from '../../world/tasks';
import { newTask } from '../../world/tasks';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { commentsOf, newComment } from '../tasks/comments';
import { PRODUCT_LINES } from './leadConfig';

const HOUR = 3_600_000;

interface Change {
  taskInstanceId: string;
  fieldName: string;
  changeType: 'ADDED' | 'MODIFIED' | 'DELETED';
  initialValue?: string | number;
  finalValue?: string | number;
  updatedBy: string;
  updatedAt: number;
}

/** Newest first. Each sample lead has gone to and fro for a week. */
export const changesOf = state((world) =>
  world.tasks
    .filter(({ taskType }) => taskType === 'LEAD')
    .flatMap(({ taskInstanceId }) =>
      Array.from({ length: 14 }, (_, age): Change => {
        // Age 0 is the newest and goes from COLD to WARM; age 1, just before it, goes from WARM to
        // COLD. So each change starts from the value that the one before it left.
        const [initialValue, finalValue] = age % 2 === 0 ? ['COLD', 'WARM'] : ['WARM', 'COLD'];
        // The entries lie 11 hours apart: age 0 is 11 hours old, age 13 is 154 hours, a little
        // under a week. The manager made those at ages 0, 3, 6, 9 and 12, the agent the rest.
        const when = {
          taskInstanceId,
          updatedBy: age % 3 ? AGENT : MANAGER,
          updatedAt: Date.now() - (age + 1) * 11 * HOUR,
        };
        // The oldest entry is the creation, which has no values; the 13 after it change the
        // intent.
        return age === 13
          ? { ...when, fieldName: 'CURRENT_STATE_CREATED', changeType: 'ADDED' }
          : { ...when, fieldName: 'LEAD_INTENT', changeType: 'MODIFIED', initialValue, finalValue };
      }),
    ),
);

const metaValue = (entries: unknown[], type: string): string =>
  readText(
    entries.find((entry) => readText(entry, 'type') === type),
    'value',
  );

/** Takes intent, remark, follow-up and comment from a creation or an update, and notes what has changed. */
export function applyLead(world: World, task: Task, request: ServerRequest): void {
  // The two lists come from differently shaped requests. If both hold an entry of the same type,
  // the first list wins, as metaValue takes the first match.
  const meta = [
    ...readList(request.body, 'userTaskCreationMeta'),
    ...readList(request.body, 'taskInstanceMeta.taskMetaListing'),
  ];
  // A field of its own goes before the meta entries, which count only when that field is empty.
  const intent = textField(request, 'leadIntent') || metaValue(meta, 'LEAD_INTENT');
  const remark = textField(request, 'remark') || metaValue(meta, 'REMARK');
  // Zero stands for no follow-up, and is stored as null below.
  const followUp = numberField(request, 'rescheduleAt', 0);
  const comment = textField(request, 'commentContent');
  const { taskInstanceId } = task;

  const note = (fieldName: string, initialValue: Change['initialValue'], finalValue: string | number) => {
    // Undefined, 0 and the empty string all count as no value, so a lead without a follow-up
    // before and after gets no entry.
    if ((initialValue || '') === (finalValue || '')) return;
    // COLD to WARM is MODIFIED, nothing to WARM is ADDED, and WARM to nothing is DELETED.
    const changeType = initialValue && finalValue ? 'MODIFIED' : finalValue ? 'ADDED' : 'DELETED';
    const by = { updatedBy: request.agentId, updatedAt: Date.now() };
    changesOf(world).unshift({ taskInstanceId, fieldName, changeType, initialValue, finalValue, ...by });
  };
  // These read the task's old values, so they have to run before the assignments below.
  note('LEAD_INTENT', task.facts?.LEAD_INTENT, intent);
  note('REMARKS', task.facts?.REMARK, remark);
  note('RESCHEDULED_AT', task.reminderAt ?? 0, followUp);
  // Compared with nothing, since a comment never replaces an earlier one: each is logged as ADDED.
  note('COMMENT', '', comment);

  // Other facts are kept, but an empty intent or remark does replace the old one.
  task.facts = { ...task.facts, LEAD_INTENT: intent, REMARK: remark };
  task.reminderAt = followUp || null;
  if (comment) commentsOf(world).unshift(newComment(world, taskInstanceId, request.agentId, comment));
}

/** Answers the two commands that raise a lead, and no other. A store has one open lead of each product line. */
export function createLead(world: World, request: ServerRequest): ServerAnswer | undefined {
  // Undefined tells the caller that the command is not for leads and is still to be answered.
  if (!['USER_TASK_CREATION', 'CREATE'].includes(textField(request, 'command'))) return undefined;
  const line = PRODUCT_LINES.find(
    ({ taskType, definitionId }) =>
      taskType === field(request, 'userGenTaskType') ||
      definitionId === readText(request.body, 'taskInstance.taskDefinitionId'),
  );
  if (!line) return failure(400, 'BAD_REQUEST', 'No such product line');
  // Without a store id, the part of the entity id after its last underscore is used: AB_S7 gives
  // S7, and an id with no underscore is taken whole.
  const { storeId } = world.store(
    textField(request, 'storeId') || readText(request.body, 'taskInstance.entityId').split('_').at(-1),
  );

  // A lead in any other status does not stand in the way of a new one.
  const open = world.tasks.find(
    (task) =>
      task.storeId === storeId &&
      task.taskType === line.taskType &&
      (task.status === 'AVAILABLE' || isPending(task.status)),
  );
  if (open) {
    // The code tells whether somebody holds the open lead or it is still free to take; the id lets
    // the caller find it.
    const code = open.holderId ? 'ASSIGNED_TASK_ALREADY_PRESENT' : 'DISCOVERABLE_TASK_ALREADY_PRESENT';
    return failure(409, code, 'The store has this lead already', { taskInstanceId: open.taskInstanceId });
  }

  // Sample comments and changes are seeded for all leads that exist: the new one starts without.
  commentsOf(world);
  changesOf(world);
  // All three product lines are made from the LEAD kind; the overrides then give the task the
  // line's own type and description.
  const task = newTask(
    storeId,
    TASK_KINDS.findIndex(({ taskType }) => taskType === 'LEAD'),
    {
      taskInstanceId: world.nextId('TI-LEAD-'),
      taskType: line.taskType,
      description: `Follow up: ${line.displayText.toLowerCase()}`,
      status: 'AVAILABLE',
      holderId: null,
      facts: {},
    },
  );
  world.tasks.push(task);
  // The facts are still empty, so an intent of HOT is logged as ADDED.
  applyLead(world, task, request);
  return ok({ taskInstanceId: task.taskInstanceId });
}
