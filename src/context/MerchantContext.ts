import { MerchantDataSource } from './MerchantDataSource';

/** The merchant and store that flows work on and that every analytics event names. */
export const MerchantContext = {
  getMerchantId: (): string => MerchantDataSource.getMerchantId(),
  getStoreId: (): string => MerchantDataSource.getStoreId(),
  setMerchantId: (id: string): void => MerchantDataSource.setMerchantId(id),
  setStoreId: (id: string): void => MerchantDataSource.setStoreId(id),
};
