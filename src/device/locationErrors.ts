/*
 * Translates the host's numeric position errors into the app's string codes and wraps them like a
 * failed request. A code goes from the host error through the lookup table into the error object;
 * one that the table lacks becomes the default code, so callers get a code in every case.
 */
import { type ErrorObject, getErrorObj } from '../errors/errorHandler';
import { getObjectValue } from '../utils/object';

/** The host's codes for a position that it could not take. */
export enum PositionError {
  PERMISSION_DENIED = 1,
  POSITION_UNAVAILABLE = 2,
  TIMEOUT = 3,
  PLAY_SERVICE_NOT_AVAILABLE = 4,
  SETTINGS_NOT_SATISFIED = 5,
  MOCK_LOCATION_DETECTED = 6,
  /**
   * The only negative code; the others run from 1 to 6.
   */
  INTERNAL_ERROR = -1,
}

/**
 * Frozen, so no caller can change a code at run time. The default has no counterpart among the
 * host's codes.
 */
export const LocationErrorCode = Object.freeze({
  LOCATION_PERMISSION_DENIED: 'LOCATION_PERMISSION_DENIED',
  LOCATION_POSITION_UNAVAILABLE: 'LOCATION_POSITION_UNAVAILABLE',
  LOCATION_TIMEOUT: 'LOCATION_TIMEOUT',
  LOCATION_PLAY_SERVICE_NOT_AVAILABLE: 'LOCATION_PLAY_SERVICE_NOT_AVAILABLE',
  LOCATION_SETTINGS_NOT_SATISFIED: 'LOCATION_SETTINGS_NOT_SATISFIED',
  LOCATION_MOCK_LOCATION_DETECTED: 'LOCATION_MOCK_LOCATION_DETECTED',
  LOCATION_INTERNAL_ERROR: 'LOCATION_INTERNAL_ERROR',
  LOCATION_DEFAULT_ERROR: 'LOCATION_DEFAULT_ERROR',
});

/**
 * The key type is unknown so that whatever the host sent can be looked up unchecked. A new host
 * code needs an entry here, or it ends up as the default.
 */
const codes = new Map<unknown, string>([
  [PositionError.PERMISSION_DENIED, LocationErrorCode.LOCATION_PERMISSION_DENIED],
  [PositionError.POSITION_UNAVAILABLE, LocationErrorCode.LOCATION_POSITION_UNAVAILABLE],
  [PositionError.TIMEOUT, LocationErrorCode.LOCATION_TIMEOUT],
  [PositionError.PLAY_SERVICE_NOT_AVAILABLE, LocationErrorCode.LOCATION_PLAY_SERVICE_NOT_AVAILABLE],
  [PositionError.SETTINGS_NOT_SATISFIED, LocationErrorCode.LOCATION_SETTINGS_NOT_SATISFIED],
  [PositionError.MOCK_LOCATION_DETECTED, LocationErrorCode.LOCATION_MOCK_LOCATION_DETECTED],
  [PositionError.INTERNAL_ERROR, LocationErrorCode.LOCATION_INTERNAL_ERROR],
]);

/**
 * Map keys match without conversion: 3 gives LOCATION_TIMEOUT, while '3' or undefined gives
 * LOCATION_DEFAULT_ERROR.
 */
export const getLocationErrorCode = (hostCode: unknown): string =>
  codes.get(hostCode) ?? LocationErrorCode.LOCATION_DEFAULT_ERROR;

/** A failed position in the form in which callers get a failed request. */
export const getLocationErrorObj = (hostError: unknown): ErrorObject =>
  getErrorObj({ data: { code: getLocationErrorCode(getObjectValue(hostError, 'code')) } }, true);
