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
import type { LoginState } from './DeviceLoginInitDataProviderImpl';
import { DeviceLoginInitDataProviderImpl } from './DeviceLoginInitDataProviderImpl';

const faceOf = (
  { isTimeout, isLoading, etaTillFailure, orderStatus }: LoginState,
  settings: StepSettings,
): WaitingFace => {
  const text = (name: string) => readText(settings, name);
  const waitFor = (time: string) =>
    (text('activationText') || DmsFlowConstants.ACTIVATION_LOADING_MSG).replace('<WAITING_TIME>', () => time);
  const base = {
    isFailed: isTimeout,
    note: isTimeout ? '' : DmsFlowConstants.PREVENT_BACK_MESSAGE,
    showLoader: isLoading,
    buttonLoading: isLoading,
  };

  if (orderStatus) {
    return {
      ...base,
      status: orderStatus,
      title: isLoading
        ? DmsFlowConstants.DEVICE_MAPPING_ATTEMPT_MSG
        : `${DmsFlowConstants.ORDER_STATUS_TEXT} ${orderStatus}`,
      message: etaTillFailure
        ? waitFor(`${getMinutesINMMSSFormat(Math.floor(etaTillFailure / 1000))} minutes`)
        : '',
      btnText: DMS_ORDER_STATUS_BTN_MAPPING[orderStatus] ?? ButtonText.CONTINUE,
    };
  }
  return isTimeout
    ? {
        ...base,
        title: DmsFlowConstants.TIME_OUT_TEXT,
        message: text('timeoutErrorMessage'),
        btnText: ButtonText.GOT_IT,
      }
    : { ...base, title: text('title'), message: waitFor(text('loginInitWaitTimeInText')) };
};

/** Holds the agent while the new device signs in and is put into the store. */
export const DeviceLoginInit = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, DeviceLoginInitDataProviderImpl);
  const state = useObservable(provider.state);
  useOnOpen(provider.start);
  return (
    <UnlessHalted halt={provider.halt}>
      <JourneyTimerScreen {...faceOf(state, screen.params)} onButtonClick={provider.onButtonClick} />
    </UnlessHalted>
  );
};
