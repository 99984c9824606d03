/*
 * Asks the server for the journey's position and opens the screen that belongs to it.
 * `fetchJourney` reads the position and hands it to `handleJourneyRedirection`, which starts over
 * on a known screen or turns to the waiting modal. The modal's own provider then runs a loop: it
 * waits, calls `checkJourneyCompletion` and so fetches again, until a screen is found, a call
 * fails or the checks run out.
 */
import { ROUTERS } from '../../../constants/ROUTERS';
import { openScreens } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readText } from '../../../utils/read';
import { isConfirmed } from '../answers';
import { SelfOnboardingDataSource } from '../journey/SelfOnboardingNetworkHelper';
import { SelfOnboardingConstants, WORKFLOW_COMPLETED_STATUS, WORKFLOW_TYPE } from './SelfOnboardingConstants';

const MAX_COMPLETION_CHECKS = 5;
const COMPLETION_CHECK_DELAY_MS = 1000;

const { ONBOARDING_ACTION_ID_MAP: ACTIONS } = SelfOnboardingConstants;

/**
 * An action without an entry, such as `DEFAULT_PROFILE_CREATION`, has no screen and leads to the
 * waiting modal.
 */
const screenOfAction = new Map<string, string>([
  [ACTIONS.EMAIL_ADDITION_AND_VERIFICATION, ROUTERS.EmailVerification],
  [ACTIONS.TERMS_AND_CONDITION_CONSENT, ROUTERS.TermsConditions],
  [ACTIONS.DOCUMENTS_ADDITION_AND_VERIFICATION, ROUTERS.ZvWorkflowScreen],
]);

export interface JourneyPosition {
  actionId: string;
  status?: string;
}

/** Leads a new agent through their own onboarding. The server alone knows the order of the steps. */
export class JourneyDataProvider {
  /**
   * Belongs to this instance and is never set back; a direct `fetchJourney` does not count.
   */
  private journeyRetryCount = 0;

  constructor(protected readonly life: ScreenLife) {}

  /** Nothing when the call failed. */
  protected async fetchJourneyFromSource(): Promise<JourneyPosition | undefined> {
    const result = await SelfOnboardingDataSource.getJourney(WORKFLOW_TYPE);
    if (!isConfirmed(result)) return undefined;
    return {
      actionId: readText(result.data, 'data.nextWorkflowTemplateStep.actionId'),
      status: readText(result.data, 'data.status'),
    };
  }

  async fetchJourney(): Promise<void> {
    const position = await this.fetchJourneyFromSource();
    // The screen may have closed during the call, and a late answer must not then move the agent
    // elsewhere.
    if (!this.life.isOpen) return;
    if (position) {
      this.handleJourneyRedirection(position);
    } else if (NavigationHelper.getTopRoute() !== ROUTERS.JourneyError) {
      NavigationHelper.startOver(ROUTERS.JourneyError);
    }
  }

  handleJourneyRedirection({ actionId, status }: JourneyPosition): void {
    // The completed status wins over whatever action comes with it.
    const screen =
      status === WORKFLOW_COMPLETED_STATUS ? ROUTERS.AgentOnboardingSuccess : screenOfAction.get(actionId);
    if (screen) {
      NavigationHelper.startOver(screen);
      return;
    }
    // Without an open modal, one is opened. If it is open but belongs to another provider, nothing
    // happens here, so that two loops do not ask side by side.
    const modal = openScreens().find(({ name }) => name === ROUTERS.JourneyWaitingModal);
    if (!modal) {
      NavigationHelper.navigate(ROUTERS.JourneyWaitingModal);
    } else if (modal.key === this.life.key) {
      // Also while a push has opened something over it: nobody else would ask again.
      this.life.after(COMPLETION_CHECK_DELAY_MS, () => this.checkJourneyCompletion());
    }
  }

  checkJourneyCompletion(): void {
    // Counted before the fetch: with a limit of 5, the first five checks ask the server and the
    // sixth opens the error screen.
    if (this.journeyRetryCount < MAX_COMPLETION_CHECKS) {
      this.journeyRetryCount += 1;
      void this.fetchJourney();
    } else {
      NavigationHelper.startOver(ROUTERS.JourneyError);
    }
  }
}
