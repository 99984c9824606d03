import { UserContext } from '../context/UserContext';
import { leaveEarlierRequests } from '../net/NetworkMiddleware';
import { forgetAgent } from './forgetAgent';

/** Known also when that agent's profile never came. */
let lastAgentId = '';

/** An agent can sign in while another one still is: what this process knows of that one must not serve them. */
export const startSession = (agentId: string): void => {
  leaveEarlierRequests();
  const user = UserContext.getInstance();
  const earlierAgentId = user.getAgentId() || lastAgentId;
  if (earlierAgentId && earlierAgentId !== agentId) forgetAgent();
  lastAgentId = agentId;
  user.startSession(agentId);
};
