/*
 * Describes the filters that the app can offer and applies the filter trees that it sends back. A
 * group's key serves as the field of its options, and fieldsOf maps such names to the task's
 * properties. A list of filters is joined by AND, while passes and passesAll call each other to
 * walk nested ones.
 */
import { getObjectValue, ownEntry } from '../../../../src/utils/object';
import { readList, readNumber, readText } from '../../../../src/utils/read';
import type { Task } from '../../world/tasks';

const group = (key: string, displayText: string, options: Record<string, string>) => ({
  key,
  displayText,
  groupingOperator: 'OR',
  multipleSelect: key !== 'sorter',
  options: Object.entries(options).map(([option, caption]) => ({
    key: option,
    displayText: caption,
    operator: 'EQUALS',
    field: key,
  })),
});

export const STATE_GROUP = group('task_state', 'Task Status', {
  BOUNDED_ASSIGNED: 'Bounded Assigned',
  SELF_ASSIGNED: 'Self Assigned',
  STARTED: 'Started',
  COMPLETED: 'In Review',
  VERIFICATION_SUCCESS: 'Approved',
  VERIFICATION_FAILED: 'Rejected',
});

export const COMMON_GROUPS = [
  group('task_type', 'Task Type', { DEVICE_DEPLOYMENT: 'Speaker', STORE_AUDIT: 'Store audit', LEAD: 'Lead' }),
  // Without an operator the app sends it as the sorter alone.
  {
    ...group('sorter', 'Sort', { LOCATION: 'Nearest', CREATED_AT: 'Newest' }),
    groupingOperator: undefined,
  },
];

/**
 * A filter can name these fields; a group with a new key needs an entry here to have something to
 * compare.
 */
const fieldsOf = (task: Task) => ({
  task_state: task.status,
  task_type: task.taskType,
  task_instance_id: task.taskInstanceId,
  completed_on: task.completedOn,
  action_id: task.actionId,
});

function passes(task: Task, filter: unknown): boolean {
  const value: unknown = ownEntry(fieldsOf(task), readText(filter, 'fieldName'));
  const inner = readList(filter, 'filters');
  switch (readText(filter, 'filterType')) {
    case 'OR':
      // An empty OR lets the task through; some() alone would reject it.
      return inner.length === 0 || inner.some((one) => passes(task, one));
    case 'AND':
      return passesAll(task, inner);
    case 'IN':
      return readList(filter, 'values').includes(value);
    case 'GREATER_EQUAL_NUMBER':
      // The type check matters for completed_on, which is null until completion: JavaScript would
      // take null >= 0 as true. Together with LESS_THAN_NUMBER this makes a range that includes
      // its start and excludes its end.
      return typeof value === 'number' && value >= readNumber(filter, 'value');
    case 'LESS_THAN_NUMBER':
      return typeof value === 'number' && value < readNumber(filter, 'value');
    default:
      // Any other filter type, EQUALS among them, compares strictly, so the text "5" does not
      // match the number 5.
      return value === getObjectValue(filter, 'value');
  }
}

export const passesAll = (task: Task, filters: unknown[]): boolean =>
  filters.every((filter) => passes(task, filter));
