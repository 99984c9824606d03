import type { ReactNode } from 'react';
import { lazy } from '../utils/lazy';

/** The one dialog that can appear above every screen, as its callers describe it. */
export interface AlertRecord {
  show?: boolean;
  heading?: string;
  primaryMsg?: string;
  primaryMsgColor?: string;
  primaryBtnTxt?: string;
  secondaryBtnTxt?: string;
  onPrimaryBtnClick?: () => void;
  onSecondaryBtnClick?: () => void;
  showSecondaryBtn?: boolean;
  showLoader?: boolean;
  customElement?: ReactNode;
  childrenPosition?: string;
  contentAlignment?: string;
}

export type AlertUpdate = (current: AlertRecord) => AlertRecord;
/** Applies the change before it returns. */
export type AlertMetaSetter = (next: AlertRecord | AlertUpdate) => void;

export class AlertDataStore {
  static readonly getInstance = lazy(() => new AlertDataStore());

  // Requests made before the overlay has registered are dropped.
  private alertMetaSetter: AlertMetaSetter = () => {};
  private pendingAlerts: AlertRecord[] = [];

  initializeAlertMetaSetter(setter: AlertMetaSetter): void {
    this.alertMetaSetter = setter;
  }

  getAlertMetaSetter(): AlertMetaSetter {
    return this.alertMetaSetter;
  }

  setPendingAlerts(pendingAlerts: AlertRecord[]): void {
    this.pendingAlerts = pendingAlerts;
  }

  getPendingAlerts(): AlertRecord[] {
    return this.pendingAlerts;
  }
}
