import { ACTION_TYPE } from './ACTION_TYPE';

const { MODAL } = ACTION_TYPE;

const creator =
  <T extends string>(type: T) =>
  (): { type: T } => ({ type });

export const openOTPModal = creator(MODAL.OTP.OPEN);
export const closeOTPModal = creator(MODAL.OTP.CLOSE);
export const openAlertModal = creator(MODAL.ALERT.OPEN);
export const closeAlertModal = creator(MODAL.ALERT.CLOSE);
export const openGPSModal = creator(MODAL.GPS_ERROR.OPEN);
export const closeGPSModal = creator(MODAL.GPS_ERROR.CLOSE);
export const openSMSModal = creator(MODAL.SMS_LINKING.OPEN);
export const closeSMSModal = creator(MODAL.SMS_LINKING.CLOSE);
export const openCameraModal = creator(MODAL.CAMERA_MODAL.OPEN);
export const closeCameraModal = creator(MODAL.CAMERA_MODAL.CLOSE);
export const openDropdownModal = creator(MODAL.DROPDOWN_MODAL.OPEN);
export const closeDropdownModal = creator(MODAL.DROPDOWN_MODAL.CLOSE);
export const openSessionExpiredModal = creator(MODAL.SESSION_EXPIRED.OPEN);
export const closeSessionExpiredModal = creator(MODAL.SESSION_EXPIRED.CLOSE);
export const openAddNotificationModal = creator(MODAL.ADD_NOTIFICATION.OPEN);
export const closeAddNotificationModal = creator(MODAL.ADD_NOTIFICATION.CLOSE);
export const openMerchantDetailsModal = creator(MODAL.MERCHANT_DETAILS.OPEN);
export const closeMerchantDetailsModal = creator(MODAL.MERCHANT_DETAILS.CLOSE);
export const openImageModal = creator(MODAL.IMAGE.OPEN);
export const closeImageModal = creator(MODAL.IMAGE.CLOSE);
export const openSearchModal = creator(MODAL.SEARCH_MODAL.OPEN);
export const closeSearchModal = creator(MODAL.SEARCH_MODAL.CLOSE);
export const openAllModal = creator(MODAL.ALL_MODAL.OPEN);
export const closeAllModal = creator(MODAL.ALL_MODAL.CLOSE);

/** The flag alone decides whether the text shows, in both creators. */
export const openFetchingLocationModal = (flag: boolean) => ({ type: MODAL.FETCH_LOCATION_TEXT, flag });
export const closeFetchingLocationModal = openFetchingLocationModal;
