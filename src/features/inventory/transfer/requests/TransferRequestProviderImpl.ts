/*
 * Feeds a pager with transfer requests and opens the detail of a chosen one. The pager asks for a
 * page, the kind of list picks the source, and either source answers with items and a sign of
 * whether more follow.
 */
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import type { PageAnswer } from '../../../../utils/Pager';
import { Pager } from '../../../../utils/Pager';
import { InventoryConstants } from '../../InventoryConstants';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferRecord } from '../TransferRecord';
import { fetchPendingRequests, fetchRequestHistory } from '../TransferRecord';

const { HISTORY, TRANSFER_HISTORY_LIST_SIZE } = InventoryConstants;

/** One list of requests: the received or the sent ones that wait, which come whole, or the history in pages. */
export class TransferRequestProviderImpl {
  readonly requests: Pager<TransferRecord>;

  constructor(
    life: ScreenLife,
    private readonly requestType: string,
  ) {
    this.requests = new Pager({
      life,
      pageSize: TRANSFER_HISTORY_LIST_SIZE,
      // Only the history uses the page number and size. The catch covers both sources and turns a
      // rejected fetch into an answer with an error, so the pager has a message instead of an
      // exception.
      fetchPage: (request) =>
        (requestType === HISTORY
          ? fetchRequestHistory(request.pageNo, request.pageSize)
          : this.getPendingRequest()
        ).catch(() => ({
          error: InventoryStrings.RECEIVE_INVENTORY.DEFAULT_ERROR_MSG,
        })),
    });
  }

  readonly navigateToRequestDetails = (requestId: string): void =>
    NavigationHelper.navigate(ROUTE_KEYS.TransferRequestDetail, { requestId, requestType: this.requestType });

  /**
   * The waiting requests come in one answer, so hasMore is false; otherwise the pager could ask
   * again and get the same rows twice.
   */
  private async getPendingRequest(): Promise<PageAnswer<TransferRecord>> {
    return { items: await fetchPendingRequests(this.requestType), hasMore: false };
  }
}
