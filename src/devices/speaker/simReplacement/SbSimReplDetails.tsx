/*
 * Shows which SIM the store holds for the speaker, and on a press starts the replacement workflow
 * and asks for the merchant's consent. The screen builds one provider and takes the device id, the
 * SIM text and the handlers from it. The press sends two requests in order: the workflow init,
 * whose flow id goes into the store, then the consent init for that flow. Only when both succeed
 * does the code screen open.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { ROUTERS } from '../../../constants/ROUTERS';
import { H12GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { readText } from '../../../utils/read';
import { entryPointOf } from '../../shared/getEntryPoint';
import { DeviceIdRow } from '../../shared/steps/DeviceIdRow';
import { DeviceStep } from '../../shared/steps/DeviceStep';
import { metaOf, useScreenEvents } from '../../shared/useScreenEvents';
import { SB_SIM_REPLACEMENT_STEPS } from '../core/SbFlowSteps';
import { SbDataSource } from '../core/SbNetworkhelper';
import { SIM_CARD_TYPE } from '../shared/constants/SbFlowTexts';
import { SB_DEVICE_ID_TEXT } from '../shared/constants/SbServiceTexts';
import { SbSimReplProvider, SIM_REPLACEMENT_SCREENS } from './SbSimReplProvider';

export class SbSimReplDetailsDataProvider extends SbSimReplProvider {
  /**
   * Read once, when the provider is built, so the check in simCardType, the init request and the
   * row on the screen all use the same id.
   */
  readonly deviceId = this.store.getDeviceId();

  /** A start without a scan may find the details of the device that was looked up last. */
  get simCardType(): string {
    const held = this.store.getSbDeviceDetails();
    // Held details count only when their device id equals this one. Details of a device 'OTHER'
    // are dropped here, and the getter then gives a bare " - " instead of a foreign SIM number.
    const details = readText(held, 'deviceId') === this.deviceId ? held : undefined;
    return `${readText(details, 'simProvider')} - ${readText(details, 'imsiNumber')}`;
  }

  readonly backHandler = (): void => this.backToScan(SIM_REPLACEMENT_SCREENS);

  /** Each press opens a workflow of its own. */
  readonly handleInitFlow = async (): Promise<void> => {
    const { merchantId, deviceId, storeId } = this;
    const entryPoint = entryPointOf(this.store.getSourceParams());
    const init = await this.ask(
      SbDataSource.initWorkFlow(this.flowType, { merchantId, deviceId, storeId, entryPoint }),
    );
    if (!init) return;
    const flowId = readText(init.data, 'flowId');
    // A success without a flow id is treated as a failure too, because the consent request and the
    // later steps address the workflow by that id.
    if (!init.success || !flowId)
      return this.moves.showError('simReplacementWorkflowInit=>failure', { body: init.errorMsg });
    // Has to come before consentInit, which sends the flow id of this provider.
    this.store.setFlowId(flowId);

    const consent = await this.ask(this.consentInit());
    if (!consent) return;
    if (!consent.success)
      return this.moves.showError('simReplacementConsentInit=>failure', { body: consent.errorMsg });
    // The session id of the consent is set before the next screen opens, so the code screen starts
    // with the session in place.
    this.setSessionToken(readText(consent.data, 'sessionId'));
    this.moves.push(ROUTERS.SbSimReplVerifyOTP, 'simReplacementConsentInit=>Success');
  };
}

const Sim = styled.View`
  flex: 1;
  gap: 4px;
  padding: 16px;
`;

/** Step 2: the SIM that the speaker holds now. */
export const SbSimReplDetails = () => {
  const provider = useDataProvider((life) => new SbSimReplDetailsDataProvider(life));
  const { flowFields, merchantId, storeId, deviceId } = provider;
  const [isBusy, run] = useOneAtATime();
  useScreenEvents({
    ...flowFields,
    screenName: ROUTERS.SbSimReplDetails,
    merchantId,
    storeId,
    dazezadiDeviceId: deviceId,
    meta: metaOf(provider.store.getSourceParams()),
  });
  return (
    <DeviceStep
      texts={SB_SIM_REPLACEMENT_STEPS.SbSimReplDetails}
      onBack={provider.backHandler}
      onPress={() => run(provider.handleInitFlow)}
      isBusy={isBusy}
    >
      <DeviceIdRow label={SB_DEVICE_ID_TEXT} deviceId={deviceId} />
      <Sim>
        <H12GreyText>{SIM_CARD_TYPE}</H12GreyText>
        <H14PrimaryBoldText>{provider.simCardType}</H14PrimaryBoldText>
      </Sim>
    </DeviceStep>
  );
};
