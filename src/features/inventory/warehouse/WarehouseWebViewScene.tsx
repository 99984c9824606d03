import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { WebPage } from '../../../components/web/WebPage';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenEvents } from '../../../devices/shared/useScreenEvents';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { ErrorBoundary } from '../../../uikit/status/ErrorBoundary';
import { Loader } from '../../../uikit/status/Loader';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { useObservable } from '../../../utils/useObservable';
import { WAREHOUSE_SCREEN, WarehouseProvider } from './WarehouseProvider';

const CloseButton = KefPressable`
  position: absolute;
  top: ${Spacing.S12}px;
  right: ${Spacing.S12}px;
  width: 35px;
  height: 35px;
  align-items: center;
  justify-content: center;
  border-radius: 35px;
  background-color: ${Color.Background.fadedTransparent};
`;

/** The outside vendor's warehouse software, for where the app's own inventory is switched off. */
export const WarehouseWebViewScene = () => {
  const { theme } = useThemeInComp();
  const provider = useDataProvider((life) => new WarehouseProvider(life));
  const { html } = useObservable(provider.state);
  useOnOpen(provider.start);
  useOnTopBackHandler(provider.handleBackPress);
  useScreenEvents(WAREHOUSE_SCREEN);

  if (html === undefined) {
    return (
      <Page>
        <Loader />
      </Page>
    );
  }

  return (
    <Page>
      <ErrorBoundary>
        <WebPage
          ref={provider.page}
          html={html}
          javaScriptEnabled
          domStorageEnabled={false}
          thirdPartyCookiesEnabled={false}
          onLoadEnd={provider.onLoadEnd}
          onError={provider.onError}
          onHttpError={provider.onError}
          onRenderProcessGone={provider.onProcessGone}
          onMessage={provider.onMessage}
          onNavigationStateChange={provider.onNavigationStateChange}
        />
      </ErrorBoundary>
      <CloseButton aria-label="Close" onPress={provider.showPrompt}>
        <SvgIcon svg={IconRegistry.Close} width={20} height={20} fill={theme.color.text.lite} />
      </CloseButton>
    </Page>
  );
};
