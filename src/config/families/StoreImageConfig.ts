import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

interface ImageUploadStep {
  workFlowType: string;
  stepName: string;
  instruction?: { title: string; desc: string; note?: string };
  category: string;
  categoryENUM: string;
  categoryTypes?: unknown;
  desc?: string;
}

const onBoardingStepsMap: Record<string, ImageUploadStep> = {
  BrandImageUploadWorkflowInitStep: {
    workFlowType: 'ONBOARDING_IMAGE_UPLOAD',
    stepName: 'BrandImageUploadWorkflowInitStep',
    category: 'QC',
    categoryENUM: 'BRAND_IMAGE',
    instruction: { title: 'Upload images', desc: 'Upload 2 image in each section' },
  },
  BusinessProofImageUploadWorkflowInitStep: {
    workFlowType: 'ONBOARDING_IMAGE_UPLOAD',
    stepName: 'BusinessProofImageUploadWorkflowInitStep',
    category: 'OQC',
    categoryENUM: 'BUSINESS_PROOF',
    instruction: {
      title: 'Upload images',
      desc: 'Upload at least 1 image which matches with CBS Name or Phone Number',
      note: 'Even 1 image is enough overall if it correctly matches with the CBS name or phone number!',
    },
    desc: 'Bill book, menu card, bank statement, computer table, chairs etc.',
  },
  ShopImagePreview: {
    workFlowType: 'SHOP_IMAGE_PREVIEW',
    stepName: 'ShopImagePreview',
    category: 'Shop Images',
    categoryENUM: 'BRAND_IMAGE,BUSINESS_PROOF',
  },
};

export const StoreImageConfigDefaultConfig = {
  config: {
    onBoardingStepsMap,
    killSwitchNewOnboardingFlow: false,
    killSwitchNewImageApprovalFlow: false,
    killSwitchNewImageUploadFlow: false,
    photoVerificationErrorCodes: ['BRAND_IMAGE_VALIDATION_ERROR'],
  },
};

export const StoreImageConfigKeys = { StoreImageConfigKeys: 'StoreImageConfig' };

export class StoreImageConfig extends ConfigFamily {
  static readonly StoreImageConfigName = StoreImageConfigKeys.StoreImageConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreImageConfig(StoreImageConfigKeys.StoreImageConfigKeys, StoreImageConfigDefaultConfig.config),
  );
}

export const StoreImageConfigProcessor = processorOf(StoreImageConfig);
