/*
 * Turns a value into a single update operation, guarded by the optional rule, and runs it on the
 * attached handler. Before a mount has attached one, `execute` does nothing.
 */
import { isNull } from '../../../utils/object';
import type { UpdateRule } from './frameworkTypes';
import type { Operation } from './Operation';
import { updateOperation } from './Operation';
import { QuenboAction } from './QuenboAction';

/** Writes one entry of the state on demand. */
export class UpdateStateAction extends QuenboAction {
  key?: string;
  rule?: UpdateRule;
  value?: unknown;

  statePath(key: string): this {
    this.key = key;
    return this;
  }

  addRule(rule: UpdateRule): this {
    rule.operationHandler = this.operationHandler;
    this.rule = rule;
    return this;
  }

  val(value: unknown): this {
    this.value = value;
    return this;
  }

  createUpdateStateOperation(value: unknown): Operation {
    return updateOperation(this.key, value).condition(this.rule);
  }

  /** The value is a template. Without one nothing is stored. */
  execute(value?: unknown): void {
    // The value is passed twice: as the operation's data and as `args`, the root that its
    // templates can refer to.
    if (!isNull(value)) void this.operationHandler?.execute([this.createUpdateStateOperation(value)], value);
  }
}
