import { TrelvinBridgeHelper } from './TrelvinBridgeHelper';

/** Number of courses that wait for the agent; 0 also when it cannot be told. */
export const getTotalTrelvinCourseCount = async (): Promise<number | undefined> => {
  const { success, data } = await TrelvinBridgeHelper.getCourseCount();
  return success && data ? data.allPendingCourseCount : 0;
};
