/*
 * Scans the SIM card's code for a chosen provider, has it validated and opens the step that
 * inserts the card. SimScanStep gets the provider list through fetchSimProviders and calls
 * validateSim with the code and the provider. validateSim wraps the request for checkSimCode, and
 * its result alone decides whether the flow moves on.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { useSbImages } from '../../core/sbImages';
import { checkSimCode } from '../../core/scanChecks';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbScanSIMQRDataProvider extends SbDeploymentProvider {
  /**
   * Lists providers for the deployment's merchant, so the store scan must have kept a merchantId
   * before this screen opens.
   */
  readonly fetchSimProviders = () => SbMappingDataSource.fetchSimProviders(this.merchantId);

  /**
   * Sends the provider along with the bar code. Like fetchSimProviders it is an arrow property,
   * because the screen passes both without calling them on the provider.
   */
  readonly validateSim = async (barCode: string, provider: string): Promise<void> => {
    const body = { merchantId: this.merchantId, barCode, provider };
    const accepted = await checkSimCode(barCode, {
      moves: this.moves,
      post: (eventType, fields) => this.post(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_SIMQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_SIMQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_SIMQR_RESOLUTION_FAILURE,
      },
      step: 'validateSim',
      validate: () => this.ask(SbMappingDataSource.validateSim(body, this.registrationId)),
      onRefused: (refusal, heading) => this.fail(refusal, 'validateSim', heading),
    });
    // Nothing from the answer is kept: a falsy result leaves the agent on this step.
    if (accepted) this.moves.push(ROUTERS.SbInsertSIM, 'sim=>success');
  };
}

/** Step 6: the SIM card that goes into the speaker. */
export const SbScanSIMQR = () => {
  const provider = useDeploymentStep(ROUTERS.SbScanSIMQR, SbScanSIMQRDataProvider);
  const imageOf = useSbImages();
  return (
    <SimScanStep
      texts={DAZEZADI_STEPS.DazezadiScanSIMQR}
      picture={imageOf(SB_IMAGE_TYPE.SCAN_SIM)}
      moves={provider.moves}
      onBack={stayHere}
      fetchProviders={provider.fetchSimProviders}
      onOpen={(simType) => provider.post(AnalyticsEvents.SB_SIMQR_SCAN_CLICKED, { simType })}
      onCode={provider.validateSim}
    />
  );
};
