/*
 * Loads the agent's courses and picks one view for the result: loader, error with retry, notice of
 * unassigned courses, reminder, or full list. The provider fetches and writes into this
 * component's state; the views call back into the provider to open courses or close the screen.
 * Loading runs at the opening, on each return to the app and on retry. One value, allowBack, is
 * worked out from the latest listing and governs both the buttons and the back key.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { useAppStateListener } from '../../../components/hooks/useAppStateListener';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetBackdrop } from '../../../components/sheets/SheetBackdrop';
import { AppConstants } from '../../../constants/AppConstants';
import { ButtonTypes } from '../../../uikit/buttons/Button';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import type { UnknownRecord } from '../../../utils/object';
import { CourseListing } from './CourseListing';
import { CourseReminderPopup } from './CourseReminderPopup';
import { CourseStatus } from './CourseStatus';
import { CoursesUnassigned } from './CoursesUnassigned';
import { type ListingParams, TrelvinListingProviderImpl } from './TrelvinListingProviderImpl';

/** The agent's courses. It can be left only while no mandatory one is due, or after a look that found no list. */
export const TrelvinListingContainer = ({
  fromHurdle = false,
  hurdleInvokeRoute,
  hurdleWorkflowId,
  showPopupIfOptional = true,
}: ListingParams) => {
  // Starts as true, so that the first render shows the loader before the effect has begun to load.
  const [isLoading, setLoading] = useState(true);
  const [errorMsg, setErrorMsg] = useState<string>();
  // A failed reload does not touch it, so the last good listing still decides whether the agent
  // may leave.
  const [listing, setCourseListingData] = useState<UnknownRecord>();
  const [isFullListShown, setFullListShown] = useState(!showPopupIfOptional);
  const provider = useDataProvider(
    (life) =>
      new TrelvinListingProviderImpl(
        { setCourseListingData, setLoading, setErrorMsg },
        { fromHurdle, hurdleInvokeRoute, hurdleWorkflowId, showPopupIfOptional },
        life,
      ),
  );
  const load = useCallback(() => void provider.fetchCourseListing(), [provider]);
  useEffect(load, [load]);
  // Courses may have been finished in the course module meanwhile, so coming back asks the server
  // again.
  useAppStateListener({ onForeground: load });

  // Before the first listing there is no due count to go by, so only an agent from a hurdle is
  // held.
  const allowBack = listing ? provider.isBackAllowed(listing) : !fromHurdle;
  // With 0 due and showPopupIfOptional on, the reminder comes first; with 2 due, allowBack is
  // false and the full list appears at once.
  const isReminder = allowBack && showPopupIfOptional;
  const close = () => provider.onClose(allowBack);
  const hideFullList = () => setFullListShown(false);
  const openTrelvin = () => provider.openTrelvin();
  const openCourse = (moduleId: string, broadcastId: string) => provider.openCourse(moduleId, broadcastId);
  // Shared by two places: as the whole content, where back closes the screen, and in a modal over
  // the reminder, where back only returns to the reminder.
  const fullList = (
    <CourseListing
      data={listing}
      openTrelvin={openTrelvin}
      openCourse={openCourse}
      allowBack={allowBack}
      onBackPress={showPopupIfOptional ? hideFullList : close}
    />
  );

  const content = (): ReactNode => {
    // Comes before the error check, because a retry leaves the old message in place until a load
    // succeeds.
    if (isLoading) {
      return (
        <Page>
          <Loader />
        </Page>
      );
    }
    // Comes before the listing, so a failed reload shows the error even if an older listing is
    // still held.
    if (errorMsg) {
      return (
        <ErrorComponent
          errorImage={{ image: AppConstants.ERROR_IMAGE_URL, width: 280, height: 120 }}
          errorText={AppConstants.ERROR_OCCURED}
          extraMsg={errorMsg}
          buttonText={AppConstants.RETRY}
          buttonType={ButtonTypes.primary}
          buttonWidth={96}
          buttonHeight={48}
          onRetry={load}
        />
      );
    }
    if (!listing) return null;
    // Must precede the choice below: this status also makes allowBack false, which would otherwise
    // lead to the full list.
    if (listing.userKycCourseStatus === CourseStatus.UNKNOWN) {
      return <CoursesUnassigned openTrelvin={openTrelvin} />;
    }
    if (!isReminder) return fullList;
    return (
      <SheetBackdrop>
        <CourseReminderPopup
          data={listing}
          openCourse={openCourse}
          onClose={close}
          onSeeAllClick={() => setFullListShown(true)}
        />
        <ScreenModal
          visible={isFullListShown}
          transparent
          animationType="slide"
          onRequestClose={hideFullList}
        >
          {fullList}
        </ScreenModal>
      </SheetBackdrop>
    );
  };

  return (
    <ScreenModal transparent animationType="slide" onRequestClose={close}>
      {content()}
    </ScreenModal>
  );
};
