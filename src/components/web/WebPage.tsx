import { type Ref, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { CommonLanguageTranslator } from '../../errors/CommonLanguageTranslator';
import { openUrl } from '../../host/linking';
import { ErrorComponent } from '../../uikit/status/ErrorComponent';
import { Loader } from '../../uikit/status/Loader';
import { isOnSite, schemeOf } from './hostOf';

/** Where the page stands in its own history. */
export interface PageState {
  url: string;
  canGoBack: boolean;
  /** True at the start of a step, false at its end. */
  loading: boolean;
}

export interface PageMessage {
  nativeEvent: {
    data: string;
    /** Address of the page, or of the frame inside it, that sent the text. */
    url: string;
  };
}

export interface WebPageHandle {
  /** Noted by screens that let "back" step through the page's own history. */
  canGoBack?: boolean;
  goBack(): void;
  /** Reaches the page as a "message" event of its document. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  clearCache(includeDiskFiles: boolean): void;
  clearHistory(): void;
}

type ReplacedProps =
  | 'source'
  | 'injectedJavaScript'
  | 'originWhitelist'
  | 'onMessage'
  | 'onNavigationStateChange'
  | 'onShouldStartLoadWithRequest'
  | 'renderLoading'
  | 'renderError'
  | 'startInLoadingState';

/** Besides its own, any property of the platform's web view. */
export interface WebPageProps extends Omit<WebViewProps, ReplacedProps> {
  /** Only web addresses are loaded. */
  uri?: string;
  /** Shown in place of `uri`. */
  html?: string;
  /** The address that `html` counts as its own. */
  baseUrl?: string;
  /** Runs in every page once it has loaded. */
  script?: string;
  /** When given, only pages on the hosts of these addresses are heard and spoken to. */
  heardSites?: readonly string[];
  /** Without it pages have no way to send anything. */
  onMessage?: (message: PageMessage) => void;
  /** Also told of addresses that are no web pages and so are not loaded. */
  onNavigationStateChange?: (state: PageState) => void;
  ref?: Ref<WebPageHandle>;
}

const EVERY_ADDRESS = ['*'];
const WEB_SCHEMES = ['http', 'https'];
const CONTACT_SCHEMES = ['tel', 'mailto', 'sms'];

const sourceOf = ({ html, baseUrl, uri }: WebPageProps) => {
  if (html) {
    return baseUrl ? { html, baseUrl } : { html };
  }
  // A route that a payload has opened can hold anything in place of the address.
  return typeof uri === 'string' && WEB_SCHEMES.includes(schemeOf(uri)) ? { uri } : undefined;
};

/** The app's one web view, with a spinner while a page loads and a way to try again when it can't. */
export const WebPage = ({
  uri,
  html,
  baseUrl,
  script,
  heardSites,
  onMessage,
  onNavigationStateChange,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  ref,
  ...webViewProps
}: WebPageProps) => {
  const view = useRef<WebView>(null);
  const source = sourceOf({ uri, html, baseUrl });
  const shownUrl = useRef(source?.uri ?? '');
  const [isLoading, setIsLoading] = useState(Boolean(source));
  const [viewNumber, renewView] = useReducer((count: number) => count + 1, 0);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      postMessage: (text) => {
        // An answer may come after the agent has followed a link to another site.
        if (!heardSites || isOnSite(shownUrl.current, heardSites)) view.current?.postMessage(text);
      },
      injectJavaScript: (code) => view.current?.injectJavaScript(code),
      clearCache: (includeDiskFiles) => view.current?.clearCache(includeDiskFiles),
      clearHistory: () => view.current?.clearHistory?.(),
    }),
    [heardSites],
  );

  /** A page of another site could otherwise hold a trusted one in a frame and read the answers. */
  const isHeard = (sender: string) =>
    !heardSites || [sender, shownUrl.current].every((address) => isOnSite(address, heardSites));

  const mayLoad = ({ url, canGoBack }: PageState) => {
    const scheme = schemeOf(url);
    if (WEB_SCHEMES.includes(scheme) || scheme === 'about') {
      return true;
    }
    if (CONTACT_SCHEMES.includes(scheme)) {
      openUrl(url).catch(() => {});
    } else {
      onNavigationStateChange?.({ url, canGoBack, loading: true });
    }
    return false;
  };

  return (
    <View style={styles.fill}>
      <WebView
        // A phone short of memory ends a page's process: its view then stays blank, and hears nothing more.
        key={viewNumber}
        onRenderProcessGone={renewView}
        setSupportMultipleWindows={false}
        {...webViewProps}
        ref={view}
        source={source}
        originWhitelist={EVERY_ADDRESS}
        injectedJavaScript={script}
        onMessage={onMessage && ((message) => isHeard(message.nativeEvent.url) && onMessage(message))}
        onNavigationStateChange={(state) => {
          shownUrl.current = state.url;
          onNavigationStateChange?.(state);
        }}
        onShouldStartLoadWithRequest={mayLoad}
        onLoadStart={(event) => {
          setIsLoading(true);
          onLoadStart?.(event);
        }}
        onLoadProgress={(event) => {
          if (event.nativeEvent.progress === 1) {
            setIsLoading(false);
          }
          onLoadProgress?.(event);
        }}
        onLoadEnd={(event) => {
          setIsLoading(false);
          onLoadEnd?.(event);
        }}
        // Without a listener the platform's view writes a warning.
        onError={(event) => onError?.(event)}
        renderLoading={() => <></>}
        renderError={() => (
          <View style={styles.cover}>
            <ErrorComponent
              errorText={CommonLanguageTranslator.translate('error.default_error')}
              extraMsg={CommonLanguageTranslator.translate('error.network_error')}
              buttonText="RETRY"
              onRetry={() => view.current?.reload()}
            />
          </View>
        )}
      />
      {isLoading ? (
        <View style={styles.spinner}>
          <Loader />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
  // The page under it can be used as soon as it shows.
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
