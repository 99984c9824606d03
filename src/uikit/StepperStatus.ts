/**
 * Each value equals its key, so the union below also accepts plain strings.
 */
export const StepperStatus = {
  COMPLETED: 'COMPLETED',
  FOCUSED: 'FOCUSED',
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  NO_DATA: 'NO_DATA',
  AWAITING: 'AWAITING',
} as const;

export type StepperStatusValue = (typeof StepperStatus)[keyof typeof StepperStatus];
