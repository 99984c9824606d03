import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { imageUrl } from '../../../../constants/deploymentSettings';
import { readFlag, readList, readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { SmartDeviceNetworkHelper } from '../../../shared/SmartDeviceNetworkHelper';
import { SimScanStep } from '../../../shared/steps/ScanStep';
import { SIM_ERROR_BODY } from '../../../speaker/shared/constants/SbFlowTexts';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import {
  AccessoryEnum,
  ProductCategory,
  SIM_SELECT_TYPE,
  ValidationStepTypes,
} from '../../shared/DevicesJourneyEnums';

const readProviders = ({ data }: DeviceAnswer) =>
  readList(data, 'products').map((product) => readText(product, 'productId'));

class ScanSimProviderImpl extends StepProvider {
  readonly fetchSimProviders = () =>
    SmartDeviceNetworkHelper.getWorkFlowCatalogueOptions({
      buyer: this.buyer,
      supportedFilters: [],
      product: { productType: ProductCategory.ACCESSORY, accessoryType: AccessoryEnum.SIM },
    });

  readonly validateSim = async (barCode: string, provider: string): Promise<void> => {
    if (!barCode) {
      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_SIM_FAILURE, { success: false });
      return this.handleError(SIM_ERROR_BODY);
    }
    const scanned = { success: true, meta: barCode };
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_NEW_SIM_SUCCESS, scanned);

    const { SELECT_SIM, NEW_SIM } = ValidationStepTypes;
    const kind =
      this.params.workFlow === SELECT_SIM
        ? { type: SELECT_SIM, simType: SIM_SELECT_TYPE.NEW_SIM }
        : { type: NEW_SIM };
    const answer = await this.validate({ ...kind, barCode, provider: provider || null });
    if (!answer) return;
    if (!answer.success)
      return this.fail(answer, AnalyticsEvents.SMART_DEVICE_SIM_VALIDATION_FAILURE, { meta: barCode });
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SIM_VALIDATION_SUCCESS, scanned);
    if (!this.actionHandler(answer)) this.onComplete();
  };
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
      confirmText="Confirm"
      onCode={provider.validateSim}
    />
  );
};
