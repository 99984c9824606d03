/** The kinds of the status tag. */
export const StatusVariants = {
  Success: 'Success',
  Pending: 'Pending',
  Neutral: 'Neutral',
  Error: 'Error',
  Warning: 'Warning',
} as const;

/**
 * Each of these values also occurs in `Edge`, so the bare string does not tell which set it came
 * from.
 */
export const Pill = {
  Recommended: 'Recommended',
  New: 'New',
  Popular: 'Popular',
  Promoted: 'Promoted',
  Sale: 'Sale',
  Ad: 'Ad',
} as const;

/**
 * `InProgress` is the one key that differs from its value, which has a space; compare through the
 * constant.
 */
export const Edge = {
  Immediate: 'Immediate',
  Delayed: 'Delayed',
  Recommended: 'Recommended',
  New: 'New',
  Popular: 'Popular',
  Promoted: 'Promoted',
  Sale: 'Sale',
  Ad: 'Ad',
  Error: 'Error',
  Pending: 'Pending',
  InProgress: 'In Progress',
} as const;

export const Status = {
  Active: 'Active',
  Pending: 'Pending',
  Expired: 'Expired',
  Declined: 'Declined',
  Cancelled: 'Cancelled',
} as const;
