/*
 * Keeps three families of settings in memory so that callers can read them without waiting.
 * Creating the single instance fills each field with a built-in value and starts one read per
 * family, whose result later overwrites that field. Two calls of getConfig can therefore differ
 * early in the process, after which the values stay as they are.
 */
import type { ConfigFamily } from '../../../config/core/ConfigFamily';
import { StoreImageCategory } from '../../../config/families/StoreImageCategory';
import { StoreImageConfig } from '../../../config/families/StoreImageConfig';
import { StoreServiceConfig } from '../../../config/families/StoreServiceConfig';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { lazy } from '../../../utils/lazy';
import { getObjectValue } from '../../../utils/object';

/** The settings of the store-image flows as they stood when this process first asked for them. */
export class StoreImageBaseConfig {
  static readonly getInstance = lazy(() => new StoreImageBaseConfig());

  private storeImageConfig: unknown;
  private storeImageCategory: unknown;
  private storeServiceConfig: unknown;

  private constructor() {
    this.follow(StoreImageConfig.clazz.getInstance(), (value) => {
      this.storeImageConfig = value;
    });
    this.follow(StoreImageCategory.clazz.getInstance(), (value) => {
      this.storeImageCategory = value;
    });
    this.follow(StoreServiceConfig.clazz.getInstance(), (value) => {
      this.storeServiceConfig = value;
    });
  }

  /**
   * Builds a new object from the fields at each call, so a caller that keeps the result misses a
   * stored value that arrives later.
   */
  getConfig() {
    const { storeImageConfig, storeImageCategory, storeServiceConfig } = this;
    return {
      storeServiceConfig,
      storeImageCategory,
      storeImageConfig,
      killSwitchNewOnboardingFlow: getObjectValue(storeImageConfig, 'killSwitchNewOnboardingFlow'),
      killSwitchNewImageApprovalFlow: getObjectValue(storeImageConfig, 'killSwitchNewImageApprovalFlow'),
      killSwitchNewImageUploadFlow: getObjectValue(storeImageConfig, 'killSwitchNewImageUploadFlow'),
    };
  }

  /** The built-in value serves until the stored one has been read, and for good when that fails. */
  private follow(family: ConfigFamily, set: (value: unknown) => void): void {
    // Runs inside the constructor, before the first read can settle, so the built-in value can't
    // overwrite a stored one.
    set(family.builtIn);
    family
      .getConfig()
      .then(set)
      .catch((error: unknown) => AppExceptionLogger.captureException('StoreImageBaseConfig', error));
  }
}
