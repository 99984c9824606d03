import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { DigitalIDCardScreen } from '../../screens/dashboard/agentId/DigitalIDCardScreen';
import { TaskAgentPicture } from '../../screens/dashboard/agentId/TaskAgentPicture';
import { UploadYourPhotoSuccess } from '../../screens/dashboard/agentId/UploadYourPhotoSuccess';

/** The agent's digital ID card and the way of its photo. */
export class AgentIDRoutes extends SceneGroup {
  constructor() {
    super([
      ...innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTERS.AgentIDUploadYourPhotoSuccess, () => UploadYourPhotoSuccess),
        // Their params say whose photo is approved and whose card shows.
        scene(ROUTERS.TaskAgentPicture, () => TaskAgentPicture),
        scene(ROUTERS.DigitalIDCardScreen, () => DigitalIDCardScreen),
      ]),
    ]);
  }
}
