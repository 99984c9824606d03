/*
 * Adds a typed device to a transfer request and returns to the scanner. The lookup gives an
 * outcome whose kind decides what follows: success leads back to the scanner, an unknown device
 * shows a toast, and anything else opens an error modal. Both the back action and a successful add
 * leave through returnToScanner.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showShortToast } from '../../../../host/toast';
import { holdBack } from '../../../../navigation/holdBack';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ViewState } from '../../../../utils/ViewState';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { createTransferPayload, lookUpAndAddDevice } from '../TransferDraft';

const { SCAN_DEVICE_QR_MSG } = InventoryStrings.RECEIVE_INVENTORY;
const { SOMETHING_WENT_WRONG } = InventoryStrings.ERROR;
/**
 * Shown for an outcome that is none of added, notFound or failed, since such an outcome brings no
 * failure from which to take a message.
 */
const ADD_REFUSED = 'Something went wrong. Please try again.';

export class ReceiveInventoryFormProviderImpl {
  readonly state = new ViewState({ isAdding: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly draft: TransferDraft,
  ) {}

  /**
   * The isAdding flag is up for the whole run, from the lookup to the handling of its outcome, and
   * oneAtATime keeps a second press from starting another add.
   */
  readonly verifyDevice = (scannerInput: string) =>
    this.state.oneAtATime('isAdding', async () => {
      // Left at once, the form would lose the verdict, and the review a device that the request then holds.
      const outcome = await holdBack(this.life, lookUpAndAddDevice(this.draft, scannerInput));

      if (outcome.kind === 'added') followUp(this.life, this.returnToScanner, SCAN_DEVICE_QR_MSG);
      else if (outcome.kind === 'notFound') showShortToast(outcome.message);
      else {
        // Only a 'failed' outcome has a failure to read, so its kind is checked before getErrorMsg
        // is called.
        const body =
          outcome.kind === 'failed' ? getErrorMsg(outcome.failure, SOMETHING_WENT_WRONG) : ADD_REFUSED;
        showErrorModal(this.life, { body, orToast: true });
      }
    });

  readonly returnToScanner = (): void => {
    // The scanner's route calls the giving agent agentId, while the draft calls it fromEntityId.
    // The transferRequestId goes along so that scanning goes on in the same request.
    const { fromEntityId, assetType, toEntityId, transferRequestId } = createTransferPayload(this.draft);
    const params = { agentId: fromEntityId, assetType, toEntityId, transferRequestId };

    // The replacement and its event wait together for this screen to be on top, so the event is
    // not posted without the move.
    this.life.whenOnTop(() => {
      NavigationHelper.replace(ROUTE_KEYS.ReceiveInventoryScan, params);
      postBulkEvent(AnalyticsEvents.NAVIGATE_TO_RECEIVE_INVENTORY_SCAN, params);
    });
  };
}
