import { ROUTERS } from '../../constants/ROUTERS';
import { lazyScreen } from '../../navigation/lazyScreen';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { ForceUpdateScreen } from '../../screens/common/forceUpdate/ForceUpdateScreen';
import { upcomingScreen } from './upcomingRoutes';

/** The modals that any flow opens over the screen beneath. */
export class ModalsRoutes extends SceneGroup {
  constructor() {
    super(
      [],
      [
        scene(ROUTERS.ScanContainer, upcomingScreen),
        scene(ROUTERS.SuccessPOA, upcomingScreen),
        scene(ROUTERS.SuccessPOB, upcomingScreen),
        scene(ROUTERS.ErrorModal, upcomingScreen),
        scene(ROUTERS.ReminderModal, upcomingScreen),
        scene(ROUTERS.AgentIDPhotoPickerModal, upcomingScreen),
        scene(ROUTERS.GateMeetingModal, upcomingScreen),
        scene(ROUTERS.RateCardModal, upcomingScreen),
        scene(ROUTERS.AutoCompleteSearchModal, upcomingScreen),
        scene(ROUTERS.ImagePreviewModal, upcomingScreen),
        scene(ROUTERS.JourneyWaitingModal, upcomingScreen),
        scene(ROUTERS.TrelvinCourseModal, upcomingScreen),
        scene(ROUTERS.TrelvinCourseListingModal, upcomingScreen),
        scene(
          ROUTERS.ForceUpdateScreen,
          lazyScreen(() => ForceUpdateScreen),
        ),
      ],
    );
  }
}
