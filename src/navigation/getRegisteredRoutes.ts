/*
 * Collects what the route groups add into one record of four flat lists, which starts empty at
 * each call.
 */
import type { ModalRecord, RouteGroup, SceneRecord, StackMeta } from './routeRecords';
import type { TabStack } from './TabStack';

export interface StackGroupRecord extends StackMeta {
  children: SceneRecord[];
}

export interface RegisteredRoutes {
  modals: (ModalRecord | SceneRecord)[];
  scenes: SceneRecord[];
  tabs: TabStack[];
  stacks: StackGroupRecord[];
}

/** Joins the routes of all groups, in the order of the groups. */
export const getRegisteredRoutes = (groups: readonly RouteGroup[]): RegisteredRoutes => {
  const registered: RegisteredRoutes = { modals: [], scenes: [], tabs: [], stacks: [] };
  for (const group of groups) {
    const routes = group.addToMainRoute();
    registered.modals.push(...routes.getModals());
    registered.scenes.push(...routes.getScenes());
    registered.tabs.push(...routes.getTabsSTacks());
    for (const stack of routes.getStacks()) {
      const meta = stack.getStackMeta();
      // A stack without a key is left out together with its scenes, as the key identifies its
      // group in the navigator.
      if (meta?.key) {
        // The array is copied, so the record doesn't share the list that the stack returned.
        registered.stacks.push({ ...meta, children: [...stack.getScenes()] });
      }
    }
  }
  return registered;
};
