import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { getObjectValue, type UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { WebViewContainerDataProvider } from './WebViewContainerDataProvider';
import { WebViewScene, type WebViewSceneProps } from './WebViewScene';

interface WebViewContainerProps extends Omit<WebViewSceneProps, 'ref'> {
  title?: string;
  /** `title` labels a button under the page, which opens what `navigation` names, as a push would. */
  action?: { title?: string; navigation?: unknown };
  /** Hears whether the agent has ticked the page's acceptance box. */
  webviewChecked?: (isChecked: boolean) => void;
}

/** Any web page as a screen of its own. Its params may come from a push and be anything. */
export const WebViewContainer = (props: WebViewContainerProps & UnknownRecord) => {
  const { action, webviewChecked } = props;
  const provider = useDataProvider(() => new WebViewContainerDataProvider());
  return (
    <WebViewScene
      {...props}
      heardSites={undefined}
      onLoadEnd={undefined}
      onHttpError={undefined}
      pageTitle={readText(props, 'title')}
      bottomActionTitle={readText(action, 'title')}
      bottomActionHandler={() => provider.openAction(getObjectValue(action, 'navigation'))}
      onMessage={(message) => provider.handleMessage(message, webviewChecked)}
      goBackHandler={() => provider.goBack()}
      onNavigationStateChange={(state, page) => provider.handleNavigation(state, page)}
    />
  );
};
