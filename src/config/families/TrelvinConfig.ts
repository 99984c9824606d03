import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { FamilyConfigProcessor } from '../sync/FamilyConfigProcessor';

export const TrelvinConfigDefaultConfig = {
  config: {
    trelvinMandatePopup: {
      killSwitchPopup: false,
      allowMandatoryPopupDismiss: false,
      allowExtensiveEvents: true,
      allowAccessAppCountFromCache: true,
      disableClearTokenFromCache: false,
      notes: [
        'Please complete the pending course assigned to you.',
        'On completion of the course you will be able to proceed using the ZUB app.',
      ],
    },
    trelvinCourseListing: { trelvinCourseListingFeatureFlag: false },
  },
};

export const TrelvinConfigKeys = { TrelvinConfig: 'Trelvin' };

export class TrelvinConfig extends ConfigFamily {
  static readonly TrelvinConfigName = TrelvinConfigKeys.TrelvinConfig;
  static readonly clazz = new SingletonWrapper(
    () => new TrelvinConfig(TrelvinConfigKeys.TrelvinConfig, TrelvinConfigDefaultConfig.config),
  );

  /** The value delivered in this process: in force at once, whatever becomes of its write. */
  static trelvinConfigCache: unknown;

  override async getConfig(): Promise<unknown> {
    return TrelvinConfig.trelvinConfigCache ?? super.getConfig();
  }
}

export class TrelvinConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(TrelvinConfig.clazz.getInstance());
  }

  protected override async receive(value: unknown): Promise<void> {
    if (value) {
      TrelvinConfig.trelvinConfigCache = value;
      await super.receive(value);
    }
  }
}
