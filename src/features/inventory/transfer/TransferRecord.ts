import type { DateValue } from '../../../utils/date';
import { getObjectValue } from '../../../utils/object';
import { readList, readShown, readText } from '../../../utils/read';
import { readInstant } from '../InventoryHelper';
import { InventoryDataSource } from '../InventoryNetworkHelper';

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

/** Nothing when the request cannot be read. */
export const fetchTransferRecord = (requestId: string): Promise<TransferRecord | undefined> =>
  InventoryDataSource.fetchTransferRequestDetail(requestId).then(
    ({ data }) => readTransferRecord(getObjectValue(data, 'response')),
    () => undefined,
  );
