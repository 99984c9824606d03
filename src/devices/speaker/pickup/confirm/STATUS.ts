import { SB_REVERSE_ORDER_STATUS } from '../../shared/constants/SbFlowConstants';

/** How a pickup stands. The checkout names the first three; "LOADING" is a check that has not been answered yet. */
export const STATUS = Object.freeze({
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  PENDING: 'PENDING',
  LOADING: 'LOADING',
} as const);

/** A legacy pickup's own status in the checkout's words. */
export const statusOfLegacyPickup = (status: string): string => {
  const { COMPLETED, POST_REVERSAL_TASKS_IN_PROGRESS, ABORTED } = SB_REVERSE_ORDER_STATUS;
  if (status === COMPLETED || status === POST_REVERSAL_TASKS_IN_PROGRESS) return STATUS.SUCCESS;
  if (status === ABORTED) return STATUS.FAILED;
  return status && STATUS.PENDING;
};
