/*
 * A settings family with the education levels to choose from, each a code with the text to show.
 * The class hands its key and the built-in list to ConfigFamily, which serves the list until a
 * value is stored under that key.
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const AgentOnboardingLeadGenDefaultConfig = {
  config: {
    educationQualificationList: [
      { qualification: 'BELOW_TENTH_CLASS', displayName: 'Below Tenth Class' },
      { qualification: 'TENTH_PASS', displayName: 'Tenth Pass' },
      { qualification: 'TWELFTH_PASS', displayName: 'Twelfth Pass' },
      { qualification: 'FULL_TIME_DIPLOMA', displayName: 'Full Time Diploma' },
      { qualification: 'GRADUATE', displayName: 'Graduate' },
      { qualification: 'POST_GRADUATE', displayName: 'Post Graduate' },
    ],
  },
};

export const AgentOnboardingLeadGensConfigKeys = {
  AgentOnboardingLeadGenConfig: 'AgentOnboardingLeadGenConfig',
};

export class AgentOnboardingLeadGenConfig extends ConfigFamily {
  static readonly AgentOnboardingLeadGenConfigName =
    AgentOnboardingLeadGensConfigKeys.AgentOnboardingLeadGenConfig;
  /**
   * Readers and the processor should share this instance, because pending registrations and
   * publications are kept in its observer. The inner `config` is passed, as getConfig resolves to
   * exactly that object when nothing is stored.
   */
  static readonly clazz = new SingletonWrapper(
    () =>
      new AgentOnboardingLeadGenConfig(
        AgentOnboardingLeadGensConfigKeys.AgentOnboardingLeadGenConfig,
        AgentOnboardingLeadGenDefaultConfig.config,
      ),
  );
}

export const AgentOnboardingLeadGenConfigProcessor = processorOf(AgentOnboardingLeadGenConfig);
