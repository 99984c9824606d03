import { deploymentSettings } from '../../../constants/deploymentSettings';

export const HurdleDefaultConfig = {
  config: {
    profileHurdleFeatureFlag: false,
    workflows: {
      zubAgentCourseStatusRestrictionsKey: {
        blocking: { route: 'TrelvinCourseListingModal', routeParams: {} },
      },
      appVersionUpdate: {
        blocking: {
          route: 'ForceUpdateScreen',
          routeParams: {
            title: 'Please update your app',
            subtitle:
              'You are currently using an outdated version. To continue using the app, please update to the latest version.',
            updateUrl: deploymentSettings.APP_UPDATE_URL,
          },
        },
      },
    },
  },
};
