import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { getObjectValue } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import type { ImageCategory } from '../../../shared/pickup/imageCategories';
import { ImageCategoryMap, readImageCategories } from '../../../shared/pickup/imageCategories';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { PICK_UP_STEPS } from '../../core/FlowToActionMap';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';
import { SbReverseDataSource } from '../SbReverseNetworkHelper';
import { STATUS } from './STATUS';

/** Only the service's own "no" says that the order is void; after any other failure it may still go through. */
const isRefusal = ({ statusCode = 0 }: DeviceAnswer) => statusCode >= 400 && statusCode < 500;

export class SbPickupActivationLoaderDataProvider extends SbPickupProvider {
  async handleConfirmPolling(imageCategories: ImageCategory[]): Promise<void> {
    const { merchantId, flowId } = this;
    const wait = mailboxTimeout(GeneralConfigKeys.SB_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT);
    const body = { merchantId, images: imageCategories.map(ImageCategoryMap) };
    const answer = await this.ask(SbReverseDataSource.confirmWorkflow(flowId, body, true, wait));
    if (!answer) return;
    const isDone =
      answer.success ||
      (!answer.isTimeout && (await this.isRecorded(SbReverseDataSource.getWorkflowStatus(flowId))));
    if (!isDone) return this.fail(answer, 'reversePickupConfirm');
    this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_SUCCESS, { flowId, success: true });
    this.moves.push(ROUTERS.SbReverseSuccess, 'reversePickupConfirm=>success');
  }

  async handleConfirmPollingPF(): Promise<void> {
    const poll = SbReverseDataSource.checkOrderPollStatusPF(this.store.getStatusFulfilmentId());
    const answer = await this.ask(poll, { isBare: true });
    if (!answer) return;
    const status = readText(answer.body, 'status');
    if (status !== STATUS.SUCCESS || !answer.success)
      return this.fail(
        answer,
        'checkOrderPollStatusPF',
        status === STATUS.PENDING || status === STATUS.FAILED,
      );
    this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_SUCCESS, { flowId: this.flowId, status });
    this.handlesFlowNextStep(PICK_UP_STEPS.SbPickupActivationLoader);
  }

  private fail(answer: DeviceAnswer, step: string, hasStatus = false): void {
    const sheet = { body: answer.errorMsg };
    const outcome = { flowId: this.flowId, success: false };
    if (answer.errorMsg === getConfigErrorCodeMessage('DEVICE_NOT_MAPPED_TO_MERCHANT')) {
      this.moves.failTo({ route: this.sourceScreen, flow: PICKUP_SCREENS }, `${step}=>failure`, sheet);
    } else if (answer.isTimeout || hasStatus) {
      this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_TIMEOUT, outcome);
      this.moves.push(ROUTERS.SbPickupStatusCheck, 'handlesTimeout=>');
    } else {
      this.post(AnalyticsEvents.SB_REVERSE_DEVICE_PICKED_CONFIRMATION_FAILURE, outcome);
      const photos = {
        route: ROUTERS.SbPickupUploadImages,
        params: { isOrderRefused: isRefusal(answer) },
      };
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
