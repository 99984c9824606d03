import { NavigationHelper } from './NavigationHelper';

/**
 * Steps back from one of these screens, for steps that an answer brings. It may come late: when the agent has left
 * the screen or opened another one over it, nothing moves. True when it stepped back.
 */
export const leaveScreen = (...routes: string[]): boolean => {
  const isOnTop = routes.includes(NavigationHelper.getTopRoute() ?? '');
  if (isOnTop) NavigationHelper.goBack();
  return isOnTop;
};
