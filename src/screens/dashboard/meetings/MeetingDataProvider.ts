import { postBulkEvent, postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showLongToast, showShortToast } from '../../../host/toast';
import { topScreen } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { showErrorModal } from '../../../routing/showErrorModal';
import { readFlag, readText } from '../../../utils/read';
import {
  type MeetingAttendance,
  MeetingNetworkHelper,
  type MeetingPosition,
  type MeetingStart,
} from './MeetingNetworkHelper';
import { MeetingTexts } from './MeetingTexts';

/** Gets the server's answer and the error record, which is empty when there was no failure. */
export type MeetingCallback = (answer: unknown, error: unknown) => void;

export interface JoinMeetingOptions {
  enableLocation: (callback: (success: boolean, lat?: number, lon?: number) => void) => void;
  showLoader: (isShown: boolean) => void;
  /** Runs before the scanner opens. */
  onLocationResolved?: () => void;
  onLocationError?: () => void;
}

const hand = async (request: Promise<RestResult>, callback?: MeetingCallback): Promise<void> => {
  let answer: unknown = {};
  let error: unknown;
  try {
    const result = await request;
    answer = result.data;
    error = result.error ?? {};
  } catch (reason) {
    error = reason;
  }
  callback?.(answer, error);
};

/** Short meetings of agents on the spot: a lead's phone shows a QR code, the others scan it. */
export class MeetingDataProvider {
  constructor(protected readonly life: ScreenLife) {}

  startGateMeeting(body: MeetingStart, callback?: MeetingCallback): Promise<void> {
    return hand(MeetingNetworkHelper.startGateMeeting(body), callback);
  }

  attendGateMeeting(body: MeetingAttendance, callback?: MeetingCallback): Promise<void> {
    return hand(MeetingNetworkHelper.attendGateMeeting(body), callback);
  }

  openScannerForGateMeeting({
    enableLocation,
    showLoader,
    onLocationResolved,
    onLocationError,
  }: JoinMeetingOptions): void {
    showLoader(true);
    postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_JOIN_GATE_MEETING);
    enableLocation((success, lat, lon) => {
      showLoader(false);
      if (!success) {
        this.handleLocationError();
        onLocationError?.();
        // A position can take long: no scanner covers what the agent has opened meanwhile.
      } else if (this.life.isOnTop) {
        onLocationResolved?.();
        this.initiateGateMeetingScan({ lat, lon });
      }
    });
  }

  handleLocationError(): void {
    showShortToast(AppConstants.LOCATION_ERROR);
  }

  initiateGateMeetingScan(currentLocation: MeetingPosition): void {
    NavigationHelper.push(ROUTERS.ScanContainer, {
      title: MeetingTexts.SCAN_MEETING_QR,
      types: [AppConstants.QRCODE],
      onProcessQR: (scan: unknown, isRead: boolean) => {
        const qrIntent = readText(scan, 'code');
        if (qrIntent && isRead) this.attend({ qrIntent, currentLocation });
      },
    });
  }

  private attend(attendance: MeetingAttendance): void {
    const { qrIntent, currentLocation } = attendance;
    // The screen that asked may have made way for the scanner.
    const waiting = topScreen();
    void this.attendGateMeeting(attendance, (answer, error) => {
      postEvent(AnalyticsEvents.JOIN_GATE_MEETING_ATTEMPTED, {
        bulk: false,
        eventData: {
          meetingIntent: qrIntent,
          latitude: currentLocation.lat,
          longitude: currentLocation.lon,
          errorMsg: readText(error, 'errorMsg'),
        },
      });
      const isPresent = readFlag(answer, 'success');
      const body = isPresent ? MeetingTexts.MEETING_ATTENDED_TEXT : getErrorMsg({ data: answer, error });
      // The result's page leads to the dashboard, and would take along what the agent has opened meanwhile.
      if (topScreen().key !== waiting.key) showLongToast(body);
      else if (isPresent) NavigationHelper.push(ROUTERS.MeetingAttended);
      else showErrorModal(waiting, { body });
    });
  }
}
