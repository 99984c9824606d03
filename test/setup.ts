/**
 * Before each test: a fresh stand-in host and sample backend; steer them with `remote` (dev/host/remoteControl).
 * A console error or warning fails the test, and so does a request that the sample backend doesn't know, or an event
 * with a field that the registry refuses.
 */

import { format } from 'node:util';
import { currentHost } from '../dev/host/currentHost';
import { refusedEvents } from './events';
import { installPhone } from './installPhone';

// The preset replaces these by functions that do nothing; the real ones run on the stand-in's modules.
jest.mock('react-native/Libraries/AppState/AppState', () =>
  jest.requireActual('react-native/Libraries/AppState/AppState'),
);
jest.mock('react-native/Libraries/Linking/Linking', () =>
  jest.requireActual('react-native/Libraries/Linking/Linking'),
);

// Orders to native views, such as a web view's, are kept for the test.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand: jest.requireActual('./viewCommands').recordViewCommand,
}));

// A shorthand that the style converter doesn't know, such as `gap: 4px 16px`, stays a text. The browser reads it; a
// native view cannot.
jest.mock('css-to-react-native', () => {
  const converter = jest.requireActual('css-to-react-native');
  const convert = (...args: unknown[]) => {
    const style = converter.default(...args);
    for (const [name, value] of Object.entries(style)) {
      if (typeof value === 'string' && /\d(px|r?em|vw|vh)\b/.test(value)) {
        console.error(`A native view cannot read the style ${name}: "${value}"`);
      }
    }
    return style;
  };
  return { ...converter, __esModule: true, default: convert };
});

// The preset's clock is a mock that keeps every call, and React calls it for each part that it draws.
globalThis.performance.now = Date.now;

// Modules of the toolkit look for their native side when they are first loaded.
installPhone();

const EXPECTED_MESSAGES = [
  // Routes are opened with callbacks on purpose: the navigation state is never kept or restored.
  'Non-serializable values were found in the navigation state',
  // Which of the toolkit's files a package imports is that package's concern.
  "Deep imports from the 'react-native' package are deprecated",
];
const isExpected = (message: unknown) => EXPECTED_MESSAGES.some((start) => String(message).startsWith(start));

/** The toolkit's list draws further rows by a timer of its own, which no test can wrap. */
const isListsOwnTimer = ([message, component]: unknown[]) =>
  component === 'VirtualizedList' &&
  String(message).startsWith('An update to %s inside a test was not wrapped');

const complaints: Error[] = [];

const keep =
  (kind: string) =>
  (...args: unknown[]) => {
    if (!isExpected(args[0]) && !isListsOwnTimer(args)) {
      complaints.push(new Error(`console.${kind} in a test: ${format(...args)}`));
    }
  };

/** Not thrown on the spot: the app catches errors and goes on, and the test would pass. */
const refuseComplaints = () => {
  const [first] = complaints.splice(0);
  if (first) {
    throw first;
  }
};

// The toolkit's status bar clears what it had set in an earlier test. If that was a faked immediate, Node's own
// function would lose count, and no later immediate of the file would ever run.
const clearRealImmediate = globalThis.clearImmediate;
globalThis.clearImmediate = (immediate) => {
  if (immediate instanceof Object && '_onImmediate' in immediate) clearRealImmediate(immediate);
};

// Modules that a test file imports are loaded before its first test.
const { warn } = console;
console.warn = (...args) => isExpected(args[0]) || warn(...args);

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(keep('error'));
  jest.spyOn(console, 'warn').mockImplementation(keep('warn'));
  installPhone();
});

afterEach(() => {
  const { network } = currentHost();
  network.dispose();
  expect(network.faults).toEqual([]);
  refuseComplaints();
  expect(refusedEvents()).toEqual([]);
});

// Screens are taken down after the hook above.
afterAll(refuseComplaints);
