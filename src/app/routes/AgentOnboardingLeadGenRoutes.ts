/*
 * Declares the screens for creating an agent: the details form as a scene of its own, and the
 * sector, address and success screens as inner scenes under that form's route.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { AgentOnboardingAddress } from '../../features/agentOnboarding/newAgent/address/AgentOnboardingAddress';
import { AgentOnboardingLeadGen } from '../../features/agentOnboarding/newAgent/details/AgentOnboardingLeadGen';
import { AgentOnboardingSector } from '../../features/agentOnboarding/newAgent/sector/AgentOnboardingSector';
import { AgentOnboardingLeadGenSuccess } from '../../features/agentOnboarding/newAgent/success/AgentOnboardingLeadGenSuccess';
import { innerScenes, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';

/** A manager creates a new agent's profile. */
export class AgentOnboardingLeadGenRoutes extends SceneGroup {
  constructor() {
    // The address form alone is wrapped in withoutSwipe, so the wrapper has to move with it if the
    // list is rearranged. Screens are passed as functions and are looked up when those are called.
    super([
      scene(ROUTERS.AgentOnboardingLeadGen, () => AgentOnboardingLeadGen),
      ...innerScenes(ROUTERS.AgentOnboardingLeadGen, [
        scene(ROUTERS.AgentOnboardingSector, () => AgentOnboardingSector),
        withoutSwipe(scene(ROUTERS.AgentOnboardingAddress, () => AgentOnboardingAddress)),
        scene(ROUTERS.AgentOnboardingLeadGenSuccess, () => AgentOnboardingLeadGenSuccess),
      ]),
    ]);
  }
}
