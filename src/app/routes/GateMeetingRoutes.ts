import { ROUTERS } from '../../constants/ROUTERS';
import { lazyScreen } from '../../navigation/lazyScreen';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { MeetingAttended } from '../../screens/dashboard/meetings/MeetingAttended';
import { MeetingCompleted } from '../../screens/dashboard/meetings/MeetingCompleted';
import { StartMeeting } from '../../screens/dashboard/meetings/StartMeeting';

export class GateMeetingRoutes extends SceneGroup {
  constructor() {
    super([
      scene(
        ROUTERS.StartMeeting,
        lazyScreen(() => StartMeeting),
      ),
      scene(
        ROUTERS.MeetingCompleted,
        lazyScreen(() => MeetingCompleted),
      ),
      scene(
        ROUTERS.MeetingAttended,
        lazyScreen(() => MeetingAttended),
      ),
    ]);
  }
}
