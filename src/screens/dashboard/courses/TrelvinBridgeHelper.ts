import { getErrorMsg } from '../../../errors/getErrorMsg';
import { type TrainingStatus, Trelvin } from '../../../host/Trelvin';
import { showShortToast } from '../../../host/toast';
import { TrelvinDataSourceHelper } from '../../../session/TrelvinDataSourceHelper';

/** `data` is what the course module reports; it may lack any of its fields. */
export interface CourseCountResult {
  success: boolean;
  data?: Partial<TrainingStatus> | null;
}

const showFailure = (error: unknown): void => showShortToast(getErrorMsg(error));

/** The way to the host's module of learning courses. */
export const TrelvinBridgeHelper = {
  /** Signs the agent in to the module; fails with the reason when it does not become ready. */
  async initTrelvin(): Promise<void> {
    const result = await TrelvinDataSourceHelper.getTrelvinAuthToken();
    if (!result.success) throw result.error;
    try {
      if (!(await Trelvin.init(result.token))) throw new Error('Trelvin initialization failed');
    } catch (error) {
      // The next attempt signs on anew.
      await TrelvinDataSourceHelper.clearTrelvinAuthToken();
      throw error;
    }
  },

  async openTrelvinApp(onLoading?: (isLoading: boolean) => void): Promise<void> {
    onLoading?.(true);
    try {
      await TrelvinBridgeHelper.initTrelvin();
      Trelvin.openTrelvin();
    } catch (error) {
      showFailure(error);
    }
    onLoading?.(false);
  },

  async openTrelvinAppWithCourse(moduleId?: string, broadcastId?: string): Promise<void> {
    if (!moduleId || !broadcastId) return;
    try {
      await TrelvinBridgeHelper.initTrelvin();
      const result = await TrelvinDataSourceHelper.getTrelvinAuthToken();
      const isInstalled = await Trelvin.isTrelvinInstalled();
      if (result.success && isInstalled) Trelvin.openTrainingCourse(result.token, moduleId, broadcastId);
    } catch (error) {
      showFailure(error);
    }
  },

  async getCourseCount(): Promise<CourseCountResult> {
    try {
      const result = await TrelvinDataSourceHelper.getTrelvinAuthToken();
      if (result.success) return { success: true, data: await Trelvin.getTrainingStatus(result.token) };
    } catch {
      // Told by the answer.
    }
    return { success: false };
  },
};
