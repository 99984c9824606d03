import { ROUTERS } from '../constants/ROUTERS';
import { untilUncovered } from '../navigation/coveredWork';
import { currentScene } from '../navigation/navigationRef';
import { placeOf, topScreen } from '../navigation/openScreens';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import { AppStore } from '../store/AppStore';

/** What these ask for (profile, permissions, sectors) is nobody's job, and the screen above needs it too. */
const isNoJob = (route?: string): boolean => route === ROUTERS.SplashScreen || route === ROUTERS.ZubDashboard;

/**
 * Takes a request to a server or the phone. If a push or link covers the asking screen before the answer has come,
 * the answer waits until the agent is back or has left that screen: it would be stored into the merchant on top,
 * replace that one's token, and post its events under that one's ids.
 */
export const holdWhileCovered = <Answer>(request: Promise<Answer>): Promise<Answer> => {
  if (isNoJob(currentScene())) return request;
  const cover = untilUncovered();
  return request.finally(() => {
    const uncovered = cover();
    // The screen on top shares the store's request state, and would spin for as long.
    if (uncovered) AppStore.dispatch({ type: ACTION_TYPE.END_API_CALL });
    return uncovered;
  });
};

/**
 * The same for an answer that comes by a callback, the camera's or the agent's: call it when asking. What it returns
 * runs a step at once, or on the return to a screen that has been covered since; not if that has closed instead.
 */
export const holdStepWhileCovered = (): ((step: () => void) => void) => {
  const cover = isNoJob(currentScene()) ? undefined : untilUncovered();
  const asker = topScreen();
  return (step) => {
    const uncovered = cover?.();
    if (uncovered) void uncovered.then(() => placeOf(asker) >= 0 && step());
    else step();
  };
};
