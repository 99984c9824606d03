import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { MeetingAttended } from '../../screens/dashboard/meetings/MeetingAttended';
import { MeetingCompleted } from '../../screens/dashboard/meetings/MeetingCompleted';
import { StartMeeting } from '../../screens/dashboard/meetings/StartMeeting';

export class GateMeetingRoutes extends SceneGroup {
  constructor() {
    super([
      // It starts a meeting as it opens: a payload leads to where the agent decides on that.
      scene(ROUTERS.StartMeeting, () => StartMeeting, { leadsTo: ROUTERS.GateMeetingModal }),
      ...innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTERS.MeetingCompleted, () => MeetingCompleted),
        scene(ROUTERS.MeetingAttended, () => MeetingAttended),
      ]),
    ]);
  }
}
