/*
 * Fetches the course listing for its view, decides whether the agent may leave, and carries out
 * the closing and the opening of courses. A fetch writes listing, error and loading flag through
 * the view's setters and reports the outcome as an event. isBackAllowed is the common rule: the
 * screen uses it for its buttons, and the reported display state uses it too. Closing either
 * resumes the request that was held back or simply goes back.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ErrorCodeKeys, getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { TrelvinRepository } from '../../../session/TrelvinRepository';
import { getObjectValue, isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import { HurdleController } from '../home/HurdleController';
import { CourseStatus } from './CourseStatus';
import { DISPLAY_STATE_TYPE } from './DISPLAY_STATE_TYPE';
import { TrelvinBridgeHelper } from './TrelvinBridgeHelper';

interface ListingView {
  setCourseListingData: (listing: UnknownRecord) => void;
  setLoading: (isLoading: boolean) => void;
  /**
   * Undefined removes the message of an earlier failure.
   */
  setErrorMsg: (errorMsg: string | undefined) => void;
}

export interface ListingParams {
  /** Opened because the server held back a request until the courses are done. */
  fromHurdle?: boolean;
  /**
   * Used only together with fromHurdle and the workflow id; if one of the three is missing or
   * empty, closing just goes back.
   */
  hurdleInvokeRoute?: string;
  hurdleWorkflowId?: string;
  /** Shows a small reminder first when no mandatory course is due. */
  showPopupIfOptional?: boolean;
}

export class TrelvinListingProviderImpl {
  constructor(
    private readonly view: ListingView,
    // The first opening's: a hurdle that arrives meanwhile names this very screen as the one to return to.
    private readonly params: ListingParams,
    private readonly life: ScreenLife,
  ) {
    // Reported per provider instance, not per load, so reloading on a return to the app does not
    // count as another opening.
    postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_SCREEN_OPEN, this.origin());
  }

  async fetchCourseListing(): Promise<void> {
    // Taken before the request, so that a later call makes this one outdated while it waits.
    const isNewest = this.life.newest();
    this.view.setLoading(true);
    const { data: body, error } = await TrelvinRepository.getCourseListing();
    // Each return to the app loads anew: an older answer may no longer be true.
    if (!isNewest()) return;
    const listing = getObjectValue(body, 'data');
    // Both are required: an answer marked as successful but without a record in data is handled as
    // a failure.
    if (readFlag(body, 'success') && isRecord(listing)) {
      this.view.setCourseListingData(listing);
      this.view.setErrorMsg(undefined);
      postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_COURSE_API, {
        success: true,
        displayState: this.getDisplayStateForEvent(listing),
        mandatoryDueCourseCount: listing.userMandatoryDueCourseCount ?? undefined,
        mandatoryCourseCount: listing.userMandatoryCourseCount ?? undefined,
        totalCourseCount: listing.userAssignedCourseCount ?? undefined,
      });
    } else {
      // The earlier listing is left as it is; only the message changes.
      this.view.setErrorMsg(
        getErrorMsg({ data: body, error }, getConfigErrorCodeMessage(ErrorCodeKeys.GENERIC_ERROR)),
      );
      postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_COURSE_API, {
        success: false,
        errorMessage: error?.errorMsg,
      });
    }
    // Comes last, so that the loader stays until the listing or the message is in place. An
    // outdated call never gets here and leaves the flag to the newer one.
    this.view.setLoading(false);
  }

  /** Only a listing that says so lets the agent leave. */
  isBackAllowed(listing: UnknownRecord | undefined): boolean {
    // A count of 0 lets the agent go and 1 holds them. Null, a missing count or the text '0' is
    // not a number and holds them as well, as does an undefined listing.
    const dueCount = listing?.userMandatoryDueCourseCount;
    return (
      listing?.userKycCourseStatus !== CourseStatus.UNKNOWN && typeof dueCount === 'number' && dueCount <= 0
    );
  }

  onClose(allowBack: boolean): void {
    // The second condition stops a repeated close: once this screen is no longer on top, going
    // back would remove the one beneath.
    if (!allowBack || !this.life.isOnTop) return;
    const { fromHurdle, hurdleInvokeRoute, hurdleWorkflowId } = this.params;
    if (fromHurdle && hurdleInvokeRoute && hurdleWorkflowId) {
      HurdleController.clazz.getInstance().resumeHurdle(this.life, hurdleInvokeRoute, hurdleWorkflowId);
    } else {
      TrackedNavigationHelper.goNavBack({});
    }
    postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_SCREEN_CLOSE, this.origin());
  }

  openTrelvin(): void {
    // Not awaited, since the helper shows its own toast on failure; the click is reported whether
    // or not the module opens.
    void TrelvinBridgeHelper.openTrelvinApp();
    postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_EXPLORE_CLICK);
  }

  openCourse(moduleId: string, broadcastId: string): void {
    // With an empty id the helper returns without opening anything or telling the agent, yet the
    // click below is still reported.
    void TrelvinBridgeHelper.openTrelvinAppWithCourse(moduleId, broadcastId);
    postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_START_COURSE_CLICK, { moduleId, broadcastId });
  }

  /**
   * Follows the same order as the screen's own choice of view: unassigned, then reminder, then
   * list. A change to one needs the same change in the other, or the events will name a view the
   * agent did not see.
   */
  getDisplayStateForEvent(listing: UnknownRecord): keyof typeof DISPLAY_STATE_TYPE {
    const { userKycCourseStatus, userCourses } = listing;
    if (userKycCourseStatus === CourseStatus.UNKNOWN) return DISPLAY_STATE_TYPE.COURSE_UNASSIGNED;
    if (this.params.showPopupIfOptional && this.isBackAllowed(listing)) {
      return DISPLAY_STATE_TYPE.COURSE_REMINDER;
    }
    // Only a real, empty array counts as no courses; if userCourses is missing or null,
    // COURSE_LIST is reported.
    const isEmpty = Array.isArray(userCourses) && userCourses.length === 0;
    return isEmpty ? DISPLAY_STATE_TYPE.NO_COURSES : DISPLAY_STATE_TYPE.COURSE_LIST;
  }

  private origin(): object {
    // Read from the params kept since the opening, so the open and close events carry the same
    // workflow id.
    const { fromHurdle, hurdleWorkflowId } = this.params;
    return { fromHurdle, workflowId: hurdleWorkflowId };
  }
}
