/*
 * Builds the meta of a stack group. Only the key is required, and build() returns the same object
 * that the setters write to.
 */
import type { StackMeta } from './routeRecords';

export class StackMetaBuilder {
  private readonly meta: StackMeta;

  constructor(key: string) {
    this.meta = { key };
  }

  addTitle(title: string): this {
    this.meta.title = title;
    return this;
  }

  hideNavBar(hideNavBar: boolean): this {
    this.meta.hideNavBar = hideNavBar;
    return this;
  }

  addStackGroupSize(stackGroupSize: number): this {
    this.meta.stackGroupSize = stackGroupSize;
    return this;
  }

  build(): StackMeta {
    return this.meta;
  }
}
