import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { isOnSite } from '../../../components/web/hostOf';
import { usePageBackKey } from '../../../components/web/usePageBackKey';
import {
  type PageMessage,
  type PageState,
  WebPage,
  type WebPageHandle,
  type WebPageProps,
} from '../../../components/web/WebPage';
import { AppConstants } from '../../../constants/AppConstants';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { Loader } from '../../../uikit/status/Loader';
import { Color } from '../../../uikit/tokens/Color';
import { readText } from '../../../utils/read';
import { asHandler } from '../shared/asHandler';
import { hasFetchedContent, WebViewSceneDataProvider } from './WebViewSceneDataProvider';

export interface WebViewSceneHandle {
  scrollToBottom(): void;
}

/** Besides these, whatever the opener of the page passes: `params` and `pathParams` name some of it. */
export interface WebViewSceneProps extends Pick<WebPageProps, 'onLoadEnd' | 'onHttpError'> {
  pageTitle?: string;
  uri?: string;
  /** With `method`: the page's HTML is fetched from this path of our services. */
  networkPath?: string;
  method?: string;
  params?: readonly string[];
  pathParams?: readonly string[];
  /** The close icon asks before it leaves. */
  showExitPrompt?: boolean;
  /** Only whether there is one counts: its size is fixed. */
  paddingBottom?: number;
  bottomActionTitle?: string;
  bottomActionHandler?: () => void;
  /** See `WebPage`. */
  heardSites?: readonly string[];
  /** Only there when a push, a link or an inbox message has opened the page. */
  refresh?: string;
  onMessage?: (message: PageMessage, page: WebPageHandle | null) => void;
  onNavigationStateChange?: (state: PageState, page: WebPageHandle | null) => void;
  goBackHandler?: () => void;
  ref?: Ref<WebViewSceneHandle>;
}

const BOTTOM_PADDING = 60;
/** Room for the button where the page has no padding. */
const BUTTON_HEIGHT = 56;

const PageArea = styled.View<{ $paddingBottom: number }>`
  flex: 1;
  padding-bottom: ${({ $paddingBottom }) => $paddingBottom}px;
  background-color: ${Color.Background.lite};
`;

const SCROLL_SCRIPT = `(function () {
  function listen(event) {
    if (event.data === '${AppConstants.SCROLL_TO_BOTTOM}') {
      window.scrollTo(0, document.documentElement.scrollHeight);
    }
  }
  document.addEventListener('message', listen);
  window.addEventListener('message', listen);
})();
true;`;

/** A web page under an app bar, with an optional button below it. */
export const WebViewScene = (props: WebViewSceneProps) => {
  const {
    pageTitle,
    uri,
    paddingBottom = BOTTOM_PADDING,
    bottomActionHandler,
    heardSites,
    refresh,
    onMessage,
    onNavigationStateChange,
    onLoadEnd,
    onHttpError,
    ref,
  } = props;
  const page = useRef<WebPageHandle>(null);
  const latestProps = useLatest(props);
  const [html, setHtml] = useState('');
  const [isFetching, setFetching] = useState(() => hasFetchedContent(props));
  const provider = useDataProvider(
    (life) => new WebViewSceneDataProvider(page, latestProps, { setHtml, setFetching }, life),
  );

  usePageBackKey(() => provider.stepBack());
  useEffect(() => {
    if (hasFetchedContent(latestProps.current)) {
      void provider.fetchContent();
    }
    return () => provider.finish();
  }, [provider, latestProps]);
  useImperativeHandle(
    ref,
    () => ({ scrollToBottom: () => page.current?.postMessage(AppConstants.SCROLL_TO_BOTTOM) }),
    [],
  );

  const bottomActionTitle = readText(props, 'bottomActionTitle');
  const buttonRoom = bottomActionTitle ? BUTTON_HEIGHT : 0;
  return (
    <Flex1>
      <RootAppBar
        title={pageTitle}
        onBackPress={() => provider.stepBack()}
        onClosePress={() => provider.close()}
      />
      <ErrorBoundary>
        {isFetching ? (
          <Loader />
        ) : (
          <PageArea $paddingBottom={paddingBottom ? BOTTOM_PADDING : buttonRoom}>
            <WebPage
              ref={page}
              uri={uri}
              html={html}
              cacheEnabled={false}
              script={SCROLL_SCRIPT}
              heardSites={heardSites}
              // The platform's view asks nobody before it tells the agent's position.
              geolocationEnabled={refresh === undefined || isOnSite(readText(props, 'uri'), heardSites ?? [])}
              onMessage={(message) => onMessage?.(message, page.current)}
              onNavigationStateChange={(state) => onNavigationStateChange?.(state, page.current)}
              onLoadEnd={onLoadEnd}
              onHttpError={onHttpError}
            />
            {bottomActionTitle ? (
              <Button submit={asHandler(bottomActionHandler)}>{bottomActionTitle}</Button>
            ) : null}
          </PageArea>
        )}
      </ErrorBoundary>
    </Flex1>
  );
};
