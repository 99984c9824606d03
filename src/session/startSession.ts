import { UserContext } from '../context/UserContext';
import { leaveEarlierRequests } from '../net/NetworkMiddleware';
import { closeAgentAccess, removeAgentData } from './forgetAgent';

/** An agent can sign in while another one still is: what this process knows of that one must not serve them. */
export const startSession = (agentId: string): void => {
  leaveEarlierRequests();
  const user = UserContext.getInstance();
  const earlierAgentId = user.getAgentId();
  if (earlierAgentId && earlierAgentId !== agentId) {
    void removeAgentData();
    closeAgentAccess();
  }
  user.startSession(agentId);
};
