import { AppConstants } from '../constants/AppConstants';
import { showLongToast } from '../host/toast';
import { type ScreenRef, whenBackOn } from '../navigation/openScreens';
import { Observable } from '../utils/Observable';

/** Notifies when a change has been made whose agent did not wait for it: open lists may show what was before. */
export const unseenChange = new Observable<void>(undefined);

/** For a change that is told in a toast wherever the agent is. */
export const reloadOpenLists = (): void => unseenChange.set();

/**
 * The success of a press that has changed something. The screen takes its next step, now or when the agent is back on
 * it. An agent who has left it reads `text` in a toast instead, unless that is empty because a toast has told of it
 * already, and the lists that are open load again.
 */
export const followUp = (
  screen: ScreenRef,
  step: () => void = () => {},
  text: string = AppConstants.SERVICE_FLOW_CHANGES_SUCCESS,
): void => {
  whenBackOn(screen, step, [], () => {
    if (text) showLongToast(text);
    reloadOpenLists();
  });
};
