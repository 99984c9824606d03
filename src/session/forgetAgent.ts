import { removeData } from '../config/core/storage';
import { NetworkBridge } from '../net/NetworkBridge';
import { NetworkConstants } from '../net/NetworkConstants';
import { BiometricGate } from './BiometricGate';
import { TimerDataProvider } from './TimerDataProvider';
import { TrelvinDataSourceHelper } from './TrelvinDataSourceHelper';

/** What an agent keeps on the phone for themselves. Nothing of it is in memory any more when this returns. */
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
  // The host sends it with every request until it gets another one, whoever has signed in.
  NetworkBridge.setSessionToken('');
};
