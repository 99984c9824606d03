import { AppConstants } from '../constants/AppConstants';
import { showLongToast } from '../host/toast';
import type { ScreenLife } from '../navigation/ScreenLife';
import { Observable } from '../utils/Observable';

/** Notifies when a change has been made that its agent did not wait for: open lists may show what was before it. */
export const unseenChange = new Observable<void>(undefined);

/**
 * The success of a press that has changed something. The screen takes its next step, now or when the agent is back on
 * it. An agent who has left it reads a toast instead, and the lists that are open load again.
 */
export const followUp = (
  life: ScreenLife,
  step: () => void = () => {},
  text: string = AppConstants.SERVICE_FLOW_CHANGES_SUCCESS,
): void => {
  if (life.isOnTop) {
    step();
    return;
  }
  void life.untilOnTop().then((isBack) => {
    if (isBack) {
      step();
      return;
    }
    showLongToast(text);
    unseenChange.set();
  });
};
