/*
 * Joins the task endpoints into one topic and makes the changes to tasks: commands, reminders,
 * comments and approval. A command passes through changeBy, which works out the new values without
 * touching the task, and is then written into the shared record. Later searches and details
 * therefore see it at once. Approval comes from outside the app and moves on what COMPLETE has
 * left in review.
 */
import { isPending } from '../../../../src/features/tasks/shared/taskEnums';
import { failure, field, numberField, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Topic } from '../../types';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';
import { createLead } from '../leads/leadChanges';
import { commentsOf, newComment } from './comments';
import { hotspotAnswers } from './hotspots';
import { taskDetails } from './taskRecords';
import { searchAnswers } from './taskSearches';

/** What a command changes; nothing when the task's state doesn't allow it. */
function changeBy(request: ServerRequest, { holderId, status }: Task): Partial<Task> | false {
  // Releasing, starting and completing need both: the agent holds the task, and its status is
  // still pending.
  const isOwn = holderId === request.agentId && isPending(status);
  switch (textField(request, 'command')) {
    case 'ASSIGN':
      // This doesn't ask who holds the task, so a pending one can pass from another agent to this
      // one. A started task goes back to SELF_ASSIGNED.
      return (
        (status === 'AVAILABLE' || isPending(status)) && {
          status: 'SELF_ASSIGNED',
          holderId: request.agentId,
        }
      );
    case 'AVAILABLE':
      // The reminder goes with the holder, so the next agent doesn't inherit it.
      return isOwn && { status: 'AVAILABLE', holderId: null, reminderAt: null };
    case 'START':
      return isOwn && { status: 'STARTED' };
    case 'COMPLETE':
      // The holder stays, which keeps the task among the agent's own while it is in review.
      return (
        isOwn && { status: 'COMPLETED', completedOn: Date.now(), completionMeta: field(request, 'meta') }
      );
    default:
      return false;
  }
}

function command(world: World, request: ServerRequest): ServerAnswer {
  // An unknown id ends here with status 404; a known task in the wrong state gets 400 and stays
  // unchanged.
  const task = world.task(field(request, 'taskInstanceId'));
  const change = changeBy(request, task);
  if (!change) return failure(400, 'INVALID_TASK_STATE', 'The task does not allow this any more');
  Object.assign(task, change);
  return ok();
}

function approveTasks(world: World): string | undefined {
  // The list is taken before any status changes, so its length still gives the right count for the
  // sentence below.
  const waiting = world.tasks.filter(({ status }) => status === 'COMPLETED');
  for (const task of waiting) task.status = 'VERIFICATION_SUCCESS';
  return waiting.length > 0 ? `${waiting.length} tasks are approved.` : undefined;
}

export const tasksTopic: Topic = {
  answers: (world) => ({
    ...searchAnswers(world),
    ...hotspotAnswers(world),
    'GET apis/holvern/v1/task/taskDetails/:id': ({ params }) => ok(taskDetails(world, world.task(params.id))),
    'POST apis/holvern/v1/task/instance/command': (request) =>
      createLead(world, request) ?? command(world, request),
    'POST apis/holvern/v1/task/instance/reschedule': (request) => {
      // Any other schedule type clears the reminder.
      const isSet = field(request, 'scheduleType') === 'SCHEDULE';
      world.task(field(request, 'taskInstanceId')).reminderAt = isSet
        ? numberField(request, 'rescheduleAt', 0)
        : null;
      return ok();
    },
    'GET apis/holvern/v1/comments/taskInstanceId/:id': ({ params }) =>
      ok(commentsOf(world).filter(({ taskInstanceId }) => taskInstanceId === params.id)),
    'POST apis/holvern/v1/comments/create': (request) => {
      // The lookup refuses a comment on an unknown task and supplies the id as text.
      const { taskInstanceId } = world.task(field(request, 'taskInstanceId'));
      // Adding at the front keeps the newest first. The list is fetched before the new comment is
      // made, so on first use the seeded comments get the lower ids.
      commentsOf(world).unshift(
        newComment(world, taskInstanceId, request.agentId, textField(request, 'content')),
      );
      return ok();
    },
  }),
  outside: { 'The tasks in review are approved': approveTasks },
  switches: {
    'Discover starts in the agent’s sector and remembers the choice': {
      TasksConfig: {
        enableLocationBasedSectorSelection: true,
        tasksCommonConfig: { persistSectorFilterSelection: true },
      },
    },
  },
};
