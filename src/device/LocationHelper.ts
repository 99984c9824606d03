import { postBulkEvent } from '../analytics/postEvent';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { RnAppPrefsConfigDefaultConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfigDefaultConfig';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { AppContext, type AppLocation } from '../context/AppContext';
import type { ErrorObject } from '../errors/errorHandler';
import type { Position } from '../host/Geolocation';
import { PermissionManager } from '../host/PermissionManager';
import { showShortToast } from '../host/toast';
import { currentScene } from '../navigation/navigationRef';
import { watchSession } from '../net/NetworkMiddleware';
import { lazy } from '../utils/lazy';
import { isNull, type UnknownRecord } from '../utils/object';
import { readRecord } from '../utils/read';
import { handleFunctionRetry } from './handleFunctionRetry';
import { FRESH_FIX, LocationBridgeHelper } from './LocationBridgeHelper';
import {
  LocationErrorProviderImpl,
  type OnLocationError,
  type OnPosition,
} from './LocationErrorProviderImpl';
import { getLocationErrorObj } from './locationErrors';
import { requestLocationPermission } from './permissions';

/** The location and null, or null and the error (also null when the permission was refused). */
export type LocationCallback = (location: AppLocation | null, error: ErrorObject | null) => void;

const readAppPrefs = async (): Promise<unknown> => {
  try {
    return await RnAppPrefsConfig.clazz.getInstance().getConfig();
  } catch {
    return RnAppPrefsConfigDefaultConfig.config;
  }
};

/**
 * Delivered settings replace the built-in ones whole, and may lack a section or a part of one: without a threshold no
 * position would be good enough, for all agents at once.
 */
const readSection = async (name: 'locationRetryConfig' | 'locationErrorConfig'): Promise<UnknownRecord> => {
  const stored = readRecord(await readAppPrefs(), name);
  const given = Object.entries(stored).filter(([, value]) => !isNull(value));
  return { ...RnAppPrefsConfigDefaultConfig.config[name], ...Object.fromEntries(given) };
};

interface RetryDialog {
  /** Failures go straight to the caller. */
  isOff: boolean;
  provider: LocationErrorProviderImpl;
}

const retryDialog = lazy(async (): Promise<RetryDialog> => {
  const config = await readSection('locationErrorConfig');
  return {
    isOff: Boolean(config.killSwitchOff),
    provider: new LocationErrorProviderImpl(
      LocationHelper.fetchLocationWithPermission,
      Number(config.retryCount),
    ),
  };
});

/** The agent's position: one fresh fix for each call. */
export const LocationHelper = {
  /**
   * Ends when the permission has been answered; the position comes through the callback, unless the agent's session has
   * ended: their press must not go on in the next agent's name. A function is asked for the retry dialog when the search
   * has failed: the agent may have gone on by then.
   */
  enableLocation(
    callback?: LocationCallback,
    withRetryDialog: boolean | (() => boolean) = true,
  ): Promise<void> {
    const isSameSession = watchSession();
    const onSuccess: OnPosition = ({ coords }) => {
      const location = { lat: coords.latitude, lon: coords.longitude };
      AppContext.getInstance().setCurrentLocation(location);
      if (isSameSession()) callback?.(location, null);
    };
    const onFailure: OnLocationError = (error) => {
      AppContext.getInstance().setCurrentLocation({});
      if (isSameSession()) callback?.(null, error);
    };
    return LocationHelper.fetchLocationWithPermission(onSuccess, (error) => {
      const mayAsk = typeof withRetryDialog === 'function' ? withRetryDialog() : withRetryDialog;
      if (callback && mayAsk) void LocationHelper.handleLocationError(onFailure, error, onSuccess);
      else onFailure(error);
    });
  },

  fetchLocationWithPermission(success: OnPosition, failure: OnLocationError): Promise<void> {
    return requestLocationPermission(PermissionManager.LOCATION_PERMISSION, (granted) => {
      if (granted) {
        void LocationHelper.fetchLocationRetry(success, failure);
      } else {
        failure(null);
      }
    });
  },

  /** Repeats the fix while it is too imprecise. */
  async fetchLocationRetry(success?: OnPosition, failure?: OnLocationError): Promise<void> {
    const config = await readSection('locationRetryConfig');
    const threshold = Number(config.accuracyThresold);

    handleFunctionRetry<Position, ErrorObject | null>({
      identifier: AppConstants.FUNCTION_RETRY_IDENTIFIER.LOCATION,
      retryMessage: String(config.retryMessage),
      retryLimit: Number(config.retryLimit),
      retryDelay: Number(config.retryDelay),
      retryFunction: LocationHelper.getLocationData,
      retryCondition: ({ coords }) => typeof coords.accuracy === 'number' && coords.accuracy >= threshold,
      onResolve: (position) => {
        LocationHelper.postLocationEvent(AnalyticsEvents.LOCATION_RESOLVED, position);
        success?.(position);
      },
      onFailure: (error) => failure?.(error),
      onThresoldBreach: (position) => {
        LocationHelper.postLocationEvent(AnalyticsEvents.LOCATION_RETRY_LIMIT_BREACHED, position);
        if (config.proceedOnLimitBreach) {
          success?.(position);
          return;
        }
        showShortToast(AppConstants.LOCATION_ERROR);
        failure?.(getLocationErrorObj(undefined));
      },
    });
  },

  getLocationData(success: OnPosition, failure: OnLocationError): void {
    LocationBridgeHelper.getCurrentPosition(
      (position) => {
        success(position);
        LocationHelper.postLocationEvent(AnalyticsEvents.DEVICE_LOCATION_INFO, position);
      },
      (error) => {
        postBulkEvent(AnalyticsEvents.DEVICE_LOCATION_ERROR, { locationError: JSON.stringify(error) });
        failure(getLocationErrorObj(error));
      },
      FRESH_FIX,
    );
  },

  /** Lets the agent retry in the shared dialog, unless that is switched off. */
  async handleLocationError(
    failure: OnLocationError,
    error: ErrorObject | null,
    success: OnPosition,
  ): Promise<void> {
    const { isOff, provider } = await retryDialog();
    // The dialog has no way out at first: it must not lie over the button that calls for help.
    if (isOff || currentScene() === ROUTERS.Sos) {
      failure(error);
    } else {
      provider.waitForRetry(success, failure);
    }
  },

  getLocationErrorObj,

  postLocationEvent(event: string, { coords, provider, timestamp, mocked }: Position): void {
    postBulkEvent(event, {
      latitude: coords.latitude,
      longitude: coords.longitude,
      altitude: coords.altitude,
      altitudeAccuracy: coords.altitudeAccuracy,
      locationSpeed: coords.speed,
      locationHeading: coords.heading,
      locationProvider: provider,
      locationTimestamp: timestamp,
      accuracy: coords.accuracy,
      mocked,
    });
  },
};
