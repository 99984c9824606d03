/*
 * Builds the default store-details settings: feature flags, category forms, product tiles, and the
 * label and colour maps. The forms and display names come from other modules and the icons go
 * through imageUrl, so the whole object is put together once, as the module loads.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { imageUrl } from '../../../constants/deploymentSettings';
import { storeDetailsDisplayNameMapping } from './storeDetailsDisplayNameMapping';

/**
 * Each call makes a new object with the same two colours; orangeTag('PIDF') gives the text PIDF in
 * #AD5211 on #FFEDE0.
 */
const orangeTag = (displayName: string) => ({
  displayName,
  bgColorCode: '#FFEDE0',
  textColorCode: '#AD5211',
});

/**
 * In a product tile, productType and apiResponseKey are separate identifiers that need not
 * resemble each other: POS goes with edcDeviceDetails and LOAN with lendingDetails. In the tag map
 * the property is the identifier and the argument the visible text.
 */
export const StoreDefaultConfig = {
  config: {
    enableMerchantTicketVisibility: false,
    /** The server's spelling. */
    enableStoreOrderListVisiblity: true,
    enableLeadHistory: false,
    categoryForms: { showCategoryForms: false, forms: AppConstants.CATEGORY_FORMS_LIST },
    enablePointValidationForStoreCheckin: true,
    storeDetailsv2Enabled: false,
    storeDetailsProducts: [
      {
        productType: 'HEALTH',
        imageUrl: imageUrl('/images/zub/store/96/96/health.svg'),
        displayName: 'Merchant Health',
        apiResponseKey: 'merchantHealthInfo',
      },
      {
        productType: 'TONQUIL',
        imageUrl: imageUrl('/images/zub/store/96/96/tonquil.svg'),
        displayName: 'Tonquil',
        apiResponseKey: 'tonquilDetails',
      },
      {
        productType: 'KYC',
        imageUrl: imageUrl('/images/zub/store/96/96/kyc.svg'),
        displayName: 'Kyc Details',
        apiResponseKey: 'kycDetails',
      },
      {
        productType: 'LOAN',
        imageUrl: imageUrl('/images/zub/store/96/96/loan.svg'),
        displayName: 'Lending',
        apiResponseKey: 'lendingDetails',
      },
      {
        productType: 'DUES',
        imageUrl: imageUrl('/images/zub/store/96/96/dues.svg'),
        displayName: 'Billing & Collection',
        apiResponseKey: 'dues',
      },
      {
        productType: 'POS',
        imageUrl: imageUrl('/images/zub/store/96/96/pos.svg'),
        displayName: 'Pos Devices',
        apiResponseKey: 'edcDeviceDetails',
      },
    ],
    storeDetailsDisplayNameMapping,
    storeDetailsTagColorMapping: {
      PIDF: orangeTag('PIDF'),
      PRIORITY_SUPPORT: orangeTag('Priority Support'),
      MVP_QR: orangeTag('MVP QR'),
      MVP_EXPERIENCE: orangeTag('MVP Experience'),
      ZQ_QR: orangeTag('ZQ QR'),
      ZQ_EXPERIENCE: orangeTag('ZQ Experience'),
    },
  },
};
