/*
 * Binds the host's `QRScanner` module and describes the events that a scan produces.
 */
import { hostModule } from './hostModule';

/**
 * Only `SCAN_ACTION` carries a `code`, so check `action` before reading it.
 */
export type QRScannerEvent = { action: 'SCAN_ACTION'; code: string } | { action: 'SCAN_CLOSE' };

interface QRScannerModule {
  readonly QRSCANNER_EVENT: string;
  startQRScanner(type: 'ZQ_SCAN', format: unknown, mode: 'SINGLE' | 'CONTINUOUS'): void;
  /** The page's verdict on the last code. */
  onProcessCompletion(status: unknown, code: unknown, message: unknown): void;
}

export const QRScanner = hostModule<QRScannerModule>('QRScanner', { QRSCANNER_EVENT: 'QRSCANNER_EVENT' });
