/**
 * Names the update states and supplies the default app preferences, which start at NO_UPDATE
 * without a link.
 */
export const AppUpdateStatus = {
  UPDATE_REQUIRED: 'UPDATE_REQUIRED',
  UPDATE_RECOMMENDED: 'UPDATE_RECOMMENDED',
  BUNDLE_UPDATE: 'BUNDLE_UPDATE',
  NO_UPDATE: 'NO_UPDATE',
} as const;

/**
 * These defaults raise no prompt by themselves: the processor looks at delivered values, where any
 * truthy versionData counts, even one with NO_UPDATE.
 */
export const RnAppPrefsConfigDefaultConfig = {
  config: {
    versionData: { updateStatus: AppUpdateStatus.NO_UPDATE, updateLink: null },
    locationRetryConfig: {
      retryLimit: 0,
      retryDelay: 300,
      /** The server's spelling. */
      accuracyThresold: 100,
      proceedOnLimitBreach: true,
      retryMessage: 'Bad Location accuracy, retrying to get more accurate location.',
    },
    locationErrorConfig: { killSwitchOff: false, retryCount: 4 },
    killSwitchPosLocationValidation: true,
    killSwitchKestrumContextCheck: true,
    showHamburgerMenu: true,
    killSwitchPNInbox: false,
  },
};
