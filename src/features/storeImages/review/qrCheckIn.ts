/*
 * Takes a scanned code through a chain of checks and then sends the check-in. The code is judged
 * first, then the device's position, then its distance from the store, and the first check that
 * fails tells the manager and ends the attempt with `false`. The request goes out only when all
 * three have passed.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { pointValidationWithInRadius } from '../../../device/distance';
import { awaitAgentFix, enableLocation } from '../../../device/locationActions';
import { invalidQR } from '../../../device/scan/invalidQR';
import { scanResult } from '../../../device/scan/scanResult';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showShortToast } from '../../../host/toast';
import type { AppThunk } from '../../../store/AppStore';
import { readFlag, readText } from '../../../utils/read';
import { storeCheckIn } from '../../onboarding/shared/actions/storeActions';
import type { ReviewedStore } from './reviewRecords';

const { QR_CHECKIN_STATUS } = AppConstants;

/** Checks the manager in at a flagged store by a scanned code. Resolves to whether that has succeeded. */
export const qrCheckIn =
  (scanData: unknown, store: ReviewedStore, agentId: string | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { currentMerchantQRDetails } = getState();
    // Only the internal kind of code is asked for. This comes before the wait for a position, so a
    // wrong code is reported without that wait.
    const scan = scanResult(scanData, [AppConstants.INTERNAL_QRCODE], currentMerchantQRDetails.qrCode);
    if (!scan.success) {
      invalidQR(getErrorMsg(scan));
      return false;
    }
    const fix = await awaitAgentFix();
    // A fix counts as missing when both values are absent or zero. Latitude 0 with longitude 32.5
    // still passes, as one value is enough.
    if (!fix.latitude && !fix.longitude) {
      showShortToast(AppConstants.LOCATION_ERROR);
      void dispatch(enableLocation());
      return false;
    }
    const radius = Number(getGeneralConfigValue(GeneralConfigKeys.RADIUS));
    if (!pointValidationWithInRadius(store.position, fix, radius)) {
      askAgent({
        heading: QR_CHECKIN_STATUS.HEADER,
        primaryMsg: QR_CHECKIN_STATUS.TEXT2,
        primaryBtnTxt: AppConstants.BUTTON_OK,
      });
      return false;
    }

    // The check-in is tied to the reviewed agent if there is one, and otherwise to the store's
    // sector.
    const request = {
      ...store.ids,
      qrCodeId: readText(scan, 'data.code'),
      qrIntent: scan.uri,
      ...(agentId ? { agentId } : { sectorId: store.sector }),
    };
    const result = await dispatch(
      storeCheckIn(request, (success, message) => {
        // The event is posted on success and on failure alike, with the position that was used for
        // the distance check.
        postBulkEvent(AnalyticsEvents.QR_CHECKIN, { source: AnalyticsEvents.STORE_REVIEW_SCREEN, ...fix });
        showShortToast(
          success ? AppConstants.CHECKIN_SUCCESS_MSG : (message ?? AppConstants.CHECKIN_ERROR_MSG),
        );
      }),
    );
    return readFlag(result, 'data.success');
  };
