/*
 * Holds the eight state maps of one mounted view and runs lists of operations that read and change
 * them. `execute` passes each operation to `executeOperation`, which fills the operation's
 * templates from the state at that moment and then updates a map, navigates, fires an event,
 * starts another action or sends a request. `setScope` has to come first, or templates find
 * neither context nor properties and navigation finds no router client. Requests go out through
 * `NetworkHelper`, and a failed one rejects back to whoever awaits the operation.
 */
import { CommonConstants } from '../../../constants/CommonConstants';
import { DevConsole } from '../../../errors/AppExceptionLogger';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isNull, isRecord, ownEntry } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { appendOffsetAndLimit } from './appendOffsetAndLimit';
import { AnalyticHelper, NetworkHelper } from './clientHelpers';
import { API_PAGINATION_TYPE, OperationTypes } from './frameworkEnums';
import type { ApiCall, RouterClient, StateMaps } from './frameworkTypes';
import type { Operation } from './Operation';
import { fillEndpoint, processValues } from './processValues';

/** What a mount fixes for its templates and moves, once. */
interface MountScope {
  contextStorage?: object;
  /** The view's properties, overlaid by its route's params. */
  props?: object;
  routerClient?: RouterClient;
}

/** State is two levels deep: "data.a.b" is the entry "a.b" of `data`, and "data" its entry "data". */
const splitKey = (key: string): [mapName: string, entryKey: string] => {
  // Just the first occurrence of the map's name is cut off, so "inputValue.a.b" gives "inputValue"
  // and "a.b", and "data.data.x" gives "data" and "data.x".
  const [mapName = ''] = key.split('.');
  return [mapName, key.replace(`${mapName}.`, '')];
};

/** Runs operations against the state of one mounted view. A step sees all earlier updates, drawn yet or not. */
export class OperationHandler {
  readonly state = new ViewState<StateMaps>({
    data: {},
    loading: {},
    error: {},
    listItems: {},
    inputValue: {},
    showFlag: {},
    metaData: {},
    apiMetaData: {},
  });
  private scope: MountScope = {};

  setScope(scope: MountScope): void {
    this.scope = scope;
  }

  /** The root of every template's paths. */
  getCurrentState(args?: unknown, res?: unknown): UnknownRecord {
    // The defaults keep the paths resolvable before `setScope` has run.
    const { contextStorage = {}, props = {} } = this.scope;
    return { state: this.state.value, context: contextStorage, config: {}, props, args, res };
  }

  fillValuesInRuleString(text: string): unknown {
    return processValues(text, this.getCurrentState(), true);
  }

  /** Stores the value as it is: what a server has sent is no template. */
  updateState(mapName: string, entryKey: string | undefined, value: unknown): void {
    // An unknown map name or an empty entry key changes nothing. The map is copied, not changed in
    // place, so a holder of the earlier map keeps its old entries.
    const map = ownEntry(this.state.value, mapName);
    if (map && entryKey) this.state.update({ [mapName]: { ...map, [entryKey]: value } });
  }

  /** Starts the operations in their order, and waits only for those marked so. */
  async execute(operations: readonly Operation[] = [], args?: unknown): Promise<void> {
    // A step that isn't a request has done its own work by the time `executeOperation` returns, so
    // the next one sees its update even without `_async`. A failure in an awaited step ends the
    // list and rejects; in the others it is logged and the list goes on.
    for (const operation of operations) {
      const run = this.executeOperation(operation, args);
      if (operation._async) await run;
      else run.catch(logFrameworkFailure);
    }
  }

  /** Only a request continues after this call has returned. */
  async executeOperation(operation: Operation | undefined, args?: unknown): Promise<unknown> {
    if (!operation) return undefined;
    const { _type, _data, _eventType, _action } = operation;
    const fill = (template: unknown) => processValues(template, this.getCurrentState(args));

    switch (_type) {
      case OperationTypes.CALL_API:
        return _action && this.handleAPIAction(_action, args);
      case OperationTypes.CALL_ACTION:
        // The filled data becomes the started action's own `args`; the current `args` reach it
        // only through the template.
        return _action?.execute(fill(_data));
      case OperationTypes.UPDATE_STATE:
        return this.handleUpdateState(operation, fill(_data));
      case OperationTypes.NAVIGATION:
        return this.handleNavigation(_data, fill(getObjectValue(_data, '_navParams')));
      case OperationTypes.FIRE_EVENT:
        if (_eventType) {
          AnalyticHelper.getInstance().fireEvent({
            eventData: fill(_data),
            eventType: _eventType,
            bulk: true,
          });
        }
        return undefined;
      default:
        return undefined;
    }
  }

  private handleUpdateState({ _key, _data, _condition: rule }: Operation, value: unknown): void {
    // This return comes before the rule, so a message from an earlier failure stays in place.
    if (!_key || isNull(value)) return;
    if (rule) {
      // Set before `eval`, which is called on the rule and can therefore read
      // `processedRuleString`. A regex is passed on unfilled.
      rule.processedRuleString = rule.isRegex
        ? rule.ruleString
        : processValues(rule.ruleString, this.getCurrentState(_data), true);
    }
    const passes = rule?.eval(_data) ?? true;
    if (passes) this.updateState(...splitKey(_key), value);
    // Runs on both outcomes: a pass replaces the message with false. Without an `errorStateKey`,
    // `updateState` ignores the call.
    this.updateState('error', rule?.errorStateKey, passes ? false : rule?.errorMessage);
  }

  private handleNavigation(data: unknown, params: unknown): void {
    if (!isRecord(data) || !data._navParams) return;
    const { actions = {}, redirectPayload } = this.scope.routerClient ?? {};
    const actionName = readText(data, 'routerActionName');

    // A named action that the client lacks does nothing; it does not fall back to
    // `redirectPayload`.
    if (actionName) ownEntry(actions, actionName)?.(data._navKey, params);
    else redirectPayload?.({ nav: { key: data._navKey, params } });
  }

  private async handleAPIAction(action: ApiCall, args: unknown): Promise<unknown> {
    // Paging goes first because the address is filled from `_endpoint`, which keeps its templates
    // for the next run.
    this.updatePaginatedURLQueryParams(action);
    action.processedEndpoint = fillEndpoint(action._endpoint ?? '', this.getCurrentState(args, args));
    const answer = await NetworkHelper.getInstance().process(action);
    this.handlePaginationState(action, answer);
    return answer;
  }

  private updatePaginatedURLQueryParams(action: ApiCall): void {
    if (!action._paginated || !action._endpoint) return;
    const { statePath, paginationType, pageSize, offSet } = action._paginated;
    const count = readList(this.state.value, statePath).length;
    // With 2 rows stored, a page size of 2 and a start of 0, the offset is 2 + 0 = 2 and the page
    // number 2 / 2 + 1 = 2.
    const val =
      paginationType === API_PAGINATION_TYPE.OFF_SET ? count + offSet.val : count / pageSize.val + 1;
    action._endpoint = appendOffsetAndLimit(action._endpoint, { pageSize, offSet: { ...offSet, val } });
  }

  private handlePaginationState({ _paginated }: ApiCall, answer: unknown): void {
    if (!_paginated) return;
    const { statePath, resDataPath } = _paginated;
    // The empty list matters: `concat(undefined)` would add an undefined row.
    const page = getObjectValue(answer, resDataPath) || [];
    // The list is read again here, after the wait, so that changes made during the request are
    // kept.
    this.updateState(...splitKey(statePath), readList(this.state.value, statePath).concat(page));
  }
}

/** For a failure that nobody waits for. */
export function logFrameworkFailure(error: unknown): void {
  DevConsole.getInstance().log(['Error in operation', error], CommonConstants.DEV_CONSOLE_ERROR);
}
