import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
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

export class AgentOnboardingLeadGenConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(AgentOnboardingLeadGenConfig.clazz.getInstance());
  }
}
