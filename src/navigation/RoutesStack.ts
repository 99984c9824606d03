/*
 * Carries what one route group contributes: scenes, modals, tab sets, nested stacks and an
 * optional meta. The builder gathers them in the order of the calls. Its build() passes on its own
 * arrays without copying them, so whatever is added to the builder later also shows up in the
 * stack already built; each stack needs a builder of its own.
 */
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

  /**
   * Undefined when the builder got no meta, as with the stacks that SceneGroup makes.
   */
  getStackMeta(): StackMeta | undefined {
    return this.stackMeta;
  }
}

export class RoutesStackBuilder {
  private readonly scenes: SceneRecord[] = [];
  private readonly modals: (ModalRecord | SceneRecord)[] = [];
  private readonly tabsStacks: TabStack[] = [];
  private readonly stacks: RoutesStack[] = [];
  private stackMeta?: StackMeta;

  addScene(scene: SceneRecord): this {
    this.scenes.push(scene);
    return this;
  }

  /**
   * Accepts scene records too, because SceneGroup keeps its modals as such.
   */
  addModal(modal: ModalRecord | SceneRecord): this {
    this.modals.push(modal);
    return this;
  }

  addTabsStack(tabsStack: TabStack): this {
    this.tabsStacks.push(tabsStack);
    return this;
  }

  /** Adds a stack that stands for a stack group; it needs a stack meta with a key. */
  addStack(stack: RoutesStack): this {
    this.stacks.push(stack);
    return this;
  }

  /**
   * A second call replaces the first meta, while the other add methods append.
   */
  addStackMeta(stackMeta: StackMeta): this {
    this.stackMeta = stackMeta;
    return this;
  }

  build(): RoutesStack {
    return new RoutesStack(this.scenes, this.modals, this.tabsStacks, this.stacks, this.stackMeta);
  }
}
