import { memo, type Ref } from 'react';
import styled from 'styled-components/native';
import { Flex1 } from '../../../components/layout/FlexLayouts';
import { type PageState, WebPage, type WebPageHandle } from '../../../components/web/WebPage';
import { Body } from '../../../uikit/Body';
import { Color } from '../../../uikit/Color';
import { DebouncedTouchable } from '../../../uikit/DebouncedTouchable';
import { ErrorBoundary } from '../../../uikit/ErrorBoundary';
import { Loader } from '../../../uikit/Loader';
import { RootAppBar } from '../../../uikit/RootAppBar';

const TicketsLabel = styled(Body.M().Bold)`
  color: ${Color.Text.lite};
`;

interface HelpFaqViewProps {
  url: string;
  loader: boolean;
  /** Without one there is no way to the tickets. */
  viewTicketLink: string;
  pageTitle: string;
  heardSites: readonly string[];
  onBackClick: () => void;
  handleMessageEvent: (text: string) => void;
  onWebViewLoadEndListener: (hasEnded: boolean) => void;
  onViewTicketClick: () => void;
  onNavigationStateChange: (state: PageState) => void;
  onLoadProgress: (event: { nativeEvent: { canGoBack: boolean } }) => void;
  ref?: Ref<WebPageHandle>;
}

export const HelpFaqView = memo(
  ({
    url,
    loader,
    viewTicketLink,
    pageTitle,
    heardSites,
    onBackClick,
    handleMessageEvent,
    onWebViewLoadEndListener,
    onViewTicketClick,
    onNavigationStateChange,
    onLoadProgress,
    ref,
  }: HelpFaqViewProps) => (
    <Flex1>
      <RootAppBar
        title={pageTitle}
        onBackPress={onBackClick}
        hideClose
        rightComponent={
          viewTicketLink ? (
            <DebouncedTouchable onPress={onViewTicketClick}>
              <TicketsLabel>View Tickets</TicketsLabel>
            </DebouncedTouchable>
          ) : null
        }
      />
      {loader ? (
        <Loader />
      ) : (
        <ErrorBoundary>
          <WebPage
            ref={ref}
            uri={url}
            heardSites={heardSites}
            onMessage={({ nativeEvent }) => handleMessageEvent(nativeEvent.data)}
            onLoadEnd={() => onWebViewLoadEndListener(true)}
            onNavigationStateChange={onNavigationStateChange}
            onLoadProgress={onLoadProgress}
          />
        </ErrorBoundary>
      )}
    </Flex1>
  ),
);
HelpFaqView.displayName = 'HelpFaqView';
