/*
 * Takes reminder calls without keeping or scheduling anything.
 */
import type { TaskReminder as Binding } from '../../../src/host/TaskReminder';

export const TaskReminder = (): typeof Binding => ({
  syncAllReminders() {},
  addReminder() {},
  updateReminder() {},
  removeReminder() {},
});
