/*
 * A settings family with biometrics off and an expiry of 1800 seconds, or 30 minutes, built in. A
 * stored value replaces both, so one without the expiry leaves it undefined.
 */
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const AppPrefsConfigDefaultConfig = {
  config: { isBioMetricEnabled: false, biometricExpireInSecs: 1800 },
};

export const AppPrefsConfigKeys = { AppPrefsConfig: 'appPrefs' };

export class AppPrefsConfig extends ConfigFamily {
  static readonly AppPrefsConfigName = AppPrefsConfigKeys.AppPrefsConfig;
  static readonly clazz = new SingletonWrapper(
    () => new AppPrefsConfig(AppPrefsConfigKeys.AppPrefsConfig, AppPrefsConfigDefaultConfig.config),
  );
}

export const AppPrefsConfigProcessor = processorOf(AppPrefsConfig);
