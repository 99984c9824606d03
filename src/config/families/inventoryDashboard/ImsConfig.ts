import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import type { ConfigKeyObserver } from '../../core/ConfigKeyObserver';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { ImsDefaultConfig } from './ImsDefaultConfig';

export const ImsConfigKeys = { InventoryDashboardConfig: 'InventoryDashboardConfig' };

export class ImsConfig extends ConfigFamily {
  static readonly ImsConfigName = ImsConfigKeys.InventoryDashboardConfig;
  static readonly clazz = new SingletonWrapper(
    () => new ImsConfig(ImsConfigKeys.InventoryDashboardConfig, ImsDefaultConfig.config),
  );

  getImsConfig(): Promise<unknown> {
    return this.getConfig();
  }

  getImsConfigObservable(): ConfigKeyObserver {
    return this.getConfigObservable();
  }
}

export const ImsConfigProcessor = processorOf(ImsConfig);
