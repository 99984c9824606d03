import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';

const screens: readonly string[] = [ROUTERS.GateMeetingModal, ROUTERS.StartMeeting];

/** A position can take long: whatever the agent has opened over the meeting meanwhile stays open. */
export const closeMeetingScreen = (): void => {
  if (screens.includes(NavigationHelper.getTopRoute() ?? '')) NavigationHelper.goBack();
};
