/**
 * Plays the page in the web view that shows, over the real web view of the app:
 *
 *   await webPage.load();                         // the page that the app has asked for
 *   await webPage.say('accepted_1');              // page to app
 *   expect(webPage.heard()).toEqual([...]);       // app to page
 *   await webPage.open('https://site.test/next'); // a link was followed
 */
import { act, screen } from '@testing-library/react-native';
import { viewCommands } from './viewCommands';

type Element = ReturnType<typeof screen.getByText>;
type NativeEvent = Record<string, unknown>;

const isWebView = (element: Element) => String(element.type) === 'RNCWebView';

const nativeView = (): Element => {
  const view = screen.UNSAFE_root.findAll(isWebView).at(-1);
  if (!view) {
    throw new Error('No web page shows');
  }
  return view;
};

/** The component that gets the app's orders stands directly around the host element. */
const commandsOf = (name: string) => viewCommands(nativeView().parent?.instance, name);

const emit = (listener: string, nativeEvent: NativeEvent) => {
  let isPrevented = false;
  return act(async () => {
    nativeView().props[listener]({
      nativeEvent,
      persist() {},
      preventDefault() {
        isPrevented = true;
      },
      isDefaultPrevented: () => isPrevented,
    });
  });
};

const source = (): { uri?: string; html?: string } => nativeView().props.newSource ?? {};

let history: { url: string; canGoBack: boolean } | undefined;
const current = () => history ?? { url: source().uri ?? 'about:blank', canGoBack: false };

export const webPage = {
  /** What the app has asked the web view to show. */
  source,

  /** Whether the page can read the phone's position. The platform's view allows it unless told otherwise. */
  mayLocate: (): boolean => nativeView().props.geolocationEnabled !== false,

  async load(url = source().uri ?? 'about:blank', canGoBack = false): Promise<void> {
    history = { url, canGoBack };
    await emit('onLoadingStart', { ...history, loading: true });
    await emit('onLoadingProgress', { ...history, loading: false, progress: 1 });
    await emit('onLoadingFinish', { ...history, loading: false });
  },

  /** Follows a link: the app may refuse it. Gives whether the page was opened. */
  async open(url: string): Promise<boolean> {
    const allowed = commandsOf('loadUrl').length;
    await emit('onShouldStartLoadWithRequest', { ...current(), url, isTopFrame: true });
    const isAllowed = commandsOf('loadUrl').length > allowed;
    if (isAllowed) {
      await webPage.load(url, true);
    }
    return isAllowed;
  },

  async fail(): Promise<void> {
    await emit('onLoadingStart', { ...current(), loading: true });
    await emit('onLoadingError', { ...current(), code: -2, description: 'net::ERR_NAME_NOT_RESOLVED' });
  },

  /** The server answers with an error page, whose start the phone reports after the error. */
  async refuse(statusCode: number): Promise<void> {
    await emit('onHttpError', { ...current(), statusCode });
    if (screen.UNSAFE_root.findAll(isWebView).length > 0) await webPage.load();
  },

  /** The phone needs the memory of the page's process. Gives whether the app has a new web view: the old one is dead. */
  async endProcess(): Promise<boolean> {
    const dead = nativeView().parent?.instance;
    await emit('onRenderProcessGone', { ...current(), didCrash: false });
    return screen.UNSAFE_root.findAll(isWebView).at(-1)?.parent?.instance !== dead;
  },

  /** `sender` is another address only for a frame inside the page. */
  say: (text: string, sender = current().url): Promise<void> =>
    emit('onMessage', { ...current(), url: sender, data: text }),

  /** The texts that the app has sent to the page, oldest first. */
  heard: (): string[] => commandsOf('postMessage').map(([text]) => String(text)),

  /** Argument lists of an order such as "goBack", "clearCache", "clearHistory" or "reload". */
  orders: commandsOf,
};
