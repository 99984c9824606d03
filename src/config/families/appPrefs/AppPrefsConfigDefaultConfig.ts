export const AppPrefsConfigDefaultConfig = {
  config: { isBioMetricEnabled: false, biometricExpireInSecs: 1800 },
};
