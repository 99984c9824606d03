import { ROUTERS } from '../../constants/ROUTERS';
import { GenerateLeadFromStore } from '../../features/leads/generate/GenerateLeadFromStore';
import { LeadHistory } from '../../features/leads/history/LeadHistory';
import { LeadHistoryListContainer } from '../../features/leads/historyList/LeadHistoryListContainer';
import { GenerateLeadFailure } from '../../features/leads/outcomes/GenerateLeadFailure';
import { GenerateLeadSuccess, UpdateLeadSuccess } from '../../features/leads/outcomes/LeadSuccess';
import { UpdateLeadFromTask } from '../../features/leads/update/UpdateLeadFromTask';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';

export class LeadManagementRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.GenerateLeadFromStore, () => GenerateLeadFromStore),
      scene(ROUTERS.UpdateLeadFromTask, () => UpdateLeadFromTask),
      ...innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTERS.GenerateLeadSuccess, () => GenerateLeadSuccess),
        scene(ROUTERS.GenerateLeadFailure, () => GenerateLeadFailure),
        scene(ROUTERS.UpdateLeadSuccess, () => UpdateLeadSuccess),
      ]),
      scene(ROUTERS.LeadHistory, () => LeadHistory),
      scene(ROUTERS.LeadHistoryList, () => LeadHistoryListContainer),
    ]);
  }
}
