import { initVelistoConfig } from '../config/sync/initVelistoConfig';
import { ROUTERS } from '../constants/ROUTERS';
import { AppContext } from '../context/AppContext';
import { NavigationHelper } from '../routing/NavigationHelper';
import { fetchRolePermissions } from './SessionActions';

export const LoginHandler = {
  /** Takes the signed-in agent to the dashboard; only their permissions are waited for. */
  async processUserLogin(): Promise<void> {
    void initVelistoConfig();
    AppContext.getInstance();
    await fetchRolePermissions();
    NavigationHelper.startOver(ROUTERS.ZubDashboard, { isOnAppOpen: true });
  },
};
