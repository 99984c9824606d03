import { ROUTERS } from '../../constants/ROUTERS';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

/** The agent's digital ID card and the way of its photo. */
export class AgentIDRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.AgentIDUploadYourPhotoSuccess, upcomingScreen),
      scene(ROUTERS.TaskAgentPicture, upcomingScreen),
      scene(ROUTERS.DigitalIDCardScreen, upcomingScreen),
    ]);
  }
}
