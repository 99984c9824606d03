import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { isUnanswered } from '../../../net/resultHandlers';
import { followUp } from '../../../routing/followUp';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { isNullOrEmptyObject, successToStatus } from '../../../utils/object';
import { readFlag, readRecord, readText } from '../../../utils/read';
import {
  checkMerchantExists,
  createNewMerchant,
  updateCurrentMerchantAddressDetails,
} from '../shared/actions/currentMerchantActions';
import {
  loadCurrentAddressDetails,
  updateMerchantReviewedStage,
} from '../shared/actions/currentMerchantSetters';
import { getMerchantDetails } from '../shared/actions/getMerchantDetails';
import { updatePageType } from '../shared/actions/qrListActions';
import { currentMerchant } from '../storeReaders';
import { isSameAddress } from './AddressFormProvider';

const reportCreation = (source: unknown, success: boolean, answer: unknown): void =>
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

/**
 * Creates the merchant of the details in the store, once. The photo step lies over the form: a press after the way back
 * from it only sends what was corrected.
 */
export class NewMerchantProvider {
  private merchantId = '';
  /** What was sent last, and may have arrived though no answer came. */
  private sentAddress?: UnknownRecord;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly openPhotoStep: () => void,
  ) {}

  /** Nothing is left to send, so that no passcode is needed. */
  isSaved(address: unknown): boolean {
    return this.merchantId !== '' && isSameAddress(this.sentAddress, address);
  }

  async submit(address: UnknownRecord): Promise<void> {
    if (!this.merchantId && this.sentAddress && !(await this.settleLostAnswer())) return;
    if (!this.merchantId) await this.create(address);
    else if (this.isSaved(address)) this.openPhotoStep();
    else await this.correct(this.merchantId, address);
  }

  private async create(address: UnknownRecord): Promise<void> {
    const { merchantDetails, source } = currentMerchant();
    const body = { ...merchantDetails, address, latitude: address.latitude, longitude: address.longitude };
    const creating = this.dispatch(
      createNewMerchant(body, address, (success, answer) => {
        reportCreation(source, success, answer);
        if (!success) return;
        this.merchantId = readText(answer, 'merchantId');
        this.goOn();
      }),
    );
    postBulkEvent(AnalyticsEvents.ADDED_ADDRESS_DETAILS, { ...address, country: address.country });
    this.sentAddress = address;
    const result = await creating;
    if (!this.merchantId && result && !isUnanswered(result)) this.sentAddress = undefined;
  }

  /** Finds out whether the merchant exists after all: a second creation is refused then. False while nobody can say. */
  private async settleLostAnswer(): Promise<boolean> {
    const phoneNumber = readText(currentMerchant().merchantDetails, 'phoneNumber');
    const check = await this.dispatch(checkMerchantExists(phoneNumber, () => {}));
    const known = readRecord(check?.data, 'data');
    if (isNullOrEmptyObject(known)) return false;
    // One that is active already has not been created here.
    if (!readFlag(known, 'merchantExists') || readFlag(known, 'active')) return true;

    const merchantId = readText(known, 'merchantId');

    await this.dispatch(
      getMerchantDetails(merchantId, { stores: true }, (success) => {
        if (!success) return;
        this.merchantId = merchantId;
        this.dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.BRANDING));
        this.dispatch(updateMerchantReviewedStage(AppConstants.ASSISTED_REVIEW_STAGES_MAP.ADDRESS_DETAILS));
        const { source, currentStoreId: storeId } = currentMerchant();
        reportCreation(source, true, { merchantId, storeId });
      }),
    );
    return this.merchantId !== '';
  }

  private async correct(merchantId: string, address: UnknownRecord): Promise<void> {
    await this.dispatch(
      updateCurrentMerchantAddressDetails(address, merchantId, () => {
        this.sentAddress = address;
        this.dispatch(loadCurrentAddressDetails(address));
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
