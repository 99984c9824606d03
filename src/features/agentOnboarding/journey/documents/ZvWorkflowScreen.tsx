/*
 * Shows how far the document verification has come and offers one button that moves it on. The
 * provider's state drives the view: a loader until a response is there, then the message and
 * button that getScreenData picks from that response's state and nextActionId. Changes of the
 * app's state also go to the provider, so coming back to the app can change the text and the
 * button without a press.
 */
import { useEffect } from 'react';
import { useAppStateListener } from '../../../../components/hooks/useAppStateListener';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { Page } from '../../../../components/layout/Page';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { FullScreenMessageView } from '../../../../screens/common/shared/FullScreenMessageView';
import { Loader } from '../../../../uikit/status/Loader';
import { useObservable } from '../../../../utils/useObservable';
import { usePageSeen } from '../../usePageSeen';
import { getScreenData, ZvDataProvider } from './ZvDataProvider';

export const ZvWorkflowScreen = () => {
  const provider = useDataProvider((life) => new ZvDataProvider(life));
  const { zvResponse, nextActionId } = useObservable(provider.state);
  usePageSeen(AnalyticsEvents.AGENT_KYC_PAGE_SEEN);
  // The void drops the promise, because an effect may only return a cleanup function.
  useEffect(() => void provider.getWorkflowId(), [provider]);
  useAppStateListener({ onChange: provider.handleAppStateChange });

  if (!zvResponse) {
    return (
      <Page>
        <Loader />
      </Page>
    );
  }
  const { kind, text, button } = getScreenData({ zvState: zvResponse.state, nextActionId });
  return (
    <FullScreenMessageView
      messageType={kind}
      successText={text}
      autoRedirect={false}
      redirectButtonText={button}
      redirectButtonHandler={() => void provider.onButtonClick()}
    />
  );
};
