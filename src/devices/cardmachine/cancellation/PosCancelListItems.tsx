/*
 * Lets the agent choose which items come back with the machine and posts the choice for the
 * current flow. The shared list view loads its rows through `items` and hands the picked ones to
 * `onContinue`. A successful answer leads on to the photos, a failed one to an error that carries
 * the answer's message.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { PayloadItem } from '../../shared/pickup/pickupItems';
import { ReversePickupListItems } from '../../shared/pickup/ReversePickupListItems';
import { stayHere } from '../../shared/steps/DeviceStep';
import type { ListSource } from '../../shared/useStepList';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

export class PosCancelListItemsDataProvider extends PosCancelProvider {
  readonly items: ListSource = {
    request: PosCancelDataSource.getPickupItems,
    // An arrow function, so `this` is still the provider when the list code calls it.
    onFailure: ({ errorMsg }) =>
      this.moves.showError('getPickupItemsFromSource=>failure', { body: errorMsg }),
  };

  readonly onContinue = async (items: PayloadItem[]): Promise<void> => {
    const answer = await this.ask(
      PosCancelDataSource.reversePickupAddItems(this.flowId, { merchantId: this.merchantId, items }),
    );
    // Without an answer the step ends quietly: no event, no move and no error from here.
    if (!answer) return;
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.POS_CANCEL_SERVICE_REQUEST_RESOLUTION, { success, errorMsg });
    // The event above goes out for both outcomes, so it has to stay ahead of this branch.
    if (success) this.moves.push(ROUTERS.PosCancelUploadImages, 'reversePickupAddItemsFromSource=>success');
    else this.moves.showError('reversePickupAddItemsFromSource=>failure', { body: errorMsg });
  };
}

/** Step 5: what is taken back. Beneath it lies the spent code, so there is no way back. */
export const PosCancelListItems = () => {
  const provider = useDataProvider((life) => new PosCancelListItemsDataProvider(life));
  useScreenTransition({ ...provider.screenFields(), screenName: ROUTERS.PosCancelListItems });
  return (
    <ReversePickupListItems
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosCancelListItems}
      onBack={stayHere}
      items={provider.items}
      showSimNote={false}
      onContinue={provider.onContinue}
    />
  );
};
