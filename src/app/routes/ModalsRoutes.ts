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

/** The modals that any flow opens over the screen beneath. */
export class ModalsRoutes extends SceneGroup {
  constructor() {
    super(
      [],
      [
        scene(ROUTERS.ScanContainer, () => ScanActionContainer),
        scene(ROUTERS.SuccessPOA, () => SuccessPOA, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.SuccessPOB, () => SuccessPOB, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.ErrorModal, () => ErrorModal),
        scene(ROUTERS.ReminderModal, () => ReminderModal),
        scene(ROUTERS.AgentIDPhotoPickerModal, () => IDPhotoPickerModal),
        scene(ROUTERS.GateMeetingModal, () => GateMeetingModal),
        scene(ROUTERS.RateCardModal, () => RateCardModal),
        scene(ROUTERS.AutoCompleteSearchModal, () => AutoCompleteSearchModal),
        scene(ROUTERS.ImagePreviewModal, () => ImagePreviewModal),
        scene(ROUTERS.JourneyWaitingModal, () => JourneyWaitingModal, { leadsTo: ROUTERS.ZubDashboard }),
        scene(ROUTERS.TrelvinCourseModal, () => TrelvinCourseModal),
        scene(ROUTERS.TrelvinCourseListingModal, () => TrelvinListingContainer),
        // The agent cannot leave this screen, and its only button opens that address.
        scene(ROUTERS.ForceUpdateScreen, () => ForceUpdateScreen, { reservedParams: ['updateUrl'] }),
      ],
    );
  }
}
