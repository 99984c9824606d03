import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { SB_IMAGE_TYPE } from '../../shared/constants/SbFlowImages';
import { DAZEZADI_STEPS } from '../../shared/constants/SbFlowSteps';
import { SCAN_SUCCESS, SIM_ERROR, SIM_ERROR_BODY } from '../../shared/constants/SbFlowTexts';
import { useSbImages } from '../../shared/sbImages';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbScanSIMQRDataProvider extends SbDeploymentProvider {
  readonly fetchSimProviders = () => SbMappingDataSource.fetchSimProviders(this.merchantId);

  readonly validateSim = async (qrCode: string, provider: string): Promise<void> => {
    if (!qrCode) {
      this.post(AnalyticsEvents.SB_SIMQR_RESOLUTION_FAILURE, { qrCode, success: false });
      return this.moves.showError('validateSim=>failure', { heading: SIM_ERROR, body: SIM_ERROR_BODY });
    }

    this.post(AnalyticsEvents.SB_SIMQR_SCANNED_SUCCESS, { qrCode });
    const body = { merchantId: this.merchantId, barCode: qrCode, provider };
    const answer = await this.ask(SbMappingDataSource.validateSim(body, this.registrationId));
    if (!answer) return;
    if (!answer.success) {
      this.post(AnalyticsEvents.SB_SIMQR_RESOLUTION_FAILURE, { qrCode, errorMsg: answer.errorMsg });
      return this.fail(answer, 'validateSim', SIM_ERROR);
    }
    this.post(AnalyticsEvents.SB_SIMQR_RESOLUTION_SUCCESS, { qrCode });
    showShortToast(SCAN_SUCCESS);
    this.moves.push(ROUTERS.SbInsertSIM, 'sim=>success');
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
