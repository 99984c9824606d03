import { ROUTERS } from '../constants/ROUTERS';
import { untilUncovered } from '../navigation/coveredWork';
import { currentScene } from '../navigation/navigationRef';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import { AppStore } from '../store/AppStore';

/** What these ask for (profile, permissions, sectors) is nobody's job, and the screen above needs it too. */
const isNoJob = (route?: string): boolean => route === ROUTERS.SplashScreen || route === ROUTERS.ZubDashboard;

/**
 * Takes a request that has just been sent. If a push or link covers the asking screen before the answer has come,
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
