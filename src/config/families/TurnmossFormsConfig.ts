import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

const form = (title: string) => ({ title, workflows: { default: { locationValidation: false } } });

export const TurnmossFormsConfigDefaultConfig = {
  config: {
    executeFormWorkflowsOnV1: false,
    /** Further addresses of ours that a form may lead to. Other sites cannot read or send answers. */
    otherSites: [],
    forms: {
      NOC: form('NOC Form'),
      STORE_SURVEY: form('Winback Form'),
      STORE_AUDIT: form('Audit Form'),
      EDC_MERCHANT_FORM_TD: {
        title: 'EDC Form',
        workflows: {
          default: { locationValidation: false },
          EDC_FORM_CREATE: { locationValidation: true },
        },
      },
      TQ_MERCHANT_FORM_TD: form('TQ Form'),
      LENDING_MERCHANT_FORM_TD: form('Lending Form'),
      AQR_CHECKLIST: form('Merchant Acquisition Checklist'),
      NO_COMPETITION: form('Competition Not Found'),
      SB_DEPLOY: form('Deployment Survey'),
    },
  },
};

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
