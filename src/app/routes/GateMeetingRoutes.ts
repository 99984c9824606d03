import { ROUTERS } from '../../constants/ROUTERS';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { MeetingAttended } from '../../screens/dashboard/meetings/MeetingAttended';
import { MeetingCompleted } from '../../screens/dashboard/meetings/MeetingCompleted';
import { StartMeeting } from '../../screens/dashboard/meetings/StartMeeting';

export class GateMeetingRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.StartMeeting, () => StartMeeting),
      scene(ROUTERS.MeetingCompleted, () => MeetingCompleted),
      scene(ROUTERS.MeetingAttended, () => MeetingAttended),
    ]);
  }
}
