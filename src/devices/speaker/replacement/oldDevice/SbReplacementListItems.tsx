/*
 * Sends the items that are collected with the old speaker and opens the photo step when the
 * service accepts them. The shared list screen loads the items and collects the choice; the
 * provider adds the merchant and the flow.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { PayloadItem } from '../../../shared/pickup/pickupItems';
import { ReversePickupListItems } from '../../../shared/pickup/ReversePickupListItems';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbReplacementListItemsDataProvider extends SbReplacementProvider {
  readonly onContinue = async (items: PayloadItem[]): Promise<void> => {
    const { merchantId, flowId } = this;
    const answer = await this.ask(
      SbReplacementDataSource.deviceReplaceAddItems(flowId, { merchantId, items }),
    );
    if (!answer) return;
    const { success, errorMsg } = answer;
    // Posted for a refusal as well as a success. The step with the merchant's code posts the same
    // event for its own request, so the two differ only in their fields.
    this.post(AnalyticsEvents.SB_REPLACEMENT_SERVICE_REQUEST_RESOLUTION, { success, errorMsg });
    if (success) this.moves.push(ROUTERS.SbReplacementUploadImages, 'reversePickupAddItems=>success');
    else this.fail(answer, 'reversePickupAddItems');
  };
}

/** Step 4: what is taken back with the old speaker. */
export const SbReplacementListItems = () => {
  // Can be taken out of the provider because it is an arrow property and keeps its instance.
  const { onContinue } = useReplacementStep(SbReplacementListItemsDataProvider);
  return (
    <ReversePickupListItems
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementListItems}
      items={{ request: SbReplacementDataSource.getPickupItems }}
      onContinue={onContinue}
    />
  );
};
