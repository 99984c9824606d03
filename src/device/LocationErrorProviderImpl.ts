import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import type { ErrorObject } from '../errors/errorHandler';
import type { Position } from '../host/Geolocation';
import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';

export type OnPosition = (position: Position) => void;
/** Null when the permission was refused. */
export type OnLocationError = (error: ErrorObject | null) => void;

interface Waiting {
  success: OnPosition;
  failure: OnLocationError;
}

/** One retry dialog for every caller that waits for a position. */
export class LocationErrorProviderImpl {
  private callbackQueue: Waiting[] = [];
  /** Presses of Retry since the app was started. */
  private locationRetryCount = 0;
  private err: ErrorObject | null = null;
  private isRetrying = false;
  private readonly alertDataProvider = new AlertDataProvider();

  constructor(
    private readonly fetchPosition: (success: OnPosition, failure: OnLocationError) => unknown,
    /** After so many presses of Retry the dialog also offers Cancel. */
    private readonly retryCount: number,
  ) {}

  waitForRetry(success: OnPosition, failure: OnLocationError): void {
    this.callbackQueue.push({ success, failure });
    // Another caller may have closed the dialog while ours still wait for its outcome.
    if (this.alertDataProvider.isOpen(this.isDialog)) return;
    this.postPopup(true, false);
    this.alertDataProvider.showAlert({
      show: true,
      heading: 'Location Error',
      primaryMsg: 'Unable to fetch location. Please retry again',
      primaryBtnTxt: 'Retry',
      secondaryBtnTxt: 'Cancel',
      showSecondaryBtn: false,
      showLoader: this.isRetrying,
      onPrimaryBtnClick: this.retry,
      onSecondaryBtnClick: this.cancel,
    });
  }

  private readonly retry = (): void => {
    this.locationRetryCount += 1;
    this.isRetrying = true;
    this.updateDialog({ showLoader: true, showSecondaryBtn: this.isCancellable() });
    this.postClick('RETRY');
    void this.fetchPosition(this.onRetrySuccess, this.onRetryFailure);
  };

  private readonly onRetrySuccess: OnPosition = (position) => {
    this.isRetrying = false;
    const waiting = this.takeQueue();
    // First: a caller that breaks must not leave the agent behind a dialog without buttons.
    this.alertDataProvider.withdrawAlert(this.isDialog);
    for (const { success } of waiting) success(position);
    this.postPopup(false, this.isCancellable());
  };

  private readonly onRetryFailure: OnLocationError = (error) => {
    this.isRetrying = false;
    this.err = error;
    this.updateDialog({ showLoader: false });
    this.postPopup(true, this.isCancellable());
  };

  private readonly cancel = (): void => {
    const waiting = this.takeQueue();
    this.alertDataProvider.withdrawAlert(this.isDialog);
    for (const { failure } of waiting) failure(this.err);
    this.postClick('CANCEL');
  };

  private takeQueue(): Waiting[] {
    const waiting = this.callbackQueue;
    this.callbackQueue = [];
    return waiting;
  }

  private isCancellable(): boolean {
    return this.locationRetryCount >= this.retryCount;
  }

  private readonly isDialog = (alert: AlertRecord): boolean => alert.onPrimaryBtnClick === this.retry;

  /** Another alert may have taken the dialog's place meanwhile; that one is not ours to change. */
  private updateDialog(fields: AlertRecord): void {
    const visible = this.alertDataProvider.getVisibleAlert();
    if (visible && this.isDialog(visible)) this.alertDataProvider.updateActiveAlert(fields);
  }

  private postPopup(visible: boolean, cancellable: boolean): void {
    postBulkEvent(AnalyticsEvents.LOCATION_RETRY_POPUP, { visible, cancellable });
  }

  private postClick(cta_action: string): void {
    postBulkEvent(AnalyticsEvents.LOCATION_RETRY_CTA_CLICK, { cta_action });
  }
}
