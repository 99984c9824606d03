import { AlertDataStore, type AlertMetaSetter, type AlertRecord, type AlertUpdate } from './AlertDataStore';

/** Changes the waiting list once, however often the overlay's toolkit runs the update. */
const once = (update: AlertUpdate): AlertUpdate => {
  let next: AlertRecord | undefined;
  return (current) => {
    next ??= update(current);
    return next;
  };
};

/** The way to the app's one dialog; every instance works on the same dialog and the same waiting list. */
export class AlertDataProvider {
  private readonly store = AlertDataStore.getInstance();

  initializeSetter(setter: AlertMetaSetter): void {
    this.store.initializeAlertMetaSetter(setter);
  }

  /** Shows the alert, or queues it behind the one that shows. */
  showAlert(alert: AlertRecord): void {
    this.update((current) => {
      if (!(current.show && alert.show)) return alert;
      this.store.setPendingAlerts([...this.store.getPendingAlerts(), alert]);
      return current;
    });
  }

  /** Closes whatever alert shows now and shows the oldest waiting one. */
  closeAlert(): void {
    this.update(() => {
      const [next, ...rest] = this.store.getPendingAlerts();
      this.store.setPendingAlerts(rest);
      return next ?? { show: false };
    });
  }

  /** Takes such alerts back, whether they show or wait; any other stays. */
  withdrawAlert(isMeant: (alert: AlertRecord) => boolean): void {
    this.store.setPendingAlerts(this.store.getPendingAlerts().filter((alert) => !isMeant(alert)));
    const visible = this.getVisibleAlert();
    if (visible && isMeant(visible)) this.closeAlert();
  }

  /** Lays fields over the visible alert; without one nothing happens. */
  updateActiveAlert(fields: Partial<AlertRecord>): void {
    this.update((current) => (current.show ? { ...current, ...fields } : current));
  }

  getVisibleAlert(): AlertRecord | undefined {
    let visible: AlertRecord | undefined;
    this.update((current) => {
      visible = current.show ? current : undefined;
      return current;
    });
    return visible;
  }

  /** Whether such an alert shows or waits. */
  isOpen(matches: (alert: AlertRecord) => boolean): boolean {
    const visible = this.getVisibleAlert();
    return (visible !== undefined && matches(visible)) || this.store.getPendingAlerts().some(matches);
  }

  private update(update: AlertUpdate): void {
    this.store.getAlertMetaSetter()(once(update));
  }
}
