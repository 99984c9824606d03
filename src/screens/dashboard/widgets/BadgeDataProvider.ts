import { AppConstants } from '../../../constants/AppConstants';
import { TaskReminderDataProvider } from '../../../features/tasks/shared/TaskReminderDataProvider';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AppDispatch } from '../../../store/AppStore';
import { storedLocation } from '../../../store/locationActions';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { TrelvinBridgeHelper } from '../courses/TrelvinBridgeHelper';

const { WIDGET_BADGE_TYPES } = AppConstants;

/** What a badge says while nothing is counted. */
export const UNCOUNTED = 'new';

/**
 * Works out what the badge of one tile says. Each return to the home screen counts anew, and only the newest count
 * holds: a late one would bring back what the agent has dealt with.
 */
export class BadgeDataProvider {
  constructor(
    private readonly dispatch: AppDispatch,
    private readonly setText: (text: string) => void,
    private readonly life: ScreenLife,
  ) {}

  async handleBadgeCount(target: string, value: string): Promise<void> {
    switch (target) {
      case WIDGET_BADGE_TYPES.TASK_REMINDER:
        await this.countReminders();
        break;
      case WIDGET_BADGE_TYPES.LMS_TRELVIN:
        await this.countCourses();
        break;
      case WIDGET_BADGE_TYPES.VALUE:
        this.setText(value);
        break;
    }
  }

  private countReminders(): Promise<void> {
    const isNewest = this.life.newest();
    const reminders = new TaskReminderDataProvider();
    const { lat, long } = this.dispatch(storedLocation);
    return reminders.getReminderCountForToday({ lat, lon: long }, (body) => {
      const data = getObjectValue(body, 'data');
      if (!isRecord(data) || !isNewest()) {
        return;
      }
      if (typeof data.taskCount === 'number') {
        this.setText(String(data.taskCount));
      }
      reminders.syncReminderForLocalNotification(readList(data, 'taskList'));
    });
  }

  /** Only a successful answer of none says that no course is left; a failed one keeps the last number. */
  private async countCourses(): Promise<void> {
    const isNewest = this.life.newest();
    const { success, data } = await TrelvinBridgeHelper.getCourseCount();
    const count = success ? getObjectValue(data, 'allPendingCourseCount') : undefined;
    if (typeof count === 'number' && isNewest()) {
      this.setText(count > 0 ? String(count) : UNCOUNTED);
    }
  }
}
