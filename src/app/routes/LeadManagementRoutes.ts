import { ROUTERS } from '../../constants/ROUTERS';
import { GenerateLeadFromStore } from '../../features/leads/generate/GenerateLeadFromStore';
import { LeadHistory } from '../../features/leads/history/LeadHistory';
import { LeadHistoryListContainer } from '../../features/leads/historyList/LeadHistoryListContainer';
import { GenerateLeadFailure } from '../../features/leads/outcomes/GenerateLeadFailure';
import { GenerateLeadSuccess, UpdateLeadSuccess } from '../../features/leads/outcomes/LeadSuccess';
import { UpdateLeadFromTask } from '../../features/leads/update/UpdateLeadFromTask';
import { innerScenes, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';

/** Params that stayed from an open screen would mix two stores, or two tasks. */
const WHOLE = { replacesParams: true };

export class LeadManagementRoutes extends SceneGroup {
  constructor() {
    super([
      ...innerScenes(ROUTERS.ZubDashboard, [
        // It shows the store's name from its params, and only the store page checks that the agent is there.
        withoutSwipe(scene(ROUTERS.GenerateLeadFromStore, () => GenerateLeadFromStore)),
        // Its params say which entries are mandatory, and what the phone's reminder reads.
        withoutSwipe(
          scene(ROUTERS.UpdateLeadFromTask, () => UpdateLeadFromTask, { leadsTo: ROUTERS.TaskSearch }),
        ),
        scene(ROUTERS.GenerateLeadSuccess, () => GenerateLeadSuccess),
        scene(ROUTERS.GenerateLeadFailure, () => GenerateLeadFailure),
        scene(ROUTERS.UpdateLeadSuccess, () => UpdateLeadSuccess),
      ]),
      scene(ROUTERS.LeadHistory, () => LeadHistory, WHOLE),
      scene(ROUTERS.LeadHistoryList, () => LeadHistoryListContainer, WHOLE),
    ]);
  }
}
