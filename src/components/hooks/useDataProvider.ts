import { useRef } from 'react';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { useScreenLife } from '../../navigation/useScreenLife';

/** The screen's one provider, made in its first render and never replaced. The factory is handed the screen's life. */
export const useDataProvider = <T>(factory: (life: ScreenLife) => T): T => {
  const life = useScreenLife();
  const holder = useRef<{ provider: T } | null>(null);
  holder.current ??= { provider: factory(life) };
  return holder.current.provider;
};
