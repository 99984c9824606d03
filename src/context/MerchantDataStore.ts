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
