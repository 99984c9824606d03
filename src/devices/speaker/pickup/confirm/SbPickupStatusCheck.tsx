/*
 * Shows how a pickup stands when the wait gave no final answer, and lets the merchant ask again.
 * Opening the screen runs the first check, and each check moves the state from LOADING to PENDING
 * or FAILED, or leaves for the success page. Both paths share the statuses of `STATUS`, into which
 * the legacy status is translated first. The button asks again, except after FAILED, when it goes
 * back to the scan.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { followUp } from '../../../../routing/followUp';
import { Newest } from '../../../../utils/Newest';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { CHECK_STATUS_TEXT, RETRY_TEXT } from '../../../shared/constants/deviceFlowTexts';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { answerOf } from '../../../shared/DeviceAnswer';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { StatusView } from '../../../shared/status/StatusView';
import { stayHere } from '../../../shared/steps/DeviceStep';
import {
  REVERSE_PICKUP_FAILED_TEXT,
  REVERSE_PICKUP_PENDING_INLINE_TEXT,
  REVERSE_PICKUP_PENDING_TEXT,
  SB_REVERSE_SUCCESS_TITLE,
} from '../../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';
import { SbReverseDataSource } from '../SbReverseNetworkHelper';
import { STATUS, statusOfLegacyPickup } from './STATUS';

/**
 * SUCCESS has no title because it never enters the state: it leads away from the screen. The
 * state's type is taken from these keys, so a new status needs a title here.
 */
const TITLES = {
  LOADING: 'Checking reverse pickup status...',
  PENDING: REVERSE_PICKUP_PENDING_TEXT,
  FAILED: REVERSE_PICKUP_FAILED_TEXT,
};

export class SbPickupStatusCheckDataProvider extends SbPickupProvider {
  readonly state = new ViewState<{ status: keyof typeof TITLES }>({ status: STATUS.LOADING });
  /** The platform path asks for its order, the legacy path for the flow itself. */
  readonly statusId = this.isPlatform ? this.store.getStatusFulfilmentId() : this.flowId;

  /**
   * Lets only the latest check take effect. The button stays pressable while loading, so a second
   * check can start before the first is answered.
   */
  private readonly checks = new Newest();

  /**
   * Safe to repeat, as it only reads the status and makes no order.
   */
  readonly onCheckoutOrderStatus = async (): Promise<void> => {
    const isNewest = this.checks.begin();
    this.state.update({ status: STATUS.LOADING });
    const ask = this.isPlatform
      ? SbReverseDataSource.checkoutOrderStatus
      : SbReverseDataSource.getWorkflowStatus;
    const answer = await answerOf(ask(this.statusId), { isBare: true });
    // An answer that a later check has overtaken is dropped whole: no event, no move and no change
    // of state.
    if (!isNewest()) return;

    const status = this.statusOf(answer);
    // A FAILED order is settled, so false is passed here. A check that merely failed gives an
    // empty status and does not get this far.
    if (status === STATUS.FAILED) noteMayBePaid(this.life, false);
    // The event belongs to the open screen, but a success below is still handed to `followUp`
    // after the screen has closed.
    if (this.life.isOpen)
      this.post(AnalyticsEvents.SB_ORDER_STATUS_CHECK, {
        success: Boolean(status),
        errorMsg: answer.errorMsg,
        status,
        flowId: this.flowId,
      });
    if (status === STATUS.SUCCESS)
      return followUp(
        this.life,
        () => this.moves.push(ROUTERS.SbReverseSuccess, 'checkOrderStatusPF'),
        SB_REVERSE_SUCCESS_TITLE,
      );
    // Whatever is neither SUCCESS nor FAILED becomes PENDING, the empty status of a failed check
    // included. A lost connection thus offers another check and does not declare the pickup
    // failed.
    this.state.update({ status: status === STATUS.FAILED ? STATUS.FAILED : STATUS.PENDING });
    // Other failed checks stay silent and show as pending; an expired session is told, since
    // asking again would not mend it.
    if (answer.isSessionExpired) this.moves.showError('checkOrderStatusPF', { body: answer.errorMsg });
  };

  /**
   * FAILED is the one status with which the merchant starts over. A press during LOADING begins a
   * new check that replaces the running one.
   */
  readonly onButtonClick = (): void => {
    const { status } = this.state.value;
    this.post(AnalyticsEvents.SB_REVERSE_PICKUP_CHECK_STATUS_BTN, { status, flowId: this.statusId });
    if (status === STATUS.FAILED)
      this.moves.backTo(ROUTERS.SbReversePickup, 'onButtonClickPF=>FAILED', { flow: PICKUP_SCREENS });
    else void this.onCheckoutOrderStatus();
  };

  /**
   * The checkout's status lies in `body` and is used as it is, the legacy one lies in `data` and
   * is translated: "ABORTED" in the store's constants becomes FAILED, any other unfinished status
   * PENDING. An empty string means that nothing was learnt.
   */
  private statusOf({ success, body, data }: DeviceAnswer): string {
    if (!success) return '';
    return this.isPlatform ? readText(body, 'status') : statusOfLegacyPickup(readText(data, 'status'));
  }
}

/** After a wait that ended without an outcome. Beneath lies the spent waiting screen, so there is no way back. */
export const SbPickupStatusCheck = () => {
  const provider = useDataProvider((life) => new SbPickupStatusCheckDataProvider(life));
  const { status } = useObservable(provider.state);
  // `flowId` comes after the spread and replaces the step's own, so on the platform path it holds
  // the fulfilment id.
  useScreenTransition({ ...provider.stepFields(ROUTERS.SbPickupStatusCheck), flowId: provider.statusId });
  useOnTopBackHandler(stayHere);
  useOnOpen(provider.onCheckoutOrderStatus);
  const isFailed = status === STATUS.FAILED;
  return (
    <StatusView
      isFailed={isFailed}
      tone="alert"
      title={TITLES[status]}
      lines={[status === STATUS.PENDING && REVERSE_PICKUP_PENDING_INLINE_TEXT]}
      action={{
        text: isFailed ? RETRY_TEXT : CHECK_STATUS_TEXT,
        isLoading: status === STATUS.LOADING,
        staysPressable: true,
        onPress: provider.onButtonClick,
      }}
    />
  );
};
