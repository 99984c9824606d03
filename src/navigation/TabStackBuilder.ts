/*
 * Gathers tabs in the order of the calls, with a root scene and a meta, into a TabStack.
 */
import type { TabGravity } from './enums';
import type { TabRecord } from './routeRecords';
import { TabStack, type TabStackMeta } from './TabStack';

export class TabStackBuilder {
  private readonly tabs: TabRecord[] = [];
  private rootScene = '';
  private meta: TabStackMeta = {};

  constructor(private readonly gravity: TabGravity) {}

  addTab(tab: TabRecord): this {
    this.tabs.push(tab);
    return this;
  }

  addRootScene(rootScene: string): this {
    this.rootScene = rootScene;
    return this;
  }

  addTabStackMeta(meta: TabStackMeta): this {
    this.meta = meta;
    return this;
  }

  build(): TabStack {
    // The tab array is shared, so a later addTab() also reaches this stack, while a new root scene
    // or meta does not.
    return new TabStack(this.tabs, this.rootScene, this.gravity, this.meta);
  }
}
