/*
 * Ties the merchant-onboarding settings to one key and one set of defaults. The processor parses a
 * delivery and writes it through the family's Config, and MerchantOnboardingVelistoHelper reads
 * the family back with getConfig to fill its insurance pop-up.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { MerchantOnboardingDefaultConfig } from './MerchantOnboardingDefaultConfig';

export const MerchantOnboardingsConfigKeys = { MerchantOnboardingConfig: 'MerchantOnboardingConfig' };

export class MerchantOnboardingConfig extends ConfigFamily {
  static readonly MerchantOnboardingConfigName = MerchantOnboardingsConfigKeys.MerchantOnboardingConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new MerchantOnboardingConfig(
        MerchantOnboardingsConfigKeys.MerchantOnboardingConfig,
        MerchantOnboardingDefaultConfig.config,
      ),
  );
}

export const MerchantOnboardingConfigProcessor = processorOf(MerchantOnboardingConfig);
