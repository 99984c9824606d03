import { postBulkEvent } from '../../../analytics/postEvent';
import { AppPrefsConfig, AppPrefsConfigDefaultConfig } from '../../../config/families/AppPrefsConfig';
import { RnAppPrefsConfig } from '../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppServerTime } from '../../../context/AppServerTime';
import { UserContext } from '../../../context/UserContext';
import { AlertDataProvider } from '../../../device/AlertDataProvider';
import { enableLocation, renewFix } from '../../../device/locationActions';
import { PNInboxSyncHelper } from '../../../device/notifications/PnInboxBridgeHelper';
import { openExternalDeepLink } from '../../../device/openOutside';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { LocationTracking } from '../../../host/LocationTracking';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { BiometricGate } from '../../../session/BiometricGate';
import { showVersionAlert } from '../../../session/SessionActions';
import { TrelvinDataSourceHelper } from '../../../session/TrelvinDataSourceHelper';
import type { AppDispatch } from '../../../store/AppStore';
import { closeFetchingLocationModal, openFetchingLocationModal } from '../../../store/ModalActions';
import { isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag, readList, readNumber, readRecord, readText } from '../../../utils/read';
import { TrelvinBridgeHelper } from '../courses/TrelvinBridgeHelper';
import { TrelvinDataProviderImpl } from '../courses/TrelvinDataProviderImpl';
import { UserKycTexts } from '../kyc/UserKycTexts';
import { MeetingDataProvider } from '../meetings/MeetingDataProvider';
import { askForSos } from '../widgets/askForSos';
import { AgentTrackingProvider, type TrackingView } from './AgentTrackingProvider';

interface ContainerView extends TrackingView {
  dispatch: AppDispatch;
  setShowDrawer(isShown: boolean): void;
  setDrawerMenuItems(items: UnknownRecord[]): void;
  setShowReferralCode(isShown: boolean): void;
  setReferralCodeShareText(text: string): void;
  setShowPNWidget(isShown: boolean): void;
}

type Loading = (isLoading: boolean) => void;

const { WIDGET_ACTION_TYPES } = AppConstants;

/** Settings name these events, or leave them out. */
const postNamed = (event: string) => event && postBulkEvent(event);

/** Runs one step of several that neither wait for nor stop each other. */
const start = async (name: string, step: () => unknown): Promise<void> => {
  try {
    await step();
  } catch (error) {
    void AppExceptionLogger.captureException(name, error);
  }
};

/** Keeps the dashboard in step with the agent's state, and carries out what its tiles ask for. */
export class DashboardContainerProviderImpl extends AgentTrackingProvider<ContainerView> {
  private readonly meetingDataProvider: MeetingDataProvider;
  private readonly alertDataProvider = new AlertDataProvider();
  private readonly trelvinDataProvider: TrelvinDataProviderImpl;
  private appConfigInstance: RnAppPrefsConfig | undefined;

  constructor(provider: ContainerView, life: ScreenLife) {
    super(provider);
    this.meetingDataProvider = new MeetingDataProvider(life);
    this.trelvinDataProvider = new TrelvinDataProviderImpl({}, life);
    this.initializer();
  }

  getKycViewStatus(): { isKycViewCancellable: boolean; showKycView: boolean } {
    const kyc = readRecord(UserContext.getInstance().getUserInfo(), 'userKycdetails');
    return {
      isKycViewCancellable: !(
        readFlag(kyc, 'kycRequired') && kyc.kycStatus === UserKycTexts.KYC_STATUS.PENDING
      ),
      showKycView: readFlag(kyc, 'kycRecommended'),
    };
  }

  readonly doStateSync = (): void => {
    void start('authenticateBiometric', () => this.authenticateBiometric());
    void start('checkTrelvinMandate', () => this.checkTrelvinMandate());
    void start('liveLocationTracking', () =>
      checkUserPermission(AppConstants.FEATURES.AGENT_LIVE_TRACKING)
        ? this.checkAndLiveLocationTracking()
        : LocationTracking.stopAgentLocationTracking(),
    );
    void start('syncServerDateToAppDate', () => AppServerTime.syncServerDateToAppDate());
    void start('checkVersionUpdate', () => this.checkVersionUpdate());
    void start('renewFix', renewFix);
  };

  handleAlertAction(alert: unknown, onConfirm: () => void): void {
    const alerts = this.alertDataProvider;
    const closeWith = (eventField: string, next?: () => void) => () => {
      alerts.closeAlert();
      postNamed(readText(alert, eventField));
      next?.();
    };
    const secondaryBtnTxt = readText(alert, 'secondary');
    alerts.showAlert({
      show: true,
      heading: readText(alert, 'title'),
      primaryMsg: readText(alert, 'message'),
      primaryBtnTxt: readText(alert, 'primary'),
      onPrimaryBtnClick: closeWith('primaryEventType', onConfirm),
      ...(secondaryBtnTxt && {
        secondaryBtnTxt,
        onSecondaryBtnClick: closeWith('secondaryEventType'),
      }),
    });
  }

  handleDeepLink({ alert, url }: UnknownRecord): void {
    this.confirmed(alert, () => openExternalDeepLink(typeof url === 'string' ? url : ''));
  }

  async handleTrelvinInit({ alert }: UnknownRecord, setLoading: Loading): Promise<void> {
    const screenName = ROUTERS.ZubDashboard;
    if (await TrelvinDataSourceHelper.isListingModalEnabled()) {
      NavigationHelper.navigate(ROUTERS.TrelvinCourseListingModal, { showPopupIfOptional: false });
      postBulkEvent(AnalyticsEvents.TRELVIN_LISTING_CTA_CLICK, { screenName });
      return;
    }
    this.confirmed(alert, () => void TrelvinBridgeHelper.openTrelvinApp(setLoading));
    postBulkEvent(AnalyticsEvents.TRELVIN_OPEN_TRELVIN_CLICK, { screenName });
  }

  handleNavigateToHelp(): void {
    NavigationHelper.push(ROUTERS.HelpOptions);
  }

  onScannerClicked(openScanner: (isOpen: boolean) => void): void {
    openScanner(true);
    postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_SCANNER);
  }

  onSOSClicked(): void {
    askForSos(() => NavigationHelper.navigate(ROUTERS.Sos));
  }

  handleJoinMeeting(): void {
    const { dispatch } = this.provider;
    this.meetingDataProvider.openScannerForGateMeeting({
      enableLocation: (callback) => void dispatch(enableLocation(callback)),
      showLoader: (isShown) =>
        dispatch(isShown ? openFetchingLocationModal(true) : closeFetchingLocationModal(false)),
    });
  }

  readonly handleWidgetItemAction = (item: UnknownRecord, setLoading: Loading): void => {
    postNamed(readText(item, 'eventType'));
    switch (item.actionType) {
      case WIDGET_ACTION_TYPES.SCREEN_NAV:
        NavigationHelper.navigate(readText(item, 'routeName'), readRecord(item, 'params'));
        break;
      case WIDGET_ACTION_TYPES.GATE_MEETING:
        if (checkUserPermission(AppConstants.USER_PERMISSIONS.START_GATE_MEETING)) {
          NavigationHelper.navigate(ROUTERS.GateMeetingModal);
        } else {
          this.handleJoinMeeting();
        }
        break;
      case WIDGET_ACTION_TYPES.DEEP_LINK:
        this.handleDeepLink(item);
        break;
      case WIDGET_ACTION_TYPES.OPEN_TRELVIN:
        void start('handleTrelvinInit', () => this.handleTrelvinInit(item, setLoading));
        break;
    }
  };

  async authenticateBiometric(): Promise<void> {
    if (UserContext.getInstance().getIsFirstTimeLogin()) {
      return;
    }
    const prefs = await AppPrefsConfig.clazz.getInstance().getConfig();
    if (readFlag(prefs, 'isBioMetricEnabled')) {
      const { biometricExpireInSecs } = AppPrefsConfigDefaultConfig.config;
      BiometricGate.authenticate(readNumber(prefs, 'biometricExpireInSecs', biometricExpireInSecs));
    }
  }

  async checkTrelvinMandate(): Promise<void> {
    const isTracked = checkUserPermission(AppConstants.FEATURES.AGENT_LIVE_TRACKING);
    if (
      (!isTracked || (await this.hasConsent())) &&
      !(await TrelvinDataSourceHelper.isListingModalEnabled()) &&
      (await TrelvinDataSourceHelper.isMandatePopupEnabled())
    ) {
      await this.trelvinDataProvider.checkTrelvinMandate();
    }
  }

  /** Gives the view the settings that hold now, and each later change until `finish`. */
  async fetchRnAppPrefs(): Promise<void> {
    this.appConfigInstance = RnAppPrefsConfig.clazz.getInstance();
    await this.appConfigInstance.getConfigObservable().subscribeTo(this.appConfigCallBack);
  }

  setProviderConfig(prefs: unknown): void {
    this.provider.setShowDrawer(readFlag(prefs, 'showHamburgerMenu'));
    this.provider.setDrawerMenuItems(readList(prefs, 'hamburgerMenuItems').filter(isRecord));
    this.provider.setShowReferralCode(readFlag(prefs, 'showReferralCode'));
    this.provider.setReferralCodeShareText(readText(prefs, 'referralCodeShareText'));
    this.provider.setShowPNWidget(!readFlag(prefs, 'killSwitchPNInbox'));
  }

  async checkVersionUpdate(): Promise<void> {
    const prefs = await RnAppPrefsConfig.clazz.getInstance().getConfig();
    showVersionAlert(isRecord(prefs) ? prefs.versionData : undefined);
  }

  shouldShowHelpInHeader(drawer: { showDrawer: boolean; drawerMenuItems: UnknownRecord[] }): boolean {
    return !drawer.showDrawer || !drawer.drawerMenuItems.some(({ route }) => route === ROUTERS.HelpOptions);
  }

  readonly syncPNInbox = (): void => {
    void start('syncPNInbox', () => PNInboxSyncHelper.syncPNInbox());
  };

  readonly appConfigCallBack = (prefs: unknown): void => this.setProviderConfig(prefs);

  initializer(): void {
    this.syncPNInbox();
  }

  readonly scorecardBtnAction = (): void => {
    NavigationHelper.navigate(ROUTERS.ScorecardScreen);
    postBulkEvent(AnalyticsEvents.SCORECARD_CTA_ACTION);
  };

  finish(): void {
    void this.appConfigInstance?.getConfigObservable().unsubscribe(this.appConfigCallBack);
  }

  private confirmed(alert: unknown, action: () => void): void {
    if (isRecord(alert)) {
      this.handleAlertAction(alert, action);
    } else {
      action();
    }
  }
}
