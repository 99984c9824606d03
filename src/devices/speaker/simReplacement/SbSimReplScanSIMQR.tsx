/*
 * Takes the agent from the choice of a SIM type through the scan of the new SIM's code to the
 * request to put it in. The first screen fetches the providers, lets the agent choose one and
 * hands each scanned code to validateSim, which has the backend check it within the running
 * workflow. An accepted code opens the second screen, whose button leads on to the activation
 * loader. Both screens get their provider and their screen events from useSimReplStep, so the flow
 * id must be known before they open.
 */
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { IMAGE_URL } from '../../shared/constants/deviceFlowImages';
import { InsertSimStep } from '../../shared/steps/powerOnSteps';
import { SimScanStep } from '../../shared/steps/ScanStep';
import { SB_SIM_REPLACEMENT_STEPS } from '../core/SbFlowSteps';
import { SbDataSource } from '../core/SbNetworkhelper';
import { useSbImages } from '../core/sbImages';
import { checkSimCode } from '../core/scanChecks';
import { SB_IMAGE_TYPE, SIM_IMAGE } from '../shared/constants/SbFlowImages';
import { SbSimReplProvider, useSimReplStep } from './SbSimReplProvider';

export class SbSimReplScanSIMQRDataProvider extends SbSimReplProvider {
  readonly fetchSimProviders = () => SbDataSource.fetchSimProviders(this.flowType, this.merchantId);

  /**
   * Wraps the shared checkSimCode: this method supplies the request, the three analytics events
   * and the handling of a refusal, and moves on only when the check reports the code as accepted.
   */
  readonly validateSim = async (barCode: string, provider: string): Promise<void> => {
    const body = { merchantId: this.merchantId, barCode, provider };
    const accepted = await checkSimCode(barCode, {
      moves: this.moves,
      // Sent through postOfFlow so that the events of the check carry the flow id as well.
      post: (eventType, fields) => this.postOfFlow(eventType, fields),
      events: {
        scanned: AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_SCANNED_SUCCESS,
        accepted: AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_RESOLUTION_SUCCESS,
        refused: AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_RESOLUTION_FAILURE,
      },
      step: 'validateSim',
      validate: () => this.ask(SbDataSource.validateSim(this.flowType, this.flowId, body)),
      // When the session has expired, isSessionAlive has already moved the agent to the device
      // scan and shown a message. The error is therefore shown only when it answers true, or a
      // second message would follow the first.
      onRefused: (refusal, heading) => {
        if (this.isSessionAlive(refusal))
          this.moves.showError('validateSim=>SESSION_EXPIRED', { heading, body: refusal.errorMsg });
      },
    });
    if (accepted) this.moves.push(ROUTERS.SbSimReplInsertSIM, 'validateSim=>success');
  };
}

/** Step 4: the new SIM. Back skips the code screen, whose code is spent. */
export const SbSimReplScanSIMQR = () => {
  const provider = useSimReplStep(ROUTERS.SbSimReplScanSIMQR, SbSimReplScanSIMQRDataProvider);
  return (
    <SimScanStep
      texts={SB_SIM_REPLACEMENT_STEPS.SbSimReplScanSIM}
      picture={SIM_IMAGE}
      moves={provider.moves}
      scanner={{ funcName: 'onScanQr' }}
      onBack={() => provider.moves.backTo(ROUTERS.SbSimReplDetails, 'backHandler')}
      fetchProviders={provider.fetchSimProviders}
      opensQuietly
      onChoose={(simTypeSelected) =>
        provider.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_SIM_TYPE_SELECTED, { simTypeSelected })
      }
      onOpen={(simType) =>
        provider.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_SCAN_CLICKED, { simType })
      }
      onCode={provider.validateSim}
    />
  );
};

/** Step 5. */
export const SbSimReplInsertSIM = () => {
  // This step sends no request of its own, so the shared provider is enough.
  const provider = useSimReplStep(ROUTERS.SbSimReplInsertSIM, SbSimReplProvider);
  const imageOf = useSbImages();
  const onButtonClick = () => {
    // The flow id goes out under the name registrationId here, hence post and not postOfFlow,
    // which would add it as flowId.
    provider.post(AnalyticsEvents.SB_SIMINSERTED_CLICKED, { registrationId: provider.flowId });
    provider.moves.push(ROUTERS.SbSimReplActivationLoader, 'onButtonClick');
  };
  // A start from a task, without a scan, knows no variant.
  const picture = imageOf(SB_IMAGE_TYPE.INSERT_SIM) ?? IMAGE_URL.INSERT_SIM;
  return (
    <InsertSimStep
      texts={SB_SIM_REPLACEMENT_STEPS.SbSimReplInsertSIM}
      picture={picture}
      onPress={onButtonClick}
    />
  );
};
