import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import { holdBack } from '../../../navigation/holdBack';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { isUnanswered } from '../../../net/resultHandlers';
import { followUp } from '../../../routing/followUp';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, successToStatus } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ServiceOptionNetworkHelper } from '../../store/shared/ServiceOptionNetworkHelper';
import { isSameAddress } from '../address/AddressFormProvider';
import {
  updateCurrentStoreAddressDetails,
  updateStoreDetails,
} from '../shared/actions/currentMerchantActions';
import { makeStoreCurrent } from '../shared/actions/currentMerchantSetters';
import { updatePageType } from '../shared/actions/qrListActions';
import { addNewStore, getStoreDetails, loadNavSource } from '../shared/actions/storeActions';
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

/** The merchant's stores as the service lists them now; nothing when it doesn't say. */
const readStoreIds = async (merchantId: string): Promise<string[] | undefined> => {
  const result = await ServiceOptionNetworkHelper.getMerchantDetails(merchantId, { stores: true });
  const stores = getObjectValue(result.data, 'data.stores');
  if (Array.isArray(stores)) return stores.map((store) => readText(store, 'storeId'));
  toastFailure(result);
  return undefined;
};

/**
 * Creates the further store, once, reads it and goes on to its photos. A press after the way back from them only sends
 * what was corrected.
 */
export class NewStoreProvider {
  private created?: StoreIds;
  /** What was sent last, and may have arrived though no answer came. */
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
    if (!this.life.isOpen) {
      this.report(created, true);
      followUp(this.life, undefined, STORE_CREATED);
    } else if (await this.correct(created, store)) {
      await this.open(created);
    }
  };

  private async create(store: UnknownRecord): Promise<StoreIds | undefined> {
    const merchantId = readText(store, 'merchantId');
    const ids = await readStoreIds(merchantId);
    if (!ids || !this.life.isOpen) return undefined;
    const { idsBefore } = this;
    const storeId = idsBefore && ids.find((id) => !idsBefore.includes(id));
    if (storeId) {
      this.created = { storeId, merchantId };
      return this.created;
    }

    this.sent = store;
    this.idsBefore = ids;
    const creating = this.dispatch(
      addNewStore(store, (_success, answer) => {
        const answered = { storeId: readText(answer, 'storeId'), merchantId: readText(answer, 'merchantId') };
        if (answered.storeId && answered.merchantId) this.created = answered;
      }),
    );
    const result = await holdBack(this.life, creating);
    if (result && !isUnanswered(result) && hasFailed(result)) this.idsBefore = undefined;
    return this.created;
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
