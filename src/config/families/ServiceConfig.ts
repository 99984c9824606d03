/*
 * A settings family with a single flag, off by default. PosConfig has a flag of the same name, but
 * each family has its own storage key, so they change independently.
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const ServiceDefaultConfig = { config: { enableAddressFramework: false } };

export const ServiceConfigKeys = { ServiceConfig: 'ServiceConfig' };

export class ServiceConfig extends ConfigFamily {
  static readonly ServiceConfigName = ServiceConfigKeys.ServiceConfig;
  static readonly clazz = new SingletonWrapper(
    () => new ServiceConfig(ServiceConfigKeys.ServiceConfig, ServiceDefaultConfig.config),
  );
}

export const ServiceConfigProcessor = processorOf(ServiceConfig);
