import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showShortToast } from '../../../../host/toast';
import { InsertSimStep } from '../../../shared/steps/powerOnSteps';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { IMAGE_URL, SIM_IMAGE } from '../../shared/constants/SbFlowImages';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../shared/constants/SbFlowSteps';
import { SCAN_SUCCESS, SIM_ERROR, SIM_ERROR_BODY } from '../../shared/constants/SbFlowTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

const BUILT_IN_PROVIDERS = ['AIRTEL', 'VI'];

export class SbRpScanSIMQRDataProvider extends SbReplacementProvider {
  readonly validateRpSim = async (qrCode: string, provider: string): Promise<void> => {
    const postFailure = (fields: object) =>
      this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_SIMQR_RESOLUTION_FAILURE, { qrCode, ...fields });
    if (!qrCode) {
      postFailure({ success: false });
      return this.moves.showError('validateRpSim=>failure', { heading: SIM_ERROR, body: SIM_ERROR_BODY });
    }

    this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_SIMQR_SCANNED_SUCCESS, { qrCode });
    const body = { merchantId: this.merchantId, barCode: qrCode, provider, simType: 'NEW_SIM' };
    const answer = await this.ask(SbReplacementDataSource.validateSim(this.flowId, body));
    if (!answer) return;
    if (!answer.success) {
      postFailure({ errorMsg: answer.errorMsg });
      return this.fail(answer, 'validateRpSim', SIM_ERROR);
    }
    this.postOfSetup(AnalyticsEvents.SB_REPLACEMENT_SIMQR_RESOLUTION_SUCCESS, { qrCode });
    showShortToast(SCAN_SUCCESS);
    this.moves.push(ROUTERS.SbReplacementInsertSIM, 'validateRpSim=>success');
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
