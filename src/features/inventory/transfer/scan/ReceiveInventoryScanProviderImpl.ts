import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { readShown } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { InventoryConstants } from '../../InventoryConstants';
import { refusalMsg } from '../../InventoryHelper';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { createTransferPayload, lookUpAndAddDevice } from '../TransferDraft';

const { RECEIVE_INVENTORY } = InventoryStrings;
const { SUCCESS, ERROR } = InventoryConstants.SCAN_TOAST_TYPE;

const BANNER_MS = 1000;

interface ReceiveScanState {
  /** The scanner shows once the request has its id. */
  draft: TransferDraft;
  isOpening: boolean;
  errorMsg: string;
  isAdding: boolean;
  banner?: { type: string; txt: string };
}

export class ReceiveInventoryScanProviderImpl {
  readonly state: ViewState<ReceiveScanState>;
  private cancelBannerTimer?: () => void;

  constructor(
    private readonly life: ScreenLife,
    draft: TransferDraft,
  ) {
    this.state = new ViewState<ReceiveScanState>({ draft, isOpening: false, errorMsg: '', isAdding: false });
  }

  /** Opens the request, unless the agent has come back to one that is open. */
  readonly init = () =>
    this.state.oneAtATime('isOpening', async () => {
      const { draft } = this.state.value;
      if (draft.transferRequestId) return;

      const payload = createTransferPayload(draft);
      const eventData = { ...draft, toEntityId: payload.toEntityId, transferRequestId: '' };
      this.state.update({ errorMsg: '' });
      try {
        const response = await InventoryDataSource.transferAssetInit(payload);
        const transferRequestId = readShown(response.data, 'response.transferRequestId');
        if (!transferRequestId) throw response;
        this.state.update({ draft: { ...draft, transferRequestId } });
        postBulkEvent(AnalyticsEvents.TRANSFER_INIT_SUCCESS, { ...eventData, transferRequestId });
      } catch (failure) {
        this.state.update({
          errorMsg: getErrorMsg(failure, RECEIVE_INVENTORY.TRANSFR_REQUEST_DEFAULT_ERROR),
        });
        postBulkEvent(AnalyticsEvents.TRANSFER_INIT_FAILURE, eventData);
      }
    });

  readonly verifyDevice = (scannerInput: string) =>
    this.state.oneAtATime('isAdding', async () => {
      const outcome = await lookUpAndAddDevice(this.state.value.draft, scannerInput);
      if (!this.life.isOpen) return;

      if (outcome.kind === 'notFound') showLongToast(outcome.message);
      else if (outcome.kind === 'added') this.showBanner(SUCCESS, RECEIVE_INVENTORY.SCAN_DEVICE_QR_MSG);
      else if (outcome.kind === 'refused') this.showBanner(ERROR, RECEIVE_INVENTORY.SCAN_DEVICE_ERROR_MSG);
      else this.showBanner(ERROR, refusalMsg(outcome.failure, RECEIVE_INVENTORY.SCAN_DEVICE_ERROR_MSG));
    });

  readonly navigateToRecieveForm = (): void => this.giveWayTo(ROUTE_KEYS.ReceiveInventoryForm);

  readonly initTransfer = (): void => this.giveWayTo(ROUTE_KEYS.ReviewInventory);

  /** Not during an add: the review would lack a device that the request then holds. */
  private giveWayTo(route: string): void {
    const { draft, isAdding } = this.state.value;
    if (!isAdding && this.life.isOnTop) NavigationHelper.replace(route, draft);
  }

  private showBanner(type: string, txt: string): void {
    this.cancelBannerTimer?.();
    this.state.update({ banner: { type, txt } });
    this.cancelBannerTimer = this.life.after(BANNER_MS, () => this.state.update({ banner: undefined }));
  }
}
