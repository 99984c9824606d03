import { useRef } from 'react';

/**
 * The screen's one provider, made in its first render and never replaced. It does not learn that the
 * screen ends: a provider with subscriptions is ended by the screen's own cleanup.
 */
export const useDataProvider = <T>(factory: () => T): T => {
  const holder = useRef<{ provider: T } | null>(null);
  holder.current ??= { provider: factory() };
  return holder.current.provider;
};
