/*
 * Puts up an alert for an agent without an NOC form and leads from it to the form. A nudge passes
 * the permission check, then the status check, and only then shows the alert; its button fetches
 * the form's address and opens the survey. Both waits for the server are followed by a check that
 * the screen is still on top. Closing the form stores the outcome and returns to the screen.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { AlertDataProvider } from '../../../device/AlertDataProvider';
import { askAgent } from '../../../device/askAgent';
import { getSafeUserId } from '../../../forms/getSafeUserId';
import { getTurnmossFormUrlAndUserId } from '../../../forms/getTurnmossFormUrlAndUserId';
import { showSurveyFormForMeta } from '../../../forms/showSurveyFormForMeta';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { lastAgentFix } from '../../../store/locationActions';
import { NOCDataProvider } from './NOCDataProvider';

const { NOC_PROMPT, SURVEY_FORM_ID } = AppConstants;

/** Holds an agent whose NOC form is missing until the form has been opened. */
export class NOCNudge extends NOCDataProvider {
  constructor(private readonly life: ScreenLife) {
    super();
  }

  async nudge(): Promise<void> {
    // Checked first, so that agents who are not to be asked cause no request.
    if (!this.canShowNOCNudge()) return;
    await this.checkNOCStatus((nocStatus) => {
      // Each return to the screen asks again, so a late answer need disturb no other.
      if (!nocStatus && this.life.isOnTop) this.showPrompt();
    });
  }

  private showPrompt(): void {
    // Quick returns to the screen ask the server several times, and each answer comes here.
    if (new AlertDataProvider().isOpen(({ heading }) => heading === NOC_PROMPT.TITLE)) return;
    askAgent({
      heading: NOC_PROMPT.TITLE,
      primaryMsg: NOC_PROMPT.MSG,
      primaryBtnTxt: NOC_PROMPT.CTA,
      // The form is fetched in the background, so the click is recorded without waiting for it.
      onPrimaryBtnClick: () => {
        void this.openForm();
        postBulkEvent(AnalyticsEvents.NOC_BLOCKER_CTA_CLICKED);
      },
    });
    postBulkEvent(AnalyticsEvents.NOC_BLOCKER_SHOWN);
  }

  private async openForm(): Promise<void> {
    const formType = SURVEY_FORM_ID.NOC;
    const { uri, userId } = await getTurnmossFormUrlAndUserId(formType);
    // Without an address there is nothing to open. If the agent has moved on during the fetch, the
    // form would cover another screen; the next return brings the alert back.
    if (!uri || !this.life.isOnTop) return;
    showSurveyFormForMeta({
      uri,
      context: {
        location: lastAgentFix(),
        userId: getSafeUserId(userId, UserContext.getInstance().getAgentId()),
        formType,
      },
      formId: formType,
      backHandler: (isFormFilled) => {
        // Stored before going back, because the return runs the nudge again: a stored true ends
        // that check without a request, a false leads to the server once more.
        this.syncAndUpdateNOCStatus(isFormFilled);
        TrackedNavigationHelper.goBack();
      },
    });
  }
}
