import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppServerTime } from '../../../context/AppServerTime';
import { TaskReminder } from '../../../host/TaskReminder';
import type { ResultCallback } from '../../../net/resultHandlers';
import { dataSourceCallbackBindPlainResp } from '../../../net/resultHandlers';
import { REMINDER_DEFAULT_FILTER, REMINDER_DEFAULT_SORTER } from '../../../uikit/bars/ReminderWidget';
import { getStartEndMilliSecForDay } from '../../../utils/date';
import { readNumber, readText } from '../../../utils/read';
import { PointAndTaskDataSource } from './PointAndTaskDataSource';
import { TaskConstants } from './TaskConstants';
import { TaskViewType } from './taskEnums';

export const isLocalNotificationOn = (): boolean =>
  getGeneralConfigValue(GeneralConfigKeys.ENABLE_TASK_REMINDER_LOCAL_NOTIFICATION) === true;

/** The reminders that an agent has set on tasks. */
export class TaskReminderDataProvider {
  /** The tasks to come back to by the end of today, overdue ones included. */
  getReminderCountForToday(
    location: { lat?: number; lon?: number },
    callback: ResultCallback,
  ): Promise<void> {
    const search = PointAndTaskDataSource.searchTasks({
      pageNo: TaskConstants.FIRST_PAGE,
      pageSize: TaskConstants.LIMIT,
      taskSearchRequestType: TaskViewType.ASSIGNED_VIEW,
      location,
      sorter: REMINDER_DEFAULT_SORTER,
      filters: REMINDER_DEFAULT_FILTER,
      needScheduledTasks: true,
      endDate: getStartEndMilliSecForDay(AppServerTime.getAppDate()).to,
    });
    return dataSourceCallbackBindPlainResp(search, callback);
  }

  /** Gives the host the reminders still ahead, so that it reminds the agent while the app is closed. */
  syncReminderForLocalNotification(taskList: readonly unknown[]): void {
    const now = AppServerTime.getAppDate().getTime();
    const reminders = taskList
      .map((task) => ({
        taskId: readText(task, 'taskInstanceId'),
        taskDesc: readText(task, 'description'),
        time: readNumber(task, 'resheduledAt'),
        taskState: readText(task, 'taskStatus'),
      }))
      .filter(({ time }) => time > now);
    if (reminders.length > 0 && isLocalNotificationOn()) {
      TaskReminder.syncAllReminders(reminders);
    }
  }
}
