/**
 * ID-card texts by employment type; only PAY_PER_PERFORMANCE has a roleText, so readers must allow
 * for its absence.
 */
export const UserConfigDefaultConfig = {
  config: {
    employmentTypeMeta: {
      FTE: { idCardScreenTitle: 'Digital ID card' },
      FTC: { idCardScreenTitle: 'Digital ID card' },
      PAY_PER_PERFORMANCE: { idCardScreenTitle: 'Digital ID card', roleText: 'Freelance Partner' },
    },
  },
};
