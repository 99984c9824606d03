import { AlertDataProvider } from './AlertDataProvider';
import type { AlertRecord } from './AlertDataStore';

let shown: AlertRecord;
const alerts = new AlertDataProvider();
const alert = (heading: string): AlertRecord => ({ show: true, heading });

/** The toolkit may run an update more than once, and not each of them: the numbers take turns. */
const registerOverlay = (timesRun: readonly number[]) => {
  let updates = 0;
  new AlertDataProvider().initializeSetter((next) => {
    const before = shown;
    for (let run = 0; run < (timesRun[updates % timesRun.length] ?? 1); run += 1) {
      shown = typeof next === 'function' ? next(before) : next;
    }
    updates += 1;
  });
};

// Such a toolkit must not queue an alert twice or lose one.
describe.each([[[1]], [[2, 1]], [[1, 2]]])('with updates run %j times', (timesRun) => {
  beforeEach(() => {
    shown = {};
    registerOverlay(timesRun);
  });

  test('alerts show one after the other, in the order of their requests', () => {
    for (const heading of ['first', 'second', 'third']) alerts.showAlert(alert(heading));
    expect(shown.heading).toBe('first');
    alerts.closeAlert();
    expect(shown.heading).toBe('second');
    alerts.showAlert(alert('fourth'));
    alerts.closeAlert();
    expect(shown.heading).toBe('third');
    alerts.closeAlert();
    expect(shown.heading).toBe('fourth');
    alerts.closeAlert();
    expect(shown).toEqual({ show: false });
  });

  test('a hidden alert is not updated, and hiding one leaves the others waiting', () => {
    alerts.updateActiveAlert({ showLoader: true });
    expect(shown).toEqual({});
    alerts.showAlert(alert('first'));
    alerts.updateActiveAlert({ showLoader: true });
    expect(shown).toEqual({ ...alert('first'), showLoader: true });
    alerts.showAlert(alert('second'));
    alerts.showAlert({ show: false });
    expect(shown.show).toBe(false);
    alerts.closeAlert();
    expect(shown.heading).toBe('second');
    alerts.closeAlert();
  });
});
