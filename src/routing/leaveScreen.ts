import type { ScreenLife } from '../navigation/ScreenLife';
import { NavigationHelper } from './NavigationHelper';

/**
 * Steps back from this screen, for steps that an answer brings. It may come late: when the agent has left the screen
 * or opened another one over it, nothing moves. True when it stepped back.
 */
export const leaveScreen = (life: ScreenLife): boolean => {
  const { isOnTop } = life;
  if (isOnTop) NavigationHelper.goBack();
  return isOnTop;
};
