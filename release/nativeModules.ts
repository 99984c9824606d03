import { randomBytes } from 'node:crypto';
import { pictureFor } from '../dev/backend/pictures';
import { emitSoon } from '../dev/host/emit';
import type { HostState } from '../dev/host/HostState';
import { platformModules } from '../dev/host/platformModules';
import { WINDOW } from './NativeViews';
import { NativeModules } from './nativeSide';

/** Of the toolkit and the linked packages: they must be there, but nothing waits for their answers. */
const QUIET = [
  'AccessibilityInfo',
  'FileReaderModule',
  'FrameRateLogger',
  'I18nManager',
  'ImageLoader',
  'MLRNCameraModule',
  'MLRNGeoJSONSourceModule',
  'MLRNLocationModule',
  'MLRNLogModule',
  'MLRNMapViewModule',
  'NativeAnimatedModule',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCSafeAreaContext',
  'RNSModule',
  'SoundManager',
  'StatusBarManager',
];

/** The toolkit asks for these and does without. Any other name that finds no module is a fault. */
const OPTIONAL = new Set([
  'AccessibilityManager',
  'BlobModule',
  'KeyboardObserver',
  'LinkingManager',
  'ModalManager',
  'NativePerformanceCxx',
]);

const quiet = (members: object = {}): object =>
  new Proxy(
    { getConstants: () => ({}), ...members },
    { get: (own, name) => Reflect.get(own, name) ?? (() => {}) },
  );

/** Vector icons are fetched past the host. Without a `BlobModule` the toolkit takes their bytes in base 64. */
function sendRequest(_method: string, url: string, id: number): void {
  const picture = pictureFor(url) ?? '';
  const markup = decodeURIComponent(picture.slice(picture.indexOf(',') + 1));
  emitSoon('didReceiveNetworkResponse', [id, picture ? 200 : 404, {}, url]);
  emitSoon('didReceiveNetworkData', [id, Buffer.from(markup).toString('base64')]);
  emitSoon('didCompleteNetworkResponse', [id, null]);
}

/** The script's `nativeModuleProxy`. */
export function nativeModules(
  host: HostState,
  queueMicrotask: (task: () => void) => void,
  onFault: (fault: string) => void,
): object {
  const screen = { ...WINDOW, scale: 1, fontScale: 1, densityDpi: 160 };
  const modules: Record<string, object> = {
    ...Object.fromEntries(QUIET.map((name) => [name, quiet()])),
    ...platformModules(host),
    ...NativeModules,
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen } }),
    },
    ExceptionsManager: quiet({
      reportException: ({ message }: { message: string }) => onFault(`The toolkit reports: ${message}`),
    }),
    NativeDOMCxx: quiet({ linkRootNode: () => ({}) }),
    NativeMicrotasksCxx: { queueMicrotask },
    Networking: quiet({ sendRequest }),
    RNGetRandomValues: { getRandomBase64: (length: number) => randomBytes(length).toString('base64') },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://zub.android.bundle' }) },
  };
  return new Proxy(modules, {
    get(_modules, name: string) {
      // Told here, because the app catches many failed calls and goes on.
      if (!modules[name] && !OPTIONAL.has(name)) onFault(`The native module ${name} is missing`);
      return modules[name];
    },
  });
}
