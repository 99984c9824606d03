import { AppConstants } from '../../../constants/AppConstants';
import { deploymentSettings, imageUrl } from '../../../constants/deploymentSettings';
import {
  KYC_DOCUMENT_LIST,
  KYC_DOCUMENT_LIST_FORM60,
  POB_DOCUMENT_LIST,
  POB_SKIP_GST_DOCUMENT_LIST,
} from './documentLists';
import { HOME_SCREEN_QUICK_LINKS_BUTTONS, HOME_SCREEN_START_WITH_BUTTONS } from './homeScreenButtons';

/** The general settings until remote ones arrive. Many numbers are texts; a remote value may use either form. */
export const DefaultGeneralConfig = {
  // Roles and features
  ROLE_TYPE: AppConstants.ROLE_TYPE,
  ROLE_BASED_FEATURE: { ...AppConstants.ROLE_BASED_FEATURE, AGENT_ACTIVITY_WITH_TASK: 'DOER' },

  // Validation, documents and pictures
  BUSINESS_NAME_REGEX: "^[A-Za-z0-9&'?@. -]{3,150}$",
  DISPLAY_NAME_REGEX: '^[a-zA-Z][a-zA-Z&?@.// - 0-9]{3,99}$',
  ADDRESS_REGEX: '^[A-Za-z0-9 &?#‘,_@.-]*$',
  NAME_REGEX: '^[A-Za-z0-9&’?@. -]{4,150}$',
  KYC_DOCUMENT_LIST,
  KYC_DOCUMENT_LIST_FORM60,
  POB_DOCUMENT_LIST,
  POB_SKIP_GST_DOCUMENT_LIST,
  BUSINESS_TYPE_LIST: AppConstants.BUSINESS_TYPE_LIST,
  SUPPORTED_PSP_LIST: deploymentSettings.PAYMENT_HANDLE_SUFFIXES,
  EXTERIOR_IMAGE_COUNT: '2',
  IMAGE_BLUR_CONSTANTS: {
    CONVOLUTIONAL_MATRIX: 'CLASSIC',
    SOFT_BLUR_RADIUS: '3.5',
    THRESHOLD_COLOR: '#CECECE',
    TURN_BLUR_DETECTOR_ON: true,
  },

  // Merchant onboarding and servicing
  BANK_IMAGE_URL: imageUrl('/images/banks/96/96/'),
  ZORVANE_BUSINESS_IVR_NUMBER: deploymentSettings.MISSED_CALL_NUMBER,
  ZORVANE_BUSINESS_IVR_NOTES:
    'Request the merchant to give a missed call from the merchant’s registered phone number to this number \n Please add "0" before the number mandatorily before calling',
  KYC_INFO_TEXT: 'Complete your KYC to earn more by unlocking upgraded list of tasks',
  RADIUS: '100',
  RADIUS_FOR_LEAD_GENERATE: 300,
  SESSION_TIMER_REMAINING: '900000',
  SESSION_NUDGE_INTERVAL: '120000',
  OTP_LENGTH: '5',
  OTP_RETRY_INTERVAL: '60000',
  STORE_DETAILS_COPY_FIELDS: ['merchantId', 'storeId', 'sector'],
  SHOW_NEW_STORE_DETAILS_PAGE: true,
  SERVICE_OPTION_ENABLE_QRCODE_DEPLOY_BYPASS: false,
  ADD_STORE_VISIBILITY_CHECK: AppConstants.ADD_STORE_VISIBILITY_CHECK,
  MERCHANT_NOT_ACTIVE: 'Merchant not activated yet. Please try again after 15 minutes',
  SECTOR_LIST_BU_CHECK: [] as string[],

  // Speaker devices and their UPI mandates
  DAZEZADI_DASHBOARD_ENTRY: true,
  REVERSE_PICKUP_ENTRY: false,
  WMS_INVENTORY_ENTRY: true,
  SIM_REPLACEMENT_ENTRY: false,
  DAZEZADI_DEMO_LINK: deploymentSettings.SPEAKER_DEMO_URL,
  DAZEZADI_CONSENT_TnC_LINK: deploymentSettings.SPEAKER_TERMS_URL,
  ENABLE_DAZEZADI_LANG_CHANGE_FLOW: false,
  ENABLE_SB_TROUBLESHOOT_FLOW: true,
  SB_ACTIVATION_WAITING_TIME: '5 minutes',
  SB_CREATE_ORDER_WAITING_TIME: '5 minutes',
  SB_LOGIN_MAILBOX_TIMEOUT: '300000',
  SB_ORDER_FULFILLMENT_MAILBOX_TIMEOUT: '300000',
  SB_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT: '300000',
  SB_MANDATE_VERIFY_MAILBOX_TIMEOUT: '300000',
  SB_MAPPING_BRANDING_IMAGE: imageUrl('/images/zub/tq/500/500/branding.png'),
  RSSI_THRESHOLD_DEVICE_WARNING_CODES: ['RSSI_THRESHOLD_DEVICE_WARN'],
  RSSI_THRESHOLD_DEVICE_BLOCKING_CODES: ['RSSI_THRESHOLD_DEVICE_BLOCK'],
  TONQUIL_PLATFORMIZATION_REVERSE_PICKUP_ENABLED: true,
  ENABLE_UPI_MANDATE: true,
  UPI_MANDATE_INFO_LINK: false,

  // Card machines
  POS_CANCELLATION_ENTRY: false,
  POS_DEMO_LINK: deploymentSettings.CARD_MACHINE_DEMO_URL,
  POS_CONSENT_TnC_LINK: deploymentSettings.CARD_MACHINE_TERMS_URL,
  POS_CREATE_ORDER_WAITING_TIME: '5 minutes',
  POS_REVERSE_PICKUP_ACTIVATION_WAITING_TIME: '5 minutes',
  POS_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT: '300000',
  POS_ORDER_FULFILLMENT_MAILBOX_TIMEOUT: '300000',
  POS_MAILBOX_TIMEOUT: '300000',
  EDC_MAILBOX_TIMEOUT: '300000',
  EDC_DEMO_LINK: deploymentSettings.EDC_DEMO_URL,
  RATE_CARD_IMAGE_URI: imageUrl('/images/zub/pos/500/667/rate-card.png'),
  POS_SALE_BLOCKED_TEXT:
    'We are discontinuing support for orders from the Zub app.\nPlease ask the merchant to place orders for POS machine from Zorvane business app.',

  // Dashboard and agent
  HOME_SCREEN_START_WITH_BUTTONS,
  HOME_SCREEN_QUICK_LINKS_BUTTONS,
  COMPETITION_APPS_INGESTION_META: {
    COMPETITION_APP_IDENTIFIERS: deploymentSettings.COMPETITION_APP_IDENTIFIERS,
    INGESTION_INTERVAL: 259200000,
  },
  FORCE_UPLOADID_WITHIN: '604800',
  SHOW_FORCE_UPLOADID: false,
  AGENTID_ENABLE_DATE: '1667827933',
  SHOW_ORGANISATION_DETAILS: false,
  EXTERNAL_APP_DEEPLINK: deploymentSettings.INVOICING_APP_URL,
  CMS_URL: deploymentSettings.CMS_CONTENT_URL,

  // Tasks
  CLUSTER_PAGE_SIZE: '2000',
  BADGES_TO_META: AppConstants.BADGES_TO_META,
  ENABLE_TASK_COMPLETED_ON: false,
  ENABLE_TASK_REMINDER_LOCAL_NOTIFICATION: true,
  ENABLE_AGENT_ACTIVITIY_MAP_FEATURE: true,

  // Help, surveys and outside pages
  HELP_OPTION_LIST: AppConstants.HELP_OPTION_LIST,
  VIEW_TICKETS_LINK: deploymentSettings.TICKETS_SITE_URL,
  DEEPLINK_URLS_TYPE: ['intent', deploymentSettings.SHORT_LINK_HOST],
  HELP_SECTION: deploymentSettings.TRAINING_URL,
  SHOW_HELP_SECTION: true,
  TICKET_NEW_FLOW: true,
  SURVEY_TENANT: ['AQR_CHECKLIST', 'TXN_DROPPER'],
  SURVEY_FORM_MAP: AppConstants.SURVEY_FORM_MAP,
  TURNMOSS_SURVEY_MAP: deploymentSettings.SURVEY_PAGE_URLS,
  VENDOR_META: deploymentSettings.WAREHOUSE_PAGE,
};
