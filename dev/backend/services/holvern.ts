/*
 * Answers the task requests from the tasks held in the world and passes the form requests on to
 * the feedback module.
 */
import { field, ok } from '../answers';
import type { Service } from '../server';
import type { ServerRequest } from '../types';
import type { World } from '../World';
import { formPage, saveFeedback } from './feedback';

/** Tasks, and the forms that belong to them. */
export const holvern: Service = (world) => ({
  'POST apis/holvern/v1/task/search': (request) => searchTasks(world, request),
  'POST apis/holvern/v2/formConfigAndFeedback': (request) => formPage(world, request),
  'POST apis/holvern/v1/forms': (request) => formPage(world, request),
  'POST apis/holvern/v2/feedbackAndAudit': (request) => saveFeedback(world, request),
});

function searchTasks(world: World, request: ServerRequest) {
  const pageNo = Number(field(request, 'pageNo') ?? 1);
  const pageSize = Number(field(request, 'pageSize') ?? 15);
  // Without an end date no reminder is too late. The date counts only when reminders are asked
  // for.
  const endDate = Number(field(request, 'endDate') ?? Number.POSITIVE_INFINITY);
  const needsReminder = field(request, 'needScheduledTasks') === true;
  const tasks = world.tasks.filter(
    (task) => !needsReminder || (task.resheduledAt > 0 && task.resheduledAt <= endDate),
  );
  // Pages count from 1: page 2 of size 5 is `slice(5, 10)`. `taskCount` covers all matches, not
  // just this page.
  return ok({
    taskCount: tasks.length,
    taskList: tasks.slice((pageNo - 1) * pageSize, pageNo * pageSize),
  });
}
