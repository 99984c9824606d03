/*
 * Shows the two steps between the SIM scan and the speaker's login: putting the card in and
 * confirming the LED. Neither asks the service anything. Each posts its event and pushes a fixed
 * next route, so unlike the scans they don't consult the workflow's list of steps.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { ConfirmLedStep, InsertSimStep } from '../../../shared/steps/powerOnSteps';
import { DAZEZADI_ORDER_FULFILL_STEPS } from '../../core/SbFlowSteps';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from '../SbWorkFlowBaseDataProvider';
import { DeviceMappingHelperIcon } from './DeviceMappingHelperIcon';

/** Step 5. */
export const SbWorkFlowInsertSIM = () => {
  // The base provider is enough, since this step keeps no data and has no answer to handle.
  const provider = useFulfilmentStep(SbWorkFlowBaseDataProvider);
  const proceed = () => {
    provider.post(AnalyticsEvents.SB_SIMINSERTED_CLICKED);
    provider.moves.push(ROUTERS.SbWorkFlowConfirmLED, 'onButtonClick');
  };
  return (
    <InsertSimStep
      texts={DAZEZADI_ORDER_FULFILL_STEPS.DazezadiInsertSIM}
      picture={provider.pictureOf(SB_IMAGE_TYPE.INSERT_SIM)}
      rightComponent={<DeviceMappingHelperIcon />}
      onBack={stayHere}
      onPress={proceed}
    />
  );
};

/** Step 6. */
export const SbWorkFlowConfirmLED = () => {
  // No onBack is given here, so going back is left to ConfirmLedStep. A login that times out also
  // returns the agent to this screen, so it has to work when opened a second time.
  const provider = useFulfilmentStep(SbWorkFlowBaseDataProvider);
  const proceed = () => {
    postBulkEvent(AnalyticsEvents.SB_CONFIRM_LED_CLICKED, provider.getEventMeta());
    provider.moves.push(ROUTERS.SbWorkFlowDeviceLoginInit, 'onConfrim');
  };
  return (
    <ConfirmLedStep
      texts={DAZEZADI_ORDER_FULFILL_STEPS.DazezadiConfirmLED}
      picture={provider.pictureOf(SB_IMAGE_TYPE.LED_BLUE)}
      rightComponent={<DeviceMappingHelperIcon />}
      onPress={proceed}
    />
  );
};
