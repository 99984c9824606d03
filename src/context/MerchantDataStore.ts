/** The merchant and store being worked on, for the life of the process. */
export class MerchantDataStore {
  private static instance: MerchantDataStore | undefined;

  private MerchantId = '';
  private StoreId = '';

  static getInstance(): MerchantDataStore {
    MerchantDataStore.instance ??= new MerchantDataStore();
    return MerchantDataStore.instance;
  }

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
