import { postBulkEvent } from '../analytics/postEvent';
import { NavigationVelistoHelper } from '../config/families/navConfig/NavigationVelistoHelper';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppExceptionLogger } from '../errors/AppExceptionLogger';
import {
  jump,
  navigate,
  navigateAndReset,
  navigationCanGoBack,
  navigationGoBack,
  push,
  replace,
} from '../navigation/navigationActions';
import { currentScene } from '../navigation/navigationRef';

/** Tells a navigation event where in a flow the move was made. */
export interface NavigationMeta {
  /** The step that navigates, with its outcome: "initConsent=>success". */
  funcName?: string;
  workFlow?: string;
  source?: string;
  workFlowType?: string;
}

const DEFAULT_META: NavigationMeta = { funcName: '', workFlow: '', source: '' };

/** An empty meta record posts nothing; a failure here must not stop the navigation. */
export const postScreenTransitionEvent = (action: string, to: string, meta: NavigationMeta): void => {
  try {
    if (NavigationVelistoHelper.checkForNavEventFnCall() && Object.keys(meta).length > 0) {
      const { funcName, workFlow, source, workFlowType } = meta;
      postBulkEvent(AnalyticsEvents.NAVIGATION_ACTION, {
        action,
        to,
        from: currentScene(),
        funcName,
        workFlow,
        source,
        workFlowType,
      });
    }
  } catch (error) {
    void AppExceptionLogger.captureException('postScreenTransitionEvent', error);
  }
};

/** The navigation moves of the newer flows, each with an event while the remote flag is on. */
export const TrackedNavigationHelper = {
  navigate(to: string, params: object = {}, meta = DEFAULT_META): void {
    postScreenTransitionEvent('navigate', to, meta);
    navigate(to, params, true);
  },

  /** A caller with a navigation object pushes; one without navigates by name. */
  routePush(navigation: unknown, to: string, params: object = {}, meta = DEFAULT_META): true {
    if (navigation) {
      postScreenTransitionEvent('routePush', to, meta);
      push(to, params);
      return true;
    }
    try {
      TrackedNavigationHelper.navigate(to, params, meta);
    } catch {
      // Callers go on whether or not the route could be opened.
    }
    return true;
  },

  /** Always true, so that it can serve as the handler of a back key. */
  goBack(_navigation?: unknown, meta = DEFAULT_META): true {
    if (TrackedNavigationHelper.canGoBack()) {
      postScreenTransitionEvent('goBack', '', meta);
      navigationGoBack();
    }
    return true;
  },

  goNavBack(meta = DEFAULT_META): void {
    postScreenTransitionEvent('goNavBack', '', meta);
    navigationGoBack();
  },

  goToPage(to: string, params: object = {}, meta = DEFAULT_META): void {
    postScreenTransitionEvent('goToPage', to, meta);
    replace(to, params);
  },

  jumpTo(to: string, params: object = {}, meta = DEFAULT_META): void {
    postScreenTransitionEvent('jumpTo', to, meta);
    jump(to, params);
  },

  navigateAndResetStack(to: string, params: object = {}, meta = DEFAULT_META): void {
    postScreenTransitionEvent('navigateAndResetStack', to, meta);
    navigateAndReset(to, params);
  },

  canGoBack: navigationCanGoBack,

  getTopRoute: currentScene,
};
