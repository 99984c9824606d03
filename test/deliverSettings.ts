import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import { configProcessors } from '../src/config/sync/configProcessors';

/**
 * Gives the app the sample backend's remote settings with these switches on, as a sync at its start would have.
 * Without it a test runs on the app's own values.
 */
export async function deliverSettings(...switches: string[]): Promise<void> {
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
