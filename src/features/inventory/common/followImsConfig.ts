import { ImsConfig } from '../../../config/families/inventoryDashboard/ImsConfig';
import type { ScreenLife } from '../../../navigation/ScreenLife';

/** Hands over the inventory's remote settings, now and after each publication, as long as the screen lives. */
export const followImsConfig = (life: ScreenLife, imsConfigCallback: (config: unknown) => void): void => {
  const imsConfig = ImsConfig.clazz.getInstance();
  const observable = imsConfig.getImsConfigObservable();

  const read = async () => {
    const isNewest = life.newest('imsConfig');
    const config = await imsConfig.getImsConfig();
    if (isNewest()) imsConfigCallback(config);
  };

  void observable.subscribeTo(read);
  life.onEnd(() => void observable.unsubscribe(read));
};
