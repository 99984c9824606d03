/*
 * Loads one transfer request and carries out the agent's decision on it. Approving and cancelling
 * each describe what is special to them in a Decision and hand it to one shared method, which
 * sends it, reports a failure or reloads the open lists and moves on. The state drives the page:
 * the load fills in the request, and the decision raises isDeciding while it runs. The history
 * serves as a second source for whether a decision has taken effect.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { hasFailed, toastFailure } from '../../../../errors/getErrorMsg';
import { holdBack } from '../../../../navigation/holdBack';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import type { RestResult } from '../../../../net/types';
import { followUp, reloadOpenLists } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { ViewState } from '../../../../utils/ViewState';
import { resultLeadingTo } from '../../common/FullScreenMessage';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferRecord } from '../TransferRecord';
import { fetchRequestHistory, fetchTransferRecord } from '../TransferRecord';

interface RequestDetailState {
  isLoading: boolean;
  /** None after a failed load. */
  request?: TransferRecord;
  /**
   * Raised and lowered through oneAtATime, which is given this field's name, so renaming the field
   * means changing that string too.
   */
  isDeciding: boolean;
  hasConsent: boolean;
}

/**
 * All that differs between approving and cancelling; the order of the steps is the same for both
 * and lives in decide.
 */
interface Decision {
  send(body: object): Promise<RestResult>;
  /** What the history then calls the request. */
  state: 'APPROVED' | 'REJECTED';
  successEvent: string;
  failureEvent: string;
  /** For an agent who has left before the answer. */
  text?: string;
  /** Takes the detail's place, so that going back never returns to a decided request. */
  next(): [route: string, params: object];
}

export class TransferRequestDetailProviderImpl {
  /**
   * Starts as loading, so that the first render shows the loader and not the notice for a missing
   * request.
   */
  readonly state = new ViewState<RequestDetailState>({
    isLoading: true,
    isDeciding: false,
    hasConsent: false,
  });

  /**
   * One instance for the whole provider, shared by approving and cancelling, so both decisions on
   * this request pass through the same guard.
   */
  private readonly decision = new OnceOnly();

  constructor(
    private readonly life: ScreenLife,
    private readonly transferRequestId: string,
  ) {}

  readonly getPendingRequestDetail = async (): Promise<void> => {
    // An empty id skips the call and counts as a failed load. fetchTransferRecord turns a failed
    // call into undefined, so isLoading is cleared in that case as well.
    const request = this.transferRequestId ? await fetchTransferRecord(this.transferRequestId) : undefined;
    // An answer without the record would read as a request for no devices.
    this.state.update({ isLoading: false, request: request?.transferRequestId ? request : undefined });
  };

  readonly toggleConsent = (): void => this.state.update({ hasConsent: !this.state.value.hasConsent });

  readonly approveRequest = () =>
    this.decide({
      send: InventoryDataSource.approveTransferRequest,
      state: 'APPROVED',
      successEvent: AnalyticsEvents.APPROVE_REQUEST_SUCCESS,
      failureEvent: AnalyticsEvents.APPROVE_REQUEST_FAILURE,
      text: InventoryStrings.TRANSFER_INVENTORY.INVENTORY_TRANSFER_SUCCESS,
      // A function, so that the route and its params are built only when the page is about to be
      // replaced, after the answer has come.
      next: () => [
        ROUTE_KEYS.FullScreenMessage,
        resultLeadingTo(ROUTE_KEYS.InventoryDashboard, {
          svgImage: IconRegistry.SuccessCircle,
          title: InventoryStrings.TRANSFER_INVENTORY.INVENTORY_TRANSFER_SUCCESS,
          message: InventoryStrings.TRANSFER_INVENTORY.INVENTORY_TRANSFER_SUCCESS_MESSAGE,
        }),
      ],
    });

  /** Rejects a received request, or takes back a sent one. */
  readonly cancelRequest = () =>
    this.decide({
      send: InventoryDataSource.rejectTransferRequest,
      state: 'REJECTED',
      successEvent: AnalyticsEvents.CANCEL_REQUEST_SUCCESS,
      failureEvent: AnalyticsEvents.CANCEL_REQUEST_FAILURE,
      // The Date is made when the dashboard is opened, so each decision hands it a new refresh
      // value.
      next: () => [ROUTE_KEYS.InventoryDashboard, { refresh: new Date() }],
    });

  /**
   * Runs one decision from sending to leaving the page. The body holds only the request's id and
   * also goes with both analytics events.
   */
  private decide({ send, state, successEvent, failureEvent, text, next }: Decision) {
    const body = { transferRequestId: this.transferRequestId };

    return this.state.oneAtATime('isDeciding', async () => {
      // The first function sends the decision; the second looks in the history for whether it
      // already stands, which tells a decision that went through from one that did not.
      const answer = this.decision.send(
        () => send(body),
        () => this.hasState(state),
      );
      // Only an approval passes through holdBack; a rejection is awaited as it is.
      const result = await (state === 'APPROVED' ? holdBack(this.life, answer) : answer);
      // Returning here leaves the detail open with its request and consent unchanged, so the agent
      // can decide again. No list is reloaded and no page is replaced.
      if (hasFailed(result)) {
        toastFailure(result, InventoryStrings.SOMETHING_WENT_WRONG);
        postBulkEvent(failureEvent, body);
        return;
      }
      // The list that led here stays open beneath the next page.
      reloadOpenLists();
      // Only an approval passes a text; for a cancelled request it is undefined.
      followUp(this.life, () => NavigationHelper.replace(...next()), text);
      postBulkEvent(successEvent, body);
    });
  }

  /**
   * Looks only at the first page of the history, newest first, where a decision just made should
   * stand. A failed fetch or a request not on that page gives undefined, which equals neither
   * state, so the answer is false. A request found as 'APPROVED' is likewise false when 'REJECTED'
   * is asked for.
   */
  private async hasState(state: Decision['state']): Promise<boolean> {
    const history = await fetchRequestHistory(1, InventoryConstants.TRANSFER_HISTORY_LIST_SIZE).catch(
      () => undefined,
    );
    const request = history?.items.find(
      ({ transferRequestId }) => transferRequestId === this.transferRequestId,
    );
    return request?.currentTransferRequestState === state;
  }
}
