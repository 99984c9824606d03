import { isRecord } from '../../../utils/object';
import { NavConfig } from './NavConfig';

let enableNavigationEvent = false;

const refresh = async (): Promise<void> => {
  try {
    const config = await NavConfig.clazz.getInstance().getConfig();
    if (isRecord(config)) {
      enableNavigationEvent = Boolean(config.enableNavigationActionEvent);
    }
  } catch {
    // The last answer stands: a navigation never fails for want of its event.
  }
};

export const NavigationVelistoHelper = {
  /** Whether navigations post their event. Answers at once, one call behind the stored setting. */
  checkForNavEventFnCall(): boolean {
    void refresh();
    return enableNavigationEvent;
  },
};
