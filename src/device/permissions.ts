import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { PermissionManager } from '../host/PermissionManager';
import { apiLevel } from '../host/platform';
import { getObjectValue } from '../utils/object';
import { FRESH_FIX, LocationBridgeHelper } from './LocationBridgeHelper';

/** The last API level on which the foreground permission covers the background too. */
const LAST_LEVEL_WITH_ONE_PERMISSION = 28;

export const getPlatformSpecificLocationPermission = (): string =>
  apiLevel <= LAST_LEVEL_WITH_ONE_PERMISSION
    ? AppConstants.ACCESS_FINE_LOCATION
    : AppConstants.ACCESS_BACKGROUND_LOCATION;

const requestPermission = async (permission: string, title: string, description: string): Promise<boolean> =>
  PermissionManager.requestPermission(
    permission,
    { title, description, positiveBtnText: 'OK' },
    { title, description },
    true,
  );

/** Any position will do: it is asked for only so that the host offers to switch the location setting on. */
const offerPositioning = (): Promise<void> =>
  new Promise((resolve) => {
    const done = () => resolve();
    LocationBridgeHelper.getCurrentPosition(done, done, FRESH_FIX);
  });

const requestLocation = (permission: string): Promise<boolean> =>
  requestPermission(
    permission,
    'Location Read Permission',
    'Please allow access to read location to proceed further.',
  );

/** Whether the phone would look for a position without a question, neither for the permission nor for its setting. */
export const canLocateQuietly = async (): Promise<boolean> => {
  const permission = PermissionManager.LOCATION_PERMISSION;
  return (
    (await PermissionManager.checkPermission(permission)) && requestLocation(permission).catch(() => false)
  );
};

/** Calls back exactly once; the promise ends when the agent has answered the last dialog that this opened. */
export const requestLocationPermission = async (
  permission: string,
  callback: (granted: boolean) => void,
): Promise<void> => {
  let granted: boolean;
  try {
    granted = await requestLocation(permission);
  } catch (error) {
    const message = getObjectValue(error, 'message') ?? '';
    callback(false);
    const offer = message === AppConstants.GPS_DISABLED ? offerPositioning() : undefined;
    postBulkEvent(AnalyticsEvents.LOCATION_PERMISSION_ERROR, { success: false, message });
    await offer;
    return;
  }
  callback(granted);
  postBulkEvent(AnalyticsEvents.LOCATION_PERMISSION_RESOLVED, { success: granted });
};

export const requestCameraPermission = (): void => {
  requestPermission(
    PermissionManager.CAMERA_PERMISSION,
    'Camera Access',
    'Please allow access to camera to proceed further.',
  ).catch(() => {});
};

export const requestReadPhoneStatePermission = (): void => {
  requestPermission(
    PermissionManager.READ_PHONE_STATE,
    'Phone State Read Permission',
    'Please allow access to read Phone State to proceed further.',
  ).catch(() => {});
};
