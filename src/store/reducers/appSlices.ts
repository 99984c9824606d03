import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

export interface AjaxStatus {
  state?: '' | 'inprogress' | 'completed' | 'error';
  status?: boolean;
}

const initialAjaxStatus: AjaxStatus = {};

/** Shared by all requests that frame themselves with these types: the last one decides. */
export const ajaxStatusReducer = createSliceReducer(initialAjaxStatus, {
  [ACTION_TYPE.BEGIN_AJAX_CALL]: () => ({ state: 'inprogress', status: true }),
  [ACTION_TYPE.END_API_CALL]: () => ({ state: 'completed', status: true }),
  [ACTION_TYPE.AJAX_CALL_ERROR]: () => ({ state: 'error', status: false }),
});

const { MODAL } = ACTION_TYPE;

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
  openDropdown?: boolean;
};

const initialModal: ModalState = { ...allModals(false), openFetchingLocationText: false };

/** A modal shows while its flag is set, whichever screen renders it. */
export const modalReducer = createSliceReducer(initialModal, {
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
  [MODAL.FETCH_LOCATION_TEXT]: ({ flag }: { flag: boolean }) => ({ openFetchingLocationText: flag }),
  [MODAL.ALL_MODAL.OPEN]: () => allModals(true),
  [MODAL.ALL_MODAL.CLOSE]: () => initialModal,
});

interface Position {
  lat?: number;
  long?: number;
}

/** 0 and 0 stand for no known position. */
const initialLocation: Position = { lat: 0, long: 0 };

export const locationReducer = createSliceReducer(initialLocation, {
  [ACTION_TYPE.UPDATE_LOCATION_DATA]: ({ lat, long }: Position) => ({ lat, long }),
  [ACTION_TYPE.CLEAR_LOCATION_DATA]: () => initialLocation,
});

interface Payload {
  payload?: { deviceId?: string; fingerprint?: string; deviceInfo?: UnknownRecord };
}

const initialDeviceInfo: UnknownRecord = {
  deviceId: '',
  fingerprint: '',
  deviceName: '',
  brand: '',
  model: '',
  osVersionCode: '',
  osVersionName: '',
  manufacturerName: '',
  deviceLanguage: '',
  networkCarrier: '',
};

export const deviceInfoReducer = createSliceReducer(initialDeviceInfo, {
  [ACTION_TYPE.SET_DEVICE_ID]: ({ payload }: Payload) => ({ deviceId: payload?.deviceId }),
  [ACTION_TYPE.SET_DEVICE_FINGERPRINT]: ({ payload }: Payload) => ({ fingerprint: payload?.fingerprint }),
  [ACTION_TYPE.SET_DEVICE_INFO]: ({ payload }: Payload) => ({ ...payload?.deviceInfo }),
});

const initialOtp = { token: '' };

/** The token that must accompany the passcode sent to a merchant. */
export const OTPReducer = createSliceReducer(initialOtp, {
  [ACTION_TYPE.UPDATE_OTP_TOKEN]: 'token',
  [ACTION_TYPE.CLEAR_OTP_TOKEN]: () => initialOtp,
});

interface UserDashboardState {
  usersWorkDetails: UnknownRecord;
  /** The agent's sectors, each with a `sectorId`. */
  usersSectorList: unknown[];
  filter: { duration: string };
  searchedSectorList: unknown[];
}

const initialUserDashboard: UserDashboardState = {
  usersWorkDetails: {},
  usersSectorList: [],
  filter: { duration: 'TODAY' },
  searchedSectorList: [],
};

export const dashboardReducer = createSliceReducer(initialUserDashboard, {
  [ACTION_TYPE.LOAD_WORK_DETAILS]: ({ usersWorkDetail }: { usersWorkDetail: UnknownRecord }) => ({
    usersWorkDetails: usersWorkDetail,
  }),
  [ACTION_TYPE.LOAD_SECTOR_LIST]: ({ sectorList }: { sectorList: unknown[] }) => ({
    usersSectorList: sectorList,
  }),
  [ACTION_TYPE.LOAD_DASHBOARD_SELECTED_FILTER]: (
    { durationFilter }: { durationFilter: string },
    { filter },
  ) => ({
    filter: { ...filter, duration: durationFilter },
  }),
  [ACTION_TYPE.CLEAR_DASHBOARD_SELECTED_FILTERS]: () => ({ filter: initialUserDashboard.filter }),
  [ACTION_TYPE.LOAD_SEARCHED_SECTOR_LIST]: 'searchedSectorList',
});
