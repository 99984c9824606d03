/*
 * Supplies the server-composed variant of the store page by filling the hooks that
 * StorePageProvider leaves open with reads from StoreDetailsDataSource. Tags and summary rows are
 * taken straight from the answer kept in the store record, while products come from a request of
 * their own that runs beside the base class's store and task requests. Settings arrive through
 * followConfig and go into the shared `state`, as the products do.
 */
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { RestResult } from '../../../net/types';
import { showErrorModal } from '../../../routing/showErrorModal';
import { getObjectValue } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { StoreImageBaseConfig } from '../../storeImages/shared/StoreImageBaseConfig';
import { followConfig } from '../followConfig';
import { failureText, isSuccess } from '../readFields';
import { StoreDetailsDataSource } from '../shared/StoreDetailsNetworkHelper';
import { StorePageProvider } from './StorePageProvider';
import type { StoreDetailsRecord, StoreTag } from './storeRecords';
import { readProducts, readStoreSettings, readTag } from './storeRecords';

/** The first version of the store page: the agent service composes store, products, tags and summary. */
export class StoreDetailsDataProvider extends StorePageProvider {
  protected readonly layout = { attributes: 'additionalAttributes', images: 'images' };
  protected readonly productRoute = ROUTERS.MerchantProductDetails;
  protected readonly reportsFailedCheckIns = true;

  usesOlderReview(): boolean {
    return Boolean(StoreImageBaseConfig.getInstance().getConfig().killSwitchNewImageApprovalFlow);
  }

  getMainTags({ answer }: StoreDetailsRecord): StoreTag[] {
    return readList(answer, 'mainPageTags').map((tag) => readTag(tag));
  }

  protected summaryOf({ answer }: StoreDetailsRecord): unknown[] {
    return readList(answer, 'merchantDetails');
  }

  protected fetchStoreConfig(): Promise<void> {
    return followConfig(this.life, StoreConfig.clazz.getInstance(), (config) =>
      this.state.update({ settings: readStoreSettings(config) }),
    );
  }

  protected requestStore(): Promise<RestResult> {
    return StoreDetailsDataSource.getMerchantDetails(this.ids.merchantId, this.ids.storeId);
  }

  protected showsTaskFailure(): boolean {
    // Any unsuccessful answer counts, but the base class asks only on a load that is not quiet, so
    // a background reload stays silent.
    return true;
  }

  protected override load(): void {
    super.load();
    // Products load only here; `reload` bypasses `load`, so a quiet reload keeps the list already
    // shown.
    void this.getAllProducts();
  }

  private async getAllProducts(): Promise<void> {
    const isNewest = this.life.newest('products');
    const result = await StoreDetailsDataSource.getAllProducts();
    // Of two overlapping loads the earlier answer is dropped, failure included, so it can neither
    // replace newer products nor open a modal.
    if (!isNewest()) return;
    if (isSuccess(result)) {
      this.state.update({ products: readProducts(getObjectValue(result.data, 'data.productsAndServices')) });
    } else {
      showErrorModal(this.life, { body: failureText(result) });
    }
  }
}
