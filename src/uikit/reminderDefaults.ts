/** How the reminder lists ask the task service for the agent's tasks. */
export const REMINDER_DEFAULT_SORTER = 'RESCHEDULE';

export const REMINDER_DEFAULT_FILTER = [
  { filterType: 'IN', fieldName: 'task_state', values: ['BOUNDED_ASSIGNED', 'SELF_ASSIGNED', 'STARTED'] },
];
