/*
 * Binds the host's `Geolocation` module, whose one call answers through a success or an error
 * callback and not through a promise. The module is looked up at each use, so importing this works
 * on a host without it, and only the call throws.
 */
import { hostModule } from './hostModule';

export interface Position {
  coords: {
    latitude: number;
    longitude: number;
    altitude: number;
    altitudeAccuracy: number;
    speed: number;
    heading: number;
    /** Metres. */
    accuracy: number;
  };
  provider: string;
  timestamp: number;
  mocked: boolean;
}

/** 1 refused, 2 unavailable, 3 time-out, 4 no play service, 5 settings, 6 mock location, -1 internal. */
export interface PositionError {
  code: number;
}

export interface PositionOptions {
  enableHighAccuracy: boolean;
  timeout: number;
  maximumAge: number;
}

interface GeolocationModule {
  getCurrentPosition(
    options: PositionOptions,
    success: (position: Position) => void,
    error: (error: PositionError) => void,
  ): void;
}

export const Geolocation = hostModule<GeolocationModule>('Geolocation');
