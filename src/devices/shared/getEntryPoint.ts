/*
 * Turns the params of a flow's first screen into the record that names its origin. `entryPointOf`
 * reads the untyped params and picks the id; `getEntryPoint` then chooses the type by whether the
 * flow troubleshoots and whether it came from the task steps.
 */
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { getObjectValue } from '../../utils/object';
import { readText } from '../../utils/read';

export interface EntryPoint {
  type: string;
  taskId?: string;
  workFlowId?: string;
}

interface Entry {
  /**
   * Judged by truthiness, not compared with true.
   */
  isTroubleshoot?: unknown;
  sourceScreen?: string;
  /**
   * For troubleshooting this holds the workflow's id, and leaves as `workFlowId`.
   */
  taskId?: string;
}

/** Tells the service from where a flow was started. */
export const getEntryPoint = ({ isTroubleshoot, sourceScreen, taskId }: Entry = {}): EntryPoint => {
  const { GLOBAL, TASK, TROUBLESHOOT, TROUBLESHOOT_TASK } = AppConstants.ENTRY_POINT_MAP;
  const isTask = sourceScreen === ROUTERS.TaskSteps;
  if (isTroubleshoot)
    return isTask ? { type: TROUBLESHOOT_TASK, workFlowId: taskId } : { type: TROUBLESHOOT };
  return isTask ? { type: TASK, taskId } : { type: GLOBAL };
};

/** The entry point of a flow whose first screen was opened with these params. */
export const entryPointOf = (sourceParams: unknown): EntryPoint => {
  // Decides which id is read: with T3 as task and W7 as workflow, troubleshooting takes W7,
  // otherwise T3. An empty id becomes undefined.
  const isTroubleshoot = getObjectValue(sourceParams, 'isTroubleshoot');
  return getEntryPoint({
    isTroubleshoot,
    sourceScreen: readText(sourceParams, 'sourceScreen'),
    taskId: readText(sourceParams, isTroubleshoot ? 'workFlowId' : 'taskInstanceId') || undefined,
  });
};
