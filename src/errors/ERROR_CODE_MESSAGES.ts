/*
 * Holds the sentences shown to the agent, keyed by backend error code, as one plain object built
 * when the module loads. Several codes share a sentence, so a text alone does not tell which code
 * arrived: SERVER_ERROR, INTERNAL_ERROR and ERROR read the same. ErrorCodeKeys is built from this
 * object, so adding, renaming or removing an entry here changes that map too. A key has to match
 * the code exactly as it arrives, because the key is what ties a failure to its words. The tests
 * of errorHandler compare some of these texts word for word, among them TOKEN_AUTH_ERROR,
 * INTERNAL_SERVER_ERROR, GENERIC_ERROR and INVALID_OTP.
 */
import { deploymentSettings } from '../constants/deploymentSettings';

/**
 * Shared by ADMIN_USER_NOT_PRESENT and MISCALL_REQUIRED, so both codes name the same number and a
 * change of wording reaches both. The template is filled in once, while the module loads:
 * deploymentSettings must hold MISSED_CALL_NUMBER by then, and a later change of that setting does
 * not alter the finished sentence. It has to stand above the table, since a const cannot be read
 * before its declaration has run.
 */
const NO_MISSED_CALL = `No missed call received from merchant's registered number on ${deploymentSettings.MISSED_CALL_NUMBER}`;

/** What the agent reads for each error code of the backend. Remote settings can replace and add texts. */
export const ERROR_CODE_MESSAGES = {
  INVALID_REQUEST: 'Your request is already in progress. Please try again after some time',
  INTERNAL_SERVER_ERROR: 'Internal Server error, Please try after sometime',
  GENERIC_ERROR: 'Internal server error. Please try again.',
  SERVER_ERROR: 'We encountered an error while trying to complete your request. Please try again',
  INTERNAL_ERROR: 'We encountered an error while trying to complete your request. Please try again',
  ERROR: 'We encountered an error while trying to complete your request. Please try again',
  BAD_REQUEST: 'Some or few fields entered are invalid. Please try again.',
  COMMUNICATION_ERROR: 'We encountered an error while trying to complete your request. Please try again',
  UNAUTHORIZED: 'UNAUTHORIZED',
  NETWORK_ERROR: 'Network request failed, Please try again',
  SESSION_EXPIRED: 'Your session has expired. Please restart the process',
  TOKEN_AUTH_ERROR: 'Session has expired. Retry Again',
  DAO_ERROR: 'We encountered an error while trying to complete your request. Please try again',
  OTP_EXPIRED: 'This is an invalid Passcode. Please request another Passcode and try again.',
  UNABLE_TO_SEND_OTP: 'The passcode could not be sent, please request it again after some time',
  INVALID_OTP: 'Invalid passcode. Please re-enter valid passcode',
  BANNED: 'You have exceeded the allowed rate for requesting passcode. Please try again after some time.',
  ATTEMPTS_EXHAUSTED: 'Max attempts to verify passcode has reached',
  ALREADY_VERIFIED: 'This passcode is already verified, please continue with the next step',
  INVALID_AGENT_ID: 'Your agent ID was not recognized, please log in again or contact your manager',
  MERCHANT_AGENT_MISMATCH: 'This merchant is assigned to another agent, please contact your manager',
  INVALID_MERCHANT_ID: 'This merchant could not be found, please check the merchant ID and try again',
  SMS_VERIFICATION_EXPIRED: 'Timer ended',
  INVALID_ONBOARDING_STAGE: 'Invalid onboarding stage',
  INVALID_VERSION: 'This version of the app is not supported, please update the app',
  USER_NOT_REGISTERED: 'User is not registered',
  SELF_ONBOARDING: 'Agent cannot onboard himself as a merchant',
  INVALID_MAPPED_OBJECT_TYPE: 'This QR cannot be mapped here, please scan a different QR',
  INVALID_NOTIFICATION_CHANNEL: 'Notifications cannot be sent this way, please choose another option',
  USER_BLACKLISTED: 'This user is not allowed to use the service, please contact your manager',
  NO_MERCHANT_FOUND: 'No merchant found, please check the details and search again',
  AGENT_ONBOARDING: 'Agent cannot onboard himself as a merchant',
  NULL_LOCATION: 'Your location could not be read, please turn on GPS and try again',
  INVALID_P2P_MERCHANT: 'This step is not available for a P2P merchant, please check the merchant type',
  PINCODE_EMPTY_ERROR: 'Pincode is invalid',
  SUPER_CATEGORY_ERROR: 'Business categories could not be loaded, please try again',
  CATEGORY_ERROR: 'The business category is not valid, please select it again',
  SUB_CATEGORY_ERROR: 'The business sub-category is not valid, please select it again',
  INVALID_QRCODE_ID: 'Invalid QR Code',
  QR_ALREADY_ASSIGNED: 'This QR is already assigned to a merchant, please scan a new QR',
  QRCODE_MERCHANT_MISMATCH: 'This QR belongs to another merchant, please scan a QR of this merchant',
  UNMAPPED_QR_CODE:
    'The QR you have scanned is not mapped to any merchant. Please scan a QR mapped to a merchant',
  INVALID_QR_CODE: 'The QR you have scanned is not a valid UPI QR code. Please scan a valid UPI QR code.',
  DISABLED_QR_CODE: 'The QR you have scanned has been disabled. Please scan a QR mapped to a merchant',
  VISION_NON_OPERATIONAL_LOW_MEMORY: 'Low Device Memory: Clear up memory space in your device',
  DUPLICATE_VPA: 'This UPI ID is already in use, please enter a different UPI ID',
  INVALID_VPA: 'Invalid QR Code',
  VPA_LINKED_TO_OTHER_MERCHANT: 'This UPI ID is linked to another merchant, please use a different UPI ID',
  NOTIFICATION_RECEIVER_ALREADY_EXISTS: 'Phone number already exists in notification list',
  LAST_IMAGE_DELETE_NOT_ALLOWED: 'The last image cannot be deleted, please add a new image first',
  FRAUD_MERCHANT_CREATION:
    'This merchant cannot be created due to suspected fraud, please contact your manager',
  FRAUD_ACCOUNT_MAPPING:
    'This bank account cannot be added due to suspected fraud, please use another account',
  FRAUD_DETECTED: 'This request was stopped due to suspected fraud, please contact your manager',
  INCORRECT_MERCHANT_ID: 'Please enter a valid Merchant Id',
  SERVICE_NOT_ALLOWED: 'Check-In is not allowed at the Merchant which was onboarded in this month',
  INVALID_STORE_ID: 'This store could not be found, please check the store and try again',
  INVALID_APP_ID: 'This app could not be identified, please update the app and try again',
  ACCOUNTID_NULL: 'No bank account found for this merchant, please add a bank account first',
  INVALID_MANAGER: 'This manager is not valid, please select another manager',
  DOC_MISSING: 'A required document is missing, please upload it to continue',
  ROLE_NOT_EXIST: 'This role does not exist, please select another role',
  NO_USER_GROUPS_AVAILABLE: 'This user is not part of any user group, please contact your manager',
  ALREADY_EXIST: 'These details are already saved, please refresh and check',
  DB_ERROR: 'Your request could not be saved, please try again after some time',
  USER_NOT_FOUND: 'This user could not be found, please check the phone number and try again',
  INVALID_TASK_CODE: 'This task is not valid, please refresh the task list and try again',
  ACTIVITY_REQUEST_FAILED: 'Request Failed',
  FORM_SUBMISSION_FAILED: 'Request Failed',
  SECTOR_UNASSIGNED: 'No sector is assigned to you, please contact your manager',
  SECTOR_MISMATCH: 'This merchant is outside your sector, please select a merchant in your sector',
  KYC_ERROR: 'KYC could not be completed, please check the documents and try again',
  DOCUMENT_NUMBER_NOT_FOUND_ON_SOURCE:
    'This document number was not found in official records, please check it and try again',
  VERIFICATION_SOURCE_DOWN:
    'Document verification is not available right now, please try again after some time',
  IDFY_SERVICE_EXCEPTION: 'The document could not be verified right now, please try again after some time',
  INVALID_KYC: 'The KYC details are not valid, please check them and submit again',
  NAME_MISMATCH: 'Please make sure the KYC documents match the Bank Account information.',
  ACCOUNT_NOT_FOUND: 'This bank account could not be found, please check the account number and IFSC',
  PAN_MISMATCH: "The PAN does not match the merchant's details, please check it and enter it again",
  PENNY_DROP_FAILED: 'The bank account could not be verified, please check the details and try again',
  PENNY_DROP_FAILED_NPCI_EM1:
    'The bank did not accept this account, please check the account number and IFSC',
  PENNY_DROP_FAILED_NS_E406:
    'Entered bank account number is inactive/closed. Please try with a new bank account.',
  PENNY_DROP_FAILED_NPCI_EM3:
    'Entered bank account number is inactive/closed. Please try with a new bank account.',
  PENNY_DROP_FAILED_NPCI_EM5:
    'Entered bank account number is inactive/closed. Please try with a new bank account.',
  ACCOUNT_DETAILS_MISMATCH: 'The bank account details do not match, please check them and enter them again',
  AEROSPIKE_GET_FAILED: 'Internal server error. Please try again.',
  AEROSPIKE_INSERTION_FAILED: 'Internal server error. Please try again.',
  ACCOUNT_INFO_MISMATCH:
    "The bank account does not match the merchant's details, please use the merchant's own account",
  INVALID_IFSC: 'This IFSC is not valid, please check it and enter it again',
  FORM60_CONSENT_ALREADY_TAKEN:
    'Form 60 consent is already taken for this merchant, please continue with the next step',
  INVALID_PHONE_NUMBER: 'This phone number is not valid, please check it and enter it again',
  TRANSITION_NOT_FOUND: 'This step is not possible right now, please refresh and try again',
  DISTANCE_TOO_FAR: 'You are too far from the store, please go to the store and try again',
  PENDING_FLOW_ACTIVITY: 'An earlier request for this merchant is still pending, please complete it first',
  BANNED_USER: 'This user is blocked for now, please try again after some time',
  OTP_ALREADY_VERIFIED: 'This is an invalid Passcode. Please request another Passcode and try again.',
  INVALID_DEVICE: 'The device you have scanned is invalid',
  ANOTHER_SIM_MAPPED:
    'Another SIM is already mapped to this device, please scan the SIM that is in the device',
  INVALID_DEVICE_QR: 'QRs do not match. Please go to the previous step and retry',
  ANOTHER_QR_MAPPED: 'QRs do not match. Please go to the previous step and retry',
  QR_ALREADY_MAPPED: 'QRs do not match. Please go to the previous step and retry.',
  DEVICE_ALREADY_MAPPED: 'This device is already mapped to a merchant, please scan a new device',
  INVALID_SIM: 'The SIM you have scanned is not valid, please scan another SIM',
  SIM_ALREADY_MAPPED: 'This SIM is already mapped to another device, please scan a new SIM',
  SERVICE_CLIENT_ERROR: 'Internal server error. Please try again.',
  SIM_NOT_FOUND: 'This is not a valid Zorvane SIM QR.',
  DEVICE_NOT_FOUND: 'The device you have scanned is invalid',
  INVALID_SESSION_OTP: 'This passcode does not belong to the current session, please request a new passcode',
  DEVICE_NOT_ELIGIBLE_FOR_MAPPING: 'This device cannot be mapped to a merchant, please use another device',
  INVALID_INVENTORY_LOGIN_ID: 'Your inventory login was not recognized, please contact your manager',
  ANOTHER_TRANSACTION_IN_PROGRESS: 'Another payment is still in progress, please wait for its completion',
  NO_INSTALLATION_PLAN_FOUND: 'No installation plan found for this merchant, please contact your manager',
  MERCHANT_TYPE_NOT_ALLOWED:
    'This service is not available for this type of merchant, please choose another service',
  ANOTHER_DEVICE_MAPPED_TO_MERCHANT:
    'Another device is already mapped to this merchant, please scan that device',
  SIM_NOT_ELIGIBLE_FOR_MAPPING: 'This SIM cannot be mapped to a device, please use another SIM',
  SIM_ACTIVATION_PENDING: 'This SIM is not activated and cannot be mapped yet. Please try again after 1 day.',
  UNAUTHORIZED_DEVICE_ACCESS: 'This device is not in your inventory, please use a device assigned to you',
  UNAUTHORIZED_SIM_ACCESS: 'This SIM is not in your inventory, please use a SIM assigned to you',
  UNABLE_TO_ACQUIRE_LOCK:
    'Another Tonquil operation is already in progress for this merchant. Please wait for its completion',
  INVALID_MEETING_ATTENDEE: 'You are not invited to this meeting, please check with the meeting organizer',
  INVALID_MEETING_REQUEST: 'This meeting is not valid, please refresh and select the meeting again',
  TOO_FAR_FROM_MEETING: 'You are too far from the meeting, please reach the meeting place and try again',
  DUPLICATE_ATTENDANCE_REQUEST: 'Your attendance is already marked, you do not need to mark it again',
  INVALID_MEETING_ORGANIZER: 'Only the organizer can do this, please contact the meeting organizer',
  DEVICE_NOT_MAPPED_TO_MERCHANT:
    'This device is not mapped to the store. Please make sure that you are using the correct device.',
  CANCELLATION_PLAN_NOT_FOUND: 'No cancellation plan found for this device, please contact your manager',
  CANCELLATION_FEE_NOT_FOUND: 'The cancellation fee could not be found, please try again after some time',
  NO_ACTIVE_SUBSCRIPTION_FOUND:
    'This merchant does not have any active subscription for the Tonquil. Please make sure you have scanned the right merchant QR.',
  REVERSE_PICK_UP_ALREADY_IN_PROGRESS:
    'The return request for this device has already been accepted. The request will be processed within 2-3 hours.',
  INVALID_TROUBLESHOOT_TASK:
    'The Device QR does not match with the device for which the task was created. Please make sure you are scanning the correct device.',
  SIM_WHITELISTING_PENDING: 'This SIM is not yet whitelised. Please try again after 4 hours.',
  NEW_SIM_AS_OLD_SIM: 'The new SIM is the same as the old SIM, please scan a different SIM',
  OLD_SIM_IN_DEVICE:
    'Looks like the device still has the older SIM. Please make sure that you have inserted the new SIM card in the device.',
  LOCATION_NOT_FOUND: 'This location could not be found, please check the address and try again',
  INVALID_DOCUMENT: 'This document is not valid, please upload a clear photo of the correct document',
  INACTIVE_CONSUMER:
    'User is marked as inactive on Zorvane Consumer app. Please ask the merchant to reach out to the Zorvane Consumer App support',
  TIME_GREATER_THAN_EXPIRY: 'The selected time is after the expiry, please select an earlier time',
  TIME_SMALLER_THAN_CURRENT_TIME: 'The selected time has already passed, please select a later time',
  GST_CITY_MISMATCH: 'The city does not match the GST certificate, please check the address',
  KILL_SWITCH_APPLIED:
    'This feature is not available for use at the moment. Please contact your manager for more details.',
  PURCHASE_BLOCK_ENABLED:
    'Tonquil can not be deployed to this merchant as they either have outstanding dues or because they are not eligible.',
  INVALID_ADDRESS: 'Please use the latest app version of the App to place an order for POS',
  INVALID_SCAN_QR_FOR_TASK: 'The scanned QR is not related to the task. Please scan the correct QR',
  ADMIN_USER_NOT_PRESENT: NO_MISSED_CALL,
  QR_CODE_DISABLED:
    'The QR code scanned by you has been disabled. Please check that you are scanning a valid Tonquil QR.',
  QR_CODE_NOT_MAPPED: 'QR mapping not found. Please check that you are scanning a valid Tonquil QR',
  MOVE_SUBSCRIPTION_ERROR: 'The subscription could not be moved to the new device, please try again',
  MULTIPLE_DEVICE_REPLACEMENT_ERROR:
    'Merchant has already availed device replacement for this store. Please reverse pickup and perform new deployment (Charges applicable)',
  DEVICE_REPLACEMENT_ALREADY_IN_PROGRESS:
    'Another Tonquil replacement is already in progress for this merchant. Please try again after 40 mins',
  MANDATE_EXIST_FOR_CONTEXT:
    'A UPI mandate already exists for this merchant and device, please continue with the next step',
  INTENT_EXPIRED: 'Please try setting up UPI mandate after some time',
  INTENT_ALREADY_EXISTS: 'Please try setting up UPI mandate after some time',
  MMS_CLIENT_ERROR: 'Please try setting up UPI mandate after some time',
  SUBSCRIPTION_NOT_FOUND:
    'No subscription found for this merchant, please check that you are at the right store',
  SERVICE_ALREADY_DONE: 'This service is already done at this store, please continue with another store',
  MISCALL_REQUIRED: NO_MISSED_CALL,
  BUSINESS_CATEGORY_NOT_ALLOWED_FOR_BU:
    'This category is not allowed for your business unit, please select another category',
  BUSINESS_CATEGORY_NOT_ALLOWED_FOR_STATE:
    'This category is not allowed in this state, please select another category',
  BUSINESS_CATEGORY_NOT_ALLOWED_FOR_SOURCE: 'Selected Category not allowed for Zub app. Please re-check',
  VALIDATION_ERROR: 'Some details are not valid, please check them and try again',
  INVALID_CHILDREN_DATA_FOR_BUSINESS_CATEGORY:
    'The business category details are not complete, please select the category again',
  PAN_NOT_AVAILAVBLE: 'No PAN found for this merchant, please add the PAN details first',
  DEACTIVATED_MERCHANT: 'This merchant is deactivated, please ask the merchant to contact support',
  SECTOR_NOT_FOUND: 'No sector found for this location, please check the location or contact your manager',
  LOCATION_VALIDATION_ERROR: 'Your location could not be verified, please stand at the store and try again',
  FRAUD_ACTIVITY_IDENTIFIED: 'Suspicious activity was found, please contact your manager',
  PHONENUMBER_EMAIL_USERID_MISMATCH:
    'The phone number and email belong to different users, please check them and try again',
  INVALID_PAYEE_MANAGER_ROLE_MAP:
    'This payee manager does not fit the selected role, please select another payee manager',
  INVALID_EMAIL_ID: 'This email is not valid, please check it and enter it again',
  SECTOR_LIMIT: 'Max No. of Sectors per Agent limit breached',
  SIM_IS_DEACTIVATED: 'This SIM is deactivated, please use another SIM',
  RSSI_THRESHOLD_DEVICE_WARN:
    "Press 'Go back' to try another telco's SIM or continue deployment with the same SIM provider",
  RSSI_THRESHOLD_DEVICE_BLOCK: "Press 'Go back' to try another telco's SIM",
  MERCHANT_TYPE_VALIDATION_ERROR:
    'This type of merchant cannot be onboarded here, please check the merchant type',
  DOCUMENT_LOCATION_VALIDATION_ERROR: 'The photo was not taken at the store, please retake it at the store',
  ORG_ID_VALIDATION_ERROR: 'The organization of this merchant is not valid, please contact your manager',
  DISPLAY_NAME_VALIDATION_ERROR: 'This business name is not allowed, please enter the name shown on the shop',
  STORE_DISPLAY_NAME_VALIDATION_ERROR:
    'This store name is not allowed, please enter the name shown on the shop',
  CBS_NAME_VALIDATION_ERROR:
    "The name does not match the bank's records, please use the merchant's own bank account",
  KYC_TAG_VALIDATION_ERROR: 'Insufficient KYC provided',
  MERCHANT_LOCATION_COUNTRY_VALIDATION_ERROR:
    "The merchant's location is outside the country, please check the address",
  MERCHANT_LOCATION_STATE_VALIDATION_ERROR:
    "The merchant's location does not match the selected state, please check the address",
  SELF_ONBOARDING_MERCHANT_TYPE_VALIDATION_ERROR: 'Self onboarding not allowed',
  NON_ACTIVE_MERCHANT_STATE_VALIDATION_ERROR: 'Self onboarding not allowed',
  RESTRICTED_CATEGORY_MCC_VALIDATION_ERROR:
    'Merchants of this category cannot be onboarded, please check the category',
  MAP_QR_LOCATION_VALIDATION_ERROR: 'You are too far from the store to map a QR, please map it at the store',
  DEDUPE_KYC_VALIDATION_ERROR:
    'These KYC details are already used by another merchant, please use different documents',
  DUPLICATE_PHONE_NUMBER_VALIDATION_ERROR:
    'This phone number is already registered, please use a different phone number',
  GST_ADDRESS_MISMATCH_VALIDATION_ERROR:
    'The address does not match the GST certificate, please check the address',
  STORE_LOCATION_COUNTRY_VALIDATION_ERROR:
    "The store's location is outside the country, please check the address",
  MULTIPLE_STORE_ADDRESS_VALIDATION_ERROR:
    'Another store already exists at this address, please check the address',
  NON_INDIVIDUAL_POB_VALIDATION_ERROR: 'Insufficient KYC provided',
  AGENT_ROLE_VALIDATION_ERROR: 'Your role does not allow this, please contact your manager',
  AGENT_SECTOR_VALIDATION_ERROR: 'This store is outside your sector, please select a store in your sector',
  AGENT_LOCATION_VALIDATION_ERROR: 'You are not at the store, please go to the store and try again',
  PIDF_CLAIMED_DEVICE: 'This device is claimed under the PIDF scheme, please use another device',
  SALE_LOCATION_NOT_FOUND: 'The location of this sale could not be found, please turn on GPS and try again',
  ONBOARDING_LOCATION_NOT_FOUND:
    'The location where this merchant was onboarded is missing, please contact your manager',
  ONBOARDING_DISTANCE_EXCEEDED:
    'You are too far from where the merchant was onboarded, please go there and try again',
  SALE_DISTANCE_EXCEEDED: 'You are too far from the place of sale, please go there and try again',
  PIDF_CLAIMED_DEVICE_NOT_ELIGIBLE_FOR_STORE:
    'This PIDF device cannot be used at this store, please use another device',
  DOCUMENT_APPROVER_ACTION_NOT_ALLOWED:
    'You cannot approve or reject this document, please contact your manager',
  MERCHANT_NOT_ACTIVE: 'Merchant not activated yet. Please try again after 15 minutes',
  BRAND_IMAGE_VALIDATION_ERROR:
    'Please retake clear, complete photos of the shop’s interior and exterior to continue.',
};
