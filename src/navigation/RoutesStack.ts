import type { ModalRecord, SceneRecord, StackMeta } from './routeRecords';
import type { TabStack } from './TabStack';

/** What a route group hands over. */
export class RoutesStack {
  constructor(
    private readonly scenes: SceneRecord[],
    private readonly modals: (ModalRecord | SceneRecord)[],
    private readonly tabsStacks: TabStack[],
    private readonly stacks: RoutesStack[],
    private readonly stackMeta?: StackMeta,
  ) {}

  getScenes(): SceneRecord[] {
    return this.scenes;
  }

  getModals(): (ModalRecord | SceneRecord)[] {
    return this.modals;
  }

  getTabsSTacks(): TabStack[] {
    return this.tabsStacks;
  }

  getStacks(): RoutesStack[] {
    return this.stacks;
  }

  getStackMeta(): StackMeta | undefined {
    return this.stackMeta;
  }
}
