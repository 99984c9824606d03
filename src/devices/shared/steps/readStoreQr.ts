import { readText } from '../../../utils/read';

/** A store's payment QR as the scanner has looked it up; one that belongs to no store has only `errorMsg`. */
export const readStoreQr = (record: unknown) => ({
  qrCodeId: readText(record, 'qrCodeId'),
  merchantId: readText(record, 'merchantId'),
  storeId: readText(record, 'storeId'),
  terminalId: readText(record, 'terminalId'),
  shopName: readText(record, 'store.displayName'),
  phoneNumber: readText(record, 'merchant.phoneNumber'),
  errorMsg: readText(record, 'errorMsg'),
});

export type StoreQr = ReturnType<typeof readStoreQr>;
