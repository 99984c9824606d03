import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import type { PayloadItem } from '../../../shared/pickup/pickupItems';
import { ReversePickupListItems } from '../../../shared/pickup/ReversePickupListItems';
import { errorHandlerMapping } from '../../common/JourneyUtils';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { PickUpListItemsDataSource } from './PickUpListItemsNetworkHelper';

class PickUpListItemsDataProviderImpl extends StepProvider {
  readonly items = this.listOf([this.meta.workFlowId], () =>
    PickUpListItemsDataSource.getPickupItems(this.meta.workFlowId),
  );

  readonly onContinue = async (items: PayloadItem[]): Promise<void> => {
    const { workFlowId, merchantId } = this.meta;
    const answer = await this.ask(
      PickUpListItemsDataSource.addPickUpItems(workFlowId, { merchantId, items }),
    );
    if (answer?.success) this.onComplete();
    else if (answer) this.handleErrorCode(errorHandlerMapping(answer));
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_PICKUP_ITEMS_CONTINUE_BTN);
  };
}

export const PickUpListItems = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, PickUpListItemsDataProviderImpl);
  return (
    <ReversePickupListItems
      {...provider.frame('stepTitle')}
      items={provider.items}
      showSimNote={false}
      checkBoxes="plain"
      onContinue={provider.onContinue}
    />
  );
};
