/*
 * Passes a position request on to the host's geolocation, which takes the options first, whereas
 * callers here give the two callbacks first and the options last.
 */
import { Geolocation, type Position, type PositionError, type PositionOptions } from '../host/Geolocation';

/** A new, precise position: never a cached one. */
export const FRESH_FIX: PositionOptions = { enableHighAccuracy: true, timeout: 15000, maximumAge: 0 };

export const LocationBridgeHelper = {
  getCurrentPosition(
    success: (position: Position) => void,
    error: (error: PositionError) => void,
    options: PositionOptions,
  ): void {
    Geolocation.getCurrentPosition(options, success, error);
  },
};
