import { initVelistoConfig } from '../config/sync/initVelistoConfig';
import { ROUTERS } from '../constants/ROUTERS';
import { AppContext } from '../context/AppContext';
import { watchSession } from '../net/NetworkMiddleware';
import { NavigationHelper } from '../routing/NavigationHelper';
import { fetchRolePermissions } from './SessionActions';

export const LoginHandler = {
  /** Takes the signed-in agent to the dashboard; only their permissions are waited for. */
  async processUserLogin(): Promise<void> {
    const isSameSession = watchSession();
    void initVelistoConfig();
    AppContext.getInstance();
    await fetchRolePermissions();
    // Else it would close the sign-in, or the work of the agent who has signed in since. But the start's own page has no way on.
    if (isSameSession() || NavigationHelper.getTopRoute() === ROUTERS.SplashScreen)
      NavigationHelper.startOver(ROUTERS.ZubDashboard, { isOnAppOpen: true });
  },
};
