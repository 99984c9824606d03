import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { PNInboxSyncHelper } from '../../../device/notifications/PnInboxBridgeHelper';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { JourneyDataProvider } from '../../../features/agentOnboarding/shared/JourneyDataProvider';
import { Task } from '../../../host/Task';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { Constant } from '../../../net/NetworkConstants';
import { showErrorModal } from '../../../routing/showErrorModal';
import { fetchUserInfo } from '../../../session/SessionActions';
import { getObjectValue } from '../../../utils/object';
import { parseJson } from '../../../utils/parseJson';
import { HurdleController } from '../home/HurdleController';

interface LandingView {
  setLoading(isLoading: boolean): void;
}

const refreshTokenOf = (meta: string): unknown => getObjectValue(parseJson(meta), 'refreshToken');

/** Holds the home screen back until the agent's profile is there. */
export class DashboardLandingProviderImpl {
  private agentId = '';
  /** What to do when the agent is back from the screen that lies over this one. */
  private onReturn: (() => void) | undefined;

  constructor(
    private readonly provider: LandingView,
    private readonly life: ScreenLife,
  ) {}

  onInit(isOnAppOpen: boolean): void {
    postBulkEvent(AnalyticsEvents.DASHBOARD_LANDING_SCREEN, { isOnAppOpen });
    // The profile request itself may meet a hurdle.
    HurdleController.clazz.getInstance().subscribeHurdleListener();
    void this.fetchUserInfo(isOnAppOpen);
  }

  /** `meta` comes back from the host's identity verification. */
  onZvSdkCallback(meta: string): void {
    if (refreshTokenOf(meta)) {
      void this.fetchUserInfo();
    }
  }

  async fetchUserInfo(isOnAppOpen = false): Promise<void> {
    this.onReturn = undefined;
    this.provider.setLoading(true);
    const failure = await this.loadProfile();
    if (!this.life.isOpen) {
      return;
    }
    if (failure !== undefined) {
      this.onReturn = () => void this.fetchUserInfo(isOnAppOpen);
      this.tellFailure(failure);
      return;
    }
    this.provider.setLoading(false);
    if (isOnAppOpen) {
      this.onAppOpenUserProfileSuccess();
    }
    // A push can close the journey's waiting modal, and with it the only one who asks for the next step.
    this.onReturn = () => this.goOnWithOnboarding();
    this.goOnWithOnboarding();
  }

  onAppOpenUserProfileSuccess(): void {
    PNInboxSyncHelper.syncPNInbox(true).catch((error: unknown) =>
      AppExceptionLogger.captureException('syncPNInbox', error),
    );
  }

  onFocus(): void {
    this.onReturn?.();
  }

  onDestroy(): void {
    HurdleController.clazz.getInstance().removeHurdleListener();
  }

  private goOnWithOnboarding(): void {
    if (UserContext.getInstance().getUserInfo().status === AppConstants.ONBOARDING_INITIATED_STATUS) {
      void new JourneyDataProvider(this.life).fetchJourney();
    }
  }

  private tellFailure(body: string): void {
    // A hurdle's screen must be worked through first: an error over it would come back with each retry.
    if (body && this.life.isOnTop) {
      showErrorModal(this.life, { body });
    }
  }

  /** What to tell the agent when it failed; empty when another screen tells it. */
  private async loadProfile(): Promise<string | undefined> {
    try {
      this.agentId ||= await Task.getCurrentUser();
      const result = await fetchUserInfo(this.agentId);
      if (result.success) return undefined;
      // The session has ended: the sign-in is on its way, and an error before it would only flash.
      if (getObjectValue(result.error, 'statusCode') === Constant.UNAUTHORISED_HTTP_CODE) return '';
      return getErrorMsg(result);
    } catch (error) {
      void AppExceptionLogger.captureException('DashboardLanding', error);
      return AppConstants.SOMETHING_WENT_WRONG;
    }
  }
}
