import { AppConstants } from '../../../../constants/AppConstants';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../../store/AppStore';
import type { QRCodeEntry } from '../../../../store/reducers/currentMerchantSlices';
import { getObjectValue } from '../../../../utils/object';
import { readText } from '../../../../utils/read';

/** Which photos the shop-image page serves: one of `PAGE_NAVIGATION_TYPES`. */
export const updatePageType = (pageType: string) => ({ type: ACTION_TYPE.UPDATE_PAGE_TYPE, pageType });

export const clearPageType = () => ({ type: ACTION_TYPE.CLEAR_PAGE_TYPE });

type ListChange = 'ADD_NEW_QRCODE' | 'ADD_NOTIFICATION_FOR_QRCODE' | 'REMOVE_NOTIFICATION_FOR_QRCODE';

const replaceList =
  (change: ListChange, qrType: string, item: QRCodeEntry[]): AppThunk =>
  (dispatch) => {
    if (qrType === AppConstants.QRCODE) dispatch({ type: change, item });
  };

export const addToQRPOS = (type: string, list: QRCodeEntry[]): AppThunk =>
  replaceList(ACTION_TYPE.ADD_NEW_QRCODE, type, list);

export const addToNotificationList = (list: QRCodeEntry[], type: string): AppThunk =>
  replaceList(ACTION_TYPE.ADD_NOTIFICATION_FOR_QRCODE, type, list);

export const removeFromNotificationList = (list: QRCodeEntry[], type: string): AppThunk =>
  replaceList(ACTION_TYPE.REMOVE_NOTIFICATION_FOR_QRCODE, type, list);

const toEntry = (record: unknown): QRCodeEntry => {
  const receivers = getObjectValue(record, 'mapping.notificationReceiver');
  return {
    name: readText(record, 'qrCodeId'),
    notificationList: Array.isArray(receivers) ? receivers : undefined,
  };
};

/** Replaces the list with the service's QR records. */
export const loadQRCodeList = (qrRecords: unknown[]): AppThunk =>
  addToQRPOS(AppConstants.QRCODE, qrRecords.map(toEntry));

export const clearNotificationDetails = (): AppThunk => (dispatch) => {
  dispatch({ type: ACTION_TYPE.CLEAR_NOTIFICATION_DETAILS });
};

/** Lists a code that has just been assigned, with the answer's data as its first receiver. False when it was listed. */
export const listAssignedQRCode =
  (type: string, code: string, receiver: unknown): AppThunk<boolean> =>
  (dispatch, getState) => {
    const list = getState().currentMerchantQRDetails.qrCode;
    const isNew = !list.some(({ name }) => name === code);
    dispatch(addToQRPOS(type, isNew ? [...list, { name: code, notificationList: [receiver] }] : list));
    return isNew;
  };
