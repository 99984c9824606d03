/*
 * Connects logout, speaker flow, mandate survey and version alert to the modules that call them,
 * by registering functions. Since only functions are handed over, the services behind them are
 * reached when called and not at registration.
 */
import { registerVersionPrompt } from '../config/families/rnAppPrefs/versionPrompt';
import { ROUTERS } from '../constants/ROUTERS';
import { registerMandateSurvey } from '../devices/mandate/mandateSurveys';
import { SbDataStore } from '../devices/speaker/core/SbDataStore';
import { SbWorkFlowStatusCheckDataProvider } from '../devices/speaker/orderFulfil/SbWorkFlowStatusCheckDataProvider';
import { registerLogout } from '../net/NetworkMiddleware';
import { registerSpeakerFlow } from '../routing/getRouteToFlowMapping';
import { showVersionAlert, zubLogout } from '../session/SessionActions';
import { isAtSignInAfterSignOut } from '../session/startSession';

/** Hands services of the higher layers to the lower ones that call them; the entry runs it first. */
export const registerServices = (): void => {
  // At the sign-in after a sign-out the first check is already true, so the short circuit keeps
  // zubLogout from running a second time.
  registerLogout(() => isAtSignInAfterSignOut() || zubLogout());
  registerSpeakerFlow(() => SbDataStore.getInstance());
  registerMandateSurvey(ROUTERS.SbWorkFlowStatusCheck, (life) =>
    new SbWorkFlowStatusCheckDataProvider(life).openSbSurvey(),
  );
  registerVersionPrompt((versionData) => showVersionAlert(versionData));
};
