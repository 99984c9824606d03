import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { DevicesJourneyDefaultConfig } from './DevicesJourneyDefaultConfig';

export const DevicesJourneyConfigKeys = { JourneyConfig: 'SmartDevicesJourneyConfig' };

export class DevicesJourneyConfig extends ConfigFamily {
  static readonly configName = DevicesJourneyConfigKeys.JourneyConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new DevicesJourneyConfig(DevicesJourneyConfigKeys.JourneyConfig, DevicesJourneyDefaultConfig.config),
  );
}

export const DevicesJourneyConfigProcessor = processorOf(DevicesJourneyConfig);
