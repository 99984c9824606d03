import { UserContext } from '../../../context/UserContext';
import { readFlag, readText } from '../../../utils/read';
import { InventoryConstants } from '../InventoryConstants';
import { refusalMsg } from '../InventoryHelper';
import { InventoryDataSource } from '../InventoryNetworkHelper';
import { InventoryStrings } from '../InventoryStrings';

/** The request that the signed-in agent is building. It travels between the screens in their params. */
export interface TransferDraft {
  /** The giving agent. */
  fromEntityId: string;
  assetType: string;
  /** None until the service has opened the request. */
  transferRequestId?: string;
}

/** The body by which a request is opened, and a device is added or removed. */
export const createTransferPayload = (
  { fromEntityId, assetType, transferRequestId }: TransferDraft,
  assetIds: string[] = [],
) => ({
  assetIds,
  assetType,
  transferRequestType: InventoryConstants.FOS_TRANSFER,
  fromEntityId,
  toEntityId: UserContext.getInstance().getAgentId(),
  toEntityType: InventoryConstants.FOS_AGENT,
  fromEntityType: InventoryConstants.FOS_AGENT,
  transferRequestId,
});

type AddOutcome =
  | { kind: 'added' }
  | { kind: 'refused' }
  | { kind: 'notFound'; message: string }
  | { kind: 'failed'; failure: unknown };

/** Looks a scanned or typed text up and adds its device. Whether the device fits the request, the service decides. */
export const lookUpAndAddDevice = async (draft: TransferDraft, scannerInput: string): Promise<AddOutcome> => {
  let assetId: string;
  try {
    const response = await InventoryDataSource.deviceDetailByQr({ scannerInput });
    assetId = readText(response.data, 'data.assetId');
    if (!assetId) throw response;
  } catch (failure) {
    return {
      kind: 'notFound',
      message: refusalMsg(failure, InventoryStrings.RECEIVE_INVENTORY.NO_DEVICE_FOUND),
    };
  }

  try {
    const { data } = await InventoryDataSource.addTransferAsset(createTransferPayload(draft, [assetId]));
    return { kind: readFlag(data, 'success') ? 'added' : 'refused' };
  } catch (failure) {
    return { kind: 'failed', failure };
  }
};
