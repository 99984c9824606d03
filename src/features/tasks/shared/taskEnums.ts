/*
 * Holds the fixed words with which tasks are described, filtered and commanded, and sorts the
 * statuses into groups. The groups are typed as plain string lists, so a status that arrives as
 * any text can be looked up without a cast. They overlap: COMPLETED and VERIFICATION_SUCCESS are
 * both non-pending and done.
 */
import { AppConstants } from '../../../constants/AppConstants';

export const TaskStatus = { ...AppConstants.TASK_STATUS, STARTED: 'STARTED' } as const;

/** The agent holds the task and still has to do it. */
export const PENDING_STATES: readonly string[] = [
  TaskStatus.BOUNDED_ASSIGNED,
  TaskStatus.SELF_ASSIGNED,
  TaskStatus.STARTED,
];

/**
 * Not the exact opposite of the pending states: FINISHED is in neither list. Nor does it mean
 * done, since VERIFICATION_FAILED and IN_PROGRESS are missing from `DONE_STATES`.
 */
export const NON_PENDING_STATES: readonly string[] = [
  TaskStatus.VERIFICATION_SUCCESS,
  TaskStatus.COMPLETED,
  TaskStatus.VERIFICATION_FAILED,
  TaskStatus.IN_PROGRESS,
];

/** Never offered as the next task. */
export const DONE_STATES: readonly string[] = [
  TaskStatus.COMPLETED,
  TaskStatus.VERIFICATION_SUCCESS,
  TaskStatus.FINISHED,
];

export const isPending = (taskStatus = ''): boolean => PENDING_STATES.includes(taskStatus);

export const TaskStatusCommand = {
  ASSIGN: 'ASSIGN',
  /** Gives a self-assigned task back. */
  AVAILABLE: 'AVAILABLE',
  CREATE: 'CREATE',
  VERIFY: 'VERIFY',
  COMPLETE: 'COMPLETE',
  UPDATE: 'UPDATE',
  START: 'START',
  USER_TASK_CREATION: 'USER_TASK_CREATION',
} as const;

/**
 * The key ESCALATION_VIEW has the value ESCALATED_VIEW, so the key's own text can't replace the
 * constant.
 */
export const TaskViewType = {
  ASSIGNED_VIEW: 'ASSIGNED_VIEW',
  DISCOVERY_VIEW: 'DISCOVERY_VIEW',
  SECTOR_DISCOVERY_VIEW: 'SECTOR_DISCOVERY_VIEW',
  ESCALATION_VIEW: 'ESCALATED_VIEW',
  ENTITY_VIEW: 'ENTITY_VIEW',
  HOTSPOT_DISCOVERY_VIEW: 'HOTSPOT_DISCOVERY_VIEW',
} as const;

export const TaskSorterType = { CREATED_AT: 'CREATED_AT', LOCATION: 'LOCATION' } as const;

/** The key under which a filter selection holds its sorter. */
export const SORTER = 'sorter';
export const DEFAULT_SORTER = TaskSorterType.LOCATION;

export const FilterOperator = {
  IN: 'IN',
  EQUALS: 'EQUALS',
  GREATER_EQUAL_NUMBER: 'GREATER_EQUAL_NUMBER',
  LESS_THAN_NUMBER: 'LESS_THAN_NUMBER',
} as const;

/**
 * The values are the names of the `TaskFilter` fields that hold one value or a list.
 */
export const FilterValue = { SINGLE_VALUE: 'value', MULTI_VALUE: 'values' } as const;

export const ACTION = {
  DIRECTION: 'DIRECTION',
  SCREEN_NAV: 'SCREEN_NAV',
  MARK_COMPLETE: 'MARK_COMPLETE',
  PHONE_CALL: 'PHONE_CALL',
} as const;

export const PROMPT_TYPE = { ALERT: 'ALERT', TOAST: 'TOAST' } as const;

export const ACTION_KEY = { COMPLETION_META: 'COMPLETION_META' } as const;
