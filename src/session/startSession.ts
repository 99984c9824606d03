import { ROUTERS } from '../constants/ROUTERS';
import { UserContext } from '../context/UserContext';
import { startOver } from '../navigation/navigationActions';
import { openScreens } from '../navigation/openScreens';
import { leaveEarlierRequests } from '../net/NetworkMiddleware';
import { ACTION_TYPE } from '../store/ACTION_TYPE';
import { AppStore } from '../store/AppStore';
import { forgetAgent } from './forgetAgent';

const SIGN_IN_ROUTES: readonly (string | undefined)[] = [ROUTERS.Login, ROUTERS.LoginVerifyOtp];

let hasSignedOut = false;

/** Known also when that agent's profile never came. */
let lastAgentId = '';

/** An agent can sign in while another one still is: what this process knows of that one must not serve them. */
export const startSession = (agentId: string): void => {
  leaveEarlierRequests();
  // A press that waited for the phone's position ends with its session, and would leave the buttons spinning.
  AppStore.dispatch({ type: ACTION_TYPE.END_API_CALL });
  const user = UserContext.getInstance();
  const earlierAgentId = user.getAgentId() || lastAgentId;
  if (earlierAgentId && earlierAgentId !== agentId) forgetAgent();
  lastAgentId = agentId;
  hasSignedOut = false;
  user.startSession(agentId);
};

export const noteSignOut = (): void => {
  hasSignedOut = true;
};

/** Not by a link, which can open the sign-in on a signed-in phone as well. */
export const isAtSignInAfterSignOut = (): boolean =>
  hasSignedOut && SIGN_IN_ROUTES.includes(openScreens().at(-1)?.name);

/**
 * The host opens the sign-in above whatever the agent was doing. Those screens would go on with their work: ask for a
 * fingerprint, track the agent, and be refused for want of a session, which would sign the agent out once more.
 */
export const closeSignedOutScreens = (): void => {
  if (isAtSignInAfterSignOut() && openScreens().length > 1) startOver(ROUTERS.Login);
};
