import { field, numberField, ok } from '../../answers';
import type { ServerAnswer, ServerRequest, Topic } from '../../types';
import { categoryName } from '../../world/categories';
import { addressLine } from '../../world/places';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';

/** A task as the task service describes it, with its store as that is now. */
export function taskRecord(world: World, task: Task) {
  const { storeId, merchantId, name, categoryId, address, place } = world.store(task.storeId);
  const { status, holderId: _holderId, reminderAt, storeId: entityId, ...rest } = task;
  const location = { lat: place.latitude, lon: place.longitude };
  return {
    ...rest,
    entityId,
    taskStatus: status,
    location,
    attributes: [{ displayText: 'pts', value: task.points }],
    resheduledAt: reminderAt ?? 0,
    entityMeta: {
      entityId,
      entityType: 'STORE',
      name,
      genre: categoryName(categoryId),
      merchantId,
      storeId,
      phoneNumber: world.merchant(merchantId).phoneNumber,
      location,
      attributes: [{ displayText: 'Address', value: addressLine(address) }],
    },
  };
}

function searchTasks(world: World, request: ServerRequest): ServerAnswer {
  const pageNo = numberField(request, 'pageNo', 1);
  const pageSize = numberField(request, 'pageSize', 15);
  const endDate = numberField(request, 'endDate', Number.POSITIVE_INFINITY);
  const needsReminder = field(request, 'needScheduledTasks') === true;
  const tasks = world.tasks.filter(
    ({ holderId, reminderAt }) =>
      holderId === request.agentId && (!needsReminder || (reminderAt !== null && reminderAt <= endDate)),
  );
  return ok({
    taskCount: tasks.length,
    taskList: tasks.slice((pageNo - 1) * pageSize, pageNo * pageSize).map((task) => taskRecord(world, task)),
  });
}

export const tasksTopic: Topic = {
  answers: (world) => ({
    'POST apis/holvern/v1/task/search': (request) => searchTasks(world, request),
  }),
};
