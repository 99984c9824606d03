/*
 * Answers the task searches, listings, counts, map points and filter menus. A request first picks
 * a view, which decides whose or which tasks count, and then narrows it by filters, sector and
 * reminder. The search returns the whole sorted result; paging, counting and mapping to points
 * happen afterwards on that list. Listings for one entity take their own path, with other request
 * fields and without sorting. Tasks are read here but not changed.
 */
import { PENDING_STATES } from '../../../../src/features/tasks/shared/taskEnums';
import { readList, readNumber } from '../../../../src/utils/read';
import { failure, field, numberField, ok, textField } from '../../answers';
import type { ServerRequest, Service } from '../../types';
import { HOME, type Place } from '../../world/places';
import { sectorAt } from '../../world/sectors';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';
import { isInHotspot } from './hotspots';
import { COMMON_GROUPS, passesAll, STATE_GROUP } from './taskFilters';
import { entityIdOf, metresTo, taskRecord } from './taskRecords';

/**
 * The keys do two jobs: stats counts by them, and sends them along as the task_state values behind
 * each figure. The order here is the order of the answer.
 */
const BUCKETS = {
  Pending: PENDING_STATES,
  'In Review': ['COMPLETED'],
  Approved: ['VERIFICATION_SUCCESS'],
  Rejected: ['VERIFICATION_FAILED'],
};

/**
 * Each coordinate falls back by itself to that of HOME when it reads as 0 or NaN.
 */
const placeOf = ({ body }: ServerRequest): Place => ({
  latitude: readNumber(body, 'location.lat') || HOME.latitude,
  longitude: readNumber(body, 'location.lon') || HOME.longitude,
});

function isInView(world: World, request: ServerRequest, task: Task, view: string): boolean {
  const isOpen = task.status === 'AVAILABLE';
  switch (view) {
    case 'ASSIGNED_VIEW':
      // Without assignedTo the signed-in agent's own tasks are meant. Finished ones stay in this
      // view, because completing a task keeps its holder.
      return task.holderId === (textField(request, 'assignedTo') || request.agentId);
    case 'ESCALATED_VIEW':
      // A task leaves this view on completion, though its escalation mark stays.
      return task.isEscalated === true && task.completedOn === null;
    case 'HOTSPOT_DISCOVERY_VIEW':
      return isOpen && isInHotspot(world, task, textField(request, 'hotspotId'));
    case 'SECTOR_DISCOVERY_VIEW': {
      const chosen = readList(request.body, 'sectorIds');
      // Sectors chosen in the request replace the agent's own ones, even where the agent doesn't
      // belong to them. The agent is looked up just when none are chosen.
      const sectorIds: unknown[] = chosen.length > 0 ? chosen : world.person(request.agentId).sectorIds;
      return isOpen && sectorIds.includes(world.store(task.storeId).sectorId);
    }
    case 'DISCOVERY_VIEW':
      return isOpen;
    default:
      // An empty or unknown view restricts nothing, so the other conditions of the search decide
      // alone.
      return true;
  }
}

/** All pages of a search, in its order. */
function search(
  world: World,
  request: ServerRequest,
  view = textField(request, 'taskSearchRequestType'),
): Task[] {
  const sectorId = textField(request, 'sectorId');
  // Without an end date any set reminder passes the check below.
  const endDate = numberField(request, 'endDate', Number.POSITIVE_INFINITY);
  const needsReminder = field(request, 'needScheduledTasks') === true;
  const sorter = textField(request, 'sorter');
  // Lower ranks come first. For CREATED_AT the position in world.tasks stands for age: positions
  // 0, 1, 2 rank 0, -1, -2, so the last one leads. For RESCHEDULE the earliest reminder leads, and
  // tasks without one count as 0. Any other sorter means nearest first.
  const rank = (task: Task) => {
    if (sorter === 'RESCHEDULE') return task.reminderAt ?? 0;
    return sorter === 'CREATED_AT' ? -world.tasks.indexOf(task) : metresTo(world, task, placeOf(request));
  };
  // Filtering makes a new array, so sorting leaves world.tasks in its order, on which the
  // CREATED_AT rank depends. Ranks are worked out once per task before the sort, not at every
  // comparison; equal ranks keep the world's order.
  return world.tasks
    .filter(
      (task) =>
        isInView(world, request, task, view) &&
        passesAll(task, readList(request.body, 'filters')) &&
        (!sectorId || world.store(task.storeId).sectorId === sectorId) &&
        (!needsReminder || (task.reminderAt !== null && task.reminderAt <= endDate)),
    )
    .map((task) => ({ task, rank: rank(task) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ task }) => task);
}

function pageOf(world: World, request: ServerRequest, tasks: Task[]) {
  const pageNo = numberField(request, 'pageNo', 1);
  const pageSize = numberField(request, 'pageSize', 15);
  // Pages count from 1: page 2 of size 15 takes indexes 15 to 29. A page past the end is empty,
  // while taskCount still gives the full number.
  const page = tasks.slice((pageNo - 1) * pageSize, pageNo * pageSize);
  return ok({
    taskCount: tasks.length,
    taskList: page.map((task) => taskRecord(world, task, placeOf(request))),
  });
}

function stats(world: World, request: ServerRequest) {
  // The view is fixed here whatever the request names, but its filters, sector and reminder
  // conditions still apply.
  const tasks = search(world, request, 'ASSIGNED_VIEW');
  const buckets = Object.entries(BUCKETS).map(([displayText, keys]) => ({
    displayText,
    fieldName: 'task_state',
    keys,
    value: tasks.filter(({ status }) => keys.includes(status)).length,
    clickable: true,
  }));
  // Points add up over all tasks found, whatever their status, so rejected ones count too.
  const total = tasks.reduce((sum, { points }) => sum + points, 0);
  return ok({ stats: [...buckets, { displayText: 'Points', value: total, clickable: false }] });
}

function pointOf(world: World, { storeId, taskInstanceId, points }: Task) {
  const { place, name } = world.store(storeId);
  return {
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [place.latitude, place.longitude] },
    properties: { task_instance_id: taskInstanceId, points, title: name },
  };
}

/**
 * The view stands in requestType here, not in taskSearchRequestType, and the result keeps the
 * order of world.tasks.
 */
const entityTasks = (world: World, request: ServerRequest): Task[] =>
  world.tasks.filter(
    (task) =>
      entityIdOf(world, task) === textField(request, 'entityId') &&
      isInView(world, request, task, textField(request, 'requestType')) &&
      passesAll(task, readList(request.body, 'listingRequestMeta.additionalFilters')),
  );

export const searchAnswers: Service = (world) => ({
  'POST apis/holvern/v1/task/search': (request) => pageOf(world, request, search(world, request)),
  'POST apis/holvern/v1/task/escalationTaskSearch': (request) =>
    pageOf(world, request, search(world, request)),
  'POST apis/holvern/v1/task/listing': (request) => pageOf(world, request, entityTasks(world, request)),
  'POST apis/holvern/v1/task/stats': (request) => stats(world, request),
  'POST apis/holvern/v1/task/list': (request) =>
    ok({ taskDetails: search(world, request).map((task) => pointOf(world, task)) }),
  'POST apis/holvern/v3/task/filters': (request) =>
    ok({
      filters: [
        ...(textField(request, 'taskSearchRequestType') === 'ASSIGNED_VIEW' ? [STATE_GROUP] : []),
        ...COMMON_GROUPS,
      ],
    }),
  'GET apis/sarnet/v1/agent/fetch/sectorId': ({ query, agentId }) => {
    const { sectorIds } = world.person(agentId);
    const sector = sectorAt(world.sectors, {
      latitude: Number(query.latitude),
      longitude: Number(query.longitude),
    });
    // Finding a sector at the place is not enough: it must be one of the agent's. Otherwise the
    // error code tells an agent who has sectors elsewhere from one who has none.
    if (sector && sectorIds.includes(sector.sectorId)) return ok({ sectorId: sector.sectorId });
    return failure(
      400,
      sectorIds.length > 0 ? 'NO_ACCESSIBLE_SECTOR_FOUND' : 'NO_SECTOR_FOUND',
      'No sector here',
    );
  },
});
