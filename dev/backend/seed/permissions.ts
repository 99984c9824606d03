import { access } from '../../../src/constants/tables/access';

/** Tiles of the home screen that ask for a permission of their own. */
const tilePermissions = [
  'taskListingIcon_access',
  'edc_access',
  'user_onboarding_access',
  'incentive_calculator_access',
  'trelvin_icon_access',
  'fetch_incentive_access',
];

/** Everything an agent in the field may do; the manager's dashboard would switch the sector check off. */
export const allPermissions = (): string[] => [
  ...Object.values(access.USER_PERMISSIONS),
  access.SECTOR_REPORT,
  access.FEATURES.AGENT_LIVE_TRACKING,
  ...tilePermissions,
];
