import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showShortToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ViewState } from '../../../../utils/ViewState';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { createTransferPayload, lookUpAndAddDevice } from '../TransferDraft';

const ADD_REFUSED = 'Something went wrong. Please try again.';

export class ReceiveInventoryFormProviderImpl {
  readonly state = new ViewState({ isAdding: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly draft: TransferDraft,
  ) {}

  readonly verifyDevice = (scannerInput: string) =>
    this.state.oneAtATime('isAdding', async () => {
      const outcome = await lookUpAndAddDevice(this.draft, scannerInput);

      if (outcome.kind === 'added') this.returnToScanner();
      else if (outcome.kind === 'notFound') showShortToast(outcome.message);
      else if (outcome.kind === 'failed') {
        showErrorModal(this.life, {
          body: getErrorMsg(outcome.failure, InventoryStrings.ERROR.SOMETHING_WENT_WRONG),
        });
      } else showErrorModal(this.life, { body: ADD_REFUSED });
    });

  /** Not during an add: its verdict would be lost, and the review could lack a device that the request holds. */
  readonly navigateToReceiveInventoryScan = (): void => {
    if (!this.state.value.isAdding) this.returnToScanner();
  };

  private returnToScanner(): void {
    const { fromEntityId, assetType, toEntityId, transferRequestId } = createTransferPayload(this.draft);
    const params = { agentId: fromEntityId, assetType, toEntityId, transferRequestId };

    this.life.whenOnTop(() => {
      NavigationHelper.replace(ROUTE_KEYS.ReceiveInventoryScan, params);
      postBulkEvent(AnalyticsEvents.NAVIGATE_TO_RECEIVE_INVENTORY_SCAN, params);
    });
  }
}
