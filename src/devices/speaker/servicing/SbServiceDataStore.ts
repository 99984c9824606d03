import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';

/** What the service flow keeps beside the speaker flows' common store. */
export class SbServiceDataStore {
  static readonly getInstance = agentStore(() => new SbServiceDataStore());

  /** Of the running language change. */
  private workflowId = '';
  /** The params with which a task has opened the flow; `deviceId` is the task's device. */
  private taskInfo: UnknownRecord | undefined;

  getWorkflowId(): string {
    return this.workflowId;
  }

  setWorkflowId(workflowId: string): void {
    this.workflowId = workflowId;
  }

  getTaskInfo(): UnknownRecord | undefined {
    return this.taskInfo;
  }

  setTaskInfo(taskInfo: UnknownRecord | undefined): void {
    this.taskInfo = taskInfo;
  }
}
