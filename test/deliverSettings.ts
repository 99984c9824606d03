import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import { configProcessors } from '../src/config/sync/configProcessors';
import { AppContext } from '../src/context/AppContext';

/**
 * Gives the app the sample backend's remote settings with these switches on, as a sync at its start would have.
 * Without it a test runs on the app's own values.
 */
export async function deliverSettings(...switches: string[]): Promise<void> {
  // It subscribes when it is first asked for, as it does long before a sync in the app.
  AppContext.getInstance();
  const host = currentHost();
  for (const label of switches) {
    remote.setSwitch(label);
  }
  Object.assign(host.config, host.backend.settings(host.switchesOn));
  for (const processor of configProcessors) {
    const key = processor.getConfigName();
    if (key in host.config) {
      await processor.onRawConfigReceived(key, JSON.stringify(host.config[key]));
    }
  }
}
