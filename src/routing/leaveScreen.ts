import { NavigationHelper } from './NavigationHelper';

/**
 * Steps back from one of these screens, for steps that an answer brings. It may come late: when the agent has left
 * the screen or opened another one over it, nothing moves.
 */
export const leaveScreen = (...routes: string[]): void => {
  if (routes.includes(NavigationHelper.getTopRoute() ?? '')) NavigationHelper.goBack();
};
