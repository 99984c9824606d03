import { agentStore } from '../../../../utils/agentStore';

/** One agent and the state of their ID photo: the signed-in agent's, or that of the photo reviewed last. */
export interface AgentIDStatus {
  agentId: string;
  agentIdStatus: string;
}

/** What the app knows of ID photos while it runs. */
export class AgentIDDataStore {
  static readonly getInstance = agentStore(() => new AgentIDDataStore());

  private status: AgentIDStatus = { agentId: '', agentIdStatus: '' };
  private agentIdImageURL = '';

  getAgentIDStatus(): AgentIDStatus {
    return this.status;
  }

  setAgentIDStatus(agentId: string, agentIdStatus: string): void {
    this.status = { agentId, agentIdStatus };
  }

  getAgentIDImageURL(): string {
    return this.agentIdImageURL;
  }

  setAgentIDImageURL(url: string): void {
    this.agentIdImageURL = url;
  }
}
