import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { AgentOnboardingLeadGenDefaultConfig } from './AgentOnboardingLeadGenDefaultConfig';

export const AgentOnboardingLeadGensConfigKeys = {
  AgentOnboardingLeadGenConfig: 'AgentOnboardingLeadGenConfig',
};

export class AgentOnboardingLeadGenConfig extends ConfigFamily {
  static readonly AgentOnboardingLeadGenConfigName =
    AgentOnboardingLeadGensConfigKeys.AgentOnboardingLeadGenConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new AgentOnboardingLeadGenConfig(
        AgentOnboardingLeadGensConfigKeys.AgentOnboardingLeadGenConfig,
        AgentOnboardingLeadGenDefaultConfig.config,
      ),
  );
}

export const AgentOnboardingLeadGenConfigProcessor = processorOf(AgentOnboardingLeadGenConfig);
