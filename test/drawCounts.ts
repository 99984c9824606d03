/*
 * Counts the components that React draws, screen by screen, where its developer tools would. React looks for them as it
 * loads, so import this file before anything else.
 */

interface Fiber {
  flags: number;
  memoizedProps: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  /** The same part as it was before this commit. */
  alternate: Fiber | null;
}

const DRAWN = 1;

const counts = new Map<string, number>();

/** The route that a screen's outermost parts are given. */
const routeOf = ({ memoizedProps: props }: Fiber): string | undefined => {
  const { route, navigation } = (props ?? {}) as { route?: { name?: string }; navigation?: unknown };
  return navigation ? route?.name : undefined;
};

const count = (fiber: Fiber, screen?: string): void => {
  const route = screen ?? routeOf(fiber);
  if (route && fiber.flags & DRAWN) counts.set(route, (counts.get(route) ?? 0) + 1);
  // Nothing was drawn below a part that has kept its child.
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) count(child, route);
};

Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => count(root.current),
    onCommitFiberUnmount: () => {},
  },
});

/** How many components each screen has drawn while the step was taken, by its route. */
export async function drawnDuring(step: () => Promise<unknown>): Promise<Record<string, number>> {
  counts.clear();
  await step();
  if (counts.size === 0) throw new Error('Nothing was drawn, or React was loaded before this file');
  return Object.fromEntries(counts);
}
