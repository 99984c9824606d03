/*
 * Runs the logic of the home screen without React state of its own: it changes the screen through
 * the setters in HomeView and the rest of the app through dispatched actions. Mounting starts the
 * background work, a focus tidies up after earlier flows and shows a waiting message, and the
 * agent's actions come in through the arrow fields. A new UUID given to setRefreshToken is the
 * common signal for a return to the screen, a pull and a finished widget action.
 */
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppServerTime } from '../../../context/AppServerTime';
import { enableLocation } from '../../../device/locationActions';
import { getSuperCategory } from '../../../features/onboarding/shared/actions/categoryActions';
import { clearMerchantDetails } from '../../../features/onboarding/shared/actions/currentMerchantSetters';
import { warnOutsideSector } from '../../../features/onboarding/shared/warnOutsideSector';
import { getUsersSectorList } from '../../../features/sectors/shared/getUsersSectorList';
import { StoreImageBaseConfig } from '../../../features/storeImages/shared/StoreImageBaseConfig';
import { closeApp } from '../../../host/backKey';
import { uuidV4 } from '../../../host/uuid';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { storedLocation } from '../../../store/locationActions';
import type { UnknownRecord } from '../../../utils/object';
import { ingestCompAppMeta } from '../landing/ingestCompAppMeta';
import { PostManageTeamEvents } from '../profile/PostManageTeamEvents';

/**
 * In milliseconds, as setTimeout takes it: the banner stays for two seconds.
 */
const BANNER_MS = 2000;

interface HomeView {
  dispatch: AppDispatch;
  setRefreshToken(token: string): void;
  setRefreshing(isRefreshing: boolean): void;
  setDrawerOpen(isOpen: boolean): void;
  setLoading(isLoading: boolean): void;
  setSuccessBanner(text: string): void;
  syncPNInbox?: () => void;
  handleWidgetItemAction(item: UnknownRecord, setLoading: (isLoading: boolean) => void): void;
}

export class ZubDashboardDataProvider {
  private readonly timers = new TimerDataProvider();
  /**
   * Turns true at the first focus and is never reset, so it holds for the life of this instance.
   */
  private isShown = false;

  constructor(private readonly view: HomeView) {}

  /** The screen waits for none of these steps. */
  onMount(): void {
    const { dispatch } = this.view;
    // Its settings load early: the store-image flows read them without waiting.
    StoreImageBaseConfig.getInstance();
    postEvent(AnalyticsEvents.SPLASH_HIDE, {
      bulk: false,
      eventData: { appTimestamp: AppServerTime.getAppDate().getTime(), removedAt: ROUTERS.ZubDashboard },
    });
    // May finish long after onMount: without a stored location the check waits for the
    // enableLocation callback, while the lines below go on.
    this.checkSector();
    this.timers.clearTimer();
    void dispatch(getSuperCategory(true));
    void ingestCompAppMeta();
  }

  willRouteFocus(): void {
    this.view.dispatch(clearMerchantDetails());
    this.timers.endAnySession();
    // Skips the token on the first focus only; from the second on, the quick links get a new one.
    if (this.isShown) {
      this.view.setRefreshToken(uuidV4());
    }
    // New badges count by themselves.
    this.isShown = true;
    this.closeToast();
  }

  validateSectorFromStore(): void {
    const { dispatch } = this.view;
    // Reads the store afresh, so after enableLocation it sees what has been stored by then. A
    // missing coordinate becomes 0.
    const { lat = 0, long = 0 } = dispatch(storedLocation);
    void dispatch(warnOutsideSector(lat, long));
  }

  async getUserDetails(): Promise<void> {
    this.view.setRefreshing(true);
    // Goes out before the sector list is awaited, so the quick links need not wait for it. The
    // inbox sync follows the list and is not awaited.
    this.view.setRefreshToken(uuidV4());
    await this.view.dispatch(getUsersSectorList());
    this.view.syncPNInbox?.();
    this.view.setRefreshing(false);
  }

  /**
   * An arrow field keeps its `this` when the screen passes it on bare. In the wrapper, true only
   * shows the overlay, while false hides it and renews the token.
   */
  readonly onWidgetClick = (item: UnknownRecord): void =>
    this.view.handleWidgetItemAction(item, (isLoading) => {
      this.view.setLoading(isLoading);
      if (!isLoading) {
        this.view.setRefreshToken(uuidV4());
      }
    });

  readonly onOpenDrawer = (): void => {
    PostManageTeamEvents(AnalyticsEvents.DRAWER_MENU_OPENED, {});
    this.view.setDrawerOpen(true);
  };

  readonly onCloseDrawer = (): void => {
    PostManageTeamEvents(AnalyticsEvents.DRAWER_MENU_CLOSED, {});
    this.view.setDrawerOpen(false);
  };

  /** The message that a flow has left for this screen goes by itself. */
  closeToast(): void {
    // A focus without a message hands the falsy value straight to the view and starts no timer.
    const message = this.timers.getSuccessBanner();
    this.view.setSuccessBanner(message);
    if (message) {
      setTimeout(() => {
        this.timers.hideSuccessBanner();
        this.view.setSuccessBanner('');
      }, BANNER_MS);
    }
  }

  readonly closeHandler = (): void => closeApp();

  private checkSector(): void {
    const { dispatch } = this.view;
    const { lat, long } = dispatch(storedLocation);
    // Zero counts as missing, but one non-zero value is enough: 0 and 77 go to the sector check, 0
    // and 0 ask for the location.
    if (lat || long) {
      this.validateSectorFromStore();
      return;
    }
    void dispatch(
      enableLocation((success) => {
        // Without success no check runs, as it would measure the fallback 0, 0.
        if (success) {
          this.validateSectorFromStore();
        }
      }),
    );
  }
}
