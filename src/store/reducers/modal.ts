/*
 * Tracks which modals are open as one boolean per modal. Opening or closing one returns just its
 * own flag, so several can be open at once and none closes another. The ALL_MODAL pair writes the
 * shared set built by allModals in one step.
 */
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

const { MODAL } = ACTION_TYPE;

/**
 * Lists the shared flags once for the type, the initial state and the ALL_MODAL actions, so a flag
 * added here reaches all three. It still needs its own open and close handlers below.
 */
const allModals = (isOpen: boolean) => ({
  openOTP: isOpen,
  openGPS: isOpen,
  openSMS: isOpen,
  openImage: isOpen,
  openAlert: isOpen,
  openCamera: isOpen,
  openSearch: isOpen,
  openSessionExpired: isOpen,
  openAddNotification: isOpen,
  openMerchantDetails: isOpen,
});

export type ModalState = ReturnType<typeof allModals> & {
  openFetchingLocationText: boolean;
  /**
   * Has no initial value, so it reads as undefined until the first open or close of the dropdown;
   * test it for truthiness, not against false.
   */
  openDropdown?: boolean;
};

const initialState: ModalState = { ...allModals(false), openFetchingLocationText: false };

/** A modal shows while its flag is set, whichever screen renders it. */
export const modalReducer = createSliceReducer(initialState, {
  [MODAL.OTP.OPEN]: () => ({ openOTP: true }),
  [MODAL.OTP.CLOSE]: () => ({ openOTP: false }),
  [MODAL.ALERT.OPEN]: () => ({ openAlert: true }),
  [MODAL.ALERT.CLOSE]: () => ({ openAlert: false }),
  [MODAL.GPS_ERROR.OPEN]: () => ({ openGPS: true }),
  [MODAL.GPS_ERROR.CLOSE]: () => ({ openGPS: false }),
  [MODAL.SMS_LINKING.OPEN]: () => ({ openSMS: true }),
  [MODAL.SMS_LINKING.CLOSE]: () => ({ openSMS: false }),
  [MODAL.CAMERA_MODAL.OPEN]: () => ({ openCamera: true }),
  [MODAL.CAMERA_MODAL.CLOSE]: () => ({ openCamera: false }),
  [MODAL.DROPDOWN_MODAL.OPEN]: () => ({ openDropdown: true }),
  [MODAL.DROPDOWN_MODAL.CLOSE]: () => ({ openDropdown: false }),
  [MODAL.SESSION_EXPIRED.OPEN]: () => ({ openSessionExpired: true }),
  [MODAL.SESSION_EXPIRED.CLOSE]: () => ({ openSessionExpired: false }),
  [MODAL.ADD_NOTIFICATION.OPEN]: () => ({ openAddNotification: true }),
  [MODAL.ADD_NOTIFICATION.CLOSE]: () => ({ openAddNotification: false }),
  [MODAL.MERCHANT_DETAILS.OPEN]: () => ({ openMerchantDetails: true }),
  [MODAL.MERCHANT_DETAILS.CLOSE]: () => ({ openMerchantDetails: false }),
  [MODAL.IMAGE.OPEN]: () => ({ openImage: true }),
  [MODAL.IMAGE.CLOSE]: () => ({ openImage: false }),
  [MODAL.SEARCH_MODAL.OPEN]: () => ({ openSearch: true }),
  [MODAL.SEARCH_MODAL.CLOSE]: () => ({ openSearch: false }),
  // One action serves both directions: the payload's flag shows or hides the text.
  [MODAL.FETCH_LOCATION_TEXT]: ({ flag }: { flag: boolean }) => ({ openFetchingLocationText: flag }),
  [MODAL.ALL_MODAL.OPEN]: () => allModals(true),
  [MODAL.ALL_MODAL.CLOSE]: () => initialState,
});
