export const CourseStatus = {
  /** No course has been assigned yet. */
  UNKNOWN: 'UNKNOWN',
  ASSIGNED: 'ASSIGNED',
  COMPLETED: 'COMPLETED',
  EXPIRED: 'EXPIRED',
} as const;
