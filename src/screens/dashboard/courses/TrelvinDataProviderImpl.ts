import { postBulkEvent } from '../../../analytics/postEvent';
import { TrelvinConfig } from '../../../config/families/TrelvinConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { TrelvinDataSourceHelper } from '../../../session/TrelvinDataSourceHelper';
import { agentStore } from '../../../utils/agentStore';
import { TrelvinBridgeHelper } from './TrelvinBridgeHelper';

interface CourseCounts {
  /** Undefined when the course module did not tell. */
  mandatoryCourseCount: number | undefined;
  totalCourseCount: number | undefined;
}

interface CourseView {
  setTrelvinConfig?: (config: unknown) => void;
}

// An agent's dismissal holds until the app's process ends, whatever screen comes and goes.
const popup = agentStore(() => ({ mayShow: true }));

/** Opens the pop-up for a pending mandatory course, and closes it when none is left. */
export class TrelvinDataProviderImpl {
  constructor(
    private readonly trelvinProvider: CourseView,
    private readonly life: ScreenLife,
  ) {
    if (trelvinProvider.setTrelvinConfig) {
      void TrelvinConfig.clazz.getInstance().Config.subscribeTo(this.onConfig);
      life.onEnd(() => void TrelvinConfig.clazz.getInstance().Config.unsubscribe(this.onConfig));
    }
  }

  async checkTrelvinMandate(): Promise<void> {
    if (!this.showModalForCurrentSession()) return;
    await this.checkMandatoryCourses(({ mandatoryCourseCount = 0, totalCourseCount }) => {
      // The agent may have dismissed the pop-up while the courses were being counted.
      if (mandatoryCourseCount > 0 && this.showModalForCurrentSession()) {
        TrackedNavigationHelper.navigate(
          ROUTERS.TrelvinCourseModal,
          { isMandatory: true, mandatoryCourseCount, totalCourseCount },
          {},
        );
      }
    });
  }

  async checkAndCloseMandateModal(): Promise<void> {
    await this.checkMandatoryCourses(({ mandatoryCourseCount }) => {
      if (mandatoryCourseCount === undefined || mandatoryCourseCount > 0) return;
      // Several counts can be under way: a late one must not close the screen beneath.
      if (!this.life.isOnTop) return;
      TrackedNavigationHelper.goNavBack({});
      postBulkEvent(AnalyticsEvents.TRELVIN_MANDATE_POPUP_AUTO_CLOSE, {
        mandatoryCourseCount,
        isFromCache: false,
      });
    });
  }

  /** Counts that the module had only in its cache decide nothing: the next ones come with a new sign-on. */
  async checkMandatoryCourses(decide: (counts: CourseCounts) => void): Promise<void> {
    const { success, data } = await TrelvinBridgeHelper.getCourseCount();
    if (!success) {
      postBulkEvent(AnalyticsEvents.TRELVIN_PENDING_COURSES, { success: false });
      return;
    }
    // The host may send null for what it does not know.
    const counts = data ?? {};
    postBulkEvent(AnalyticsEvents.TRELVIN_PENDING_COURSES, {
      success: true,
      source: counts.isFromCache ? 'CACHE' : 'API',
      allPendingCourseCount: counts.allPendingCourseCount ?? undefined,
      mandatoryPendingCourseCount: counts.mandatoryPendingCourseCount ?? undefined,
      lastAPISuccessUpdatedEpochTimeStamp: counts.lastAPISuccessUpdatedEpochTimeStamp ?? undefined,
      isCached: counts.isCached ?? undefined,
      lastDateTimeOfCache: counts.lastDateTimeOfCache ?? undefined,
      statusCode: counts.statusCode ?? undefined,
    });
    if (counts.isFromCache) {
      await TrelvinDataSourceHelper.clearTrelvinAuthToken();
    } else {
      decide({
        mandatoryCourseCount: counts.mandatoryPendingCourseCount ?? undefined,
        totalCourseCount: counts.allPendingCourseCount ?? undefined,
      });
    }
  }

  hideModalForCurrentAppSession(mandatoryCourseCount?: number): void {
    postBulkEvent(AnalyticsEvents.TRELVIN_MANDATE_POPUP_CLOSE_CLICKED, { mandatoryCourseCount });
    this.setShowModalForCurrentSession(false);
    TrackedNavigationHelper.goNavBack({});
  }

  setShowModalForCurrentSession(isAllowed: boolean): void {
    popup().mayShow = isAllowed;
  }

  showModalForCurrentSession(): boolean {
    return popup().mayShow;
  }

  private readonly onConfig = (config: unknown): void => this.trelvinProvider.setTrelvinConfig?.(config);
}
