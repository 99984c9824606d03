import { registerVersionPrompt } from '../config/families/rnAppPrefs/versionPrompt';
import { SbDataStore } from '../devices/speaker/shared/SbDataStore';
import { registerLogout } from '../net/NetworkMiddleware';
import { registerSpeakerFlow } from '../routing/getRouteToFlowMapping';
import { showVersionAlert, zubLogout } from '../session/SessionActions';

/** Hands services of the higher layers to the lower ones that call them; the entry runs it first. */
export const registerServices = (): void => {
  registerLogout(() => zubLogout());
  registerSpeakerFlow(() => SbDataStore.getInstance());
  registerVersionPrompt((versionData) => showVersionAlert(versionData));
};
