/*
 * Shows one web view that holds either the help site or the support chat, and joins it to a
 * HelpFaqDataProvider. The provider picks the address and answers the page's messages, and it
 * reaches the screen through callbacks that set state or speak to the page. On mounting it starts
 * reading the config, which brings the address, and the agent hash. Back first uses up the page's
 * history and then leaves the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { usePageBackKey } from '../../../components/web/usePageBackKey';
import type { PageState, WebPageHandle } from '../../../components/web/WebPage';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { dismissKeyboard } from '../../../host/keyboard';
import { showShortToast } from '../../../host/toast';
import { readText } from '../../../utils/read';
import { AboutBlankURL } from './AboutBlankURL';
import { type ChatBotData, HelpFaqDataProvider } from './HelpFaqDataProvider';
import { HelpFaqView } from './HelpFaqView';

interface HelpFaqContainerProps {
  title?: string;
  /** With a ticket id the page starts with the chat bot. */
  chatBotData?: ChatBotData;
}

/** The help site, and the support chat that it can turn into. */
export const HelpFaqContainer = (props: HelpFaqContainerProps) => {
  const [url, setUrl] = useState('');
  // Ends with the hash request, whether that succeeds or fails, and not with the loading of the
  // page.
  const [isLoading, setLoading] = useState(true);
  const [agentHash, setAgentHash] = useState('');
  // A ref, since nothing drawn depends on it and dropHistory needs the current value at once.
  const isBotInline = useRef(false);
  const page = useRef<WebPageHandle>(null);
  const user = UserContext.getInstance();
  const provider = useDataProvider(
    () =>
      new HelpFaqDataProvider(
        {
          uri: setUrl,
          inlineChatBotFlow: (isInline) => {
            isBotInline.current = isInline;
          },
          postMessage: (text) => page.current?.postMessage(text),
          showErrorToast: () => showShortToast(AppConstants.SOMETHING_WENT_WRONG),
          setAgentHash,
          showLoader: setLoading,
        },
        props.chatBotData,
      ),
  );

  useEffect(() => {
    void provider.fetchHelpDeskConfig();
    void provider.getAgentHash();
    return () => {
      provider.finish();
      dismissKeyboard();
    };
  }, [provider]);

  const noteHistory = (canGoBack: boolean) => {
    if (page.current) {
      // The flag is kept on the page's handle, so goBack reads the latest report without a new
      // render.
      page.current.canGoBack = canGoBack;
    }
  };

  const goBack = () => {
    if (page.current?.canGoBack) {
      // Also gives up a chat that is still starting: if it reports in later, no data is left to
      // send.
      provider.clearChatBotData();
      page.current.goBack();
    } else {
      provider.goBack();
    }
  };
  usePageBackKey(goBack);

  /** Nothing lies before the first page, though the web view started empty. */
  const dropHistory = ({ url: shownUrl }: PageState) => {
    // While the chat is open in place, the site behind it must stay in the history, or back would
    // leave the screen instead of returning to the site.
    if (!isBotInline.current && (shownUrl === AboutBlankURL || shownUrl === url)) {
      page.current?.clearHistory();
      noteHistory(false);
    }
  };

  return (
    <HelpFaqView
      ref={page}
      url={url}
      loader={isLoading}
      viewTicketLink={provider.getViewTicketLink()}
      pageTitle={readText(props, 'title', 'FAQs and Helpdesk')}
      heardSites={provider.getHeardSites()}
      onBackClick={goBack}
      handleMessageEvent={(text) =>
        provider.handleMessage(text, user.getAgentId(), agentHash, user.getUserInfo())
      }
      onWebViewLoadEndListener={() => provider.logHelpOpenEvent()}
      onViewTicketClick={() => provider.navigateToViewTicket()}
      onNavigationStateChange={dropHistory}
      onLoadProgress={({ nativeEvent }) => noteHistory(nativeEvent.canGoBack)}
    />
  );
};
