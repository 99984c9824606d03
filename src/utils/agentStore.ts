/** How to empty each store that has been made. */
const emptiers = new Set<() => void>();

/**
 * Like `lazy`, for a store that holds a merchant's, a device's or an agent's data: after another agent's sign-in the
 * next caller gets a new one. A store that is held or observed beyond a screen's life stays, and `empty` clears it.
 */
export const agentStore = <T extends object>(create: () => T, empty?: (store: T) => void): (() => T) => {
  let store: T | undefined;
  const forget = (): void => {
    if (!empty) store = undefined;
    else if (store) empty(store);
  };
  return () => {
    if (!store) {
      store = create();
      emptiers.add(forget);
    }
    return store;
  };
};

export const emptyAgentStores = (): void => {
  for (const forget of emptiers) forget();
};
