/*
 * A settings family for the messages shown per error code, starting from the table built into the
 * app. Its processor extends MergedConfigProcessor, where plainer families use processorOf.
 */
import { ERROR_CODE_MESSAGES } from '../../errors/ERROR_CODE_MESSAGES';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { MergedConfigProcessor } from '../sync/FamilyConfigProcessor';

export const ErrorConstantsDefaultConfig = {
  config: { errorCodeMessages: ERROR_CODE_MESSAGES },
};

export const ErrorConstantsConfigKeys = { ErrorConstantsConfig: 'errorConstants' };

export class ErrorConstantsConfig extends ConfigFamily {
  static readonly ErrorConstantsConfigName = ErrorConstantsConfigKeys.ErrorConstantsConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new ErrorConstantsConfig(
        ErrorConstantsConfigKeys.ErrorConstantsConfig,
        ErrorConstantsDefaultConfig.config,
      ),
  );
}

export class ErrorConstantsConfigProcessor extends MergedConfigProcessor {
  /**
   * Takes the family's shared instance when a processor is constructed, not when the module loads.
   * The text carries the family's name.
   */
  constructor() {
    super(ErrorConstantsConfig.clazz.getInstance(), 'ErrorConstantsConfig onRawConfigReceived error--->');
  }
}
