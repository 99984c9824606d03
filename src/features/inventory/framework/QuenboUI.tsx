/*
 * Collects a view's component, actions, rules and clients, and ties them to a fresh
 * `OperationHandler` at each mount. The builder methods come first; `render` then draws a
 * `MountedView`, whose effect calls `mount` to attach the handler and start the mount actions.
 * Actions change the handler's state, the view observes it, and the component is drawn again with
 * the new maps.
 */
import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { useObservable } from '../../../utils/useObservable';
import { AnalyticHelper, NetworkHelper, RouterHelper } from './clientHelpers';
import type { AnalyticClient, RestClient, RouterClient, UpdateRule, ViewMaps } from './frameworkTypes';
import { OperationHandler } from './OperationHandler';
import type { QuenboAction } from './QuenboAction';
import { ActionHelper, RuleHelper } from './QuenboAction';

/**
 * Gives a view eight state maps to draw from, which its actions change. The actions report to the mount that they
 * were attached to last, so a view that can be open twice makes an instance for each mount: see `quenboView`.
 */
export class QuenboUI<Props extends object = object> {
  /**
   * Draws nothing until `addComponent` supplies a component.
   */
  component: ComponentType<Props & ViewMaps> = () => null;
  readonly actions: QuenboAction[] = [];
  readonly rules: UpdateRule[] = [];
  contextStorage: object = {};
  routerClient?: RouterClient;
  /**
   * Called as a hook in each render of `MountedView`, so it has to be set before the first render
   * and stay the same.
   */
  routerParamHook: () => object | undefined = () => undefined;
  configClient?: unknown;
  operationHandler?: OperationHandler;

  addComponent(component: ComponentType<Props & ViewMaps>): this {
    this.component = component;
    return this;
  }

  addAction(action: QuenboAction): this {
    this.actions.push(action);
    return this;
  }

  addRule(rule: UpdateRule): this {
    this.rules.push(rule);
    return this;
  }

  addRestClient(restClient: RestClient): this {
    NetworkHelper.getInstance().setRestClient(restClient);
    return this;
  }

  addAnalyticClient(analyticClient: AnalyticClient): this {
    AnalyticHelper.getInstance().setAnalyticClient(analyticClient);
    return this;
  }

  addRouterClient(routerClient: RouterClient, routerParamHook: () => object | undefined): this {
    // Kept in two places: `RedirectionAction` reads the shared helper, while navigation operations
    // use this instance's client through the handler's scope.
    RouterHelper.getInstance().setRouterClient(routerClient);
    this.routerClient = routerClient;
    this.routerParamHook = routerParamHook;
    return this;
  }

  addConfigClient(configClient: unknown): this {
    this.configClient = configClient;
    return this;
  }

  addContextStorage(contextStorage: object): this {
    this.contextStorage = contextStorage;
    return this;
  }

  /**
   * An arrow field keeps `this` when used as `<ui.render />`, and its identity stays the same for
   * the instance, so React doesn't remount the view on a new render.
   */
  readonly render = (props: Props) => <MountedView ui={this} props={props} />;

  /** Returns the unmount step. Properties and context are taken once: later changes reach no template. */
  mount(handler: OperationHandler, props: object): () => void {
    const { actions, rules, contextStorage, routerClient } = this;
    this.operationHandler = handler;
    // Scope and handlers must be in place before the mount actions start: an API action without a
    // handler returns without sending.
    handler.setScope({ contextStorage, props, routerClient });
    ActionHelper.attachOperationHandlerToAllActions(actions, handler);
    RuleHelper.attachOperationHandlerToAllRule(rules, handler);
    ActionHelper.executeActions(ActionHelper.getOnMountActions(actions));
    // The handler stays attached, so these actions can still send requests and update its state.
    return () => ActionHelper.executeActions(ActionHelper.getOnUnmountActions(actions));
  }
}

function MountedView<Props extends object>({ ui, props }: { ui: QuenboUI<Props>; props: Props }) {
  // The initializer runs once per mount, so state survives renders but is not shared between
  // mounts.
  const [handler] = useState(() => new OperationHandler());
  const { apiMetaData, ...maps } = useObservable(handler.state);
  // The route's params come last and win over properties of the same name.
  const templateProps = useLatest({ ...props, ...ui.routerParamHook() });

  // A passive effect runs after the layout effects of the same commit, so context stored by a
  // layout effect is there when `mount` reads it. The returned function is the cleanup.
  useEffect(() => ui.mount(handler, templateProps.current), [ui, handler, templateProps]);

  // On a name clash the maps replace the caller's properties.
  return <ui.component {...props} {...maps} apiStatus={apiMetaData} />;
}
