import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { HelpDeskConfigDefaultConfig } from './HelpDeskConfigDefaultConfig';

export const HelpDeskConfigKeys = { HelpDeskConfig: 'HelpDesk' };

export class HelpDeskConfig extends ConfigFamily {
  static readonly HelpDeskConfigName = HelpDeskConfigKeys.HelpDeskConfig;
  static readonly clazz = new SingletonWrapper(
    () => new HelpDeskConfig(HelpDeskConfigKeys.HelpDeskConfig, HelpDeskConfigDefaultConfig.config),
  );
}

export const HelpDeskConfigProcessor = processorOf(HelpDeskConfig);
