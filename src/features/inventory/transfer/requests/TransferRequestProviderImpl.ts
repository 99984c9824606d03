import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import type { PageAnswer, PageRequest } from '../../../../utils/Pager';
import { Pager } from '../../../../utils/Pager';
import { readList, readNumber } from '../../../../utils/read';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferRecord } from '../TransferRecord';
import { readTransferRecord } from '../TransferRecord';

const { EDC, SIM_CARD, TONQUIL, DESCENDING, CREATED_AT, HISTORY, TRANSFER_HISTORY_LIST_SIZE } =
  InventoryConstants;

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
      fetchPage: (request) =>
        (requestType === HISTORY ? this.getTransferRequestHistory(request) : this.getPendingRequest()).catch(
          () => ({
            error: InventoryStrings.RECEIVE_INVENTORY.DEFAULT_ERROR_MSG,
          }),
        ),
    });
  }

  readonly navigateToRequestDetails = (requestId: string): void =>
    NavigationHelper.navigate(ROUTE_KEYS.TransferRequestDetail, { requestId, requestType: this.requestType });

  private async getPendingRequest(): Promise<PageAnswer<TransferRecord>> {
    const { data } = await InventoryDataSource.getPendingTransferReq();
    return { items: readList(data, `response.${this.requestType}`).map(readTransferRecord), hasMore: false };
  }

  /** From the second page on, `offset` and `size` name its first and its last row, counted from 1. */
  private async getTransferRequestHistory({
    pageNo,
    pageSize,
  }: PageRequest): Promise<PageAnswer<TransferRecord>> {
    const askedFor = (pageNo - 1) * pageSize;
    const { data } = await InventoryDataSource.getTransferRequestHistory({
      assetTypes: [EDC, SIM_CARD, TONQUIL],
      sort: DESCENDING,
      sortField: CREATED_AT,
      offset: askedFor === 0 ? 0 : askedFor + 1,
      size: askedFor + pageSize,
    });
    return {
      items: readList(data, 'response.transferRequestDetailsList').map(readTransferRecord),
      total: readNumber(data, 'response.totalElements'),
    };
  }
}
