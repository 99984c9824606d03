import { createRef } from 'react';
import { postEvent } from '../../../analytics/postEvent';
import type { PageMessage, PageState, WebPageHandle } from '../../../components/web/WebPage';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { TQ_WORK_FLOWS } from '../../../devices/speaker/shared/constants/SbFlowConstants';
import { CLOSE_BUTTON } from '../../../devices/speaker/shared/constants/SbFlowTexts';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { addDeviceListener } from '../../../host/deviceEvents';
import { dismissKeyboard } from '../../../host/keyboard';
import { QRScanner } from '../../../host/QRScanner';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { getObjectValue, isRecord } from '../../../utils/object';
import { parseJson } from '../../../utils/parseJson';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { getVendorAuthToken } from './getVendorAuthToken';
import { wmsAuthBuilder } from './wmsAuthBuilder';

export const ScanMode = { SINGLE: 'SINGLE', CONTINUOUS: 'CONTINUOUS' } as const;

export const WAREHOUSE_SCREEN = { screenName: 'WMSInventory', workFlowType: TQ_WORK_FLOWS.INVENTORY };

/** The sign-in is posted from a page, and an empty text loads none. */
const BLANK_PAGE = '<!DOCTYPE html><body></body>';

const SESSION_EXPIRED = 'Your session has expired. Please try again';

interface LoadReport {
  nativeEvent: object;
}

const postLoadFailure = (eventType: string, report?: object): void =>
  postEvent(eventType, {
    bulk: false,
    eventData: { ...WAREHOUSE_SCREEN, errorMsg: JSON.stringify(report ?? {}) },
  });

/** Signs the agent in to the vendor's page, and stands between that page and the phone's scanner. */
export class WarehouseProvider {
  /** The page shows only once the sign-in has been answered, so that its first load finds the credentials. */
  readonly state = new ViewState<{ html?: string }>({});
  readonly page = createRef<WebPageHandle>();
  private pendingLogin?: string;
  private scanMode?: unknown;
  private canGoBack = false;
  private hasLeft = false;

  constructor(private readonly life: ScreenLife) {}

  readonly start = async (): Promise<void> => {
    const listener = addDeviceListener(QRScanner.QRSCANNER_EVENT, this.qrEventListener);
    this.life.onEnd(() => {
      listener.remove();
      dismissKeyboard();
    });

    const settings = getGeneralConfigValue(GeneralConfigKeys.VENDOR_META);
    if (!isRecord(settings)) return this.errorToastMessage();
    const meta = {
      html: readText(settings, 'html') || BLANK_PAGE,
      baseURL: readText(settings, 'baseURL'),
      key: readText(settings, 'key'),
    };

    const credentials = await getVendorAuthToken();
    this.pendingLogin = credentials && wmsAuthBuilder(meta, credentials);
    this.state.set({ html: meta.html });
  };

  readonly onLoadEnd = ({ nativeEvent }: LoadReport): void => {
    if (this.pendingLogin) this.page.current?.injectJavaScript(this.pendingLogin);
    this.pendingLogin = undefined;
    if (getObjectValue(nativeEvent, 'code'))
      postLoadFailure(AnalyticsEvents.WEBVIEW_ON_LOAD_END, nativeEvent);
  };

  readonly onError = ({ nativeEvent }: LoadReport): void =>
    postLoadFailure(AnalyticsEvents.WEBVIEW_ERROR, nativeEvent);

  readonly onNavigationStateChange = ({ canGoBack }: PageState): void => {
    this.canGoBack = canGoBack;
  };

  /** Every page is heard: after the sign-in the vendor's pages may lie on another host. */
  readonly onMessage = ({ nativeEvent }: PageMessage): void => {
    const sent = parseJson(nativeEvent.data);
    const { type, format, mode, status, code, message } = isRecord(sent) ? sent : {};

    if (type === 'ZQ_SCAN') {
      this.scanMode = mode;
      QRScanner.startQRScanner(type, format, mode === ScanMode.CONTINUOUS ? mode : ScanMode.SINGLE);
    } else if (type === 'ZQ_SCAN_STATUS') {
      QRScanner.onProcessCompletion(status, code, message);
    } else if (type === 'ZQ_UNAUTHORIZED') {
      this.errorToastMessage(SESSION_EXPIRED);
    }
  };

  /** The phone has ended the page's process, and the sign-in with it. A new one could end so again and again. */
  readonly onProcessGone = (): void => {
    showShortToast(SESSION_EXPIRED);
    wayOut(this.life);
  };

  readonly handleBackPress = (): void => (this.canGoBack ? this.page.current?.goBack() : this.showPrompt());

  readonly showPrompt = (): void =>
    askAgent({
      heading: CLOSE_BUTTON.HEADER,
      primaryMsg: CLOSE_BUTTON.TEXT,
      primaryBtnTxt: CLOSE_BUTTON.OK,
      onPrimaryBtnClick: () => this.clearCache(),
      showSecondaryBtn: true,
      secondaryBtnTxt: CLOSE_BUTTON.CANCEL,
    });

  private readonly qrEventListener = (event: unknown): void => {
    const action = readText(event, 'action');
    if (action === 'SCAN_ACTION') this.page.current?.postMessage(readText(event, 'code'));
    if (action === 'SCAN_CLOSE' && this.scanMode === ScanMode.CONTINUOUS)
      this.page.current?.postMessage('ZQ_SCAN_CLOSED');
  };

  private errorToastMessage(text = getConfigErrorCodeMessage('INTERNAL_ERROR')): void {
    if (this.hasLeft) return;
    showShortToast(text || AppConstants.SOMETHING_WENT_WRONG);
    this.clearCache();
  }

  /** The cache first: once the screen has closed there is no web view to ask. */
  private clearCache(): void {
    if (this.hasLeft) return;
    this.hasLeft = true;
    this.page.current?.clearCache(true);
    wayOut(this.life);
  }
}
