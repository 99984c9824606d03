import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Subscription } from './deviceEvents';

export interface Connectivity {
  isConnected: boolean;
  /** "wifi", "cellular", "none", ... */
  type: string;
}

/**
 * Android answers "unknown", and says that it is not connected, until it has looked at the network for the first
 * time, and for good on kinds of network that it has no name for. Without one the type is "none".
 */
const toConnectivity = (state: NetInfoState): Connectivity => ({
  isConnected: state.isConnected === true || state.type === 'unknown',
  type: state.type,
});

let isConfigured = false;
function netInfo(): typeof NetInfo {
  if (!isConfigured) {
    isConfigured = true;
    // Otherwise the library calls an outside address to see whether the internet is behind the network.
    NetInfo.configure({ reachabilityShouldRun: () => false });
  }
  return NetInfo;
}

/** Also reports the present state soon after it was added. */
export function addConnectivityListener(callback: (state: Connectivity) => void): Subscription {
  return { remove: netInfo().addEventListener((state) => callback(toConnectivity(state))) };
}

/** Has the phone look anew; the listeners hear what it finds. The library's `fetch` would repeat the last report. */
export function refreshConnectivity(): void {
  void netInfo().refresh();
}
