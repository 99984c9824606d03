import type { ConfigFamily } from '../../config/core/ConfigFamily';
import type { ScreenLife } from '../../navigation/ScreenLife';

/** Hands on a family's value once it has been read and after each change, as long as the screen lives. */
export const followConfig = (
  life: ScreenLife,
  family: ConfigFamily,
  onValue: (config: unknown) => void,
): Promise<void> => {
  const observable = family.getConfigObservable();
  const subscription = observable.subscribeTo(onValue);
  life.onEnd(() => void observable.unsubscribe(onValue));
  return subscription;
};

/** A family's value as it stands; the built-in one when the storage can't be read. */
export const readConfig = (family: ConfigFamily): Promise<unknown> =>
  family.getConfig().catch(() => family.builtIn);
