import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const UserConfigDefaultConfig = {
  config: {
    employmentTypeMeta: {
      FTE: { idCardScreenTitle: 'Digital ID card' },
      FTC: { idCardScreenTitle: 'Digital ID card' },
      PAY_PER_PERFORMANCE: { idCardScreenTitle: 'Digital ID card', roleText: 'Freelance Partner' },
    },
  },
};

export const UserConfigKeys = { UserConfig: 'User' };

export class UserConfig extends ConfigFamily {
  static readonly UserConfigName = UserConfigKeys.UserConfig;
  static readonly clazz = new SingletonWrapper(
    () => new UserConfig(UserConfigKeys.UserConfig, UserConfigDefaultConfig.config),
  );
}

export const UserConfigProcessor = processorOf(UserConfig);
