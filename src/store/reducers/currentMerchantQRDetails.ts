import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

export interface QRCodeEntry {
  /** The code's id. */
  name: string;
  /** The receivers of its payment notifications, as the service lists them. */
  notificationList?: unknown[];
}

interface QRDetailsState {
  qrCode: QRCodeEntry[];
}

const initialState: QRDetailsState = { qrCode: [] };

/** The callers work out the whole new list, whatever they add or remove. */
const replaceCodes = ({ item }: { item: QRCodeEntry[] }) => ({ qrCode: [...item] });

export const notificationReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.ADD_NEW_QRCODE]: replaceCodes,
  [ACTION_TYPE.ADD_NOTIFICATION_FOR_QRCODE]: replaceCodes,
  [ACTION_TYPE.REMOVE_NOTIFICATION_FOR_QRCODE]: replaceCodes,
  [ACTION_TYPE.CLEAR_NOTIFICATION_DETAILS]: () => ({ qrCode: [] }),
});
