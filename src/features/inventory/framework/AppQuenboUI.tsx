import { useLayoutEffect, useState } from 'react';
import { postEvent } from '../../../analytics/postEvent';
import { UserContext } from '../../../context/UserContext';
import { useRouteParams } from '../../../navigation/useRouteParams';
import { restClientFramework } from '../../../net/restClientFramework';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { isRecord } from '../../../utils/object';
import type { AnalyticClient, RouterClient } from './frameworkTypes';
import { QuenboUI } from './QuenboUI';

const toRoute = (move: (name: string, params?: object) => void) => (route: unknown, params: unknown) => {
  if (typeof route === 'string') move(route, isRecord(params) ? params : undefined);
};

const goBack = () => NavigationHelper.goBack();

/** Offers no navigation by payload. */
const routerClient: RouterClient = {
  actions: {
    navigate: toRoute(NavigationHelper.navigate),
    push: toRoute(NavigationHelper.push),
    pushNew: toRoute(NavigationHelper.push),
    jump: toRoute(NavigationHelper.jumpTo),
    replace: toRoute(NavigationHelper.replace),
    navigateAndReset: toRoute(NavigationHelper.navigateAndReset),
    goBack,
    pop: goBack,
    currentScene: NavigationHelper.getTopRoute,
  },
};

const analyticClient: AnalyticClient = {
  fireEvent: ({ eventType, bulk, eventData }) =>
    postEvent(eventType, { bulk, eventData: isRecord(eventData) ? eventData : {} }),
};

/** The framework with this app's REST client, analytics and navigation. */
export class AppQuenboUI<Props extends object = object> {
  readonly QuenboUI = new QuenboUI<Props>();

  init(): QuenboUI<Props> {
    return this.QuenboUI.addRestClient(restClientFramework)
      .addAnalyticClient(analyticClient)
      .addRouterClient(routerClient, useRouteParams);
  }
}

/** A layout effect, so that the agent is known before the first action fills its address. */
const useQuenboUIAgentContext = <Props extends object>(ui: QuenboUI<Props>): void =>
  useLayoutEffect(() => {
    ui.addContextStorage({ agentContext: UserContext.getInstance().getUserInfo() });
  }, [ui]);

/** A view of the framework. `setUp` runs for each mount and makes its actions: two mounts share nothing. */
export const quenboView =
  <Props extends object>(setUp: (ui: QuenboUI<Props>, props: Props) => void) =>
  (props: Props) => {
    const [ui] = useState(() => {
      const bound = new AppQuenboUI<Props>().init();
      setUp(bound, props);
      return bound;
    });
    useQuenboUIAgentContext(ui);
    return <ui.render {...props} />;
  };
