import { useState } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { TimerScreen } from '../../../components/steps/TimerScreen';
import type { GeneralConfigKey } from '../../../config/families/general/GeneralConfigKeys';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { ATTEMPTING_DEVICE_MSG, SB_ACTIVATION_LOADING_MSG } from '../constants/deviceFlowTexts';
import { textSetting } from '../deviceRequests';
import { stayHere } from '../steps/DeviceStep';

export interface DeviceWaitProps {
  /** Runs once, as the screen opens. The time-out view's button goes one screen back. */
  wait: (showTimeout: () => void) => unknown;
  /** All three are those of a device's login unless given. */
  title?: string;
  message?: string;
  /** The setting whose text fills the message's "<WAITING_TIME>". */
  waitingTime?: GeneralConfigKey;
}

/** Holds the agent while one long request runs. */
export const DeviceWait = ({
  wait,
  title = ATTEMPTING_DEVICE_MSG,
  message = SB_ACTIVATION_LOADING_MSG,
  waitingTime = GeneralConfigKeys.SB_ACTIVATION_WAITING_TIME,
}: DeviceWaitProps) => {
  const [isTimeout, setTimedOut] = useState(false);
  useOnTopBackHandler(stayHere);
  useOnOpen(() => wait(() => setTimedOut(true)));
  return (
    <TimerScreen
      title={title}
      message={message.replace('<WAITING_TIME>', () => textSetting(waitingTime))}
      isTimeout={isTimeout}
    />
  );
};
