import { OperationTypes } from './frameworkEnums';
import type { ApiCall, UpdateRule } from './frameworkTypes';

/** One step of an action. Its data is a template, filled anew for each run, so one operation serves all mounts. */
export class Operation {
  _type?: keyof typeof OperationTypes;
  /** A map's name, "." and an entry's name. */
  _key?: string;
  _data: unknown = {};
  _action?: ApiCall & { execute(args?: unknown): unknown };
  _eventType?: string;
  /** The next operation of the list waits for this one. */
  _async = false;
  _condition?: UpdateRule;

  type(type: Operation['_type']): this {
    this._type = type;
    return this;
  }

  key(key: string | undefined): this {
    this._key = key;
    return this;
  }

  data(data: unknown): this {
    this._data = data;
    return this;
  }

  action(action: Operation['_action']): this {
    this._action = action;
    return this;
  }

  eventType(eventType: string): this {
    this._eventType = eventType;
    return this;
  }

  isAsync(isAsync: boolean): this {
    this._async = isAsync;
    return this;
  }

  condition(condition: UpdateRule | undefined): this {
    this._condition = condition;
    return this;
  }
}

export const updateOperation = (key: string | undefined, data: unknown): Operation =>
  new Operation().type(OperationTypes.UPDATE_STATE).key(key).data(data);

export const eventOperation = (eventType: string, data: object = {}): Operation =>
  new Operation().type(OperationTypes.FIRE_EVENT).eventType(eventType).data(data);
