/*
 * Sets the user settings up under the short key User, not the class name, with
 * UserConfigDefaultConfig as their defaults and a processor class that writes deliveries to the
 * family.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { UserConfigDefaultConfig } from './UserConfigDefaultConfig';

export const UserConfigKeys = { UserConfig: 'User' };

export class UserConfig extends ConfigFamily {
  static readonly UserConfigName = UserConfigKeys.UserConfig;
  static readonly clazz = new SingletonWrapper(
    () => new UserConfig(UserConfigKeys.UserConfig, UserConfigDefaultConfig.config),
  );
}

export const UserConfigProcessor = processorOf(UserConfig);
