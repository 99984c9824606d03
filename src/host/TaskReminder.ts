/*
 * Binds the host's `TaskReminder` module, which takes reminders as a whole list or one by one.
 */
import { hostModule } from './hostModule';

export interface Reminder {
  taskId: string;
  taskDesc: string;
  /** Epoch milliseconds. */
  time: number;
  taskState: string;
}

interface TaskReminderModule {
  syncAllReminders(reminders: Reminder[]): void;
  /**
   * Three strings stand side by side, so the compiler does not notice swapped ones; the order is
   * id, description, status.
   */
  addReminder(taskInstanceId: string, description: string, taskStatus: string, time: number): void;
  /** Also for a task without a reminder. */
  updateReminder(taskInstanceId: string, description: string, taskStatus: string, time: number): void;
  removeReminder(taskInstanceId: string): void;
}

export const TaskReminder = hostModule<TaskReminderModule>('TaskReminder');
