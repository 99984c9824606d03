/*
 * Covers the two steps around the SIM itself: scanning and validating a new one, and confirming
 * that a SIM is in place. The scan hands its code and the chosen provider to a shared check, and
 * an accepted SIM opens the insert step. An old SIM reaches that insert step directly from the SIM
 * choice, so the step must not depend on a scan. Confirming there starts the activation screen.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { InsertSimStep } from '../../../shared/steps/powerOnSteps';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { checkSimCode } from '../../core/scanChecks';
import { SIM_IMAGE } from '../../shared/constants/SbFlowImages';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

/**
 * Offered when the service names no providers, so that a failed lookup does not block the scan.
 */
const BUILT_IN_PROVIDERS = ['AIRTEL', 'VI'];

export class SbRpScanSIMQRDataProvider extends SbReplacementProvider {
  readonly validateRpSim = async (barCode: string, provider: string): Promise<void> => {
    // The same operation validates the old SIM with only its type and the merchant. A new SIM also
    // needs its code and provider: choosing VI sends that name with NEW_SIM and the scanned code.
    const body = { merchantId: this.merchantId, barCode, provider, simType: 'NEW_SIM' };
    const accepted = await checkSimCode(barCode, {
      moves: this.moves,
      post: (eventType, fields) => this.postOfSetup(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_REPLACEMENT_SIMQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_REPLACEMENT_SIMQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_REPLACEMENT_SIMQR_RESOLUTION_FAILURE,
      },
      step: 'validateRpSim',
      validate: () => this.ask(SbReplacementDataSource.validateSim(this.flowId, body)),
      onRefused: (refusal, heading) => this.fail(refusal, 'validateRpSim', heading),
    });
    // A refusal has already been shown through the callback above, so only the accepted case is
    // left to act on.
    if (accepted) this.moves.push(ROUTERS.SbReplacementInsertSIM, 'validateRpSim=>success');
  };
}

/** Step 9 with a new SIM. */
export const SbReplacementScanSIMQR = () => {
  const provider = useReplacementStep(SbRpScanSIMQRDataProvider);
  return (
    <SimScanStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementScanSIMQR}
      picture={SIM_IMAGE}
      moves={provider.moves}
      fetchProviders={SbReplacementDataSource.fetchSimProviders}
      builtInProviders={BUILT_IN_PROVIDERS}
      opensQuietly
      onOpen={(simType) => provider.postOfSetup(AnalyticsEvents.SB_SIMQR_SCAN_CLICKED, { simType })}
      onCode={provider.validateRpSim}
    />
  );
};

/** Step 10. */
export const SbReplacementInsertSIM = () => {
  // The base provider is enough, as this step only posts an event and moves on.
  const provider = useReplacementStep(SbReplacementProvider);
  const onButtonClick = () => {
    provider.postOfSetup(AnalyticsEvents.SB_SIMINSERTED_CLICKED);
    provider.moves.push(ROUTERS.SbReplacementActivationLoader, 'onButtonClick');
  };
  return (
    <InsertSimStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementInsertSIM}
      picture={IMAGE_URL.INSERT_SIM}
      onPress={onButtonClick}
    />
  );
};
