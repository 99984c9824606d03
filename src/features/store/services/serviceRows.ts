/*
 * Works out which services a merchant is offered and how their rows look. The list comes from the
 * store image configuration: serviceRows keeps an entry if it names the client that takes the
 * merchant's KYC and isPermitted lets it through, then builds a plain row and lays the differences
 * from kycStanding over it. The title ties this together, as the row's default text, the key to
 * its KYC rules and the name by which a service is known.
 */
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { findIcon } from '../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readList, readText } from '../../../utils/read';
import { capitalizeFirstLetter } from '../../../utils/text';
import type { MerchantRecord } from '../../onboarding/shared/actions/getMerchantDetails';
import { StoreImageBaseConfig } from '../../storeImages/shared/StoreImageBaseConfig';

/**
 * The QR and address titles are taken from AppConstants, so that a header passes on the same
 * string that titles are compared with elsewhere.
 */
export const ServiceOptionTexts = Object.freeze({
  MERCHANT_DETAILS: 'Merchant Details',
  MANAGE_QR_CODES: AppConstants.MANAGE_QR_CODES,
  MANAGE_ADDRESS: AppConstants.MANAGE_ADDRESS,
  CHECK_ELIGIBILITY: 'Click to check address update eligibilty',
  MANAGE_STORE_DETAILS: 'Manage Store Details',
  GENERATE_PASSCODE_DESC:
    'Generate passcode and verify it with the merchant to gain \naccess to the following items.',
  MERCHANT_ONBOARDING_VERIFICATION: 'MERCHANT_ONBOARDING_VERIFICATION',
});

export interface KycUpgradeInfo {
  /** "MERCHANT_ONBOARDING" or "ZORVANE_VERIFIED": who takes this merchant's KYC. Empty until that is known. */
  client: string;
  kycUpgradeRequired: boolean;
  status: string;
}

export const readKycUpgradeInfo = (info: unknown): KycUpgradeInfo => ({
  client: readText(info, 'client'),
  kycUpgradeRequired: readFlag(info, 'kycUpgradeRequired'),
  status: readText(info, 'status'),
});

/** The configured services. The image flows read further fields of their entries. */
export const serviceEntries = (): UnknownRecord[] =>
  readList(StoreImageBaseConfig.getInstance().getConfig().storeServiceConfig, 'serviceOptions').filter(
    isRecord,
  );

/** QR codes can then be managed without a passcode. */
export const hasQrBypass = (): boolean =>
  Boolean(getGeneralConfigValue(GeneralConfigKeys.SERVICE_OPTION_ENABLE_QRCODE_DEPLOY_BYPASS));

/**
 * Without a list no status matches.
 */
export const checkKycStatus = (status: unknown, list?: readonly unknown[]): boolean =>
  list?.includes(status) ?? false;

export interface ServiceRow {
  /** What the service is known by. */
  title: string;
  /** What the row reads. */
  value: string;
  icon?: SvgDrawing;
  isDisabled: boolean;
  /**
   * When empty, no status button is drawn.
   */
  status: string;
  /** A press on the status opens the KYC history. */
  mayResubmit: boolean;
}

/**
 * Leads from the image named in a configured entry to a name in the icon registry.
 */
const SERVICE_ICONS = {
  AddressVerification: 'MerchantKyc',
  ZvkycService: 'ZVkycServiceImage',
  ManageStoreName: 'ManageStoreName',
  ManageShopImage: 'ManageShopImages',
  ManageCategoryImage: 'ManageCategory',
  ManageAddress: 'ManageAddress',
  ManageQRCodes: 'ManageQrCodes',
};

/**
 * The permission is a name from the configuration. The two merchant flags need an exact true, so a
 * missing flag hides the service. The two image flow names are opposites: one kill switch swaps
 * one set of entries for the other. A missing or unknown name lets the entry through.
 */
const isPermitted = (permission: unknown, merchant: MerchantRecord): boolean => {
  const { killSwitchNewImageUploadFlow } = StoreImageBaseConfig.getInstance().getConfig();
  switch (permission) {
    case 'poakycRequired':
    case 'pobkycCollectionRequired':
      return merchant[permission] === true;
    // This entry gives way when the bypass applies, since the menu then shows QR codes under a
    // header of their own.
    case 'isShowManageQrcodeWithOutOtpDisbled':
      return !hasQrBypass();
    case 'iskillSwitchNewImageUploadFlowDisabled':
      return !killSwitchNewImageUploadFlow;
    case 'killSwitchNewImageUploadFlow':
      return Boolean(killSwitchNewImageUploadFlow);
    default:
      return true;
  }
};

/** How the KYC rows differ from the plain ones. */
const kycStanding = (
  title: string,
  merchant: MerchantRecord,
  upgrade: KycUpgradeInfo,
): Partial<ServiceRow> => {
  const { VERIFIED, UPLOADED, REJECTED, PENDING, MANUAL_KYC_SUBMITTED } = AppConstants;
  const { kycState, migrationStatus } = merchant;
  const awaitsManualCheck = migrationStatus === MANUAL_KYC_SUBMITTED;
  switch (title) {
    case AppConstants.COMPLETE_MERCHANT_KYC:
      // With UPLOADED the row reads as completed and is disabled, but its status can be pressed
      // unless a manual check is awaited. VERIFIED gives the same row with a status that cannot be
      // pressed. With PENDING the spread of false adds nothing, so the row stays open, and the
      // empty status draws no button.
      return {
        ...(checkKycStatus(kycState, [VERIFIED, UPLOADED, REJECTED]) && {
          value: AppConstants.COMPLETED_MERCHANT_KYC,
          isDisabled: true,
        }),
        status: kycState === PENDING ? '' : AppConstants.RESUBMIT_KYC,
        mayResubmit: checkKycStatus(kycState, [UPLOADED, REJECTED]) && !awaitsManualCheck,
      };
    case AppConstants.PoB_COLLECTION:
      return { isDisabled: awaitsManualCheck };
    case AppConstants.ZV_KYC_WORKFLOW:
      // Open only while an upgrade is required and its status is not the completed one.
      // Underscores in the status become spaces for display.
      return {
        isDisabled: !upgrade.kycUpgradeRequired || upgrade.status === AppConstants.ZV_KYC_COMPLETED,
        status: capitalizeFirstLetter(upgrade.status).replaceAll('_', ' '),
      };
    default:
      return {};
  }
};

/** The services that this merchant is offered, in the configured order. */
export const serviceRows = (merchant: MerchantRecord, upgrade: KycUpgradeInfo): ServiceRow[] =>
  serviceEntries()
    .filter(
      (entry) =>
        readList(entry, 'client').includes(upgrade.client) && isPermitted(entry.permission, merchant),
    )
    .map((entry) => {
      // Below, the KYC differences are spread last, so that they can replace the plain value,
      // disabled flag and status.
      const title = readText(entry, 'title');
      return {
        title,
        value: title,
        icon: findIcon(ownEntry(SERVICE_ICONS, entry.image)),
        isDisabled: false,
        status: '',
        mayResubmit: false,
        ...kycStanding(title, merchant, upgrade),
      };
    });
