import { ROUTERS } from '../../../constants/ROUTERS';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { dataSourceCallbackBindPlainResp, type ResultCallback } from '../../../net/resultHandlers';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readFlag, readText } from '../../../utils/read';

const JOURNEY_PATH = `${ServicePrefixes.SARNET}/v1/workflow/journey/ONBOARDING`;
const COMPLETED = 'COMPLETED';

const MAX_COMPLETION_CHECKS = 5;
const COMPLETION_CHECK_DELAY_MS = 1000;

const screenOfAction = new Map<string, string>([
  ['EMAIL_ADDITION_AND_VERIFICATION', ROUTERS.EmailVerification],
  ['TERMS_AND_CONDITION_CONSENT', ROUTERS.TermsConditions],
  ['DOCUMENTS_ADDITION_AND_VERIFICATION', ROUTERS.ZvWorkflowScreen],
]);

/** Leads a new agent through their own onboarding. The server alone knows the order of the steps. */
export class JourneyDataProvider {
  private journeyRetryCount = 0;

  fetchJourneyFromSource(callback: ResultCallback): void {
    void dataSourceCallbackBindPlainResp(NetworkApiService.get(JOURNEY_PATH), callback);
  }

  fetchJourney(): void {
    this.fetchJourneyFromSource((body) => {
      if (readFlag(body, 'success')) {
        this.handleJourneyRedirection({
          actionId: readText(body, 'data.nextWorkflowTemplateStep.actionId'),
          status: readText(body, 'data.status'),
        });
      } else if (NavigationHelper.getTopRoute() !== ROUTERS.JourneyError) {
        NavigationHelper.navigateAndReset(ROUTERS.JourneyError);
      }
    });
  }

  handleJourneyRedirection({ actionId, status }: { actionId: string; status?: string }): void {
    const screen = status === COMPLETED ? ROUTERS.AgentOnboardingSuccess : screenOfAction.get(actionId);
    if (screen) {
      NavigationHelper.navigateAndReset(screen);
    } else if (NavigationHelper.getTopRoute() === ROUTERS.JourneyWaitingModal) {
      setTimeout(() => this.checkJourneyCompletion(), COMPLETION_CHECK_DELAY_MS);
    } else {
      NavigationHelper.navigate(ROUTERS.JourneyWaitingModal);
    }
  }

  checkJourneyCompletion(): void {
    if (this.journeyRetryCount < MAX_COMPLETION_CHECKS) {
      this.journeyRetryCount += 1;
      this.fetchJourney();
    } else {
      NavigationHelper.navigateAndReset(ROUTERS.JourneyError);
    }
  }
}
