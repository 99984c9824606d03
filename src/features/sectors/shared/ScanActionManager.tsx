import { useEffect, useRef } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { Constants } from '../../../device/scan/Constants';
import { invalidQR } from '../../../device/scan/invalidQR';
import { scanResult } from '../../../device/scan/scanResult';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { getObjectValue } from '../../../utils/object';
import { useObservable } from '../../../utils/useObservable';
import { ScanActionUI } from '../scan/ScanActionUI';
import type { ScanReceiver } from '../scan/ScanDispatcher';
import { ScanDispatcher } from '../scan/ScanDispatcher';

export interface ScanActionManagerProps extends ScanReceiver {
  /** Shows the live scanner; its owner clears it in `onScanResult` and `onScanClose`. */
  focus?: boolean;
  /** The kinds of code that are accepted; none means that every code is refused. */
  types?: readonly string[];
  title?: string;
  /** A usable code was read and handed on. */
  onScanResult: () => void;
  /** The code was not usable, or the agent closed the scanner. */
  onScanClose: () => void;
  /** The system's back key over the live scanner; by default it closes the scanner like the cross. */
  onBackKey?: () => void;
}

const NO_TYPES: readonly string[] = [];

/** Reads a code, judges it by the accepted types and takes it where it leads. */
export const ScanActionManager = (props: ScanActionManagerProps) => {
  const { focus = false, types = NO_TYPES, title, onScanResult, onScanClose, onBackKey } = props;
  const latest = useLatest(props);
  const dispatcher = useDataProvider((life) => new ScanDispatcher(life, () => latest.current));
  const { isVisible, ...sheet } = useObservable(dispatcher.state);
  const [isOpeningSurvey, run] = useOneAtATime();
  useEffect(() => dispatcher.onMount(), [dispatcher]);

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
    const result = scanResult(scan, types, []);
    if (result.success) {
      dispatcher.processQR(result);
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

  if (focus) return <Scan title={title} onResult={onResult} onClose={onScanClose} onBackKey={onBackKey} />;
  if (isOpeningSurvey) return <WaitingModal header={AppConstants.UPDATING_LOCATION} />;
  return isVisible ? (
    <ScanActionUI
      {...sheet}
      onClose={dispatcher.closeScanAction}
      relaunchScanner={dispatcher.reOpenScan}
      initMerchantOnboarding={dispatcher.triggerAddNewMerchant}
      openCompetitionSurvey={() => void run(dispatcher.openCompetitionSurvey)}
    />
  ) : null;
};
