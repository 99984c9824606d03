import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { hasFailed } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import { holdBack } from '../../../navigation/holdBack';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { isUnanswered } from '../../../net/resultHandlers';
import type { RestResult } from '../../../net/types';
import { followUp } from '../../../routing/followUp';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, successToStatus } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { ServiceOptionNetworkHelper } from '../../store/shared/ServiceOptionNetworkHelper';
import { isSameAddress } from '../address/AddressFormProvider';
import {
  updateCurrentStoreAddressDetails,
  updateStoreDetails,
} from '../shared/actions/currentMerchantActions';
import { makeStoreCurrent } from '../shared/actions/currentMerchantSetters';
import { updatePageType } from '../shared/actions/qrListActions';
import { addNewStore, getStoreDetails, loadNavSource, postStore } from '../shared/actions/storeActions';
import { addStoreWithStep, STORE_CREATED } from '../shared/addStoreWithStep';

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

/** The ids are absent when the service doesn't say. */
const readStoreIds = async (merchantId: string): Promise<{ result: RestResult; ids?: string[] }> => {
  const result = await ServiceOptionNetworkHelper.getMerchantDetails(merchantId, { stores: true });
  const stores = getObjectValue(result.data, 'data.stores');
  return {
    result,
    ids: Array.isArray(stores) ? stores.map((store) => readText(store, 'storeId')) : undefined,
  };
};

/**
 * Creates the further store, once, reads it and goes on to its photos. A press after the way back from them only sends
 * what was corrected.
 */
export class NewStoreProvider {
  private created?: StoreIds;
  /** What the created store holds, as far as is known. */
  private sent: UnknownRecord = {};
  /** The merchant's stores before a creation of which nobody knows how it ended. One more is the store that it created. */
  private idsBefore?: string[];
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
    const created = this.created ?? (await this.create(store));
    if (!created) return;
    if (this.life.isOpen && (await this.correct(created, store))) await this.open(created);
    // Else they would add it once more.
    if (!this.life.isOpen) {
      this.report(created, true);
      followUp(this.life, undefined, STORE_CREATED);
    }
  };

  private async create(store: UnknownRecord): Promise<StoreIds | undefined> {
    const creating = this.dispatch(
      addNewStore(
        store,
        (_success, answer) => {
          const ids = { storeId: readText(answer, 'storeId'), merchantId: readText(answer, 'merchantId') };
          if (ids.storeId && ids.merchantId) this.created = ids;
        },
        () => this.sendOnce(store),
      ),
    );
    await holdBack(this.life, creating);
    return this.created;
  }

  /** The service would create the same store twice, so it gets no second request while the first's end is unknown. */
  private async sendOnce(store: UnknownRecord): Promise<RestResult> {
    const merchantId = readText(store, 'merchantId');
    const { result: reading, ids } = await readStoreIds(merchantId);
    // An agent who has given up by then may be adding the same store anew.
    if (!ids || !this.life.isOpen)
      return { ...reading, data: readFlag(reading.data, 'success') ? {} : reading.data };
    const created = this.findCreated(merchantId, ids);
    if (created) return created;

    const isRepeat = this.idsBefore !== undefined;
    this.idsBefore = ids;
    if (!isRepeat) this.sent = store;
    const result = await postStore(store);
    // A repeat is refused for the sake of the store that the first request has been creating all the while.
    if (isUnanswered(result) || (isRepeat && hasFailed(result))) {
      const after = await readStoreIds(merchantId);
      return this.findCreated(merchantId, after.ids) ?? result;
    }
    this.sent = store;
    if (hasFailed(result)) this.idsBefore = undefined;
    return result;
  }

  private findCreated(merchantId: string, ids: string[] = []): RestResult | undefined {
    const { idsBefore } = this;
    const storeId = idsBefore && ids.find((id) => !idsBefore.includes(id));
    return storeId ? { data: { success: true, data: { storeId, merchantId } } } : undefined;
  }

  /** Sends what the agent has changed since the store was created. False when that is not saved. */
  private async correct({ storeId, merchantId }: StoreIds, store: UnknownRecord): Promise<boolean> {
    const { merchantId: _merchantId, name: _name, displayName, ...address } = store;
    if (displayName !== this.sent.displayName) {
      await this.dispatch(
        updateStoreDetails(merchantId, storeId, { displayName }, () => {
          this.sent = { ...this.sent, displayName };
        }),
      );
      if (displayName !== this.sent.displayName) return false;
    }
    if (!isSameAddress(address, this.sent)) {
      const { latitude, longitude } = address;
      await this.dispatch(
        updateCurrentStoreAddressDetails(
          { address, storeId, latitude, longitude },
          merchantId,
          storeId,
          () => {
            this.sent = store;
          },
        ),
      );
    }
    return isSameAddress(address, this.sent);
  }

  private open(created: StoreIds) {
    const { storeId, merchantId } = created;
    this.dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
    return this.dispatch(
      getStoreDetails(storeId, merchantId, (success) => {
        if (success && this.life.isOnTop) {
          showLongToast('Store details has been successfully captured');
          this.dispatch(makeStoreCurrent(storeId));
          addStoreWithStep(AppConstants.STORE_ATTRIBUTE.ADD_STORE_IMAGES, { storeId, merchantId });
        }
        this.report(created, success);
      }),
    );
  }

  private report({ storeId, merchantId }: StoreIds, success: boolean): void {
    const status = successToStatus(success);
    if (this.reported === status || this.reported === 'SUCCESS') return;
    this.reported = status;
    postBulkEvent(AnalyticsEvents.NEW_STORE_CREATED, {
      MID: merchantId,
      SID: storeId,
      status,
      sourceFlowType: readText(this.params, 'source'),
      sourceFlowId: readText(this.params, 'id'),
    });
  }
}
