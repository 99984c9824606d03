/*
 * Signs the agent in and then shows the ticket site under an app bar. The provider reports through
 * three state setters, and content() turns that state into a loader, an error with a retry button,
 * or the page. The app bar and the back key share one handler, which goes through the page's
 * history before it leaves the screen.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { usePageBackKey } from '../../../components/web/usePageBackKey';
import { WebPage, type WebPageHandle } from '../../../components/web/WebPage';
import { AppConstants } from '../../../constants/AppConstants';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { Loader } from '../../../uikit/status/Loader';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { FullScreenMessageView } from '../shared/FullScreenMessageView';
import { NO_ERROR, ViewTicketsProviderImpl } from './ViewTicketsProviderImpl';

const Panel = styled.View`
  flex: 1;
  padding: ${Spacing.S4}px;
  background-color: ${Color.Background.lite};
`;

/** The agent's tickets, on the support site. */
export const ViewTicketsContainer = () => {
  const [uri, setUri] = useState('');
  // Starts as true so that the first render, which comes before the effect asks for the address,
  // already shows the loader.
  const [isLoading, setLoading] = useState(true);
  const [error, setError] = useState(NO_ERROR);
  const page = useRef<WebPageHandle>(null);
  const provider = useDataProvider(
    () => new ViewTicketsProviderImpl({ loading: setLoading, error: setError, ticketUrl: setUri }),
  );
  useEffect(() => void provider.getTicketUrl(), [provider]);

  const goBack = () => {
    // While the loader or the error is shown no page is mounted and the ref is null, so back
    // leaves the screen at once.
    if (page.current?.canGoBack) {
      page.current.goBack();
    } else {
      NavigationHelper.goBack();
    }
  };
  usePageBackKey(goBack);

  const content = (): ReactNode => {
    // The order matters: a retry shows the loader first, and an error wins over an address.
    if (isLoading) {
      return <Loader />;
    }
    if (error.showError) {
      return (
        <FullScreenMessageView
          messageType={AppConstants.MSG_TYPE.ERROR}
          successSubText={error.errMsg}
          autoRedirect={false}
          noBottomBtn
          centerBtnText="RETRY"
          centerBtnPress={() => void provider.getTicketUrl()}
        />
      );
    }
    return uri ? (
      <Panel>
        <WebPage
          ref={page}
          uri={uri}
          onNavigationStateChange={({ canGoBack }) => {
            // The flag is kept on the page's handle and not in state: goBack reads it at the
            // moment of the press, and a navigation causes no render here.
            if (page.current) {
              page.current.canGoBack = canGoBack;
            }
          }}
        />
      </Panel>
    ) : null;
  };

  return (
    <Flex1>
      <RootAppBar title="Tickets" onBackPress={goBack} hideClose />
      <ErrorBoundary>{content()}</ErrorBoundary>
    </Flex1>
  );
};
