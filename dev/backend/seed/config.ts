import { RnAppPrefsConfigDefaultConfig } from '../../../src/config/families/rnAppPrefs/RnAppPrefsConfigDefaultConfig';
import { TrelvinConfigDefaultConfig } from '../../../src/config/families/trelvin/TrelvinConfigDefaultConfig';

/** Configuration that the sample server delivers; the app's own values hold for every family that is not here. */
export const sampleConfig: Record<string, unknown> = {
  NavConfig: { enableNavigationActionEvent: true },
  appPrefs: { isBioMetricEnabled: true, biometricExpireInSecs: 1800 },
  RnAppPrefs: {
    ...RnAppPrefsConfigDefaultConfig.config,
    hamburgerMenuItems: [
      {
        title: 'My Team',
        subTitle: 'Who works with you',
        iconSource: 'GateMeeting',
        route: 'TeamList',
        show: true,
      },
      {
        title: 'Orders',
        subTitle: 'What your merchants wait for',
        iconSource: 'Inventory',
        route: 'OrderList',
        show: true,
      },
    ],
    showReferralCode: true,
    referralCodeShareText: 'Join me at Zorvane with the code <referralCode>.',
  },
  Trelvin: {
    ...TrelvinConfigDefaultConfig.config,
    trelvinCourseListing: { trelvinCourseListingFeatureFlag: true },
  },
};
