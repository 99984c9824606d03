import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

interface ImageUploadCategory {
  workFlowType: string;
  stepName: string;
  instruction: { title: string; desc: string; note?: string };
  category: string;
  categoryENUM: string;
  desc?: string;
}

export interface ServiceOption {
  title: string;
  image: string;
  /** Client types of the merchant's KYC upgrade; '' stands for none. */
  client: string[];
  permission?: string;
  module?: string;
  header?: string;
  instruction?: { title: string; desc: string };
  categories?: ImageUploadCategory[];
}

const ANY_CLIENT = ['ZORVANE_VERIFIED', 'MERCHANT_ONBOARDING', ''];

/** The service menu tells its options apart by their titles: texts and permissions are exact, odd spellings included. */
const serviceOptions: ServiceOption[] = [
  { title: 'Manage Store Display Name', image: 'ManageStoreName', client: ANY_CLIENT },
  {
    title: 'Manage Shop Images',
    image: 'ManageShopImage',
    client: ANY_CLIENT,
    permission: 'killSwitchNewImageUploadFlow',
  },
  {
    title: 'QC / OQC Image Upload',
    image: 'ManageShopImage',
    client: ANY_CLIENT,
    permission: 'iskillSwitchNewImageUploadFlowDisabled',
    module: 'QC_OQC_Verification',
    header: 'QC/OQC',
    instruction: {
      title: 'Take photos for verification',
      desc: 'Shop name, name board, shop address, neon light, banner etc.',
    },
    categories: [
      {
        workFlowType: 'SERVICING_BRAND_IMAGE_UPLOAD',
        stepName: 'BrandImageUploadWorkflowInitStep',
        instruction: { title: 'Upload images', desc: 'Upload 2 image in each section' },
        category: 'QC',
        categoryENUM: 'BRAND_IMAGE',
      },
      {
        workFlowType: 'BUSINESS_PROOF_IMAGE_UPLOAD',
        stepName: 'BusinessProofImageUpload',
        instruction: {
          title: 'Upload images',
          desc: 'Upload at least 1 image which matches with CBS Name or Phone Number',
          note: 'Even 1 image is enough overall if it correctly matches with the CBS name or phone number!',
        },
        category: 'OQC',
        categoryENUM: 'BUSINESS_PROOF',
      },
    ],
  },
  {
    title: 'Category Eligibility',
    image: 'ManageCategoryImage',
    client: ANY_CLIENT,
    permission: 'iskillSwitchNewImageUploadFlowDisabled',
    module: 'Category_Eligibility',
    header: 'Category Eligibility',
    instruction: {
      title: 'Take photos for verification',
      desc: 'Capture images and make sure they match with criteria',
    },
    categories: [
      {
        workFlowType: 'SALEABILITY_IMAGE_UPLOAD',
        stepName: 'SaleabilityImageUpload',
        instruction: { title: 'Upload images', desc: 'Upload at least 1 image per section' },
        category: 'EDC/POS',
        categoryENUM: 'EDC',
        desc: 'Capture images for EDC verification',
      },
    ],
  },
  {
    title: 'Manage Address',
    image: 'ManageAddress',
    client: ANY_CLIENT,
    permission: 'isAddressFrameworkDisabled',
  },
  {
    title: 'Manage QR Codes',
    image: 'ManageQRCodes',
    client: ANY_CLIENT,
    permission: 'isShowManageQrcodeWithOutOtpDisbled',
  },
  { title: 'KYC Servicing', image: 'ZvkycService', client: ['ZORVANE_VERIFIED'] },
  { title: 'Complete Merchant KYC', image: 'ZvkycService', client: ['MERCHANT_ONBOARDING'] },
  {
    title: 'Address Verification',
    image: 'AddressVerification',
    client: ['MERCHANT_ONBOARDING'],
    permission: 'poakycRequired',
  },
  {
    title: 'PoB Collection',
    image: 'AddressVerification',
    client: ['MERCHANT_ONBOARDING'],
    permission: 'pobkycCollectionRequired',
  },
];

export const StoreServiceConfigDefaultConfig = {
  config: { serviceOptions, approvalOptions: [] as ServiceOption[] },
};

export const StoreServiceConfigKeys = { StoreServiceConfigKeys: 'StoreServiceConfig' };

export class StoreServiceConfig extends ConfigFamily {
  static readonly StoreServiceConfigName = StoreServiceConfigKeys.StoreServiceConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () =>
      new StoreServiceConfig(
        StoreServiceConfigKeys.StoreServiceConfigKeys,
        StoreServiceConfigDefaultConfig.config,
      ),
  );
}

export const StoreServiceConfigProcessor = processorOf(StoreServiceConfig);
