import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { MergedConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { AppDefaultConfig } from './AppDefaultConfig';

export const AppConfigKeys = { AppConfig: 'appConfig' };

/** Feature code reads these settings with `getGeneralConfigValue`, from the copy that `AppContext` keeps merged. */
export class AppConfig extends ConfigFamily {
  static readonly AppConfigName = AppConfigKeys.AppConfig;
  static readonly clazz = new SingletonWrapper(
    () => new AppConfig(AppConfigKeys.AppConfig, AppDefaultConfig.config),
  );
}

export class AppConfigProcessor extends MergedConfigProcessor {
  constructor() {
    super(AppConfig.clazz.getInstance(), 'AppConfig onRawConfigReceived error--->');
  }
}
