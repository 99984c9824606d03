/*
 * Shows the serial number and firmware version of a scanned speaker and starts a ping test for it.
 * On opening, the provider looks the device up by the scanned code and keeps its id in the
 * observed state. The button then asks for a ping workflow with that id and moves on to the status
 * screen. A failed lookup leaves the screen, while a failed start keeps it open with an error.
 */
import styled from 'styled-components/native';
import { postEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { NoteText } from '../../../../uikit/text/NoteText';
import { H14PrimaryText, H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { readShown, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { SmartDeviceBaseDataProvider } from '../../../shared/SmartDeviceBaseDataProvider';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { SB_DEVICE_PING_TEST_STEPS } from '../../core/SbFlowSteps';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import { SbPingDataSource } from './SbPingNetworkHelper';
import { SbPingTexts } from './SbPingTexts';

export class SbPingLandingDataProvider extends SmartDeviceBaseDataProvider {
  /**
   * Loading starts as true, so the button is busy from the first render on. The empty serial
   * number keeps it disabled until the lookup has filled it.
   */
  readonly state = new ViewState({ serialNumber: '', firmwareVersion: '', isLoading: true });

  /**
   * Has to succeed before initPingTest, which takes the device id from the state written here.
   */
  getTonquilDetails(scanned: { qrValue: string; qrType: string }): Promise<unknown> {
    return this.state.oneAtATime('isLoading', async () => {
      const answer = await this.ask(SbPingDataSource.fetchUnMappedDeviceDetails(scanned));
      // No answer at all ends the call silently; only an answer that reports a failure is shown.
      if (!answer) return;
      if (!answer.success)
        return this.moves.failTo({}, 'getTonquilDetails=>failure', {
          body: answer.errorMsg,
          trackedAs: 'navigate',
        });
      // The device id doubles as the serial number: it is displayed under that name and later sent
      // as the device to ping.
      const serialNumber = readText(answer.data, 'deviceId');
      // The firmware version is made into text for display, while the event below carries the raw
      // value.
      this.state.update({ serialNumber, firmwareVersion: readShown(answer.data, 'firmwareVersion') });
      postEvent(AnalyticsEvents.PING_UNMAPPED_DEVICE_META_FETCHED, {
        bulk: false,
        eventData: { dazezadiDeviceId: serialNumber, firmwareVersion: answer.data.firmwareVersion },
      });
    });
  }

  /**
   * Shares the loading flag with the lookup, so the button shows as busy during either request.
   */
  readonly initPingTest = () =>
    this.state.oneAtATime('isLoading', async () => {
      const deviceId = this.state.value.serialNumber;
      postEvent(AnalyticsEvents.PING_TEST_INITIATED, {
        bulk: false,
        eventData: { dazezadiDeviceId: deviceId },
      });
      // An answer without a workFlowId counts as a failure, because the status screen would have
      // nothing to poll for.
      const answer = await this.ask(SbPingDataSource.fetchPingTestWorkflow(deviceId), {
        needs: 'workFlowId',
      });
      if (!answer) return;
      if (!answer.success)
        return this.moves.showError('initPingTest=>failure', {
          body: answer.errorMsg,
          trackedAs: 'navigate',
        });
      const workflowId = readText(answer.data, 'workFlowId');
      // The status screen reads only the workflowId from these params.
      this.moves.navigate(ROUTERS.SbPingStatusCheck, 'initPingTest=>success', { deviceId, workflowId });
    });
}

const Card = styled.View`
  gap: 12px;
  margin: 16px;
  padding: 16px;
  border-radius: 8px;
  border: 1px solid ${Color.Separator.medium};
`;

/** A speaker that stands in no store can only be asked whether it is alive. */
export const SbPingLanding = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbPingLandingDataProvider(life));
  const { serialNumber, firmwareVersion, isLoading } = useObservable(provider.state);
  // One object feeds both the screen event and the lookup, so the two report the same code.
  const scanned = { qrValue: readText(params, 'qrValue'), qrType: readText(params, 'qrType') };
  useScreenTransition({
    screenName: ROUTERS.SbPingLanding,
    workFlowType: TQ_WORK_FLOWS.PING_TEST,
    ...scanned,
  });
  useOnOpen(() => provider.getTonquilDetails(scanned));
  return (
    <DeviceStep
      texts={SB_DEVICE_PING_TEST_STEPS.SbPingTestLanding}
      onPress={provider.initPingTest}
      isBusy={isLoading}
      isDisabled={!serialNumber}
    >
      <Flex1>
        <Card>
          <H16PrimaryBoldText role="heading">{SbPingTexts.TONQUIL_DETAILS}</H16PrimaryBoldText>
          <H14PrimaryText>{SbPingTexts.SERIAL_NUMBER + serialNumber}</H14PrimaryText>
          <H14PrimaryText>{SbPingTexts.FIRMWARE_VERSION + firmwareVersion}</H14PrimaryText>
        </Card>
      </Flex1>
      <NoteText title={SbPingTexts.NOTE} text={SbPingTexts.NOTE_VALUE} />
    </DeviceStep>
  );
};
