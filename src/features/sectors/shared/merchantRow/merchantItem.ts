import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import type { AppThunk } from '../../../../store/AppStore';
import { isDate } from '../../../../utils/date';
import { getObjectValue, isRecord } from '../../../../utils/object';
import { readNumber, readShown, readText } from '../../../../utils/read';
import { loadMerchantsListToReview } from '../../../onboarding/shared/actions/storeActions';

/** A store as the lists of sectors, reports and agents describe it. */
export interface MerchantItem {
  storeName: string;
  merchantId: string;
  phoneNumber: string;
  /** Zeros where the store has no position. */
  location: { lat: number; lon: number };
  /** Metres from the agent. */
  distance: number;
  tag: string;
  lastTwoWeeksTransaction?: number;
  lastSevenDaysTransaction?: number;
  lastServiceAt?: number | string;
}

/** Epoch milliseconds or a date text; nothing for what is no date. */
export const readDateValue = (record: unknown, path: string): number | string | undefined => {
  const date = readNumber(record, path) || readText(record, path);
  return date && isDate(date) ? date : undefined;
};

export const readOptionalCount = (record: unknown, path: string): number | undefined => {
  const count = getObjectValue(record, path);
  return typeof count === 'number' ? count : undefined;
};

export const readMerchantItem = (item: unknown): MerchantItem => ({
  storeName: readText(item, 'storeName'),
  merchantId: readText(item, 'merchant.merchantId') || readText(item, 'merchantId'),
  phoneNumber: readShown(item, 'merchant.phoneNumber'),
  location: { lat: readNumber(item, 'location.lat'), lon: readNumber(item, 'location.lon') },
  distance: readNumber(item, 'distance'),
  tag: readText(item, 'profile.tag'),
  lastTwoWeeksTransaction: readOptionalCount(item, 'profile.lastTwoWeeksTransaction'),
  lastSevenDaysTransaction: readOptionalCount(item, 'profile.lastSevenDaysTransaction'),
  lastServiceAt: readDateValue(item, 'lastServiceAt'),
});

/** The store page and its review read the merchant's id only at the top of a record. */
const withMerchantId = (item: unknown): unknown =>
  isRecord(item) && !item.merchantId ? { ...item, merchantId: readMerchantItem(item).merchantId } : item;

/** Opens the store page of a list's row; its review can then step through the whole list. */
export const openListedStore =
  (items: readonly unknown[], selectedStoreIndex: number, parentScreen?: string): AppThunk =>
  (dispatch) => {
    const stores = items.map(withMerchantId);
    const merchantInfo = stores[selectedStoreIndex];
    if (!isRecord(merchantInfo)) return;
    dispatch(loadMerchantsListToReview(stores));
    NavigationHelper.push(ROUTERS.StoreDetail, {
      ...(parentScreen && { parentScreen }),
      merchantInfo,
      selectedStoreIndex,
    });
  };
