import { useEffect, useRef } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { Scan } from '../../../components/scan/Scan';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { Constants } from '../../../device/scan/Constants';
import { invalidQR } from '../../../device/scan/invalidQR';
import { scanResult } from '../../../device/scan/scanResult';
import { getObjectValue } from '../../../utils/object';
import { processQR } from './processQR';

export interface ScanActionManagerProps {
  /** Shows the live scanner; its owner clears it in `onScanResult` and `onScanClose`. */
  focus?: boolean;
  /** The kinds of code that are accepted; none means that every code is refused. */
  types?: readonly string[];
  title?: string;
  /** Takes the code; without it an own merchant code opens its store. */
  onProcessQR?: (record: unknown, success: boolean) => void;
  /** A usable code was read and handed on. */
  onScanResult: () => void;
  /** The code was not usable, or the agent closed the scanner. */
  onScanClose: () => void;
  /** The system's back key over the live scanner; by default it closes the scanner like the cross. */
  onBackKey?: () => void;
  /** A code has been dealt with; comes before `onProcessQR` and before the store opens. */
  closeScanner?: () => void;
  relaunchScanner?: (types: string[]) => void;
  didInitNewOnboarding?: () => void;
  taskInstanceId?: string;
  vpa?: string;
}

const NO_TYPES: readonly string[] = [];

/** Reads a code, judges it by the accepted types and takes it where it leads. */
export const ScanActionManager = (props: ScanActionManagerProps) => {
  const { focus = false, types = NO_TYPES, title, onScanResult, onScanClose, onBackKey } = props;

  // The scanner can report once more before it has left the screen.
  const isRead = useRef(false);
  useEffect(() => {
    isRead.current = !focus;
  }, [focus]);

  const onResult = (scan: unknown) => {
    if (isRead.current) {
      return;
    }
    isRead.current = true;
    // Other providers' codes lead to a sheet of actions, which is still to come: they are refused like unknown ones.
    const supported = types.filter((type) => type !== Constants.COMPETITION_QRCODE);
    const result = scanResult(scan, supported, []);
    if (result.success) {
      void processQR(result, props);
      onScanResult();
    } else {
      invalidQR(result.errorMsg ?? Constants.INVALID_QRCODE);
      onScanClose();
    }
    postBulkEvent(AnalyticsEvents.UNV_SCAN_RESULT, {
      type: result.type,
      category: result.category,
      qrValue: getObjectValue(result.data, 'code'),
      uri: getObjectValue(scan, 'uri'),
      format: getObjectValue(scan, 'format'),
      success: result.success,
      errorMsg: getObjectValue(scan, 'error'),
    });
  };

  return focus ? (
    <Scan title={title} onResult={onResult} onClose={onScanClose} onBackKey={onBackKey} />
  ) : null;
};
