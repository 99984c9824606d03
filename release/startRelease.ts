/*
 * Runs the built script in a separate `vm` context whose globals are the native side: timers,
 * views, modules and events. Faults gather in one set, and waiting with `until` or `see` is what
 * turns them into a thrown error, with the stack traced to the source. A caller therefore has to
 * wait for something to learn of a fault, and to call `stop` at the end.
 */
import fs from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import vm from 'node:vm';
import { installHost } from '../dev/host/installHost';
import { remote } from '../dev/host/remoteControl';
import { readText } from '../src/utils/read';
import { NativeViews } from './NativeViews';
import { nativeModules } from './nativeModules';
import { connectEvents, type ScriptEvents } from './nativeSide';
import { Timers } from './Timers';
import { builtFile, trace } from './trace';

const SCRIPT = 'zub.android.js';
const PATIENCE_MS = 20000;
/** What a screen loads and draws after its first picture can fail too. */
const AFTERMATH_MS = 300;
const ERROR_LEVEL = 3;

/** What the phone's engine lacks must not be there to lean on. */
const TAKE_AWAY = `
  delete globalThis.TextDecoder;
  delete globalThis.structuredClone;
  delete Array.prototype.toSorted;
  delete Object.groupBy;
`;

export interface Release {
  views: NativeViews;
  /** Waits for what the app should come to show, and fails at its first fault. */
  until(what: string, isThere: () => boolean): Promise<void>;
  see(text: string): Promise<void>;
  stop(): void;
}

/** Starts the built Android script as it is, in a bare engine with the stand-in host as its native side. */
export function startRelease(): Release {
  if (!fs.existsSync(builtFile(SCRIPT)))
    throw new Error('There is no script to start: `npm run bundle` makes it');

  // Not emptied between waits: after one fault each later wait fails too. A fault that repeats
  // word for word is kept just once.
  const faults = new Set<string>();
  const onFault = (fault: string) => void faults.add(fault);
  const onError = (title: string, error: unknown) =>
    onFault(`${title}: ${readText(error, 'stack') || JSON.stringify(error)}`);

  const host = installHost({ onFault });
  remote.answerCall('ExceptionLogger.captureException', (tag, error) =>
    onError(`Crash report ${tag}`, error),
  );
  const timers = new Timers((error) => onError('Uncaught', error));
  const views = new NativeViews(timers.globals.setTimeout, onFault);

  const engine = vm.createContext({
    TextEncoder,
    atob,
    btoa,
    ...timers.globals,
    HermesInternal: { hasPromise: () => true },
    nativeLoggingHook: (message: string, level: number) =>
      level >= ERROR_LEVEL && onFault(`Logged: ${message}`),
    nativeModuleProxy: nativeModules(host, timers.queueMicrotask, onFault),
    nativeFabricUIManager: views.manager,
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, load: () => ScriptEvents) {
      if (name === 'RCTDeviceEventEmitter') connectEvents(load());
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({
      ScanView: { NativeProps: {} },
      CameraView: { NativeProps: {} },
    }),
  });
  try {
    // Comes before the script, which may look for these functions as it loads.
    vm.runInContext(TAKE_AWAY, engine);
    vm.runInContext(fs.readFileSync(builtFile(SCRIPT), 'utf8'), engine, {
      filename: SCRIPT,
      displayErrors: false,
    });
    engine.RN$AppRegistry.runApplication('zub', { rootTag: 11, initialProps: {}, fabric: true });
  } catch (error) {
    // Recorded, not thrown, so that the first wait reports it traced like any other fault.
    onError('The script does not start', error);
  }

  async function letRun(ms: number): Promise<void> {
    await pause(ms);
    if (faults.size > 0) throw new Error(trace([...faults].join('\n'), SCRIPT));
  }

  async function until(what: string, isThere: () => boolean): Promise<void> {
    const end = Date.now() + PATIENCE_MS;
    while (!isThere()) {
      await letRun(20);
      // Asks again after the pause, so that what came just at the deadline still counts.
      if (Date.now() > end && !isThere()) {
        throw new Error(`Waited in vain for ${what}. The screen shows: ${views.texts().join(' | ')}`);
      }
    }
    // Runs even if the thing was there at once, so a wait that succeeds takes at least 300 ms.
    await letRun(AFTERMATH_MS);
  }

  return {
    views,
    until,
    see: (text) => until(`"${text}"`, () => views.texts().includes(text)),
    stop() {
      timers.stop();
      host.network.dispose();
      // The connection belongs to the module, not to this release, so without this the host's
      // events would still go to the stopped script.
      connectEvents(undefined);
    },
  };
}
