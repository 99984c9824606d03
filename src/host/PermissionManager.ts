/*
 * Binds the host's `PermissionManager` module. Callers pass one of its permission constants to the
 * check or the request, and a request also carries two sets of texts.
 */
import { hostModule } from './hostModule';

export interface PermissionRequestTexts {
  title: string;
  description: string;
  positiveBtnText: string;
}

export interface PermissionSettingsTexts {
  title: string;
  description: string;
}

interface PermissionManagerModule {
  readonly CAMERA_PERMISSION: string;
  readonly LOCATION_PERMISSION: string;
  readonly READ_PHONE_STATE: string;
  /** false = refused; rejects with an error whose message tells why, "GPS_DISABLED" among them. */
  requestPermission(
    permission: string,
    first: PermissionRequestTexts,
    second: PermissionSettingsTexts,
    flag: boolean,
  ): Promise<boolean>;
  checkPermission(permission: string): Promise<boolean>;
}

/**
 * These are Android's own permission names, used when the host publishes none, so that a constant
 * read here is still a string.
 */
export const PermissionManager = hostModule<PermissionManagerModule>('PermissionManager', {
  CAMERA_PERMISSION: 'android.permission.CAMERA',
  LOCATION_PERMISSION: 'android.permission.ACCESS_FINE_LOCATION',
  READ_PHONE_STATE: 'android.permission.READ_PHONE_STATE',
});
