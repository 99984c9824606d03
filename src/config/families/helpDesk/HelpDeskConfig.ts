import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { HelpDeskConfigDefaultConfig } from './HelpDeskConfigDefaultConfig';

export const HelpDeskConfigKeys = { HelpDeskConfig: 'HelpDesk' };

export class HelpDeskConfig extends ConfigFamily {
  static readonly HelpDeskConfigName = HelpDeskConfigKeys.HelpDeskConfig;
  static readonly clazz = new SingletonWrapper(
    () => new HelpDeskConfig(HelpDeskConfigKeys.HelpDeskConfig, HelpDeskConfigDefaultConfig.config),
  );
}

export class HelpDeskConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(HelpDeskConfig.clazz.getInstance());
  }
}
