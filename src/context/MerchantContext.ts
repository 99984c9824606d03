import { agentStore } from '../utils/agentStore';

/** The merchant and store being worked on. */
export class MerchantDataStore {
  static readonly getInstance = agentStore(() => new MerchantDataStore());

  private MerchantId = '';
  private StoreId = '';

  getMerchantId(): string {
    return this.MerchantId;
  }

  getStoreId(): string {
    return this.StoreId;
  }

  setMerchantId(id: string): void {
    this.MerchantId = id;
  }

  setStoreId(id: string): void {
    this.StoreId = id;
  }
}

export const MerchantDataSource = {
  getMerchantId: (): string => MerchantDataStore.getInstance().getMerchantId(),
  getStoreId: (): string => MerchantDataStore.getInstance().getStoreId(),
  setMerchantId: (id: string): void => MerchantDataStore.getInstance().setMerchantId(id),
  setStoreId: (id: string): void => MerchantDataStore.getInstance().setStoreId(id),
};

/** The merchant and store that flows work on and that every analytics event names. */
export const MerchantContext = MerchantDataSource;
