import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { imageUrl } from '../../../../constants/deploymentSettings';
import { DevConsole } from '../../../../errors/AppExceptionLogger';
import { readFlag, readList, readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { SIM_ERROR_BODY } from '../../../speaker/shared/constants/SbFlowTexts';
import { SimSelectionTexts } from '../../common/JourneyTexts';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { SIM_SELECT_TYPE, ValidationStepTypes } from '../../shared/DevicesJourneyEnums';
import { ScanSimRepository } from './ScanSimRepository';

const readProviders = ({ data, errorMsg }: DeviceAnswer): string[] => {
  if (!Array.isArray(data.products)) DevConsole.getInstance().log('fetchSimProviders ERROR', errorMsg);
  return readList(data, 'products').map((product) => readText(product, 'productId'));
};

class ScanSimProviderImpl extends StepProvider {
  readonly fetchSimProviders = () =>
    ScanSimRepository.fetchSimProviders(this.meta.merchantId, this.meta.storeId);

  readonly onScanned = (barCode: string, provider: string) =>
    barCode ? this.handleScanSuccess(barCode, provider) : this.handleScanFailure();

  private handleScanFailure(): void {
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_SIM_FAILURE, { success: false });
    this.handleError(SIM_ERROR_BODY);
  }

  private handleScanSuccess(barCode: string, provider: string): Promise<void> {
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_SIM_SUCCESS, { success: true, meta: barCode });
    return this.validateSim(barCode, provider);
  }

  private async validateSim(barCode: string, provider: string): Promise<void> {
    const { SELECT_SIM, NEW_SIM } = ValidationStepTypes;
    const kind =
      this.params.workFlow === SELECT_SIM
        ? { type: SELECT_SIM, simType: SIM_SELECT_TYPE.NEW_SIM }
        : { type: NEW_SIM };
    const answer = await this.validate({ ...kind, barCode, provider: provider || null });
    if (!answer) return;
    if (!answer.success)
      return this.fail(answer, AnalyticsEvents.SMART_DEVICE_SIM_VALIDATION_FAILURE, { meta: barCode });
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SIM_VALIDATION_SUCCESS, { success: true, meta: barCode });
    if (!this.actionHandler(answer)) this.onComplete();
  }
}

/** The scan of the new SIM card's cover. */
export const ScanSimContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, ScanSimProviderImpl);
  return (
    <SimScanStep
      {...provider.frame('title')}
      moves={provider.moves}
      picture={provider.text('imageSource') || imageUrl('/images/images/merchants/500/500/sim-packet-1.png')}
      showProviderOptions={readFlag(screen.params, 'showProviderOptions')}
      fetchProviders={provider.fetchSimProviders}
      readProviders={readProviders}
      opensQuietly
      spinsWhileLoading
      confirmText={SimSelectionTexts.CONFIRM_BUTTON_TEXT}
      onCode={provider.onScanned}
    />
  );
};
