export const AgentOnboardingLeadGenDefaultConfig = {
  config: {
    educationQualificationList: [
      { qualification: 'BELOW_TENTH_CLASS', displayName: 'Below Tenth Class' },
      { qualification: 'TENTH_PASS', displayName: 'Tenth Pass' },
      { qualification: 'TWELFTH_PASS', displayName: 'Twelfth Pass' },
      { qualification: 'FULL_TIME_DIPLOMA', displayName: 'Full Time Diploma' },
      { qualification: 'GRADUATE', displayName: 'Graduate' },
      { qualification: 'POST_GRADUATE', displayName: 'Post Graduate' },
    ],
  },
};
