import { hostOf, schemeOf } from '../../../components/web/hostOf';
import type { PageMessage, PageState, WebPageHandle } from '../../../components/web/WebPage';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NAVIGATION_PAYLOAD_TYPES } from '../../../constants/routeConstants';
import { Intent } from '../../../host/Intent';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { notificationPayloadBuilder } from '../../../routing/notificationPayloadBuilder';
import { redirectNotification } from '../../../routing/redirectNotification';

/** Entries name a scheme ("intent") or a site; an ordinary address that merely holds such a word stays here. */
const leavesTheApp = (url: string): boolean => {
  const entries = getGeneralConfigValue(GeneralConfigKeys.DEEPLINK_URLS_TYPE);
  const host = hostOf(url);
  return (
    Array.isArray(entries) &&
    entries.some(
      (entry) => entry === schemeOf(url) || entry === host || (entry && host.endsWith(`.${entry}`)),
    )
  );
};

/**
 * With a component or a selector ("SEL") a page could start parts of the host that are closed to other apps. The host
 * reads both from the fragment, whatever the scheme, and also in the older form with brackets.
 */
const aimsAtComponent = (url: string): boolean => /#[\s\S]*(;component=|;SEL|component\()/.test(url);

export class WebViewContainerDataProvider {
  private lastUrl = '';

  goBack(): void {
    if (NavigationHelper.canGoBack()) {
      NavigationHelper.goBack();
    } else {
      NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard);
    }
  }

  handleMessage({ nativeEvent }: PageMessage, webviewChecked: unknown): void {
    if (typeof webviewChecked !== 'function') {
      return;
    }
    if (nativeEvent.data === AppConstants.WEBVIEW_CHECKED) {
      webviewChecked(true);
    } else if (nativeEvent.data === AppConstants.WEBVIEW_UNCHECKED) {
      webviewChecked(false);
    }
  }

  openAction(navigation: unknown): void {
    redirectNotification(notificationPayloadBuilder(NAVIGATION_PAYLOAD_TYPES.NOTIFICATION, navigation));
  }

  handleNavigation({ url, canGoBack, loading }: PageState, page: WebPageHandle | null): void {
    if (page) {
      page.canGoBack = canGoBack;
    }
    // Each step is told twice, at its start and at its end.
    const isNew = loading || url !== this.lastUrl;
    this.lastUrl = url;
    if (isNew && leavesTheApp(url) && !aimsAtComponent(url)) {
      Intent.sendIntent(url);
    }
  }
}
