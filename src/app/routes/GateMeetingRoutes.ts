import { ROUTERS } from '../../constants/ROUTERS';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

export class GateMeetingRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.StartMeeting, upcomingScreen),
      scene(ROUTERS.MeetingCompleted, upcomingScreen),
      scene(ROUTERS.MeetingAttended, upcomingScreen),
    ]);
  }
}
