import { MerchantDataStore } from './MerchantDataStore';

export const MerchantDataSource = {
  getMerchantId: (): string => MerchantDataStore.getInstance().getMerchantId(),
  getStoreId: (): string => MerchantDataStore.getInstance().getStoreId(),
  setMerchantId: (id: string): void => MerchantDataStore.getInstance().setMerchantId(id),
  setStoreId: (id: string): void => MerchantDataStore.getInstance().setStoreId(id),
};
