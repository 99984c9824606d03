/*
 * Makes the Turnmoss form settings available as one family, keyed turnmossFormsConfig in lower
 * camel case, and derives the class that takes in their deliveries. Constructing that processor
 * calls clazz.getInstance, so it obtains the family as well.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { TurnmossFormsConfigDefaultConfig } from './TurnmossFormsConfigDefaultConfig';

export const TurnmossFormsConfigKeys = { TurnmossFormsConfig: 'turnmossFormsConfig' };

export class TurnmossFormsConfig extends ConfigFamily {
  static readonly TurnmossFormsConfigName = TurnmossFormsConfigKeys.TurnmossFormsConfig;
  static readonly clazz = new SingletonWrapper(
    () =>
      new TurnmossFormsConfig(
        TurnmossFormsConfigKeys.TurnmossFormsConfig,
        TurnmossFormsConfigDefaultConfig.config,
      ),
  );
}

export const TurnmossFormsConfigProcessor = processorOf(TurnmossFormsConfig);
