import type { DateValue } from '../../../utils/date';
import { getObjectValue } from '../../../utils/object';
import { readList, readNumber, readShown, readText } from '../../../utils/read';
import { InventoryConstants } from '../InventoryConstants';
import { readInstant } from '../InventoryHelper';
import { InventoryDataSource } from '../InventoryNetworkHelper';

const { EDC, SIM_CARD, TONQUIL, DESCENDING, CREATED_AT } = InventoryConstants;

export interface TransferAsset {
  assetId: string;
  maskedAssetId: string;
}

/** A request by which one agent ("to") asks another ("from") for devices. */
export interface TransferRecord {
  transferRequestId: string;
  assetType: string;
  fromEntityName: string;
  toEntityName: string;
  createdAt?: DateValue;
  /** The lists name only how many devices there are. */
  assetCount: number;
  /** Only in the answer for one request. */
  maskedAssetIdObjList: TransferAsset[];
  /** Only in the history. */
  currentTransferRequestState: string;
}

export const readTransferRecord = (record: unknown): TransferRecord => ({
  transferRequestId: readShown(record, 'transferRequestId'),
  assetType: readText(record, 'assetType'),
  fromEntityName: readText(record, 'fromEntityName'),
  toEntityName: readText(record, 'toEntityName'),
  createdAt: readInstant(record, 'createdAt'),
  assetCount: readList(record, 'assetIds').length,
  maskedAssetIdObjList: readList(record, 'maskedAssetIdObjList').map((asset) => ({
    assetId: readText(asset, 'assetId'),
    maskedAssetId: readText(asset, 'maskedAssetId'),
  })),
  currentTransferRequestState: readText(record, 'currentTransferRequestState'),
});

/** The requests that wait for a decision: those that the agent has received, or sent. */
export const fetchPendingRequests = async (requestType: string): Promise<TransferRecord[]> => {
  const { data } = await InventoryDataSource.getPendingTransferReq();
  return readList(data, `response.${requestType}`).map(readTransferRecord);
};

/** The decided requests, newest first. From the second page on, `offset` and `size` name its first and last row, from 1. */
export const fetchRequestHistory = async (pageNo: number, pageSize: number) => {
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
};

/** Nothing when the request cannot be read. */
export const fetchTransferRecord = (requestId: string): Promise<TransferRecord | undefined> =>
  InventoryDataSource.fetchTransferRequestDetail(requestId).then(
    ({ data }) => readTransferRecord(getObjectValue(data, 'response')),
    () => undefined,
  );
