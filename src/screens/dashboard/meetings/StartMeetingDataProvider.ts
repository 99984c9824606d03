/*
 * Takes a meeting through its steps: position, start request, countdown, and the move to the
 * completed screen. Each step begins in the callback of the one before, and the waits for the
 * position and the server are followed by a check that the screen is still open. Results reach the
 * screen through the view's setters. The remaining seconds and the timer are kept here, apart from
 * the screen's state.
 */
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import {
  type BackgroundInterval,
  clearBackgroundInterval,
  setBackgroundInterval,
} from '../../../host/backgroundTimer';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { readFlag, readNumber, readText } from '../../../utils/read';
import { type JoinMeetingOptions, MeetingDataProvider } from './MeetingDataProvider';
import type { MeetingPosition } from './MeetingNetworkHelper';

/**
 * Used when the answer carries no remaining time.
 */
const DEFAULT_SECONDS = 180;

interface StartMeetingView {
  setLoading: (isLoading: boolean) => void;
  setQrIntent: (qrIntent: string) => void;
  setSecondsLeft: (secondsLeft: number) => void;
  setErrorMsg: (errorMsg: string) => void;
}

/** Runs one meeting on the lead's phone, from the position to the last second. */
export class StartMeetingDataProvider extends MeetingDataProvider {
  private secondsLeft = 0;
  /**
   * Stays undefined until a countdown starts, and also when the meeting had no time left to begin
   * with.
   */
  private timer: BackgroundInterval | undefined;

  /**
   * The timer is read when the screen ends, not now, so a countdown started later is stopped too.
   */
  constructor(
    private readonly view: StartMeetingView,
    life: ScreenLife,
  ) {
    super(life);
    // Leaving the screen ends the meeting on this phone.
    life.onEnd(() => clearBackgroundInterval(this.timer));
  }

  start(enableLocation: JoinMeetingOptions['enableLocation']): void {
    enableLocation((success, lat, lon) => {
      // The lead may have left while the phone was looking for its position.
      if (!this.life.isOpen) return;
      if (success) {
        this.startAt({ lat, lon });
      } else {
        this.view.setLoading(false);
        this.view.setErrorMsg(AppConstants.LOCATION_ERROR);
        this.handleLocationError();
        wayOut(this.life);
      }
    });
  }

  private startAt(meetingLocation: MeetingPosition): void {
    void this.startGateMeeting({ meetingLocation }, (answer, error) => {
      const success = readFlag(answer, 'success');
      const qrIntent = readText(answer, 'data.qrIntent');
      const errorMsg = readText(error, 'errorMsg');
      postEvent(AnalyticsEvents.START_GATE_MEETING_ATTEMPTED, {
        bulk: false,
        eventData: {
          meetingIntent: qrIntent,
          latitude: meetingLocation.lat,
          longitude: meetingLocation.lon,
          errorMsg,
          success,
        },
      });
      // The attempt is recorded above even if the lead has left; only the screen and the countdown
      // are spared.
      if (!this.life.isOpen) return;
      this.view.setLoading(false);
      if (success) {
        this.view.setQrIntent(qrIntent);
        this.countDown(readNumber(answer, 'data.remainingTime', DEFAULT_SECONDS));
      } else {
        this.showFailure(getErrorMsg({ data: answer, error }));
      }
    });
  }

  /**
   * The full time is shown at once, and the first tick comes a second later. With 0 or less,
   * update ends the meeting and no interval may follow, or each tick would push the completed
   * screen again.
   */
  private countDown(seconds: number): void {
    this.update(seconds);
    if (seconds > 0) {
      this.timer = setBackgroundInterval(() => this.update(this.secondsLeft - 1), 1000);
    }
  }

  private update(secondsLeft: number): void {
    // Clamped so that -5 counts as 0 and meets the test for the end below.
    this.secondsLeft = Math.max(0, secondsLeft);
    this.view.setSecondsLeft(this.secondsLeft);
    if (this.secondsLeft === 0) {
      clearBackgroundInterval(this.timer);
      // If another screen covers this one, the push waits until the lead is back.
      this.life.whenOnTop(() => NavigationHelper.push(ROUTERS.MeetingCompleted));
    }
  }

  /**
   * The message is also left on the screen, where it can be read after the modal is closed.
   */
  private showFailure(errorMsg: string): void {
    this.view.setErrorMsg(errorMsg);
    showErrorModal(this.life, { heading: AppConstants.MSG_TYPE.ERROR, body: errorMsg });
  }
}
