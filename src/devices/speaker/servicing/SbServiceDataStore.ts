import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { FlowStore } from '../../shared/FlowStore';

const emptyFlow = () => ({
  /** Of the running language change. */
  workflowId: '',
  /** The params with which a task has opened the flow; `deviceId` is the task's device. */
  taskInfo: undefined as UnknownRecord | undefined,
  /** The key of the first screen that has stored them. */
  taskScreen: '',
});

/** What the service flow keeps beside the speaker flows' common store. */
export class SbServiceDataStore extends FlowStore<ReturnType<typeof emptyFlow>> {
  static readonly getInstance = agentStore(() => new SbServiceDataStore(emptyFlow()));

  readonly getWorkflowId = this.getter('workflowId');
  readonly setWorkflowId = this.setter('workflowId');
  readonly getTaskInfo = this.getter('taskInfo');
  readonly setTaskInfo = this.setter('taskInfo');
  readonly getTaskScreen = this.getter('taskScreen');
  readonly setTaskScreen = this.setter('taskScreen');
}
