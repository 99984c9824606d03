/*
 * Draws a web page under an app bar and keeps no state of its own. The address, title, loading
 * flag and page handle come in as props, and what happens inside the page goes back out through
 * the callbacks.
 */
import { memo, type Ref } from 'react';
import styled from 'styled-components/native';
import { type PageState, WebPage, type WebPageHandle } from '../../../components/web/WebPage';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { Loader } from '../../../uikit/status/Loader';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

const TicketsLabel = styled(Body.M().Bold)`
  color: ${Color.Text.lite};
`;

interface HelpFaqViewProps {
  url: string;
  /**
   * Replaces the page instead of covering it: turning true unmounts the page, and turning false
   * again mounts a new one, which loads `url` from the start.
   */
  loader: boolean;
  /** Without one there is no way to the tickets. */
  viewTicketLink: string;
  pageTitle: string;
  heardSites: readonly string[];
  onBackClick: () => void;
  /**
   * Gets the bare `nativeEvent.data` text; making sense of it is left to the owner.
   */
  handleMessageEvent: (text: string) => void;
  /**
   * This view passes only true, at the end of a load; going back to false is the owner's business.
   */
  onWebViewLoadEndListener: (hasEnded: boolean) => void;
  onViewTicketClick: () => void;
  onNavigationStateChange: (state: PageState) => void;
  onLoadProgress: (event: { nativeEvent: { canGoBack: boolean } }) => void;
  ref?: Ref<WebPageHandle>;
}

/**
 * `memo` skips a render only while all props keep their identity, so callbacks and `heardSites`
 * created anew on each render of the owner undo it.
 */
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
