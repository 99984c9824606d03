/*
 * Answers the requests about existing leads: edits, their history, and the categories and actions
 * of the console. Edits go through applyLead, which writes the change log that history then reads,
 * pages and groups by day. The configuration answers are merged in from their own module.
 */
import dayjs from 'dayjs';
import { field, numberField, ok } from '../../answers';
import type { ServerAnswer, ServerRequest, Topic } from '../../types';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';
import { entityIdOf } from '../tasks/taskRecords';
import { applyLead, changesOf } from './leadChanges';
import { leadConfigAnswers, PRODUCT_LINES } from './leadConfig';

/**
 * The task types must match those of PRODUCT_LINES, or a category loses its action. Insurance has
 * none, so its list of actions is empty.
 */
const CATEGORIES = [
  { categoryType: 'DEVICES', categoryName: 'Devices', taskTypes: ['LEAD', 'SPEAKER_LEAD'] },
  { categoryType: 'LENDING', categoryName: 'Lending', taskTypes: ['LOAN_LEAD'] },
  { categoryType: 'INSURANCE', categoryName: 'Insurance', taskTypes: [] as string[] },
];

/**
 * Serves one lead as well as all leads of one type at an entity; the caller chooses the tasks.
 */
function history(world: World, tasks: Task[], request: ServerRequest): ServerAnswer {
  const changes = changesOf(world).filter((change) =>
    tasks.some(({ taskInstanceId }) => taskInstanceId === change.taskInstanceId),
  );
  // Pages count from 1: page 2 with a size of 10 starts at index 10 and ends with 19.
  const pageSize = numberField(request, 'pageSize', 10);
  const from = (numberField(request, 'pageNo', 1) - 1) * pageSize;
  // A Map keeps the order of insertion, so the days come out newest first like the changes.
  // Grouping follows the paging, so one day can be split over two pages.
  const days = new Map<string, object[]>();
  // The id of the person is taken out here and replaced by name and role.
  for (const { updatedBy, ...change } of changes.slice(from, from + pageSize)) {
    const { name, role } = world.person(updatedBy);
    const day = dayjs(change.updatedAt).format('D MMM YYYY');
    days.set(day, [...(days.get(day) ?? []), { ...change, updatedByName: name, updatedByRole: role }]);
  }
  // The last task speaks for the present state, as new leads are added at the end of the world's
  // list. With no task the fields stay undefined and active is false.
  const task = tasks.at(-1);
  return ok({
    history: [...days].map(([key, data]) => ({ key, data })),
    historyCount: changes.length,
    currentAgentName: task?.holderId ? world.person(task.holderId).name : undefined,
    leadIntent: task?.facts?.LEAD_INTENT,
    remarks: task?.facts?.REMARK,
    rescheduledAt: task?.reminderAt,
    active: task !== undefined && task.completedOn === null,
  });
}

/** A lead is a task of the one task list; the tasks' topic takes the command that raises it. */
export const leadsTopic: Topic = {
  answers: (world) => ({
    ...leadConfigAnswers(world),
    'PUT apis/holvern/v1/task/instance/meta': (request) => {
      applyLead(world, world.task(field(request, 'taskInstanceId')), request);
      return ok();
    },
    'GET apis/holvern/v1/task/instance/:id/history': (request) =>
      history(world, [world.task(request.params.id)], request),
    'GET apis/holvern/v1/entity/:entityId/tasks/history': (request) =>
      history(
        world,
        world.tasks.filter(
          (task) =>
            entityIdOf(world, task) === request.params.entityId && task.taskType === request.query.actionId,
        ),
        request,
      ),
    'GET apis/holvern/v1/user/console/fetch/category/details': () =>
      ok({ details: CATEGORIES.map(({ categoryType, categoryName }) => ({ categoryType, categoryName })) }),
    'GET apis/holvern/v1/user/console/actions/category/:categoryType': ({ params }) => {
      // An unknown category falls back to no task types, and so to an empty list instead of a
      // failure.
      const { taskTypes = [] } =
        CATEGORIES.find(({ categoryType }) => categoryType === params.categoryType) ?? {};
      // The actionId is the task type, which is what the entity's history compares its actionId
      // with.
      return ok(
        PRODUCT_LINES.filter(({ taskType }) => taskTypes.includes(taskType)).map(
          ({ taskType, displayText }) => ({
            actionId: taskType,
            description: `${displayText} leads`,
          }),
        ),
      );
    },
  }),
  switches: {
    'Leads of the newer service': { leadManagementConfig: { leadManagementConfigV2KillSwitch: false } },
  },
};
