import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { successToStatus } from '../../../utils/object';
import { readText } from '../../../utils/read';
import type { NavSource } from '../shared/actions/currentMerchantSetters';
import { makeStoreCurrent } from '../shared/actions/currentMerchantSetters';
import { updatePageType } from '../shared/actions/qrListActions';
import { addNewStore, getStoreDetails, loadNavSource } from '../shared/actions/storeActions';
import { addStoreWithStep } from '../shared/addStoreWithStep';

export interface StoreIds {
  storeId: string;
  merchantId: string;
}

/** The flow that has started the steps. */
export interface AddStoreSource {
  source?: string;
  id?: string;
  parentScreen?: string;
}

/** Creates the further store, reads it and goes on to its photos. */
export class NewStoreProvider {
  /** After a failed read, or back from the photos, a further press must not create a second store. */
  private created?: StoreIds;
  /** What analytics has heard of that store: a further press tells only that a failed read has now succeeded. */
  private reported?: 'SUCCESS' | 'FAILED';

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly params: AddStoreSource,
  ) {}

  readonly submitStoreDetails = async (store: UnknownRecord): Promise<void> => {
    const source = {
      type: readText(this.params, 'source'),
      id: readText(this.params, 'id'),
      parentScreen: readText(this.params, 'parentScreen'),
    };
    if (source.type && source.parentScreen) this.dispatch(loadNavSource(source));
    if (!this.created) await this.create(store);
    if (this.created && this.life.isOpen) await this.open(this.created, source);
  };

  private create(store: UnknownRecord) {
    return this.dispatch(
      addNewStore(store, (_success, answer) => {
        const ids = { storeId: readText(answer, 'storeId'), merchantId: readText(answer, 'merchantId') };
        if (ids.storeId && ids.merchantId) this.created = ids;
      }),
    );
  }

  private open({ storeId, merchantId }: StoreIds, source: NavSource) {
    this.dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
    return this.dispatch(
      getStoreDetails(storeId, merchantId, (success) => {
        if (success && this.life.isOnTop) {
          showLongToast('Store details has been successfully captured');
          this.dispatch(makeStoreCurrent(storeId));
          addStoreWithStep(AppConstants.STORE_ATTRIBUTE.ADD_STORE_IMAGES, { storeId, merchantId });
        }
        const status = successToStatus(success);
        if (this.reported === status || this.reported === 'SUCCESS') return;
        this.reported = status;
        postBulkEvent(AnalyticsEvents.NEW_STORE_CREATED, {
          MID: merchantId,
          SID: storeId,
          status,
          sourceFlowType: source.type,
          sourceFlowId: source.id,
        });
      }),
    );
  }
}
