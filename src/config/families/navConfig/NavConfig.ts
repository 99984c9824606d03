/*
 * Couples the navigation settings with their key and defaults, and builds the processor class for
 * their deliveries. NavigationVelistoHelper reads enableNavigationActionEvent from the value this
 * family returns.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { NavDefaultConfig } from './NavDefaultConfig';

export const NavConfigKeys = { NavConfig: 'NavConfig' };

export class NavConfig extends ConfigFamily {
  static readonly NavConfigName = NavConfigKeys.NavConfig;
  static readonly clazz = new SingletonWrapper(
    () => new NavConfig(NavConfigKeys.NavConfig, NavDefaultConfig.config),
  );
}

export const NavConfigProcessor = processorOf(NavConfig);
