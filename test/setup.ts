/**
 * Before each test: a fresh stand-in host and sample backend; steer them with `remote` (dev/host/remoteControl).
 * A console error or warning fails the test, and so does a request that the sample backend doesn't know.
 */
import { format } from 'node:util';
import { currentHost } from '../dev/host/currentHost';
import { installHost, putModule } from '../dev/host/installHost';
import { platformModules } from '../dev/host/platformModules';

// The preset replaces these by functions that do nothing; the real ones run on the stand-in's modules.
jest.mock('react-native/Libraries/AppState/AppState', () =>
  jest.requireActual('react-native/Libraries/AppState/AppState'),
);
jest.mock('react-native/Libraries/Linking/Linking', () =>
  jest.requireActual('react-native/Libraries/Linking/Linking'),
);

function installPhone(): void {
  // Configuration comes only when a test delivers it: the app's own values are what most tests are about.
  const host = installHost({ config: {} });
  for (const [name, module] of Object.entries(platformModules(host))) {
    putModule(name, module);
  }
}

// Modules of the toolkit look for their native side when they are first loaded.
installPhone();

/** Routes are opened with callbacks on purpose: the navigation state is never kept or restored. */
const isAboutCallbacks = (message: unknown) =>
  String(message).startsWith('Non-serializable values were found in the navigation state');

const report =
  (kind: string) =>
  (...args: unknown[]) => {
    if (isAboutCallbacks(args[0])) {
      return;
    }
    throw new Error(`console.${kind} in a test: ${format(...args)}`);
  };

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(report('error'));
  jest.spyOn(console, 'warn').mockImplementation(report('warn'));
  installPhone();
});

afterEach(() => {
  const { network } = currentHost();
  network.dispose();
  expect(network.faults).toEqual([]);
});
