import { IconRegistry } from '../../../../constants/IconRegistry';
import { UserContext } from '../../../../context/UserContext';
import { getErrorMsg, hasFailed } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { holdBack } from '../../../../navigation/holdBack';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { AppTheme } from '../../../../uikit/theme/AppTheme';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { resultLeadingTo } from '../../common/FullScreenMessage';
import { InventoryConstants } from '../../InventoryConstants';
import { refusalMsg } from '../../InventoryHelper';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { createTransferPayload } from '../TransferDraft';
import type { TransferAsset, TransferRecord } from '../TransferRecord';
import { fetchPendingRequests, fetchTransferRecord } from '../TransferRecord';

const { RECEIVE_INVENTORY, ERROR } = InventoryStrings;

interface ReviewState {
  isLoading: boolean;
  hasFailed: boolean;
  assetList: readonly TransferAsset[];
}

export class ReviewInventoryProviderImpl {
  readonly state: ViewState<ReviewState>;
  /** Removal and submission share it: a request is not sent off while it still changes. */
  private readonly changes = new OneAtATime();
  private readonly submission = new OnceOnly();
  private isSubmitting = false;

  constructor(
    private readonly life: ScreenLife,
    private readonly draft: TransferDraft,
  ) {
    this.state = new ViewState<ReviewState>({
      isLoading: Boolean(draft.transferRequestId),
      hasFailed: false,
      assetList: [],
    });
  }

  readonly fetchTransferReqDetail = async (): Promise<void> => {
    if (!this.draft.transferRequestId) return;
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true });
    const request = await fetchTransferRecord(this.draft.transferRequestId);
    if (isNewest()) {
      this.state.set({
        isLoading: false,
        hasFailed: !request,
        assetList: request?.maskedAssetIdObjList ?? [],
      });
    }
  };

  readonly removeTransferPopUp = (assetId: string): void => {
    if (this.changes.isBusy || !this.life.isOnTop) return;
    NavigationHelper.push(ROUTE_KEYS.DeleteAssetConfirmation, {
      assetId,
      onProceed: this.removeTransferAsset,
      closeModal: this.closeConfirmation,
    });
  };

  readonly navigateToScan = (): void => {
    if (this.changes.isBusy || !this.life.isOnTop) return;
    const { transferRequestId, assetType, fromEntityId } = this.draft;
    NavigationHelper.replace(ROUTE_KEYS.ReceiveInventoryScan, {
      transferRequestId,
      assetType,
      agentId: fromEntityId,
    });
  };

  /** For the bar's arrow. A request whose submission is out takes no more devices. */
  readonly goBack = (): void => {
    if (this.isSubmitting) wayOut(this.life);
    else this.navigateToScan();
  };

  readonly submitTransferRequest = (): void =>
    void this.changes.run(async () => {
      this.isSubmitting = true;
      const sending = this.submission.send(
        () =>
          InventoryDataSource.submitTransferRequest({
            transferRequestId: this.draft.transferRequestId,
            approverId: UserContext.getInstance().getAgentId(),
          }),
        this.findSentRequest,
      );
      const result = await holdBack(this.life, sending);
      this.isSubmitting = false;
      if (hasFailed(result)) {
        const body = getErrorMsg(result);
        showErrorModal(this.life, { heading: ERROR.SOMETHING_WENT_WRONG, body, orToast: true });
        return;
      }
      const giver = readText(
        result.data,
        'response.fromEntityName',
        readText(result.data, 'data.fromEntityName'),
      );
      const message = RECEIVE_INVENTORY.PLEASE_ASK + giver + RECEIVE_INVENTORY.REQUEST_SUCCESS_MESSAGE;
      followUp(this.life, () => this.onSubmitSuccess(message), message);
    });

  private readonly findSentRequest = async (): Promise<TransferRecord | undefined> => {
    const sent = await fetchPendingRequests(InventoryConstants.SENT_REQUESTS).catch(() => []);
    return sent.find(({ transferRequestId }) => transferRequestId === this.draft.transferRequestId);
  };

  private readonly closeConfirmation = (): void => {
    if (NavigationHelper.getTopRoute() === ROUTE_KEYS.DeleteAssetConfirmation) NavigationHelper.goBack();
  };

  private readonly removeTransferAsset = (assetId: string) =>
    this.changes.run(async () => {
      this.closeConfirmation();
      try {
        await InventoryDataSource.removeTransferAsset(createTransferPayload(this.draft, [assetId]));
        void this.fetchTransferReqDetail();
      } catch (failure) {
        showLongToast(refusalMsg(failure, RECEIVE_INVENTORY.NO_DEVICE_FOUND));
      }
    });

  private onSubmitSuccess(message: string): void {
    NavigationHelper.replace(
      ROUTE_KEYS.FullScreenMessage,
      resultLeadingTo(ROUTE_KEYS.InventoryDashboard, {
        svgImage: IconRegistry.PendingTimer,
        fillColor: AppTheme.color.tag.alert,
        title: RECEIVE_INVENTORY.REQUEST_SUCCESS_HEADING,
        message,
      }),
    );
  }
}
