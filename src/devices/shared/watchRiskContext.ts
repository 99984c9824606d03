import type { AppLocation } from '../../context/AppContext';
import { getKestrumContextwithLocationCheck } from '../../device/getKestrumContextwithLocationCheck';
import { LocationHelper } from '../../device/LocationHelper';
import type { ScreenLife } from '../../navigation/ScreenLife';

/**
 * Asks for the agent's position now. What it returns gives the host's risk context, with that fix if it has come by then;
 * a search that fails later asks nothing, since nobody needs it any more.
 */
export const watchRiskContext = (life: ScreenLife): (() => Promise<string>) => {
  let currentLocation: AppLocation | null = null;
  let isNeeded = true;
  void LocationHelper.enableLocation(
    (fix) => {
      currentLocation = fix;
    },
    () => isNeeded && life.isOnTop,
  );
  return () => {
    isNeeded = false;
    return getKestrumContextwithLocationCheck(currentLocation);
  };
};
