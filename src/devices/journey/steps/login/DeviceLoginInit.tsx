import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { getMinutesINMMSSFormat } from '../../../../utils/date';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { UnlessHalted } from '../../common/Halt';
import type { WaitingFace } from '../../common/JourneyTimerScreen';
import { JourneyTimerScreen } from '../../common/JourneyTimerScreen';
import { useJourneyStep } from '../../common/useJourneyStep';
import { ButtonText, DMS_ORDER_STATUS_BTN_MAPPING, DmsFlowConstants } from '../../config/DmsFlowConstants';
import type { StepScreen, StepSettings } from '../../engine/stepContract';
import type { WaitingStatus } from '../../shared/DevicesJourneyEnums';
import type { LoginState } from './DeviceLoginInitDataProviderImpl';
import { DeviceLoginInitDataProviderImpl } from './DeviceLoginInitDataProviderImpl';

const formatLoadingMessage = (settings: StepSettings, time: string): string =>
  (readText(settings, 'activationText') || DmsFlowConstants.ACTIVATION_LOADING_MSG).replace(
    '<WAITING_TIME>',
    () => time,
  );

const formatRemainingTime = (ms: number): string =>
  `${getMinutesINMMSSFormat(Math.floor(ms / 1000))} minutes`;

const getBaseTimerScreenProps = ({ isTimeout, isLoading }: LoginState): WaitingFace => ({
  isFailed: isTimeout,
  note: isTimeout ? '' : DmsFlowConstants.PREVENT_BACK_MESSAGE,
  showLoader: isLoading,
  buttonLoading: isLoading,
});

const getInitialScreenSpecificProps = ({ isTimeout }: LoginState, settings: StepSettings): WaitingFace =>
  isTimeout
    ? {
        title: DmsFlowConstants.TIME_OUT_TEXT,
        message: readText(settings, 'timeoutErrorMessage'),
        btnText: ButtonText.GOT_IT,
      }
    : {
        title: readText(settings, 'title'),
        message: formatLoadingMessage(settings, readText(settings, 'loginInitWaitTimeInText')),
      };

const getOrderStatusSpecificProps = (
  status: WaitingStatus,
  { isLoading, etaTillFailure }: LoginState,
  settings: StepSettings,
): WaitingFace => ({
  status,
  title: isLoading
    ? DmsFlowConstants.DEVICE_MAPPING_ATTEMPT_MSG
    : `${DmsFlowConstants.ORDER_STATUS_TEXT} ${status}`,
  message: etaTillFailure ? formatLoadingMessage(settings, formatRemainingTime(etaTillFailure)) : '',
  btnText: DMS_ORDER_STATUS_BTN_MAPPING[status] ?? ButtonText.CONTINUE,
});

/** Holds the agent while the new device signs in and is put into the store. */
export const DeviceLoginInit = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, DeviceLoginInitDataProviderImpl);
  const state = useObservable(provider.state);
  useOnOpen(provider.start);
  const face = state.orderStatus
    ? getOrderStatusSpecificProps(state.orderStatus, state, screen.params)
    : getInitialScreenSpecificProps(state, screen.params);
  return (
    <UnlessHalted halt={provider.halt}>
      <JourneyTimerScreen
        {...getBaseTimerScreenProps(state)}
        {...face}
        onButtonClick={provider.onButtonClick}
      />
    </UnlessHalted>
  );
};
