import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ownEntry } from '../../../../utils/object';
import { ReasonStep } from '../../../shared/pickup/ReasonStep';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { ButtonText, DEVICE_NAME_MAPPING } from '../../config/DmsFlowConstants';
import { JourneyContexts } from '../../engine/journeyState';
import type { StepScreen } from '../../engine/stepContract';
import { ReasonForPickupDataSource } from './ReasonForPickUpNetworkHelper';

const ReasonForPickUpTexts = Object.freeze({ REASON_FOR_PICKUP_TEXT: 'Reason for pickup' });

class ReasonForPickupDataProviderImpl extends StepProvider {
  readonly reasons = this.listOf(
    [this.meta.serviceType, this.meta.deviceType],
    () => ReasonForPickupDataSource.getReasonsForReversePickup(this.meta.serviceType, this.meta.deviceType),
    true,
  );

  readonly onReasonSelect = (reasonType: string | undefined): void =>
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_REASON_SELECT_OPTION_CLICK, {
      meta: JSON.stringify(reasonType) ?? '',
    });

  readonly onContinue = (reasonType: string): void => {
    this.screen.setJourneyMeta(JourneyContexts.ServiceContext({ reasons: reasonType, reasonType }));
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_REASON_SELECT_CONTINUE_BTN, {
      meta: JSON.stringify({ reasonType }),
    });
    this.onComplete();
  };
}

/** Why the device is taken back. The service is created with it. */
export const ReasonForPickUp = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, ReasonForPickupDataProviderImpl);
  const name = ownEntry(DEVICE_NAME_MAPPING, provider.meta.deviceType);
  return (
    <ReasonStep
      {...provider.frame('title')}
      reasons={provider.reasons}
      deviceLabel={name ? `${name} Device ID` : 'Device ID'}
      deviceId={provider.meta.deviceId}
      label={ReasonForPickUpTexts.REASON_FOR_PICKUP_TEXT}
      confirmText={ButtonText.SAVE}
      onChoose={provider.onReasonSelect}
      onContinue={provider.onContinue}
    />
  );
};
