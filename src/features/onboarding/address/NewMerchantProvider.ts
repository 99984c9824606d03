/*
 * Sends the address form's result to the service and opens the photo step once the service holds
 * that address. The merchant's id and the address last known to be saved are kept in the instance,
 * and from these two a submit decides whether to create, to correct or just to go on. Both
 * requests end in the same last step, which marks the address stage in the store before it moves
 * on. The two fields are set inside the request callbacks, so a submit reads them again once the
 * creation has settled.
 */
import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { isNullOrEmptyObject, successToStatus } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import {
  createNewMerchant,
  updateCurrentMerchantAddressDetails,
} from '../shared/actions/currentMerchantActions';
import {
  loadCurrentAddressDetails,
  updateMerchantReviewedStage,
} from '../shared/actions/currentMerchantSetters';
import { currentMerchant } from '../storeReaders';
import { isSameAddress } from './AddressFormProvider';

/**
 * Creates the merchant of the details in the store, once. The photo step lies over the form: a press after the way back
 * from it only sends what was corrected.
 */
export class NewMerchantProvider {
  private merchantId = '';
  private savedAddress?: UnknownRecord;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly openPhotoStep: () => void,
  ) {}

  /** Nothing is left to send, so that no passcode is needed. */
  isSaved(address: unknown): boolean {
    return this.merchantId !== '' && isSameAddress(this.savedAddress, address);
  }

  async submit(address: UnknownRecord): Promise<void> {
    if (this.isSaved(address)) {
      this.openPhotoStep();
      return;
    }
    // A refused creation leaves the id empty, so the line below is passed over and the next press
    // tries to create again.
    if (!this.merchantId) await this.create(address);
    // Reached with an id from an earlier press or from the creation just awaited. If that answer
    // held an older address, the correction follows within the same press. If it held the same
    // one, the callback has gone on already, and nothing may be sent here.
    if (this.merchantId && !this.isSaved(address)) await this.correct(this.merchantId, address);
  }

  private create(address: UnknownRecord) {
    const { merchantDetails, source } = currentMerchant();
    const body = { ...merchantDetails, address, latitude: address.latitude, longitude: address.longitude };
    const creating = this.dispatch(
      createNewMerchant(body, address, (success, answer) => {
        // Posted before the early return, so that a refused creation is reported too, with its
        // message and code.
        postEvent(AnalyticsEvents.MERCHANT_CREATED, {
          bulk: false,
          eventData: {
            status: successToStatus(success),
            sourceFlowType: readText(source, 'type'),
            sourceFlowId: readText(source, 'id'),
            merchantId: readText(answer, 'merchantId'),
            storeId: readText(answer, 'storeId'),
            errorMessage: success ? '' : readText(answer, 'message'),
            code: success ? '' : readText(answer, 'code'),
          },
        });
        if (!success) return;
        this.merchantId = readText(answer, 'merchantId');
        // One that an earlier press has created may lack what was corrected since.
        const found = readRecord(answer, 'savedAddress');
        // An answer without an address counts as having saved the one just sent.
        this.savedAddress = isNullOrEmptyObject(found) ? address : found;
        if (this.isSaved(address)) this.goOn();
      }),
    );
    postBulkEvent(AnalyticsEvents.ADDED_ADDRESS_DETAILS, { ...address, country: address.country });
    return creating;
  }

  private async correct(merchantId: string, address: UnknownRecord): Promise<void> {
    await this.dispatch(
      updateCurrentMerchantAddressDetails(address, merchantId, () => {
        // Kept even when the screen has closed, as it records what the service holds.
        this.savedAddress = address;
        // An agent who has left may have turned to another merchant.
        if (this.life.isOpen) this.dispatch(loadCurrentAddressDetails(address));
        this.goOn();
      }),
    );
  }

  private goOn(): void {
    if (this.life.isOpen)
      this.dispatch(updateMerchantReviewedStage(AppConstants.ASSISTED_REVIEW_STAGES_MAP.ADDRESS_DETAILS));
    followUp(this.life, this.openPhotoStep);
  }
}
