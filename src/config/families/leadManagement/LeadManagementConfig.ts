/*
 * Binds the lead-management settings to their key and bundled defaults, and derives the processor
 * class that takes in their remote deliveries. A processor fetches the family through clazz when
 * it is constructed, so both work on the wrapper's instance.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { LeadManagementConfigDefaultConfig } from './LeadManagementConfigDefaultConfig';

export const LeadManagementConfigKeys = { leadManagementConfig: 'leadManagementConfig' };

export class LeadManagementConfig extends ConfigFamily {
  static readonly leadManagementConfigName = LeadManagementConfigKeys.leadManagementConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new LeadManagementConfig(
        LeadManagementConfigKeys.leadManagementConfig,
        LeadManagementConfigDefaultConfig.config,
      ),
  );
}

export const LeadManagementConfigProcessor = processorOf(LeadManagementConfig);
