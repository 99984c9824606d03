/*
 * Draws the reminder tile of one task and handles what the agent chooses in the reminder modal. A
 * press opens the modal with two callbacks, one to save a time and one to delete it. Both post an
 * analytics event and go through one sending step, which changes the service first and the phone's
 * notification second. The list then reloads after a delay, and the task's new `resheduledAt`
 * decides which label the tile has.
 */
import { postBulkEvent, postEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { TaskReminder } from '../../../../host/TaskReminder';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { createReminder, serverNow } from '../../data/taskReminders';
import { isLocalNotificationOn } from '../../shared/TaskReminderDataProvider';
import { NON_PENDING_STATES } from '../../shared/taskEnums';
import type { TaskInstance } from '../../shared/taskRecords';
import type { TaskRescheduleRequest } from '../../shared/taskRequests';
import type { TaskListDataProvider } from './TaskListDataProvider';
import { RenderTaskItemActions } from './taskItemWidgets';

interface ReminderButtonProps {
  task: TaskInstance;
  provider: TaskListDataProvider;
}

/** The tile that sets, changes or cancels a task's reminder, and keeps the phone's notification in step. */
export const ReminderButton = ({ task, provider }: ReminderButtonProps) => {
  const { taskInstanceId, description = '', taskStatus = '', taskType, resheduledAt, dueDate } = task;
  // Zero or less stands for no reminder. This one test picks the tile's label, the analytics event
  // and the call to the host.
  const hasReminder = resheduledAt > 0;
  const eventData = { screen: ROUTERS.TaskList, taskStatus, taskType };

  const send = async (request: TaskRescheduleRequest, tellHost: () => void) => {
    // The order matters: if the service does not take the change, nothing after this line runs, so
    // the phone keeps the notification that matches the old state.
    if (!(await createReminder(provider.life, request))) return;
    provider.tab.updateRefreshNeeded(true);
    // With local notifications off only the host call is left out; the refresh mark and the reload
    // still follow.
    if (isLocalNotificationOn()) tellHost();
    followUp(provider.life, provider.reloadSoon);
  };

  const onReminderSet = (rescheduleAt: number) => {
    const request = { taskInstanceId, scheduleType: 'SCHEDULE', rescheduleAt } as const;
    postBulkEvent(
      hasReminder ? AnalyticsEvents.ENTITY_LISTING_TASK_REMINDER_EDIT : AnalyticsEvents.CREATE_TASK_REMINDER,
      {
        ...request,
        ...eventData,
        previousReminderSet: resheduledAt,
      },
    );
    // `hasReminder` dates from the render that opened the modal. A task with `resheduledAt` 0
    // calls `addReminder`, and one with a positive time calls `updateReminder`.
    void send(request, () =>
      TaskReminder[hasReminder ? 'updateReminder' : 'addReminder'](
        taskInstanceId,
        description,
        taskStatus,
        rescheduleAt,
      ),
    );
  };

  const onReminderDelete = () => {
    // A cancel carries no time, unlike the `SCHEDULE` request.
    const request = { taskInstanceId, scheduleType: 'CANCEL' } as const;
    postEvent(AnalyticsEvents.DELETE_TASK_REMINDER, { bulk: false, eventData: { ...request, ...eventData } });
    void send(request, () => TaskReminder.removeReminder(taskInstanceId));
  };

  // The server's time is read at the press, not at the render, so a card that has been on show for
  // long still hands the modal a current one.
  const onReminder = () =>
    NavigationHelper.push(ROUTERS.ReminderModal, {
      shopName: provider.tab.entityMeta.name,
      selectedValue: resheduledAt,
      serverTime: serverNow(),
      dueDate,
      onSave: onReminderSet,
      onDelete: onReminderDelete,
    });

  return (
    <RenderTaskItemActions
      taskItemActions={hasReminder ? 'EDIT_REMINDER' : 'SET_REMINDER'}
      isDisabled={NON_PENDING_STATES.includes(taskStatus)}
      onClick={onReminder}
    />
  );
};
