import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { showErrorModal } from '../../../routing/showErrorModal';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { StoreProductEntry } from '../details/storeRecords';
import { readStoreSettings } from '../details/storeRecords';
import { readConfig } from '../followConfig';
import { failureText, isSuccess } from '../readFields';
import { StoreDetailsRepository } from '../shared/StoreDetailsNetworkHelper';
import type { DynamicAttribute } from '../summary/dynamicAttributes';
import { getDynamicAttributesFromJson } from '../summary/dynamicAttributes';

/** A store can have several of these devices: their details may be a list. */
const MULTIPLE_ATTRIBUTES_PRODUCTS = ['TONQUIL', 'POS'];

export class StoreProductDetailsProviderImpl {
  readonly state = new ViewState({
    isLoading: false,
    details: {} as UnknownRecord,
    mapping: {} as UnknownRecord,
  });

  constructor(private readonly life: ScreenLife) {}

  async readMapping(): Promise<void> {
    const config = await readConfig(StoreConfig.clazz.getInstance());
    this.state.update({ mapping: readStoreSettings(config).displayNameMapping });
  }

  async getProductDetails(merchantId: string, storeId: string, productType: string): Promise<void> {
    const isNewest = this.life.newest();
    if (!merchantId || !storeId) {
      this.state.update({ isLoading: false, details: {} });
      return;
    }
    this.state.update({ isLoading: true });
    const result = await StoreDetailsRepository.getStoreProductDetails(merchantId, storeId, productType);
    if (!isNewest()) return;
    if (isSuccess(result)) {
      this.state.update({ isLoading: false, details: readRecord(result.data, 'data') });
    } else {
      this.state.update({ isLoading: false });
      showErrorModal(this.life, { body: failureText(result) });
    }
  }

  /** The product's rows, in a group for each device. */
  getSelectedProductProperties({
    productType,
    apiResponseKey = '',
  }: StoreProductEntry): DynamicAttribute[][] {
    const { details, mapping } = this.state.value;
    const value = ownEntry(details, apiResponseKey);
    const items =
      MULTIPLE_ATTRIBUTES_PRODUCTS.includes(productType) && Array.isArray(value) ? value : [value];
    return items.map((item) => getDynamicAttributesFromJson(item, ownEntry(mapping, productType)));
  }
}
