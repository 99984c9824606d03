import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';

/** Leaves a meeting for the home screen, past the screens between them. Serves as a back key's handler. */
export const goHome = (): true => {
  NavigationHelper.navigate(ROUTERS.ZubDashboard);
  return true;
};
