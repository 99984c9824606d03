import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { getObjectValue } from '../../../utils/object';
import { mailboxTimeout } from '../../shared/deviceRequests';
import { DeviceWait } from '../../shared/login/DeviceWait';
import { ImageCategoryMap, readImageCategories } from '../../shared/pickup/imageCategories';
import { metaOf } from '../../shared/useScreenEvents';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { CANCELLATION_SCREENS, PosCancelProvider } from './PosCancelProvider';

export class PosCancelActivationLoaderDataProvider extends PosCancelProvider {
  async handleConfirmPolling(imageCategories: unknown): Promise<void> {
    const { merchantId, flowId, moves } = this;
    const images = readImageCategories(imageCategories).map(ImageCategoryMap);
    const timeout = mailboxTimeout(GeneralConfigKeys.POS_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT);
    const answer = await this.ask(
      PosCancelDataSource.confirmWorkflow(flowId, { merchantId, images }, true, timeout),
    );
    if (!answer) return;

    const { errorMsg: body } = answer;
    const success =
      answer.success ||
      (!answer.isTimeout && (await this.isRecorded(PosCancelDataSource.checkOrderStatus(flowId))));
    if (!this.life.isOpen) return;
    const outcome = { flowId, success };
    if (success) {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_SUCCESS, outcome);
      moves.push(ROUTERS.PosCancelSuccess, 'handleConfirmPolling=>success');
    } else if (body === getConfigErrorCodeMessage('DEVICE_NOT_MAPPED_TO_MERCHANT')) {
      moves.failTo(
        { route: this.homeRoute, flow: CANCELLATION_SCREENS },
        'handleConfirmPolling=>deviceNotMappedToMerchant',
        { body },
      );
    } else if (answer.isTimeout) {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_TIMEOUT, outcome);
      moves.push(ROUTERS.PosCancelStatusCheck, 'handleConfirmPolling=>RETRY_COUNT_EXHAUSTED');
    } else {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_FAILURE, outcome);
      const route = answer.isSessionExpired ? ROUTERS.PosCancelScanQR : ROUTERS.PosCancelUploadImages;
      moves.failTo({ route }, 'handleConfirmPolling=>failure', { body });
    }
  }
}

/** Waits while the service contacts the machine and completes the pickup. */
export const PosCancelActivationLoader = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new PosCancelActivationLoaderDataProvider(life));
  useScreenTransition({ ...provider.outcomeFields(), meta: metaOf(params) });
  return (
    <DeviceWait
      wait={() => provider.handleConfirmPolling(getObjectValue(params, 'imageCategories'))}
      title="Attempting to confirm reverse pickup..."
      waitingTime={GeneralConfigKeys.POS_REVERSE_PICKUP_ACTIVATION_WAITING_TIME}
    />
  );
};
