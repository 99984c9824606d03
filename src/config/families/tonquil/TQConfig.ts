/*
 * Sets the Tonquil settings up under the key tonquil rather than the class name, with
 * TQDefaultConfig as defaults and a processor class that fetches the family through clazz.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { TQDefaultConfig } from './TQDefaultConfig';

export const TQConfigKeys = { TQConfigKeys: 'tonquil' };

export class TQConfig extends ConfigFamily {
  static readonly TQConfigName = TQConfigKeys.TQConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new TQConfig(TQConfigKeys.TQConfigKeys, TQDefaultConfig.config),
  );
}

export const TQConfigProcessor = processorOf(TQConfig);
