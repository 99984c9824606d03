/*
 * Confirms the pickup of a cancelled card machine while a waiting screen is shown. The screen
 * passes the image categories from its route parameters to the provider, which sends them to the
 * service and picks the next screen from the answer. Success, a machine not mapped to the
 * merchant, a timeout and other failures each lead elsewhere.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { followUp } from '../../../routing/followUp';
import { getObjectValue } from '../../../utils/object';
import { failureSheet } from '../../shared/DeviceAnswer';
import { mailboxTimeout } from '../../shared/deviceRequests';
import { DeviceWait } from '../../shared/login/DeviceWait';
import { ImageCategoryMap, readImageCategories } from '../../shared/pickup/imageCategories';
import { metaOf } from '../../shared/useScreenEvents';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { CANCELLATION_SCREENS, PosCancelProvider } from './PosCancelProvider';

export class PosCancelActivationLoaderDataProvider extends PosCancelProvider {
  /**
   * The order of the branches matters: success wins over everything, and the mapping failure is
   * recognised before timeouts and general failures are told apart.
   */
  async handleConfirmPolling(imageCategories: unknown): Promise<void> {
    const { merchantId, storeId, flowId, moves } = this;
    // The route parameter is untyped, so it is read into a list before each entry is mapped for
    // the request.
    const images = readImageCategories(imageCategories).map(ImageCategoryMap);
    const timeout = mailboxTimeout(GeneralConfigKeys.POS_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT);
    const answer = await this.record(
      PosCancelDataSource.confirmWorkflow(flowId, { merchantId, images }, true, timeout),
    );
    const sheet = failureSheet(answer);
    // A failed answer is not final: the order status is asked too, and a pickup found recorded
    // there counts as success. After a timeout this check is skipped, because that case has its
    // own status screen.
    const success =
      answer.success ||
      (!answer.isTimeout && (await this.isRecorded(PosCancelDataSource.checkOrderStatus(flowId))));
    // Shared by the three events below, so each carries the same ids and the final `success`,
    // including one found through the status check.
    const outcome = { flowId, success, MID: merchantId, SID: storeId };
    if (success) {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_SUCCESS, outcome);
      followUp(
        this.life,
        () => moves.push(ROUTERS.PosCancelSuccess, 'handleConfirmPolling=>success'),
        PosFlowConstants.POS_REVERSE_SUCCESS_TITLE,
      );
    } else if (sheet.body === getConfigErrorCodeMessage('DEVICE_NOT_MAPPED_TO_MERCHANT')) {
      // Recognised by comparing the sheet's text with the configured message for that code, so
      // both must come from the same configuration. The agent is led to the home route, since new
      // images would not change the mapping.
      moves.failTo(
        { route: this.homeRoute, flow: CANCELLATION_SCREENS },
        'handleConfirmPolling=>deviceNotMappedToMerchant',
        sheet,
      );
    } else if (answer.isTimeout) {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_TIMEOUT, outcome);
      // A timeout leaves the outcome open, so the agent goes on to the status check without a
      // failure sheet.
      moves.push(ROUTERS.PosCancelStatusCheck, 'handleConfirmPolling=>RETRY_COUNT_EXHAUSTED');
    } else {
      this.post(AnalyticsEvents.POS_CANCEL_DEVICE_PICKED_CONFIRMATION_FAILURE, outcome);
      // An expired session goes back to the QR scan; other failures return to the image upload.
      const route = answer.isSessionExpired ? ROUTERS.PosCancelScanQR : ROUTERS.PosCancelUploadImages;
      moves.failTo({ route }, 'handleConfirmPolling=>failure', sheet);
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
