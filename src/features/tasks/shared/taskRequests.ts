import type { AppLocation } from '../../../context/AppContext';
import type { UnknownRecord } from '../../../utils/object';
import type { TaskStatusCommand } from './taskEnums';
import type { TaskFilters } from './taskRecords';

/** What all pages of one search are asked with. */
export interface TaskQuery {
  taskSearchRequestType?: string;
  location?: AppLocation;
  sorter?: string;
  filters?: TaskFilters;
  /** Only when a manager looks at another agent's tasks. */
  assignedTo?: string;
  /** Only when a manager looks at the tasks that another agent could take. */
  reporteeId?: string;
  sectorIds?: readonly string[];
  sectorId?: string;
  hotspotId?: string;
  /** Only tasks with a reminder, up to `endDate`. */
  needScheduledTasks?: boolean;
  endDate?: number;
}

export interface TaskSearchRequest extends TaskQuery {
  pageNo: number;
  /** The map sends its setting as it is stored: a text. */
  pageSize: unknown;
}

export type TaskStatsRequest = Pick<TaskQuery, 'assignedTo' | 'filters'>;

export type TaskFiltersRequest = Pick<TaskQuery, 'taskSearchRequestType' | 'location' | 'sectorIds'>;

export interface TaskListingRequest {
  entityId?: string;
  requestType: string;
  pageNo: number;
  pageSize: number;
  listingRequestMeta?: UnknownRecord;
}

export interface TaskCommandRequest {
  command: (typeof TaskStatusCommand)[keyof typeof TaskStatusCommand];
  taskInstanceId: string;
  meta?: UnknownRecord;
  actorCurrentLocation?: AppLocation;
}

export type TaskRescheduleRequest =
  | { taskInstanceId: string; scheduleType: 'SCHEDULE'; rescheduleAt: number }
  | { taskInstanceId: string; scheduleType: 'CANCEL' };
