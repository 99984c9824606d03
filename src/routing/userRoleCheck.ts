import { GeneralConfigKeys } from '../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../constants/AppConstants';
import { ownEntry } from '../utils/object';

/** Whether a user of the role may see a feature: features map to a role type or to one role. */
export const userRoleCheck = (role: string, feature: string): boolean => {
  const allowed = ownEntry(getGeneralConfigValue(GeneralConfigKeys.ROLE_BASED_FEATURE), feature);
  if (!allowed || allowed === AppConstants.USER_TYPE.ALL) {
    return true;
  }
  const roles = ownEntry(getGeneralConfigValue(GeneralConfigKeys.ROLE_TYPE), allowed);
  return roles === undefined ? allowed === role : Array.isArray(roles) && roles.includes(role);
};
