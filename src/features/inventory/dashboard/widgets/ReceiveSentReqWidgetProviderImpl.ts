/*
 * Loads the pending transfer requests and keeps their two counts and an error text as observable
 * state. Of overlapping loads only the newest may change the state or record the event. The
 * navigation methods open the matching list with the request type they are given.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { readList } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';

export class ReceiveSentReqWidgetProviderImpl {
  /**
   * An empty `errorText` means that no failure is to be shown.
   */
  readonly state = new ViewState({ receivedCount: 0, sentCount: 0, errorText: '' });

  constructor(private readonly life: ScreenLife) {}

  /**
   * An arrow property, because the widget passes it on bare as opening and retry handler, and
   * `this` must still be the provider.
   */
  readonly getPendingRequest = async (): Promise<void> => {
    const isNewest = this.life.newest();
    try {
      const { data } = await InventoryDataSource.getPendingTransferReq();
      if (!isNewest()) return;
      const receivedTransferRequests = readList(data, 'response.receivedTransferRequests');
      const sentTransferRequests = readList(data, 'response.sentTransferRequests');
      // Sets counts and error together, so a successful retry also removes the notice. Two
      // received and no sent requests give 2 and 0.
      this.state.set({
        receivedCount: receivedTransferRequests.length,
        sentCount: sentTransferRequests.length,
        errorText: '',
      });
      // An event's field cannot hold a list.
      postBulkEvent(AnalyticsEvents.REQUEST_RECEIVED_SENT_REQUESTS, {
        receivedTransferRequests: JSON.stringify(receivedTransferRequests),
        sentTransferRequests: JSON.stringify(sentTransferRequests),
      });
    } catch (failure) {
      // A failure changes just the text and leaves the last counts in place. One from an overtaken
      // load is ignored, or it would hide the newer result behind a notice.
      if (isNewest())
        this.state.update({ errorText: getErrorMsg(failure, InventoryStrings.SOMETHING_WENT_WRONG) });
    }
  };

  navigateToSentRequestDetails(requestType: string): void {
    NavigationHelper.openAnew(ROUTE_KEYS.RequestSentList, { requestType });
  }

  navigateToRecieveRequestDetails(requestType: string): void {
    NavigationHelper.openAnew(ROUTE_KEYS.ReceiveRequestTab, { requestType });
  }
}
