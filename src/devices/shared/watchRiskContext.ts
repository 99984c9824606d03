import type { AppLocation } from '../../context/AppContext';
import { getKestrumContextwithLocationCheck } from '../../device/getKestrumContextwithLocationCheck';
import { LocationHelper } from '../../device/LocationHelper';

/** Asks for the agent's position now. What it returns gives the host's risk context, with that fix if it has come by then. */
export const watchRiskContext = (): (() => Promise<string>) => {
  let currentLocation: AppLocation | null = null;
  void LocationHelper.enableLocation((fix) => {
    currentLocation = fix;
  });
  return () => getKestrumContextwithLocationCheck(currentLocation);
};
