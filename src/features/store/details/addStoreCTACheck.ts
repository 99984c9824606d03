/*
 * Decides whether the add-store action is open, from one general config value, the merchant type
 * and a permission whose name that same config value supplies.
 */
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { readFlag, readList, readText } from '../../../utils/read';

/** Whether this agent may give a merchant of this type a further store. */
export const addStoreCTACheck = ({
  merchantType,
  businessUnit,
}: {
  merchantType: string;
  businessUnit: unknown;
}): boolean => {
  const rules = getGeneralConfigValue(GeneralConfigKeys.ADD_STORE_VISIBILITY_CHECK);
  if (!merchantType || merchantType === 'P2P_MERCHANT' || !readFlag(rules, 'ENABLE_ADD_STORE_FEATURE')) {
    return false;
  }
  const units = readList(
    rules,
    checkUserPermission(readText(rules, 'ACCESS_PERMISSION'))
      ? 'BU_ACCESS_SET_WITH_PERMISSION'
      : 'BU_ACCESS_SET_WITHOUT_PERMISSION',
  );
  // An empty list lets every business unit through; a filled one needs an exact match, so ['A']
  // admits 'A' but not 'a'.
  return units.length === 0 || units.includes(businessUnit);
};
