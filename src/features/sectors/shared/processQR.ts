import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { Constants } from '../../../device/scan/Constants';
import { invalidQR } from '../../../device/scan/invalidQR';
import type { ScanResult } from '../../../device/scan/scanResult';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readText } from '../../../utils/read';
import { getQrCodeDetails } from './ScanManagerRequests';

interface Receiver {
  onProcessQR?: (record: unknown, success: boolean) => void;
  closeScanner?: () => void;
}

const openStore = (merchantInfo: unknown, uri: string | undefined) => {
  NavigationHelper.push(ROUTERS.StoreDetail, { merchantInfo });
  postBulkEvent(AnalyticsEvents.UNV_SCAN_TO_STORE, {
    MID: readText(merchantInfo, 'merchantId'),
    SID: readText(merchantInfo, 'storeId'),
    uri,
  });
};

const processInternalQr = async (result: ScanResult, { onProcessQR, closeScanner }: Receiver) => {
  const code = readText(result.data, 'code');
  const scannedOn = NavigationHelper.getTopRoute();
  let isAnswered = false;
  await getQrCodeDetails(code, (isMapped, value) => {
    isAnswered = true;
    const hasLeft = NavigationHelper.getTopRoute() !== scannedOn;
    closeScanner?.();
    if (onProcessQR) {
      onProcessQR(isMapped ? value : { code, errorMsg: value?.errorMsg }, true);
    } else if (isMapped) {
      // The store must not cover what the agent has turned to meanwhile.
      if (!hasLeft) openStore(value, result.uri);
    } else {
      invalidQR(readText(value, 'errorMsg') || getConfigErrorCodeMessage('INVALID_QR_CODE') || '');
    }
  });
  // A failure that was dealt with elsewhere must not leave the empty scanner over the screen.
  if (!isAnswered) {
    closeScanner?.();
  }
};

/** Takes an accepted code where it leads: back to the flow that asked for it, or to its store. */
export const processQR = async (result: ScanResult, receiver: Receiver): Promise<void> => {
  if (result.type === Constants.INTERNAL_QRCODE) {
    await processInternalQr(result, receiver);
    return;
  }
  const code = result.type === Constants.DAZEZADI_QRCODE ? readText(result.data, 'code') : result.code;
  receiver.closeScanner?.();
  receiver.onProcessQR?.({ code }, result.success);
};
