import { initVelistoConfig } from '../config/sync/initVelistoConfig';
import { ROUTERS } from '../constants/ROUTERS';
import { AppContext } from '../context/AppContext';
import { NavigationHelper } from '../routing/NavigationHelper';
import { Newest } from '../utils/Newest';
import { fetchRolePermissions } from './SessionActions';

const signIns = new Newest();

export const LoginHandler = {
  /** Takes the signed-in agent to the dashboard; only their permissions are waited for. */
  async processUserLogin(): Promise<void> {
    const isNewest = signIns.begin();
    void initVelistoConfig();
    AppContext.getInstance();
    await fetchRolePermissions();
    // Else it would close the work of the agent who has signed in since.
    if (isNewest()) NavigationHelper.startOver(ROUTERS.ZubDashboard, { isOnAppOpen: true });
  },
};
