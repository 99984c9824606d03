/*
 * Draws a web page in a sandboxed iframe behind the props and handle that an app expects of a
 * native web view. The last entry of `history` is the address shown; its html comes from the
 * source, the sample backend or a fallback page, and goes into the frame after the prelude. Link
 * clicks, forms submitted by script and messages come out through `postMessage`, and the app's
 * texts and scripts go in the same way. A new address or a raised `round` builds a new frame and
 * reports a new load.
 */
import { createElement, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native-web';
import { pageFor } from '../../backend/pages/pageFor';

interface Source {
  uri?: string;
  html?: string;
}

interface PageEvent {
  nativeEvent: Record<string, unknown>;
}

interface NavigationEvent {
  url: string;
  canGoBack: boolean;
  loading: boolean;
}

export interface WebViewProps extends ViewProps {
  source?: Source;
  injectedJavaScript?: string;
  onMessage?: (event: PageEvent) => void;
  onShouldStartLoadWithRequest?: (request: NavigationEvent & { isTopFrame: boolean }) => boolean;
  onNavigationStateChange?: (state: NavigationEvent) => void;
  onLoadStart?: (event: PageEvent) => void;
  onLoadProgress?: (event: PageEvent) => void;
  onLoadEnd?: (event: PageEvent) => void;
  onError?: (event: PageEvent) => void;
  renderError?: () => React.ReactNode;
  ref?: React.Ref<WebViewHandle>;
}

export interface WebViewHandle {
  postMessage: (text: string) => void;
  injectJavaScript: (script: string) => void;
  goBack: () => void;
  reload: () => void;
  clearCache: (includeDiskFiles: boolean) => void;
  clearHistory: () => void;
  stopLoading: () => void;
}

/** Gives a page the phone's message channel, and hands its navigation to the frame around it. */
const prelude = `<script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ page: 'message', text: String(text) }, '*') };
  addEventListener('message', (event) => {
    if (event.source !== parent || !event.data || event.data.app === undefined) return;
    if (event.data.app === 'run') return void (0, eval)(event.data.text);
    event.stopImmediatePropagation();
    const copy = { data: event.data.text };
    window.dispatchEvent(new MessageEvent('message', copy));
    document.dispatchEvent(new MessageEvent('message', copy));
  });
  addEventListener('click', (event) => {
    const link = event.target.closest && event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    parent.postMessage({ page: 'open', text: link.getAttribute('href') }, '*');
  });
  HTMLFormElement.prototype.submit = function () {
    parent.postMessage({ page: 'open', text: this.action, form: Object.fromEntries(new FormData(this)) }, '*');
  };
</script>`;

/**
 * Ampersands are replaced first, or the `&` of a fresh `&lt;` would be escaped again: `a<b&c`
 * becomes `a&lt;b&amp;c`.
 */
const missingPage = (url: string) =>
  `<body style="font:16px Roboto,sans-serif;padding:24px"><h3>No sample page</h3><p>${url
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')}</p></body>`;

/** The phone's web view as an embedded frame: same messages, pages from the sample backend. */
export const WebView = ({
  source,
  injectedJavaScript,
  onMessage,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  renderError,
  style,
  ref,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement | null>(null);
  const start = source?.uri ?? 'about:blank';
  const [history, setHistory] = useState([start]);
  const [postedForm, setPostedForm] = useState<Record<string, string>>();
  const [round, setRound] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  // The history starts with one entry and no update empties it, so the last entry is the page on
  // show.
  const url = history[history.length - 1] ?? start;
  const canGoBack = history.length > 1;
  // The given html belongs to the start address alone; once a link has led elsewhere, the backend
  // is asked by address.
  const html = url === start && source?.html ? source.html : (pageFor(url, postedForm) ?? missingPage(url));

  // The app's own changes of address are steps of the history too.
  useEffect(
    () => setHistory((pages) => (pages[pages.length - 1] === start ? pages : [...pages, start])),
    [start],
  );

  // The sandboxed page has an opaque origin, so no origin but `*` can be named as the target. With
  // no frame mounted the text is dropped.
  const send = useCallback((app: 'message' | 'run', text: string) => {
    frame.current?.contentWindow?.postMessage({ app, text }, '*');
  }, []);

  useEffect(() => {
    const onPageMessage = (event: MessageEvent) => {
      // Other windows and frames post to this window too; the sender is told by its window, since
      // a sandboxed page has no origin to compare.
      if (event.source !== frame.current?.contentWindow) return;
      const { page, text, form } = event.data as {
        page?: string;
        text?: string;
        form?: Record<string, string>;
      };
      if (page === 'message') onMessage?.({ nativeEvent: { data: text, url, canGoBack } });
      if (page === 'open' && text) {
        if (form) setPostedForm(form);
        // A relative link is resolved against the current page: `next` on a page at `/a/b` leads
        // to `/a/next`. An address such as `about:blank` can't serve as a base, so the text is
        // then taken as it is.
        const next = url.startsWith('http') ? new URL(text, url).href : text;
        const request = { url: next, canGoBack, loading: true, isTopFrame: true };
        // An explicit `false` keeps the page where it is; a missing handler or an undefined answer
        // lets the navigation through.
        if (onShouldStartLoadWithRequest?.(request) !== false) setHistory((pages) => [...pages, next]);
      }
    };
    window.addEventListener('message', onPageMessage);
    return () => window.removeEventListener('message', onPageMessage);
  }, [onMessage, onShouldStartLoadWithRequest, url, canGoBack]);

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text: string) => send('message', text),
      injectJavaScript: (script: string) => send('run', script),
      // On the first page the same array is returned, so nothing is drawn again.
      goBack: () => setHistory((pages) => (pages.length > 1 ? pages.slice(0, -1) : pages)),
      // The new count changes the iframe's key, which makes React replace the frame, and it runs
      // the load effect again even though the address is the same.
      reload: () => setRound((count) => count + 1),
      clearCache: () => {},
      clearHistory: () => setHistory((pages) => pages.slice(-1)),
      stopLoading: () => {},
    }),
    [send],
  );

  // The injected script is posted before the callbacks run, so it reaches the page ahead of
  // anything they send.
  const onLoad = () => {
    if (injectedJavaScript) send('run', injectedJavaScript);
    const nativeEvent = { url, canGoBack, loading: false, progress: 1, title: '' };
    onLoadProgress?.({ nativeEvent });
    onNavigationStateChange?.({ url, canGoBack, loading: false });
    onLoadEnd?.({ nativeEvent });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each page shown
  useEffect(() => {
    const nativeEvent = { url, canGoBack, loading: true };
    onLoadStart?.({ nativeEvent });
    onNavigationStateChange?.(nativeEvent);
    // Offline, the frame gives way to the error view and its load event can't be counted on, so
    // the error and the end of loading are reported here. A reload reads the connection anew.
    setHasFailed(!navigator.onLine);
    if (!navigator.onLine) {
      const failure = {
        ...nativeEvent,
        loading: false,
        code: -2,
        description: 'net::ERR_INTERNET_DISCONNECTED',
      };
      onError?.({ nativeEvent: failure });
      onLoadEnd?.({ nativeEvent: failure });
    }
  }, [url, round]);

  return (
    <View style={[{ flex: 1 }, style]}>
      {hasFailed
        ? renderError?.()
        : createElement('iframe', {
            key: `${url} ${round}`,
            ref: frame,
            title: url,
            sandbox: 'allow-scripts allow-forms',
            srcDoc: prelude + html,
            onLoad,
            style: { border: 0, width: '100%', height: '100%', flex: 1 },
          })}
    </View>
  );
};

export default WebView;
