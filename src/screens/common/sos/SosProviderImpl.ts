import { postBulkEvent } from '../../../analytics/postEvent';
import { getData, saveData } from '../../../config/core/KeyValueStore';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { CommonConstants } from '../../../constants/CommonConstants';
import { AppContext, type AppLocation } from '../../../context/AppContext';
import { AppServerTime } from '../../../context/AppServerTime';
import { UserContext } from '../../../context/UserContext';
import { LocationHelper } from '../../../device/LocationHelper';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { ApiErrorInfo } from '../../../net/types';
import { getStartEndMilliSecForDay } from '../../../utils/date';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readNumber, readText } from '../../../utils/read';
import { HelpDeskDataSource } from '../helpDesk/HelpDeskDataSource';

export interface SosFailure {
  error: boolean;
  errorMsg: string;
}

export const NO_FAILURE: SosFailure = { error: false, errorMsg: '' };

export interface SosView {
  /** Whether the alert counts as sent. */
  status: (isSent: boolean) => void;
  sosError: (failure: SosFailure) => void;
}

/** The phone gives up a search for its position after this time; a call for help waits no longer either. */
const LONGEST_SEARCH_MS = 15_000;

const lastKnownLocation = (): AppLocation => AppContext.getInstance().getLastKnownLocation();

/** Sends the alert with the agent's position. A successful one is remembered for the rest of that agent's day. */
export class SosProviderImpl {
  private readonly agentId = UserContext.getInstance().getAgentId();
  /** Undefined while the phone is still looking for it, null when it has found none. */
  private currentLocation: AppLocation | null | undefined;
  /** Runs when the agent has called for help before the position was known. */
  private search: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly view: SosView,
    private readonly life: ScreenLife,
  ) {}

  async getSOSStatus(): Promise<void> {
    this.takeLocation();
    const record = await getData(CommonConstants.SOS_STATUS);
    const date = readNumber(record, 'date');
    // Older records name nobody.
    if (date && (readText(record, 'agentId') || this.agentId) === this.agentId) {
      const { from, to } = getStartEndMilliSecForDay(AppServerTime.getAppDate());
      this.view.status(from <= date && date <= to);
    }
  }

  calloutSOS(): void {
    // The search failed while the agent was still deciding: the phone may have a position by now.
    if (this.currentLocation === null && lastKnownLocation().lat === undefined) this.takeLocation();
    if (this.currentLocation === undefined) {
      // It outlives the page: a call for help goes out though the agent has closed it.
      this.search = setTimeout(() => this.endSearch(), LONGEST_SEARCH_MS);
    } else {
      this.send();
    }
  }

  private takeLocation(): void {
    this.currentLocation = undefined;
    void LocationHelper.enableLocation((location) => {
      this.currentLocation = location;
      if (this.search !== undefined) this.endSearch();
    }, false);
  }

  private endSearch(): void {
    clearTimeout(this.search);
    this.search = undefined;
    this.send();
  }

  private send(): void {
    const { lat, lon } = lastKnownLocation();
    if (lat === undefined || lon === undefined) {
      // Nothing has gone out: the agent must not wait for help.
      this.showFailure(AppConstants.LOCATION_ERROR);
      return;
    }
    HelpDeskDataSource.calloutSOS(lat, lon, (body, error) => this.calloutSOSResponse(body, error));
  }

  calloutSOSResponse(body: unknown, error?: Partial<ApiErrorInfo>): void {
    if (!readFlag(body, 'success')) {
      this.showFailure(getErrorMsg({ data: body, error }));
      return;
    }
    void this.updateSOSStatus();
    postBulkEvent(AnalyticsEvents.SOS_REQUESTED, {
      status: 'SUCCESS',
      ticketId: getObjectValue(body, 'data.ticketId'),
    });
  }

  async updateSOSStatus(): Promise<void> {
    const date = AppServerTime.getAppDate().getTime();
    await saveData(CommonConstants.SOS_STATUS, { sosSent: true, date, agentId: this.agentId });
    this.view.status(true);
    this.view.sosError(NO_FAILURE);
  }

  /** An agent who has closed the page meanwhile relies on the alert all the more. */
  private showFailure(errorMsg: string): void {
    this.view.sosError({ error: true, errorMsg });
    if (!this.life.isOpen) showLongToast(`${AppConstants.SOS_FAILED}: ${errorMsg}`);
  }
}
