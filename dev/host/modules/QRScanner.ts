/*
 * Keeps the requested scan mode in the host state, where remote.scan looks to choose this event
 * over the ScanView one.
 */
import type { QRScanner as Binding } from '../../../src/host/QRScanner';
import type { HostState } from '../HostState';

export const QRSCANNER_EVENT = 'QRSCANNER_EVENT';

export const QRScanner = (host: HostState): typeof Binding => ({
  QRSCANNER_EVENT,
  startQRScanner(_type, _format, mode) {
    host.qrScanner = mode;
  },
  onProcessCompletion() {},
});
