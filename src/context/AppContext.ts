import { ErrorConstantsConfig, ErrorConstantsDefaultConfig } from '../config/families/ErrorConstantsConfig';
import { AppConfig } from '../config/families/general/AppConfig';
import { AppDefaultConfig } from '../config/families/general/AppDefaultConfig';
import { lazy } from '../utils/lazy';
import { deepMerge } from '../utils/object';

/** The last fix; both fields are absent before the first one and after a failed one. */
export interface AppLocation {
  lat?: number;
  lon?: number;
}

/** The app's merged settings and its last location. */
export class AppContext {
  static readonly getInstance = lazy(() => new AppContext());

  private currentLocation: AppLocation = {};
  private lastKnownLocation: AppLocation = {};
  private errorConstants: Record<string, unknown> = ErrorConstantsDefaultConfig.config;
  private appConfig: Record<string, unknown> = AppDefaultConfig.config;

  private constructor() {
    // Merged over the built-in default each time, so a key that a later value omits returns to its default.
    void ErrorConstantsConfig.clazz.getInstance().Config.subscribeTo((value) => {
      this.errorConstants = deepMerge(ErrorConstantsDefaultConfig.config, value);
    });
    void AppConfig.clazz.getInstance().Config.subscribeTo((value) => {
      this.appConfig = deepMerge(AppDefaultConfig.config, value);
    });
  }

  /** Shares records with the built-in default: read only. */
  getAppConfig(): Record<string, unknown> {
    return this.appConfig;
  }

  /** Shares records with the built-in default: read only. */
  getErrorConstants(): Record<string, unknown> {
    return this.errorConstants;
  }

  getCurrentLocation(): AppLocation {
    return this.currentLocation;
  }

  setCurrentLocation(currentLocation: AppLocation): void {
    this.currentLocation = currentLocation;
    if (currentLocation.lat !== undefined) this.lastKnownLocation = currentLocation;
  }

  /** Outlives failed fixes, and may be old: for a call for help and the like, where any position is better than none. */
  getLastKnownLocation(): AppLocation {
    return this.lastKnownLocation;
  }
}
