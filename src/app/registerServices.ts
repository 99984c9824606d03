import { registerVersionPrompt } from '../config/families/rnAppPrefs/versionPrompt';
import { registerLogout } from '../net/NetworkMiddleware';
import { showVersionAlert, zubLogout } from '../session/SessionActions';

/** Hands services of the higher layers to the lower ones that call them; the entry runs it first. */
export const registerServices = (): void => {
  registerLogout(() => zubLogout());
  registerVersionPrompt((versionData) => showVersionAlert(versionData));
};
