import { postEvent } from '../../../analytics/postEvent';
import { getData, saveData } from '../../../config/core/KeyValueStore';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { AppServerTime } from '../../../context/AppServerTime';
import { UserContext } from '../../../context/UserContext';
import {
  getPlatformSpecificLocationPermission,
  requestLocationPermission,
} from '../../../device/permissions';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { currentAppState } from '../../../host/appState';
import { LocationTracking } from '../../../host/LocationTracking';
import { PermissionManager } from '../../../host/PermissionManager';

const CONSENTED = 'true';

/** Whose consent the phone holds. */
const CONSENT_AGENT_KEY = 'LOCATION_TRACKING_CONSENT_AGENT';

const noteConsentAsOwn = () => saveData(CONSENT_AGENT_KEY, UserContext.getInstance().getAgentId());

export interface TrackingView {
  setShowLocationTrackingConsent(isShown: boolean): void;
}

/** Brings an agent whose role is tracked to live tracking: permission, consent, permission in the background. */
export class AgentTrackingProvider<View extends TrackingView> {
  private isAsking = false;
  private isReturnFromDialogDue = false;

  constructor(protected readonly provider: View) {}

  async checkAndLiveLocationTracking(): Promise<void> {
    if (this.isOwnDialogsReturn()) {
      return;
    }
    const permission = PermissionManager.LOCATION_PERMISSION;
    // Tracking ends with each sign-out, so it must also start again where the permission stands already.
    if ((await PermissionManager.checkPermission(permission)) || (await this.ask(permission))) {
      await this.handleBackgroundLocationConsent();
    }
  }

  async handleBackgroundLocationConsent(): Promise<void> {
    if (await this.hasConsent()) {
      await this.onRequestLocationBackgroundPermission();
    } else {
      this.provider.setShowLocationTrackingConsent(true);
    }
  }

  readonly onAcceptAndProceed = (): void => {
    this.onRequestLocationBackgroundPermission(true).catch((error: unknown) =>
      AppExceptionLogger.captureException('onAcceptAndProceed', error),
    );
  };

  async onRequestLocationBackgroundPermission(fromConsent = false): Promise<void> {
    const permission = getPlatformSpecificLocationPermission();
    if (!(await PermissionManager.checkPermission(permission)) && !(await this.ask(permission))) {
      return;
    }
    this.provider.setShowLocationTrackingConsent(false);
    await noteConsentAsOwn();
    await saveData(AppConstants.LOCATION_TRACKING_CONSENT, CONSENTED);
    if (fromConsent) {
      postEvent(AnalyticsEvents.LOCATION_TRACKING_CONSENT, {
        bulk: false,
        eventData: { appTimestamp: AppServerTime.getAppDate().getTime() },
      });
    }
    LocationTracking.startAgentLocationTracking();
  }

  protected async hasConsent(): Promise<boolean> {
    if ((await getData(AppConstants.LOCATION_TRACKING_CONSENT)) !== CONSENTED) return false;
    const agentId = await getData(CONSENT_AGENT_KEY);
    if (agentId) return agentId === UserContext.getInstance().getAgentId();
    // One from before such notes were kept is the signed-in agent's.
    await noteConsentAsOwn();
    return true;
  }

  private async ask(permission: string): Promise<boolean> {
    let isGranted = false;
    this.isAsking = true;
    await requestLocationPermission(permission, (granted) => {
      isGranted = granted;
    });
    this.isAsking = false;
    this.isReturnFromDialogDue = currentAppState() !== 'active';
    return isGranted;
  }

  /** The system's dialogs pause the app. Asking again on that return would never end. */
  private isOwnDialogsReturn(): boolean {
    const isOwn = this.isAsking || this.isReturnFromDialogDue;
    this.isReturnFromDialogDue = false;
    return isOwn;
  }
}
