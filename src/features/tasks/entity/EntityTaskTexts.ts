/**
 * Holds the wording for one entity's tasks, as literal types. The tab names are bare, since a
 * caller appends the count, and the line breaks inside the messages are part of the layout.
 */
export const EntityTaskTexts = {
  OpenTasks: 'Open Tasks',
  MyTasks: 'My Tasks',
  AllTasks: 'All Tasks',
  StoreDetails: 'Store Details',
  NoOpenTask: 'No Open Tasks are available now. \nGo to “My Tasks” to complete your tasks ',
  NoActiveTask: 'No Active Tasks. Go to “Open Tasks” \nto assign them to you',
  ViewMyTasksBtn: 'VIEW MY TASKS',
  ViewOpenTasks: 'VIEW OPEN TASKS',
  AssignToMe: 'ASSIGN TO ME',
  TaskHasBeenUnassigned: 'Task has been unassigned and moved to Open Tasks',
  TaskHasBeenAssigned: 'Task has been assigned to you and moved to My Tasks',
  CompletedOn: 'Completed On',
  START_TASK: 'GO TO TASK',
  SET_REMINDER: 'SET REMINDER',
  EDIT_REMINDER: 'EDIT REMINDER',
} as const;

/**
 * The primary button is the one that cancels, so going on takes the secondary one.
 */
export const TASK_REMINDER_UNASSGIN_ALERT = {
  TITLE: 'Are you sure ? ',
  MESSAGE:
    'This task has a reminder against it. Un-assigning it will remove the reminder.\nDo you still wish to continue',
  BTN_PRIMARY: 'Cancel',
  BTN_SECONDARY: 'Yes',
} as const;
