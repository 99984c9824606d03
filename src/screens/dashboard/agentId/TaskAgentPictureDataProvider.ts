/*
 * Fetches the photo that a manager is to check and sends the decision, posting analytics events
 * along the way. Results reach the screen through the callbacks in PictureView. The fetch has to
 * come first, because it stores the agent id that the decision's event reads back.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { followUp } from '../../../routing/followUp';
import { AgentIDDataProvider } from '../shared/agentId/AgentIDDataProvider';
import { AgentIDDataSource } from '../shared/agentId/AgentIDDataSource';
import type { PhotoDecision } from '../shared/agentId/AgentIDNetworkHelper';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';

interface PictureView {
  setSource: (uri: string) => void;
  updateLoading: (isLoading: boolean) => void;
  goBackHandler: () => void;
}

/**
 * Partial, so that looking up a status without an entry gives undefined, and no event is posted
 * for it.
 */
const decisionEvents: Partial<Record<string, string>> = {
  [AgentIDUploadStatus.APPROVED]: AnalyticsEvents.AGENTID_TSM_QC_APPROVED,
  [AgentIDUploadStatus.REJECTED]: AnalyticsEvents.AGENTID_TSM_QC_REJECTED,
};

const post = (eventType: string, attemptedAgentId: string): void =>
  postBulkEvent(eventType, { attemptedAgentId });

/** A manager's check of another agent's photo. */
export class TaskAgentPictureDataProvider extends AgentIDDataProvider {
  constructor(
    private readonly life: ScreenLife,
    private readonly view: PictureView,
  ) {
    super();
  }

  async getAgentDetailsByIDForTask(agentId: string): Promise<void> {
    // Kept for updateProfileIDImageStatus, which takes the id for its event from here. The status
    // is empty because nothing has been decided yet.
    this.setAgentIDForTaskStatus(agentId, '');
    post(AnalyticsEvents.AGENTID_TSM_QC_TASK_STARTED, agentId);
    this.view.updateLoading(true);
    try {
      const uri = await AgentIDDataSource.getAgentDetailsByIDForTask(agentId);
      this.view.updateLoading(false);
      // An answer without an address, such as { success: true } alone, becomes an empty string,
      // and the frame then shows no photo.
      this.view.setSource(typeof uri === 'string' ? uri : '');
    } catch {
      // The data source has shown the server's message. The way back may lead to another screen and later here again.
      this.view.updateLoading(false);
      this.view.goBackHandler();
    }
  }

  async updateProfileIDImageStatus(decision: PhotoDecision): Promise<void> {
    const { agentId } = this.getAgentIDForTaskStatus();
    const decisionEvent = decisionEvents[decision.status];
    // Posted before the request, so it records the manager's choice even when the server then
    // refuses it.
    if (decisionEvent) post(decisionEvent, agentId);
    this.view.updateLoading(true);
    const result = await AgentIDDataSource.profileIDImageStatusUpdate(decision);
    this.view.updateLoading(false);
    // Refusals and failed requests arrive as a result to inspect, not as an exception. Both
    // outcomes lead back, but a failure shows its toast first.
    if (hasFailed(result)) {
      toastFailure(result);
      this.view.goBackHandler();
    } else {
      followUp(this.life, this.view.goBackHandler);
    }
  }
}
