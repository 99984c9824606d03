import { readList, readText } from '../../../utils/read';

/** The store of that id in a merchant's details, else the first. */
export const storeOf = (merchantDetails: unknown, storeId: string): unknown => {
  const stores = readList(merchantDetails, 'stores');
  return stores.find((entry) => readText(entry, 'storeId') === storeId) ?? stores[0];
};

/** The store that an order is for, as its first screen shows it. */
export const readOrderStore = (merchantDetails: unknown, storeId: string) => ({
  storeName: readText(storeOf(merchantDetails, storeId), 'name'),
  locality: readText(merchantDetails, 'address.locality'),
});
