/*
 * Defines what actions have in common and the helpers with which a view wires and starts them.
 * `QuenboUI.mount` first attaches its handler to the actions and rules, then starts those with the
 * mount trigger, and on unmount those with the unmount trigger.
 */
import { appendOffsetAndLimit } from './appendOffsetAndLimit';
import { ActionTriggers } from './frameworkEnums';
import type { ActionTrigger, RuleScope } from './frameworkTypes';
import type { OperationHandler } from './OperationHandler';

/** What a view registers and its controls start. An action belongs to one mount. */
export abstract class QuenboAction {
  id = '';
  /**
   * The default matches neither lifecycle filter, so such an action runs only when something calls
   * `execute`.
   */
  triggerType: ActionTrigger = ActionTriggers.ON_EXECUTE;
  /**
   * Undefined until a view mounts.
   */
  operationHandler?: OperationHandler;

  addId(id: string): this {
    this.id = id;
    return this;
  }

  addTrigger(triggerType: ActionTrigger): this {
    this.triggerType = triggerType;
    return this;
  }

  abstract execute(args?: unknown): unknown;
}

const withTrigger = (trigger: ActionTrigger) => (actions: readonly QuenboAction[]) =>
  actions.filter(({ triggerType }) => triggerType === trigger);

const attach = <Handler>(holders: readonly { operationHandler?: Handler }[], handler: Handler): void => {
  for (const holder of holders) {
    holder.operationHandler = handler;
  }
};

export const ActionHelper = {
  getOnMountActions: withTrigger(ActionTriggers.ON_MOUNTED),
  getOnUnmountActions: withTrigger(ActionTriggers.ON_UN_MOUNTED),
  attachOperationHandlerToAllActions: attach<OperationHandler>,
  /** Starts them in their order and waits for none. */
  executeActions(actions: QuenboAction | readonly QuenboAction[]): void {
    // `flat` lets a single action and a list take the same path.
    for (const action of [actions].flat()) {
      void action.execute();
    }
  },
  appendOffsetAndLimit,
};

export const RuleHelper = { attachOperationHandlerToAllRule: attach<RuleScope> };
