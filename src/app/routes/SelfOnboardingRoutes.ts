/*
 * Registers the screens of an agent's onboarding in three parts that differ in what a payload may
 * do. The five journey steps and the success page lead a payload to `ZubDashboard`, while
 * `ZvWorkflowScreen` opens directly.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { ZvWorkflowScreen } from '../../features/agentOnboarding/journey/documents/ZvWorkflowScreen';
import { EmailCheckStatus } from '../../features/agentOnboarding/journey/email/EmailCheckStatus';
import { EmailVerification } from '../../features/agentOnboarding/journey/email/EmailVerification';
import { AgentOnboardingSuccess } from '../../features/agentOnboarding/journey/outcomes/AgentOnboardingSuccess';
import { JourneyError } from '../../features/agentOnboarding/journey/outcomes/JourneyError';
import { TermsConditions } from '../../features/agentOnboarding/journey/terms/TermsConditions';
import { TncAck } from '../../features/agentOnboarding/journey/terms/TncAck';
import { innerScenes, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';

/** A new agent's own journey. The server names its steps, so no payload may. */
export class SelfOnboardingRoutes extends SceneGroup {
  /**
   * `AgentOnboardingSuccess` states its `leadsTo` itself and so gets the same fallback as the
   * steps without being in their list. `ZvWorkflowScreen` must stay without one, or the returning
   * payload would end on the dashboard; a test pins this. The two scenes in `withoutSwipe` are
   * `EmailCheckStatus` and `TncAck`.
   */
  constructor() {
    super([
      ...innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTERS.JourneyError, () => JourneyError),
        scene(ROUTERS.EmailVerification, () => EmailVerification),
        withoutSwipe(scene(ROUTERS.EmailCheckStatus, () => EmailCheckStatus)),
        scene(ROUTERS.TermsConditions, () => TermsConditions),
        withoutSwipe(scene(ROUTERS.TncAck, () => TncAck)),
      ]),
      // The host's verification returns here by a payload.
      scene(ROUTERS.ZvWorkflowScreen, () => ZvWorkflowScreen),
      scene(ROUTERS.AgentOnboardingSuccess, () => AgentOnboardingSuccess, { leadsTo: ROUTERS.ZubDashboard }),
    ]);
  }
}
