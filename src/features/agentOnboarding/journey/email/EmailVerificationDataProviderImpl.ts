/*
 * Sends the verification mail and asks the server whether the address is confirmed. A first mail
 * and a repeated one share handleEmailSubmit, while checkEmailStatus does the asking; each runs
 * under its own flag, which the screens show as a loading button. Only submitEmail leads on to the
 * status screen, and a confirmed address hands over to fetchJourney, which finds the next step.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ViewState } from '../../../../utils/ViewState';
import { isConfirmed } from '../../answers';
import { JourneyDataProvider } from '../../shared/JourneyDataProvider';
import { WORKFLOW_TYPE } from '../../shared/SelfOnboardingConstants';
import { SelfOnboardingDataSource } from '../SelfOnboardingNetworkHelper';

/** Serves the entry of the address and the wait for its link. */
export class EmailVerificationDataProviderImpl extends JourneyDataProvider {
  readonly state = new ViewState({ email: '', isSending: false, isChecking: false, isPending: false });

  readonly updateEmail = (text: string): void => this.state.update({ email: text.trim() });

  readonly setCheckStatusError = (isPending: boolean): void => this.state.update({ isPending });

  /**
   * The format is tested first, so a malformed address costs no request, though the click is
   * posted in either case.
   */
  async submitEmail(email: string): Promise<void> {
    postBulkEvent(AnalyticsEvents.AGENT_EMAIL_VERIFY_CLICK, { email });
    if (!AppConstants.EMAIL_REGEX.test(email)) {
      showErrorModal(this.life, { body: AppConstants.INVALID_EMAIL_ADDRESS });
    } else if (await this.handleEmailSubmit(email)) {
      // The answer may come after the user has gone elsewhere, so the move depends on this screen
      // being on top.
      this.life.whenOnTop(() => NavigationHelper.navigate(ROUTERS.EmailCheckStatus, { email }));
    }
  }

  async onResendEmail(email: string): Promise<void> {
    postBulkEvent(AnalyticsEvents.AGENT_EMAIL_VERIFICATION_RESEND_CLICK, { email });
    await this.handleEmailSubmit(email);
  }

  checkEmailStatus(email: string): Promise<void> {
    return this.state.oneAtATime('isChecking', async () => {
      postBulkEvent(AnalyticsEvents.AGENT_EMAIL_VERIFICATION_CHECK_STATUS_CLICK, { email });
      if (isConfirmed(await SelfOnboardingDataSource.checkEmailVerificationStatus(WORKFLOW_TYPE))) {
        postBulkEvent(AnalyticsEvents.AGENT_EMAIL_VERIFICATION_SUCCESS, { email });
        await this.fetchJourney();
      } else {
        // An unconfirmed check opens the pending sheet and no error modal, unlike a refused send.
        this.setCheckStatusError(true);
      }
    });
  }

  /** True when the link went out. */
  private handleEmailSubmit(emailId: string): Promise<boolean | undefined> {
    // The result can also be undefined by its type; submitEmail treats that like false and stays
    // on the entry.
    return this.state.oneAtATime('isSending', async () => {
      const result = await SelfOnboardingDataSource.sendEmailVerification({
        emailId,
        workflowType: WORKFLOW_TYPE,
      });
      if (!isConfirmed(result)) showErrorModal(this.life, { body: getErrorMsg(result) });
      return isConfirmed(result);
    });
  }
}
