import { TrelvinConfigDefaultConfig } from '../../../src/config/families/trelvin/TrelvinConfigDefaultConfig';

/** Configuration that the sample server delivers; the app's own values hold for every family that is not here. */
export const sampleConfig: Record<string, unknown> = {
  NavConfig: { enableNavigationActionEvent: true },
  appPrefs: { isBioMetricEnabled: true, biometricExpireInSecs: 1800 },
  Trelvin: {
    ...TrelvinConfigDefaultConfig.config,
    trelvinCourseListing: { trelvinCourseListingFeatureFlag: true },
  },
};
