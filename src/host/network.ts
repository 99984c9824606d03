import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Subscription } from './deviceEvents';

export interface Connectivity {
  isConnected: boolean;
  /** "wifi", "cellular", "none", ... */
  type: string;
}

const toConnectivity = (state: NetInfoState): Connectivity => ({
  isConnected: state.isConnected === true,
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

export async function fetchConnectivity(): Promise<Connectivity> {
  return toConnectivity(await netInfo().fetch());
}
