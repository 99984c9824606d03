/*
 * Waits for the outcome of the pickup and sends the merchant on according to it. The legacy path
 * confirms the photos here by a long request, the platform path polls the order made in the photo
 * step. Success goes through `followUp`; everything else ends in `fail`, which chooses between the
 * source screen, the status screen, the photos and the scan. A changed `isRefresh` changes the key
 * of the wait, which mounts it anew and so asks again.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { followUp } from '../../../../routing/followUp';
import { getObjectValue } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { failureSheet } from '../../../shared/DeviceAnswer';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import type { ImageCategory } from '../../../shared/pickup/imageCategories';
import { ImageCategoryMap, readImageCategories } from '../../../shared/pickup/imageCategories';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { PICK_UP_STEPS } from '../../core/FlowToActionMap';
import { SB_REVERSE_SUCCESS_TITLE } from '../../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';
import { SbReverseDataSource } from '../SbReverseNetworkHelper';
import { STATUS } from './STATUS';

/** Only the service's own "no" says that the order is void; after any other failure it may still go through. */
const isRefusal = ({ statusCode = 0, isSessionExpired }: DeviceAnswer) =>
  statusCode >= 400 && statusCode < 500 && !isSessionExpired;

export class SbPickupActivationLoaderDataProvider extends SbPickupProvider {
  /**
   * Legacy path: sends the photos and holds the request open for the configured time.
   */
  async handleConfirmPolling(imageCategories: ImageCategory[]): Promise<void> {
    const { merchantId, storeId, flowId } = this;
    const ids = { MID: merchantId, SID: storeId, flowId };
    const wait = mailboxTimeout(GeneralConfigKeys.SB_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT);
    const body = { merchantId, images: imageCategories.map(ImageCategoryMap) };
    const answer = await this.record(SbReverseDataSource.confirmWorkflow(flowId, body, true, wait));
    // A failed confirmation may have been recorded all the same, so the flow's status is asked
    // before giving up. After a 500 with the pickup recorded, this still counts as done. A timeout
    // skips the question, because `fail` then leads to the status screen, which asks it.
    const isDone =
      answer.success ||
      (!answer.isTimeout && (await this.isRecorded(SbReverseDataSource.getWorkflowStatus(flowId))));
    if (!isDone) return this.fail(answer, 'reversePickupConfirm', ids);
    this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_SUCCESS, { ...ids, success: true });
    followUp(
      this.life,
      () => this.moves.push(ROUTERS.SbReverseSuccess, 'reversePickupConfirm=>success'),
      SB_REVERSE_SUCCESS_TITLE,
    );
  }

  /**
   * Platform path: the photos are confirmed already, so only the order is awaited. The photo step
   * must have stored the fulfilment id before this runs.
   */
  async handleConfirmPollingPF(): Promise<void> {
    const poll = SbReverseDataSource.checkOrderPollStatusPF(this.store.getStatusFulfilmentId());
    const { merchantId, storeId, flowId } = this;
    const ids = { MID: merchantId, SID: storeId, flowId };
    const answer = await this.askForGood(poll, { isBare: true });
    const status = readText(answer.body, 'status');
    // Passes false only on a plain refusal such as a 422. A 503, an expired session or an answer
    // without a status code (taken as 0) leaves the note untouched, as the order may still go
    // through.
    if (isRefusal(answer)) noteMayBePaid(this.life, false);
    // Both the request and the order have to succeed. PENDING and FAILED are real statuses and
    // lead to the status screen; an empty or unknown one is judged by the answer alone.
    if (status !== STATUS.SUCCESS || !answer.success)
      return this.fail(
        answer,
        'checkOrderPollStatusPF',
        ids,
        status === STATUS.PENDING || status === STATUS.FAILED,
      );
    this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_SUCCESS, { ...ids, status });
    followUp(
      this.life,
      () => this.handlesFlowNextStep(PICK_UP_STEPS.SbPickupActivationLoader),
      SB_REVERSE_SUCCESS_TITLE,
    );
  }

  /**
   * The order of the cases matters: an unmapped device is caught first, then an open outcome, and
   * only what is left counts as a failure of this step.
   */
  private fail(answer: DeviceAnswer, step: string, ids: object, hasStatus = false): void {
    const sheet = failureSheet(answer);
    const outcome = { ...ids, success: false };
    // Recognised by its configured message, not by a code. Going back to the photos would not help
    // here, so the whole pickup closes.
    if (answer.errorMsg === getConfigErrorCodeMessage('DEVICE_NOT_MAPPED_TO_MERCHANT')) {
      this.moves.failTo({ route: this.sourceScreen, flow: PICKUP_SCREENS }, `${step}=>failure`, sheet);
    } else if (answer.isTimeout || hasStatus) {
      // Posted for a known status as well as for a timeout: with `hasStatus` set, even FAILED is
      // shown by the status screen.
      this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_TIMEOUT, outcome);
      this.moves.push(ROUTERS.SbPickupStatusCheck, 'handlesTimeout=>');
    } else {
      this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_FAILURE, outcome);
      // Tells the photo step whether it may make a new order. A 422 gives true; a 503 gives false,
      // and the order that exists is used again. The legacy path ignores the flag.
      const photos = {
        route: ROUTERS.SbPickupUploadImages,
        params: { isOrderRefused: isRefusal(answer) },
      };
      // An expired session starts over at the scan; other failures return to the photos.
      this.moves.failTo(
        answer.isSessionExpired ? { route: ROUTERS.SbReversePickup } : photos,
        'handlesErrorFlow',
        sheet,
      );
    }
  }
}

/** Waits until the service has recorded the pickup. A new `isRefresh` asks again. */
export const SbPickupActivationLoader = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbPickupActivationLoaderDataProvider(life));
  useScreenEvents(provider.stepFields(ROUTERS.SbPickupActivationLoader));
  return (
    <DeviceWait
      key={String(getObjectValue(params, 'isRefresh'))}
      title="Attempting to confirm reverse pickup..."
      wait={() =>
        provider.isPlatform
          ? provider.handleConfirmPollingPF()
          : provider.handleConfirmPolling(readImageCategories(getObjectValue(params, 'imageCategories')))
      }
    />
  );
};
