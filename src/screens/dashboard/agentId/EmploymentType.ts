/**
 * Names the employment types that agent ID cards tell apart.
 */
export const EmploymentType = {
  FTC: 'FTC',
  FTE: 'FTE',
  PAY_PER_PERFORMANCE: 'PAY_PER_PERFORMANCE',
} as const;
