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

const forManagersOnly: string[] = [
  access.TSM_DASHBOARD,
  access.USER_PERMISSIONS.TEAM_SCORE_CARD,
  access.USER_PERMISSIONS.TEAM_TASK_ACCESS,
  access.USER_PERMISSIONS.USER_MANAGEMENT,
  access.USER_PERMISSIONS.USER_REQUESTS_MANAGEMENT,
];

/** Everything there is. The manager's dashboard switches the sector check off. */
export const managerPermissions = (): string[] => [
  ...Object.values(access.USER_PERMISSIONS),
  access.TSM_DASHBOARD,
  access.SECTOR_REPORT,
  access.FEATURES.AGENT_LIVE_TRACKING,
  ...tilePermissions,
];

/** More than a real agent may do, so that one person can walk every flow but those about a team. */
export const agentPermissions = (): string[] =>
  managerPermissions().filter((permission) => !forManagersOnly.includes(permission));
