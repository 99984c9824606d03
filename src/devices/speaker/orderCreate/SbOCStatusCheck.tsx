/*
 * Checks how far a speaker order has come, once on opening and again at each press of the button.
 * The provider keeps the status in its view state, from which the component derives text, button
 * label and spinner. An order in progress leads on to the success screen, a failed request leads
 * back to the plan, and a failed order stays on the page until the agent chooses again.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { followUp } from '../../../routing/followUp';
import { ownEntry } from '../../../utils/object';
import { useObservable } from '../../../utils/useObservable';
import { ViewState } from '../../../utils/ViewState';
import { POS_LINK_SUCCESS } from '../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../shared/deadEnd';
import { FlowMoves } from '../../shared/FlowMoves';
import { StatusView } from '../../shared/status/StatusView';
import { stayHere } from '../../shared/steps/DeviceStep';
import { FULFILMENT_STATUS } from '../core/SbOrderConstants';
import {
  CHECK_ORDER_LOADING_TEXT,
  CREATE_ORDER_FAILED_TEXT,
  CREATE_ORDER_PENDING_INLINE_TEXT,
  SBORDER_BTNS,
} from '../shared/constants/SbFlowTexts';
import { SbOCDataProvider } from './SbOCDataProvider';

/**
 * Kept in the same field as the server's statuses, so one value decides text and spinner.
 */
const LOADING = 'LOADING';
const { CREATED, FAILED, IN_PROGRESS } = FULFILMENT_STATUS;

/**
 * In-progress and empty statuses have no entry, because the page is left for another screen on
 * both.
 */
const STATUS_TEXTS: Readonly<Record<string, string>> = {
  [LOADING]: CHECK_ORDER_LOADING_TEXT,
  [CREATED]: CREATE_ORDER_PENDING_INLINE_TEXT,
  [FAILED]: CREATE_ORDER_FAILED_TEXT,
};

export class SbOCCheckStatusDataProvider extends SbOCDataProvider {
  readonly state = new ViewState({ status: '' });

  /**
   * The status runs from '' through LOADING to the server's answer, or back to '' when the request
   * has failed. CREATED triggers no move: the pending text stays and the button offers another
   * check.
   */
  readonly checkOrderStatus = async (): Promise<void> => {
    this.state.update({ status: LOADING });
    const answer = await this.fetchFulfilmentStatus();
    const { status, errorMsg } = answer;
    this.postStatus(AnalyticsEvents.SB_ORDER_STATUS_CHECK, { success: status !== '', errorMsg, status });
    this.state.update({ status });
    if (status === FAILED) noteMayBePaid(this.life, false);
    // In progress is the good outcome here: the order has been accepted and its fulfilment is
    // under way, so checking ends.
    if (status === IN_PROGRESS)
      followUp(
        this.life,
        () => this.moves.navigate(ROUTERS.SbOCSuccess, 'checkOrderStatusPF'),
        POS_LINK_SUCCESS,
      );
    else if (!status)
      new FlowMoves(this.life).failTo({ route: ROUTERS.SbOCPlanDetails }, 'checkAndShowSessionExpiry', {
        body: errorMsg,
        trackedAs: 'navigate',
      });
  };

  /**
   * The event is posted before the new check, so it carries the status that the agent saw when
   * pressing and not LOADING. Only FAILED leads back to the plans; asking again about a failed
   * order would not give the agent a new one.
   */
  readonly onButtonClick = (): void => {
    const { status } = this.state.value;
    this.postStatus(AnalyticsEvents.SB_CREATE_ORDER_CHECK_STATUS_BTN, { status });
    if (status === FAILED) this.chooseAgain();
    else void this.checkOrderStatus();
  };

  /**
   * The ids are spread last and win over equal names in the fields, unlike in the inherited
   * `post`, where the fields win. The status id is added as `flowId`.
   */
  private postStatus(eventType: string, fields: object): void {
    if (!this.life.isOpen) return;
    postBulkEvent(eventType, {
      ...fields,
      MID: this.merchantId,
      SID: this.storeId,
      flowId: this.store.getStatusFulfilmentId(),
    });
  }
}

/** How far an order has come, on request. */
export const SbOCStatusCheck = () => {
  const provider = useDataProvider((life) => new SbOCCheckStatusDataProvider(life));
  const { status } = useObservable(provider.state);
  // Takes the source meta out, so this screen's enter and exit events go without it and carry the
  // order's status id instead.
  const { meta: _source, ...screenFields } = provider.screenFields(ROUTERS.SbOCStatusCheck);
  useScreenTransition({ ...screenFields, flowId: provider.store.getStatusFulfilmentId() });
  useOnTopBackHandler(stayHere);
  useOnOpen(provider.checkOrderStatus);

  // A status without a text gives undefined here, and the icon is then passed as null instead of
  // being left to the view.
  const text = ownEntry(STATUS_TEXTS, status);
  const isFailed = status === FAILED;
  return (
    <StatusView
      isFailed={isFailed}
      tone="alert"
      icon={text ? undefined : null}
      lines={[text]}
      action={{
        text: isFailed ? SBORDER_BTNS.TRY_AGAIN : SBORDER_BTNS.CHECK_AGAIN,
        isLoading: status === LOADING,
        onPress: provider.onButtonClick,
      }}
    />
  );
};
