import type { GeneralConfigKey } from '../../../config/families/general/GeneralConfigKeys';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import type { FlowMoves } from '../FlowMoves';

const lists = (setting: GeneralConfigKey, code: string): boolean => {
  const codes = getGeneralConfigValue(setting);
  return Array.isArray(codes) && codes.includes(code);
};

/** What a login's error code says about the signal, as the key of its message. A code in both lists only warns. */
export const poorSignalOf = (errorCode: string) => {
  if (lists(GeneralConfigKeys.RSSI_THRESHOLD_DEVICE_WARNING_CODES, errorCode))
    return 'RSSI_THRESHOLD_DEVICE_WARN';
  return lists(GeneralConfigKeys.RSSI_THRESHOLD_DEVICE_BLOCKING_CODES, errorCode)
    ? 'RSSI_THRESHOLD_DEVICE_BLOCK'
    : undefined;
};

interface PopUpButton {
  /** Before the pop-up closes: the place for an event. */
  onPress?: () => void;
  /** Marks the step back that closes it. */
  funcName: string;
  next: () => unknown;
}

export interface PoorSignalPopUp {
  errorCode: string;
  /** Refuses the SIM whatever the settings say of the code. */
  hideSecondaryBtn?: boolean;
  funcName?: string;
  trackedAs?: ErrorSheet['trackedAs'];
  goBack: PopUpButton;
  proceed: PopUpButton;
}

/** Lets the agent try another SIM or, after a mere warning, keep this one. Only the first press counts. */
export const showPoorSignal = (
  moves: FlowMoves,
  { errorCode, hideSecondaryBtn, funcName = '', trackedAs, goBack, proceed }: PoorSignalPopUp,
): void => {
  let isAnswered = false;
  const answerWith = (button: PopUpButton) => () => {
    if (isAnswered) return;
    isAnswered = true;
    button.onPress?.();
    TrackedNavigationHelper.goBack(undefined, moves.meta(button.funcName));
    moves.life.whenOnTop(button.next);
  };
  const params = {
    errorCode,
    hideSecondaryBtn,
    onPrimaryBtnClick: answerWith(goBack),
    onSecondaryBtnClick: answerWith(proceed),
  };
  moves.push(ROUTERS.RSSIWarningPopUp, funcName, params, trackedAs);
};
