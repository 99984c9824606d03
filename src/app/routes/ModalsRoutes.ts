/*
 * Registers the fourteen modals that flows share, and no ordinary scenes. They differ in what a
 * payload may do with them: nine lead it to ZubDashboard, three reserve certain params and two
 * take no options. GateMeetingModal has to be one of those two, because StartMeeting in
 * GateMeetingRoutes leads its payloads there.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { JourneyWaitingModal } from '../../features/agentOnboarding/journey/outcomes/JourneyWaitingModal';
import { SuccessPOA, SuccessPOB } from '../../features/qrKyc/kyc/successPages';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { ForceUpdateScreen } from '../../screens/common/forceUpdate/ForceUpdateScreen';
import { ErrorModal } from '../../screens/common/modals/error/ErrorModal';
import { IDPhotoPickerModal } from '../../screens/common/modals/idPhotoPicker/IDPhotoPickerModal';
import { ImagePreviewModal } from '../../screens/common/modals/imagePreview/ImagePreviewModal';
import { RateCardModal } from '../../screens/common/modals/rateCard/RateCardModal';
import { ReminderModal } from '../../screens/common/modals/reminder/ReminderModal';
import { AutoCompleteSearchModal } from '../../screens/common/modals/search/AutoCompleteSearchModal';
import { ScanActionContainer } from '../../screens/common/scanContainer/ScanActionContainer';
import { TrelvinCourseModal } from '../../screens/dashboard/courses/TrelvinCourseModal';
import { TrelvinListingContainer } from '../../screens/dashboard/courses/TrelvinListingContainer';
import { GateMeetingModal } from '../../screens/dashboard/meetings/GateMeetingModal';

/** Shows the words or the picture of its params as the app's own. */
const SPEAKS_FOR_THE_APP = { leadsTo: ROUTERS.ZubDashboard };

/** The modals that any flow opens over the screen beneath. */
export class ModalsRoutes extends SceneGroup {
  constructor() {
    // The empty first list is the place for scenes; the modals must be the second argument, or
    // they would be registered as pages. Six entries share SPEAKS_FOR_THE_APP. SuccessPOA,
    // SuccessPOB and JourneyWaitingModal have the same option written out, so a change to the
    // shared constant does not reach them. A modal added here needs a route name that no scene
    // uses, as the registry test counts both lists together.
    super(
      [],
      [
        scene(ROUTERS.ScanContainer, () => ScanActionContainer, { reservedParams: ['title'] }),
        scene(ROUTERS.SuccessPOA, () => SuccessPOA, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.SuccessPOB, () => SuccessPOB, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.ErrorModal, () => ErrorModal, SPEAKS_FOR_THE_APP),
        scene(ROUTERS.ReminderModal, () => ReminderModal, SPEAKS_FOR_THE_APP),
        scene(ROUTERS.AgentIDPhotoPickerModal, () => IDPhotoPickerModal),
        scene(ROUTERS.GateMeetingModal, () => GateMeetingModal),
        scene(ROUTERS.RateCardModal, () => RateCardModal, SPEAKS_FOR_THE_APP),
        scene(ROUTERS.AutoCompleteSearchModal, () => AutoCompleteSearchModal, SPEAKS_FOR_THE_APP),
        scene(ROUTERS.ImagePreviewModal, () => ImagePreviewModal, SPEAKS_FOR_THE_APP),
        scene(ROUTERS.JourneyWaitingModal, () => JourneyWaitingModal, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.TrelvinCourseModal, () => TrelvinCourseModal, { reservedParams: ['isMandatory'] }),
        scene(ROUTERS.TrelvinCourseListingModal, () => TrelvinListingContainer, {
          reservedParams: ['fromHurdle', 'hurdleInvokeRoute', 'hurdleWorkflowId'],
        }),
        scene(ROUTERS.ForceUpdateScreen, () => ForceUpdateScreen, SPEAKS_FOR_THE_APP),
      ],
    );
  }
}
