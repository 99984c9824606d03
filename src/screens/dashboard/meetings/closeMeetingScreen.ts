import { ROUTERS } from '../../../constants/ROUTERS';
import { leaveScreen } from '../../../routing/leaveScreen';

/** The choice of meetings, or the meeting that the lead was about to start. */
export const closeMeetingScreen = (): boolean => leaveScreen(ROUTERS.GateMeetingModal, ROUTERS.StartMeeting);
