import { NativeModules } from 'react-native';
import { registerHostView } from '../../src/host/hostViews';
import { Backend } from '../backend/Backend';
import { sampleInbox } from '../backend/sampleInbox';
import { AGENT, sessionOf } from '../backend/world/people';
import { HOME } from '../backend/world/places';
import { setCurrentHost } from './currentHost';
import { type HostOptions, HostState } from './HostState';
import { hostModules } from './hostModules';
import { SampleScanView } from './views/SampleScanView';

/**
 * Puts a fresh stand-in for the company's host app where the app looks for its modules, with the sample
 * backend behind it and the sample agent signed in. Steer it through `remote` (remoteControl.ts).
 */
export function installHost(options: Partial<HostOptions> = {}): HostState {
  const host = new HostState({
    backend: new Backend(),
    agent: sessionOf(AGENT),
    inbox: sampleInbox(Date.now()),
    position: HOME,
    ...options,
  });
  for (const [name, create] of Object.entries(hostModules)) {
    // The toolkit's own module of that name would hide it on a phone.
    putModule(name === 'DeviceInfo' ? 'HostDeviceInfo' : name, recordCalls(host, name, create(host)));
  }
  registerHostView('ScanView', SampleScanView);
  registerHostView('CameraView', SampleScanView);
  setCurrentHost(host);
  return host;
}

/** What the toolkit's test set-up has put there already stays. */
export function putModule(name: string, module: object): void {
  const modules: Record<string, object | undefined> = NativeModules;
  modules[name] = Object.assign(modules[name] ?? {}, module);
}

function recordCalls(host: HostState, moduleName: string, module: object): object {
  return Object.fromEntries(
    Object.entries(module).map(([member, value]: [string, unknown]) => {
      if (typeof value !== 'function') {
        return [member, value];
      }
      const name = `${moduleName}.${member}`;
      const record = (...args: unknown[]): unknown => {
        host.calls.push({ name, args });
        return (host.answers.get(name) ?? value)(...args);
      };
      return [member, record];
    }),
  );
}
