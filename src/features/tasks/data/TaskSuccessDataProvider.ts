/*
 * Sends the assign, unassign and start commands of a task, and reads the tasks entity and the next
 * task from TasksDataStore. The guarded commands compare the status the caller passes in with the
 * one they apply to, and the store is not asked for it. On a mismatch they resolve at once with a
 * ready success, so a caller can run them in sequence without branching.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import type { RestResult } from '../../../net/types';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { TasksDataStore } from '../shared/TasksDataStore';
import { isPending, TaskStatus } from '../shared/taskEnums';
import type { TaskInstance, TasksEntity } from '../shared/taskRecords';
import type { TaskCommandRequest } from '../shared/taskRequests';
import { taskEventData } from './TaskStepsDataProvider';

/**
 * One object serves all skipped commands, so callers must not change it.
 */
const NOTHING_TO_DO: RestResult = { data: { success: true } };

const sendIf = (isNeeded: boolean, request: TaskCommandRequest): Promise<RestResult> =>
  isNeeded ? PointAndTaskDataSource.updateTaskStatus(request) : Promise.resolve(NOTHING_TO_DO);

/** The commands on a task. One that the task's status doesn't call for succeeds without a request. */
export class TaskSuccessDataProvider {
  /** Moves the store's place on: ask once. */
  getNextTaskData(): TaskInstance | undefined {
    return TasksDataStore.getInstance().getNextTask();
  }

  getTasksEntity(): TasksEntity | undefined {
    return TasksDataStore.getInstance().getTasksEntity();
  }

  /**
   * An undefined status counts as a mismatch too: nothing is sent and the answer is a success.
   */
  assignTask(taskStatus: string | undefined, request: TaskCommandRequest): Promise<RestResult> {
    return sendIf(taskStatus === TaskStatus.AVAILABLE, request);
  }

  /** Also takes a task over from another agent. */
  assignTaskAllState(request: TaskCommandRequest): Promise<RestResult> {
    return sendIf(true, request);
  }

  /**
   * Gives back only what the agent took: a task in any other status, such as COMPLETED, is left
   * alone.
   */
  unassignTask(taskStatus: string | undefined, request: TaskCommandRequest): Promise<RestResult> {
    return sendIf(taskStatus === TaskStatus.SELF_ASSIGNED, request);
  }

  markAsStartTask(taskStatus: string | undefined, request: TaskCommandRequest): Promise<RestResult> {
    return sendIf(isPending(taskStatus), request);
  }

  commandCallPostEvents(eventName: string, task: TaskInstance): void {
    postBulkEvent(eventName, { entityId: task.entityId, ...taskEventData(task) });
  }
}
