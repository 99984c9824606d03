import { AppConstants } from '../constants/AppConstants';
import { apiLevel } from '../host/platform';

/** The last API level on which the foreground permission covers the background too. */
const LAST_LEVEL_WITH_ONE_PERMISSION = 28;

export const getPlatformSpecificLocationPermission = (): string =>
  apiLevel <= LAST_LEVEL_WITH_ONE_PERMISSION
    ? AppConstants.ACCESS_FINE_LOCATION
    : AppConstants.ACCESS_BACKGROUND_LOCATION;
