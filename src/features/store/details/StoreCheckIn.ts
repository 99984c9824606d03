/*
 * Runs a check-in from the button press to the final toast or prompt. The page opens the scanner
 * and hands the scan back; then the code is read, a position is fetched and the request is sent.
 * Either the phone tests the distance first, or the server gets the position and a device context
 * to test it. Both ways end in the same prompt when the agent is too far away. Nothing of a
 * check-in is kept in the class: store, request and position travel as arguments.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { pointValidationWithInRadius } from '../../../device/distance';
import { enableLocation } from '../../../device/locationActions';
import { scanResult } from '../../../device/scan/scanResult';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { DeviceInfo } from '../../../host/DeviceInfo';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { holdWhileCovered } from '../../../net/holdWhileCovered';
import type { AppDispatch } from '../../../store/AppStore';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { failureText, isSuccess } from '../readFields';
import type { StoreCheckInRequest, StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { readStoreIds, StoreDetailsDataSource } from '../shared/StoreDetailsNetworkHelper';
import { storePageLinks } from './storePageLinks';
import type { StoreDetailsRecord } from './storeRecords';

const { BUTTON_CANCEL, BUTTON_PROCEED, QR_CHECKIN_STATUS } = AppConstants;
const source = ROUTERS.StoreDetail;

/**
 * Whether there is a fix is told by the callback's flag, not by these numbers, so both may be
 * missing.
 */
interface Fix {
  latitude?: number;
  longitude?: number;
}

/**
 * The two tests are functions so that they are asked during the check-in; a setting that changes
 * while the page is open then counts.
 */
interface CheckInPage {
  life: ScreenLife;
  dispatch: AppDispatch;
  openScanner(): void;
  /** Else the position goes to the server, which tests it. */
  testsDistance(): boolean;
  /** Whether a request that failed is posted as a check-in too. */
  reportsFailedRequests(): boolean;
}

/** The agent proves a visit by scanning a payment code at the shop. Whose code it is, the server decides. */
export class StoreCheckIn {
  constructor(private readonly page: CheckInPage) {}

  /**
   * A store in the servicing base goes straight to the scanner. At another store the agent is
   * asked first, and only PROCEED opens it.
   */
  onStoreCheckinClick(store: StoreDetailsRecord): void {
    if (store.servicingBase) {
      this.page.openScanner();
      return;
    }
    const ids = { SID: store.storeId, MID: store.merchantId };
    askAgent({
      heading: AppConstants.AGENT_SERVICING_PROMPT_HEADER,
      primaryMsg: AppConstants.AGENT_SERVICING_PROMPT,
      primaryBtnTxt: BUTTON_CANCEL,
      secondaryBtnTxt: BUTTON_PROCEED,
      // Here the primary button is the one that cancels, and the secondary one goes on. Swapping
      // the handlers would reverse the answers.
      onPrimaryBtnClick: () => postBulkEvent(AnalyticsEvents.UNIDENTIFIED_BASE_PROMPT_CANCEL, ids),
      onSecondaryBtnClick: () => {
        postBulkEvent(AnalyticsEvents.UNIDENTIFIED_BASE_PROMPT_PROCEED, ids);
        this.page.openScanner();
      },
    });
  }

  /** Ends when the check-in has been answered. */
  async onScanResults(store: StoreDetailsRecord, scanData: unknown): Promise<void> {
    // The list names the kind of code that is accepted. A scan without success ends here with a
    // toast, before a position is asked for.
    const scan = scanResult(scanData, [AppConstants.INTERNAL_QRCODE]);
    if (!scan.success) {
      showShortToast(getErrorMsg(scan));
      return;
    }
    const { merchantId, storeId } = store;
    const request = { merchantId, storeId, qrCodeId: readText(scan, 'data.code'), qrIntent: scan.uri ?? '' };
    const fix = await holdWhileCovered(
      new Promise<Fix | undefined>((resolve) => {
        // Turns the callback into a result: undefined stands for no position, which the caller
        // reports with a toast.
        const onEnd = (hasFix: boolean, latitude?: number, longitude?: number) =>
          resolve(hasFix ? { latitude, longitude } : undefined);
        // The dispatch itself is not awaited; the promise settles only through onEnd.
        void this.page.dispatch(enableLocation(onEnd, true));
      }),
    );
    if (fix) await this.processStoreCheckin(store, request, fix);
    else showShortToast(AppConstants.LOCATION_ERROR);
  }

  private async processStoreCheckin(
    store: StoreDetailsRecord,
    request: StoreCheckInRequest,
    fix: Fix,
  ): Promise<void> {
    if (this.page.testsDistance()) {
      // Number lets a radius stored as text, such as '200', serve as 200.
      const radius = Number(getGeneralConfigValue(GeneralConfigKeys.RADIUS));
      // The phone has tested the distance, so the request carries no position. The fix is still
      // handed along for the analytics events.
      if (pointValidationWithInRadius(store.position, fix, radius)) await this.send(request, fix);
      else this.handleLocationValidationError(store, fix);
      return;
    }
    let clientContext: string;
    // The context is needed only when the server tests the distance. If it cannot be read, the
    // check-in ends before a request is made.
    try {
      clientContext = await DeviceInfo.getKestrumContext(true);
    } catch (error) {
      showShortToast(failureText(error));
      return;
    }
    // The position goes along twice: in the body for the server, and as an argument for the
    // events.
    await this.send({ ...request, ...fix, clientContext }, fix);
  }

  private async send(request: StoreCheckInRequest, fix: Fix): Promise<void> {
    const result = await StoreDetailsDataSource.storeCheckIn(request);
    // An answer without an error is posted even if its success flag is false; for a request that
    // failed, the page decides.
    if (!result.error || this.page.reportsFailedRequests()) {
      postBulkEvent(AnalyticsEvents.QR_CHECKIN, {
        ...readStoreIds(request),
        isSuccess: getObjectValue(result.data, 'success'),
        qrCode: request.qrCodeId,
        source,
        ...fix,
      });
    }
    if (isSuccess(result)) {
      // The distance error must be tested before the general failure, or it would end in a toast
      // and the way to the service menu would be lost.
      showShortToast(AppConstants.CHECKIN_SUCCESS_MSG);
    } else if (readText(result.error, 'errorData.code') === AppConstants.CHECKIN_LOCATION_VALIDATION_ERROR) {
      this.handleLocationValidationError(request, fix);
    } else {
      showShortToast(failureText(result));
    }
  }

  /**
   * Needs only the two ids, so it accepts the store record from the phone's test as well as the
   * request from the server's.
   */
  private handleLocationValidationError({ merchantId, storeId }: StoreIds, fix: Fix): void {
    const { life } = this.page;
    const ids = { merchantId, storeId };
    postBulkEvent(AnalyticsEvents.QR_CHECKIN_LOCATION_VALIDATION_ERROR, {
      ...ids,
      isSuccess: false,
      source,
      ...fix,
    });
    // The service menu works on the current store, which is this one only while its page is on top.
    life.whenOnTop(() =>
      askAgent({
        heading: QR_CHECKIN_STATUS.HEADER,
        primaryMsg: QR_CHECKIN_STATUS.TEXT,
        primaryBtnTxt: BUTTON_CANCEL,
        secondaryBtnTxt: BUTTON_PROCEED,
        onSecondaryBtnClick: () => {
          // Asked again because another screen may have come on top between the prompt and the
          // press.
          if (life.isOnTop) storePageLinks.navigateToServiceFlow(ids);
        },
      }),
    );
  }
}
