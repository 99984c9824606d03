/*
 * Keeps nothing itself: both pairs of accessors pass straight through to AgentIDDataSource, so
 * providers built on this base share the status and photo address held in its store instead of in
 * fields of their own.
 */
import { CameraAndMediaDataProvider } from '../../../../device/media/CameraAndMediaDataProvider';
import { AgentIDDataSource } from './AgentIDDataSource';
import type { AgentIDStatus } from './AgentIDDataStore';

/** Base of the providers around the agent's ID photo and card. */
export class AgentIDDataProvider extends CameraAndMediaDataProvider {
  getAgentIDForTaskStatus(): AgentIDStatus {
    return AgentIDDataSource.getAgentIDStatus();
  }

  setAgentIDForTaskStatus(agentId: string, status: string): void {
    AgentIDDataSource.setAgentIDStatus(agentId, status);
  }

  getAgentIDImageURL(): string {
    return AgentIDDataSource.getAgentIDImageURL();
  }

  setAgentIDImageURL(url: string): void {
    AgentIDDataSource.setAgentIDImageURL(url);
  }
}
