/*
 * Holds the app-preference settings and, unlike the families served by processorOf, has a
 * processor class written out. Each parsed delivery passes through receive, which may raise the
 * version prompt before the base class stores the value.
 */
import { isRecord } from '../../../utils/object';
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { RnAppPrefsConfigDefaultConfig } from './RnAppPrefsConfigDefaultConfig';
import { showVersionPrompt } from './versionPrompt';

export const RnAppPrefsConfigKeys = { RnAppPrefsConfig: 'RnAppPrefs' };

export class RnAppPrefsConfig extends ConfigFamily {
  static readonly RnAppPrefsConfigName = RnAppPrefsConfigKeys.RnAppPrefsConfig;
  static readonly clazz = new SingletonWrapper(
    () => new RnAppPrefsConfig(RnAppPrefsConfigKeys.RnAppPrefsConfig, RnAppPrefsConfigDefaultConfig.config),
  );
}

export class RnAppPrefsConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(RnAppPrefsConfig.clazz.getInstance());
  }

  /** Prompts for every delivery that names a version, an equal one included: the agent may not have updated yet. */
  protected override async receive(value: unknown): Promise<void> {
    // A value that is no record, or whose versionData is falsy, raises no prompt yet is still
    // stored.
    if (isRecord(value) && value.versionData) {
      showVersionPrompt(value.versionData);
    }
    // Storing comes after the prompt, so an error thrown by the prompt ends in onFailure with
    // nothing stored.
    await super.receive(value);
  }
}
