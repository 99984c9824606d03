import { lazy } from '../utils/lazy';

/** The merchant and store being worked on, for the life of the process. */
export class MerchantDataStore {
  static readonly getInstance = lazy(() => new MerchantDataStore());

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
