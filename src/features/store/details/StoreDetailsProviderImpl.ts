/*
 * Builds much of the second store page from the app's settings rather than from the server's
 * answer. One config read fills both `settings` and `products` in the shared state, and the tag
 * and summary methods combine those settings with the store record at the moment they are called.
 * The store itself still comes from a request, through StoreDetailsRepository, on the loading path
 * of StorePageProvider.
 */
import { postEvent } from '../../../analytics/postEvent';
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { RestResult } from '../../../net/types';
import { getMappedObjectValue, getObjectValue, ownEntry } from '../../../utils/object';
import { readText, readTexts } from '../../../utils/read';
import { readConfig } from '../followConfig';
import { StoreDetailsRepository } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { getDynamicAttributesFromJson } from '../summary/dynamicAttributes';
import { StorePageProvider } from './StorePageProvider';
import type { StoreDetailsRecord, StoreTag } from './storeRecords';
import { readProducts, readStoreSettings, readTag } from './storeRecords';

/** The second version of the store page: products, tags and summary are made on the phone, by the settings. */
export class StoreDetailsProviderImpl extends StorePageProvider {
  protected readonly layout = { attributes: 'storeAppStaticAttributes', images: 'storeImages' };
  protected readonly productRoute = ROUTERS.StoreProductDetails;
  protected readonly reportsFailedCheckIns = false;

  usesOlderReview(): boolean {
    return false;
  }

  getMainTags({ answer }: StoreDetailsRecord): StoreTag[] {
    const sources = getMappedObjectValue(answer, StoreDetailTexts.STORE_DETAILS_MAIN_TAGS_CONFIG);
    const cohorts = readTexts(sources, 'cohorts');
    // With cohorts A and B and a truthy `isPidf`, three keys result, the PIDF one last. Each key
    // is looked up in the colour mapping on every call, so tags drawn before the settings arrive
    // gain their mapped look on the next draw.
    return [...cohorts, ...(sources.isPidf ? [StoreDetailTexts.PIDF_COHORT] : [])].map((key) => {
      const entry = ownEntry(this.state.value.settings.tagColorMapping, key);
      // A key without a display name is shown as itself, so an unmapped cohort still gets a label.
      return readTag(entry, readText(entry, 'displayName') || key);
    });
  }

  override viewTasks(store: StoreDetailsRecord): void {
    postEvent(AnalyticsEvents.STORE_DETAILS_VIEW_TASKS, {
      bulk: false,
      eventData: {
        workFlowType: AppConstants.WORKFLOW_TYPE.STORE_DETAILS,
        SID: store.storeId,
        MID: store.merchantId,
      },
    });
    // The navigation stays in the base class; this override only puts the event ahead of it.
    super.viewTasks(store);
  }

  protected summaryOf({ attributes }: StoreDetailsRecord): unknown[] {
    const { displayNameMapping } = this.state.value.settings;
    return getDynamicAttributesFromJson(attributes, displayNameMapping[StoreDetailTexts.STORE_ATTRIBUTES]);
  }

  protected async fetchStoreConfig(): Promise<void> {
    const config = await readConfig(StoreConfig.clazz.getInstance());
    // One update for both, so no draw sees new settings beside old products.
    this.state.update({
      settings: readStoreSettings(config),
      products: readProducts(getObjectValue(config, 'storeDetailsProducts')),
    });
  }

  protected requestStore(): Promise<RestResult> {
    return StoreDetailsRepository.getStoreDetails(this.ids.merchantId, this.ids.storeId);
  }

  protected showsTaskFailure({ error }: RestResult): boolean {
    // An unsuccessful answer that carries no `error` is passed over in silence.
    return error !== undefined;
  }
}
