/*
 * A settings family that names, for each workflow, the screen that blocks the agent and the
 * parameters of its route. A delivered value goes into a static field before it is passed on for
 * storing, and getConfig looks there before it turns to storage and then to the built-in record.
 */
import { deploymentSettings } from '../../constants/deploymentSettings';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { FamilyConfigProcessor } from '../sync/FamilyConfigProcessor';

export const HurdleDefaultConfig = {
  config: {
    profileHurdleFeatureFlag: false,
    workflows: {
      zubAgentCourseStatusRestrictionsKey: {
        blocking: { route: 'TrelvinCourseListingModal', routeParams: {} },
      },
      appVersionUpdate: {
        blocking: {
          route: 'ForceUpdateScreen',
          routeParams: {
            title: 'Please update your app',
            subtitle:
              'You are currently using an outdated version. To continue using the app, please update to the latest version.',
            updateUrl: deploymentSettings.APP_UPDATE_URL,
          },
        },
      },
    },
  },
};

export const HurdleConfigKeys = { HurdleConfig: 'hurdle' };

export class HurdleConfig extends ConfigFamily {
  static readonly HurdleConfigName = HurdleConfigKeys.HurdleConfig;
  static readonly clazz = new SingletonWrapper(
    () => new HurdleConfig(HurdleConfigKeys.HurdleConfig, HurdleDefaultConfig.config),
  );

  /** The value delivered in this process: in force at once, whatever becomes of its write. */
  static hurdleConfigCache: unknown;

  /**
   * Just this method looks at the cache. Subscribers of the observer get their first value through
   * getValue, which reads storage.
   */
  override async getConfig(): Promise<unknown> {
    return HurdleConfig.hurdleConfigCache ?? super.getConfig();
  }
}

export class HurdleConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(HurdleConfig.clazz.getInstance());
  }

  protected override async receive(value: unknown): Promise<void> {
    // An empty delivery is dropped, so the cached and stored values stay in force.
    if (value) {
      // Set before the await, so that a read during the write already gets the new value.
      HurdleConfig.hurdleConfigCache = value;
      await super.receive(value);
    }
  }
}
