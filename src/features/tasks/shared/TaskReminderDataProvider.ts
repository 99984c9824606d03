import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppServerTime } from '../../../context/AppServerTime';
import { TaskReminder } from '../../../host/TaskReminder';
import type { ResultCallback } from '../../../net/resultHandlers';
import { REMINDER_DEFAULT_FILTER, REMINDER_DEFAULT_SORTER } from '../../../uikit/bars/ReminderWidget';
import { getStartEndMilliSecForDay } from '../../../utils/date';
import { readNumber, readText } from '../../../utils/read';
import { PointAndTaskDataSource } from './PointAndTaskNetworkHelper';

const PAGE_SIZE = 15;

/** The reminders that an agent has set on tasks. */
export class TaskReminderDataProvider {
  /** The tasks to come back to by the end of today, overdue ones included. */
  getReminderCountForToday(
    location: { lat?: number; lon?: number },
    callback: ResultCallback,
  ): Promise<void> {
    return PointAndTaskDataSource.searchTasks(
      {
        pageNo: 1,
        pageSize: PAGE_SIZE,
        taskSearchRequestType: 'ASSIGNED_VIEW',
        location,
        sorter: REMINDER_DEFAULT_SORTER,
        filters: REMINDER_DEFAULT_FILTER,
        needScheduledTasks: true,
        endDate: getStartEndMilliSecForDay(AppServerTime.getAppDate()).to,
      },
      callback,
    );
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
    if (
      reminders.length > 0 &&
      getGeneralConfigValue(GeneralConfigKeys.ENABLE_TASK_REMINDER_LOCAL_NOTIFICATION) === true
    ) {
      TaskReminder.syncAllReminders(reminders);
    }
  }
}
