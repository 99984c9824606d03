import { postBulkEvent } from '../analytics/postEvent';
import { LanguageHelper } from '../config/language/LanguageHelper';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { AppServerTime } from '../context/AppServerTime';
import { askAgent } from '../device/askAgent';
import { Task } from '../host/Task';
import { NetworkBridge } from '../net/NetworkBridge';
import { LoginHandler } from './LoginHandler';
import { updateDeviceInfo } from './SessionActions';
import { startSession } from './startSession';

const INIT = 'INIT';

const waitForRetry = (): Promise<void> =>
  new Promise((resolve) => {
    askAgent({
      primaryMsg: AppConstants.SOMETHING_WENT_WRONG,
      primaryBtnTxt: 'Retry',
      onPrimaryBtnClick: resolve,
    });
  });

/** The host's answer; while it has none, the agent can ask again. */
const fetchAgentId = async (): Promise<string> => {
  for (;;) {
    try {
      return await Task.getCurrentUser();
    } catch {
      await waitForRetry();
    }
  }
};

/** From the splash screen to the signed-in agent. */
export class AppInitWorkflow {
  async initApp(): Promise<void> {
    LanguageHelper.setLanguage();
    this.postInitAppEvent(INIT);
    // The host may still hold that of a merchant whose work ended with the app's last process.
    NetworkBridge.setSessionToken('');
    void updateDeviceInfo();
    const agentId = await fetchAgentId();
    this.postInitAppEvent(INIT, { agentId });
    startSession(agentId);
    void LoginHandler.processUserLogin();
  }

  postInitAppEvent(marker: string, extra: Record<string, unknown> = {}): void {
    postBulkEvent(AnalyticsEvents.APP_INIT_ACTION, {
      appTimestamp: AppServerTime.getAppDate().getTime(),
      marker,
      ...extra,
    });
  }
}
