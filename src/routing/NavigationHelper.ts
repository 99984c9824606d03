import {
  jump,
  navigate,
  navigateAndReset,
  navigationCanGoBack,
  navigationGoBack,
  push,
  replace,
  startOver,
} from '../navigation/navigationActions';
import { currentScene } from '../navigation/navigationRef';

/** The navigation moves without analytics. */
export const NavigationHelper = {
  /** Returns to the route when it is open above covered work, merging the params into its own; else opens it. */
  navigate: (name: string, params: object = {}): void => navigate(name, params, true),
  push: (name: string, params: object = {}): void => push(name, params),
  /**
   * For a screen about one merchant, store, task or agent: one of its kind beneath is another's, and stays as it is.
   * A second tap opens no second one.
   */
  openAnew: (name: string, params: object = {}): void => {
    if (currentScene() !== name) push(name, params);
  },
  replace: (name: string, params: object = {}): void => replace(name, params),
  navigateAndReset,
  startOver,
  jumpTo: jump,
  goBack: navigationGoBack,
  canGoBack: navigationCanGoBack,
  getTopRoute: currentScene,
};
