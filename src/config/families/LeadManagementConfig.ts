/*
 * A settings family with two flags, both on by default. A stored value replaces the record whole:
 * { enableTaskReminderLocalNotification: false } would leave the other flag undefined, not true.
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const LeadManagementConfigDefaultConfig = {
  config: { leadManagementConfigV2KillSwitch: true, enableTaskReminderLocalNotification: true },
};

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
