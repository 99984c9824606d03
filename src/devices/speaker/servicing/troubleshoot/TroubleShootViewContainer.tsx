/*
 * Draws the troubleshooting screen around a web page and ties that page to its data provider.
 * Messages and load events go from the page to the provider, and the provider's replies go back
 * through the page's ref. The provider's state decides whether the page is mounted and whether the
 * loader covers it.
 */
import { useRef } from 'react';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { MaskedLoader } from '../../../../components/layout/MaskedLoader';
import type { WebPageHandle } from '../../../../components/web/WebPage';
import { WebPage } from '../../../../components/web/WebPage';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { ErrorBoundary } from '../../../../uikit/status/ErrorBoundary';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { metaOf, useScreenEvents } from '../../../shared/useScreenEvents';
import { SB_DEVICE_SERVICE } from '../../shared/constants/SbServiceTexts';
import { HeaderFooterWrapper } from '../HeaderFooterWrapper';
import { SbTroubleShootDataProvider } from './SbTroubleShootDataProvider';

/** The support's chat bot, which knows the speaker and may recommend a pickup or a replacement. */
export const TroubleShootViewContainer = ({ route: { params } }: ScreenProps) => {
  const page = useRef<WebPageHandle>(null);
  // The ref is read when a message is posted, not when the provider is made, because it is null
  // until WebPage mounts. A message posted while no page is mounted is dropped.
  const provider = useDataProvider(
    (life) => new SbTroubleShootDataProvider(life, params, (text) => page.current?.postMessage(text)),
  );
  const { url, heardSites, isLoading } = useObservable(provider.state);
  // The device's back button and the header's arrow share one handler, so both leave the screen
  // the same way.
  useOnTopBackHandler(provider.navigateBack);
  useScreenEvents({
    ...provider.screenFields(ROUTERS.SbTroubleShoot),
    meta: metaOf(provider.store.getSourceParams()),
    dazezadiDeviceId: readText(params, 'deviceId'),
  });
  // The two requests run side by side. Either may finish first, since the provider opens the chat
  // once page, bot and token have all arrived.
  useOnOpen(() => Promise.all([provider.fetchHelpDeskConfig(), provider.handleChatBotToken()]));
  return (
    <HeaderFooterWrapper
      headerTitle={SB_DEVICE_SERVICE.SbTroubleShoot.headerTitle}
      backHandler={provider.navigateBack}
    >
      <ErrorBoundary>
        {url ? (
          <WebPage
            ref={page}
            uri={url}
            heardSites={heardSites}
            onMessage={({ nativeEvent }) => provider.handleMessageEvent(nativeEvent.data)}
            onLoadEnd={provider.onPageLoaded}
            onError={provider.onPageFailed}
          />
        ) : null}
        {isLoading ? <MaskedLoader /> : null}
      </ErrorBoundary>
    </HeaderFooterWrapper>
  );
};
