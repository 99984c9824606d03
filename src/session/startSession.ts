import { UserContext } from '../context/UserContext';
import { TrelvinDataSourceHelper } from './TrelvinDataSourceHelper';

/** An agent can sign in while another one still is: what this process knows of that one must not serve them. */
export const startSession = (agentId: string): void => {
  const user = UserContext.getInstance();
  const earlierAgentId = user.getAgentId();
  if (earlierAgentId && earlierAgentId !== agentId) void TrelvinDataSourceHelper.clearTrelvinAuthToken();
  user.startSession(agentId);
};
