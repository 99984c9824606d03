/*
 * Connects two steps of the deployment, putting in the SIM and confirming the LED, to step views
 * shared with other code. Each screen takes texts and picture from the flow's constants and leaves
 * the layout to the view. Pressing the button posts an analytics event through the screen's
 * provider and then pushes the next route, from SIM to LED and from LED to the activation loader.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { ConfirmLedStep, InsertSimStep } from '../../../shared/steps/powerOnSteps';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';

/** Step 7. */
export const SbInsertSIM = () => {
  const provider = useDeploymentStep(ROUTERS.SbInsertSIM, SbDeploymentProvider);
  const imageOf = useSbImages();
  const proceed = () => {
    provider.post(AnalyticsEvents.SB_SIMINSERTED_CLICKED);
    provider.moves.push(ROUTERS.SbConfirmLED, 'onButtonClick');
  };
  return (
    <InsertSimStep
      texts={DAZEZADI_STEPS.DazezadiInsertSIM}
      picture={imageOf(SB_IMAGE_TYPE.INSERT_SIM)}
      onPress={proceed}
    />
  );
};

/** Step 8. */
export const SbConfirmLED = () => {
  const provider = useDataProvider((life) => new SbDeploymentProvider(life));
  const imageOf = useSbImages();
  // Reads the ids from the provider's fields for this route, so the transition hook below gets the
  // same deployment that the provider works on.
  const { workFlowType, meta, merchantId, storeId, registrationId } = provider.screenFields(
    ROUTERS.SbConfirmLED,
  );
  useScreenTransition({ workFlowType, meta, merchantId, storeId, registrationId });
  const proceed = () => {
    provider.post(AnalyticsEvents.SB_CONFIRM_LED_CLICKED);
    provider.moves.push(ROUTERS.SbActivationLoader, 'onConfrim');
  };
  return (
    <ConfirmLedStep
      texts={DAZEZADI_STEPS.DazezadiConfirmLED}
      picture={imageOf(SB_IMAGE_TYPE.LED_BLUE)}
      onPress={proceed}
    />
  );
};
