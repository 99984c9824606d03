import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { showShortToast } from '../../../host/toast';
import { InsertSimStep } from '../../shared/steps/powerOnSteps';
import { SimScanStep } from '../../shared/steps/ScanStep';
import { IMAGE_URL, SB_IMAGE_TYPE, SIM_IMAGE } from '../shared/constants/SbFlowImages';
import { SB_SIM_REPLACEMENT_STEPS } from '../shared/constants/SbFlowSteps';
import { SCAN_SUCCESS, SIM_ERROR, SIM_ERROR_BODY } from '../shared/constants/SbFlowTexts';
import { SbDataSource } from '../shared/SbNetworkhelper';
import { useSbImages } from '../shared/sbImages';
import { SbSimReplProvider, useSimReplStep } from './SbSimReplProvider';

export class SbSimReplScanSIMQRDataProvider extends SbSimReplProvider {
  readonly fetchSimProviders = () => SbDataSource.fetchSimProviders(this.flowType, this.merchantId);

  readonly validateSim = async (qrCode: string, provider: string): Promise<void> => {
    const postFailure = (fields: object) =>
      this.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_RESOLUTION_FAILURE, fields);
    if (!qrCode) {
      postFailure({ success: false });
      return this.moves.showError('validateSim=>failure', { heading: SIM_ERROR, body: SIM_ERROR_BODY });
    }

    this.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_SCANNED_SUCCESS, { qrCode });
    const body = { merchantId: this.merchantId, barCode: qrCode, provider };
    const answer = await this.ask(SbDataSource.validateSim(this.flowType, this.flowId, body));
    if (!answer) return;
    if (answer.success) {
      this.postOfFlow(AnalyticsEvents.SB_SIM_REPLACEMENT_SIMQR_RESOLUTION_SUCCESS, { qrCode });
      showShortToast(SCAN_SUCCESS);
      return this.moves.push(ROUTERS.SbSimReplInsertSIM, 'validateSim=>success');
    }
    postFailure({ qrCode, errorMsg: answer.errorMsg });
    if (this.isSessionAlive(answer))
      this.moves.showError('validateSim=>SESSION_EXPIRED', { heading: SIM_ERROR, body: answer.errorMsg });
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
  const provider = useSimReplStep(ROUTERS.SbSimReplInsertSIM, SbSimReplProvider);
  const imageOf = useSbImages();
  const onButtonClick = () => {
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
