/*
 * Picks a grid's tiles from the general configuration by the grid's title and keeps those that
 * pass the tests of permission, business unit and minimum app version. The configuration is
 * treated as unchecked data: anything but a list gives no tiles, and entries that are not records
 * are dropped before the tests read them.
 */
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { isRecord, type UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';

const PARTS = 3;
/** Above every part of a version. */
const PART_LIMIT = 100_000;

/** Orders versions part by part: 3.10.0 is above 3.9.9 and below 4.0.0. */
export const convertAppversionToNumber = (version: string | null | undefined): number => {
  // A part that is missing or no number counts as 0, so null gives 0 and 3.10 equals 3.10.0.
  const parts = (version ?? '').split('.').map((part) => Number.parseInt(part, 10) || 0);
  let value = 0;
  for (let place = 0; place < PARTS; place += 1) {
    // 3.10.0 becomes (3 * 100,000 + 10) * 100,000 = 30,001,000,000, above 30,000,900,009 for
    // 3.9.9. The cap of 99,999 keeps a large part from spilling into the one before it.
    value = value * PART_LIMIT + Math.min(parts[place] ?? 0, PART_LIMIT - 1);
  }
  return value;
};

/** Admits every business unit. */
const APP_ACCESS = 'APP_ACCESS';

const isPermitted = (tile: UnknownRecord): boolean => {
  const permission = readText(tile, 'permission');
  return !permission || checkUserPermission(permission);
};

/**
 * A tile without a list is for everybody, but an empty list admits nobody.
 */
const isForBusinessUnit = ({ buCheckList }: UnknownRecord): boolean =>
  !Array.isArray(buCheckList) ||
  buCheckList.includes(APP_ACCESS) ||
  buCheckList.includes(UserContext.getInstance().getUserInfo().businessUnit);

const isForVersion = (tile: UnknownRecord): boolean =>
  convertAppversionToNumber(readText(tile, 'minimumVersion')) <=
  convertAppversionToNumber(AppConstants.APP_VERSION);

/** The tiles of one grid that this agent gets in this version of the app. */
export const getVisibleTiles = (gridTitle: string): UnknownRecord[] => {
  // Any title other than the start-with header gets the quick links.
  const tiles = getGeneralConfigValue(
    gridTitle === AppConstants.HOME_SCREEN_START_WITH_HEADER
      ? GeneralConfigKeys.HOME_SCREEN_START_WITH_BUTTONS
      : GeneralConfigKeys.HOME_SCREEN_QUICK_LINKS_BUTTONS,
  );
  return (Array.isArray(tiles) ? tiles : [])
    .filter(isRecord)
    .filter((tile) => isPermitted(tile) && isForBusinessUnit(tile) && isForVersion(tile));
};
