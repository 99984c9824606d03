import { removeData } from '../config/core/KeyValueStore';
import { AlertDataProvider } from '../device/AlertDataProvider';
import { NetworkBridge } from '../net/NetworkBridge';
import { NetworkConstants } from '../net/NetworkConstants';
import { AppStore } from '../store/AppStore';
import { closeAllModal } from '../store/ModalActions';
import { FORGET_AGENT } from '../store/rootReducer';
import { emptyAgentStores } from '../utils/agentStore';
import { BiometricGate } from './BiometricGate';
import { TimerDataProvider } from './TimerDataProvider';
import { TrelvinDataSourceHelper } from './TrelvinDataSourceHelper';

/** What the phone keeps for an agent. Memory is cleared at once; only the storage takes its time. */
export const removeAgentData = async (): Promise<void> => {
  await Promise.all([
    removeData(NetworkConstants.SESSION_INFO),
    TrelvinDataSourceHelper.clearTrelvinAuthToken(),
    removeData('DISCOVERY_SELECTED_FILTERS'),
    removeData('DISCOVERY_SELECTED_SECTORS'),
  ]);
};

/** What an agent was let into: the app by their fingerprint, a merchant's account by the merchant's passcode. */
export const closeAgentAccess = (): void => {
  BiometricGate.logout();
  new TimerDataProvider().clearTimer();
  // Those of the merchant's session lie over every screen: from the sign-in they would lead back to the dashboard.
  AppStore.dispatch(closeAllModal());
  // So would a question of the old session, or hold the agent there until the phone gives a position.
  new AlertDataProvider().withdrawAlert(() => true);
  // The host sends it with every request until it gets another one, whoever has signed in.
  NetworkBridge.setSessionToken('');
};

/** For another agent's sign-in. A sign-out keeps the stores: the same agent may be back in a minute. */
export const forgetAgent = (): void => {
  void removeAgentData();
  closeAgentAccess();
  emptyAgentStores();
  AppStore.dispatch({ type: FORGET_AGENT });
};
