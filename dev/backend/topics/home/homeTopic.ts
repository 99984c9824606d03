import type { Topic } from '../../types';

/** The settings of the home screen and of the app as a whole. */
export const homeTopic: Topic = {
  settings: {
    NavConfig: { enableNavigationActionEvent: true },
    appPrefs: { isBioMetricEnabled: true, biometricExpireInSecs: 1800 },
    RnAppPrefs: {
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
  },
};
