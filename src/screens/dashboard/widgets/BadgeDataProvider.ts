import { AppConstants } from '../../../constants/AppConstants';
import { TaskReminderDataProvider } from '../../../features/tasks/shared/TaskReminderDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { storedLocation } from '../../../store/locationActions';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { TrelvinBridgeHelper } from '../shared/TrelvinBridgeHelper';

const { WIDGET_BADGE_TYPES } = AppConstants;

/** What a badge says while nothing is counted. */
export const UNCOUNTED = 'new';

/** Works out what the badge of one tile says. */
export class BadgeDataProvider {
  private counts = 0;

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly setText: (text: string) => void,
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
    const isLatest = this.beginCount();
    const reminders = new TaskReminderDataProvider();
    const { lat, long } = this.dispatch(storedLocation);
    return reminders.getReminderCountForToday({ lat, lon: long }, (body) => {
      const data = getObjectValue(body, 'data');
      if (!isRecord(data) || !isLatest()) {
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
    const isLatest = this.beginCount();
    const { success, data } = await TrelvinBridgeHelper.getCourseCount();
    const count = success ? getObjectValue(data, 'allPendingCourseCount') : undefined;
    if (typeof count === 'number' && isLatest()) {
      this.setText(count > 0 ? String(count) : UNCOUNTED);
    }
  }

  /** Each return to the home screen counts anew: a late answer would bring back what the agent has dealt with. */
  private beginCount(): () => boolean {
    this.counts += 1;
    const count = this.counts;
    return () => count === this.counts;
  }
}
