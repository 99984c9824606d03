/*
 * Shows a form as a web page in the shared scene. Once mounted, an effect asks the provider to
 * update the forms config and to send tracking. A config that arrives renders the scene again,
 * with the title and heard sites the provider derives from it.
 */
import { useEffect, useReducer, useState } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { readText } from '../../../utils/read';
import { WebViewScene } from '../webView/WebViewScene';
import {
  type SurveyRouteParams,
  TurnmossContainerDataProvider,
  UNKNOWN_FORMS,
} from './TurnmossContainerDataProvider';

/** A survey, checklist or other form. Back and close always leave it, whatever the page has in its history. */
export const TurnmossSurveyContainer = (props: SurveyRouteParams) => {
  const { formId } = props;
  const [config, setTurnmossFormsConfig] = useState(UNKNOWN_FORMS);
  // The count is the scene's key, so each call of renewPage mounts a new scene and drops the old
  // page with its state.
  const [pageNumber, renewPage] = useReducer((count: number) => count + 1, 0);
  const provider = useDataProvider(
    (life) => new TurnmossContainerDataProvider({ props, life, setTurnmossFormsConfig, renewPage }),
  );
  useEffect(() => {
    void provider.updateTurnmossFormsConfig();
    provider.sendTracking();
  }, [provider]);

  // The props are spread first, so the values below win over route params of the same name.
  return (
    <WebViewScene
      {...props}
      key={pageNumber}
      pageTitle={readText(props, 'pageTitle') || provider.getPageTitle(formId, config)}
      heardSites={provider.getHeardSites(config)}
      onMessage={provider.onMessage}
      onLoadEnd={provider.onLoadEnd}
      onHttpError={provider.onHttpError}
      onNavigationStateChange={undefined}
      goBackHandler={provider.handleBackPress}
      paddingBottom={0}
    />
  );
};
