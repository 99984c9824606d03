/*
 * Sorts a scanned code by its type. Plain codes go straight to the host, while own codes and other
 * providers' codes are looked up first and end in the store, in the host's callback or in the
 * sheet that `state` describes. `processQR` has to come first: it empties the sheet and takes the
 * `isNewest` check that the later answers must pass before they may act. The sheet's actions then
 * work on the `scanData` which that scan left in `state`, for their events as well as for the next
 * step.
 */
import { errorToEventData, postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { LocationHelper } from '../../../device/LocationHelper';
import { Constants } from '../../../device/scan/Constants';
import { invalidQR } from '../../../device/scan/invalidQR';
import type { ScanResult } from '../../../device/scan/scanResult';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { UnknownRecord } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { ScanActionTexts } from './ScanActionTexts';
import { ScanManagerDataProvider } from './ScanManagerDataProvider';
import type { LookUpCallback } from './ScanManagerRequests';

/** What the screen that shows the scanner wants of a code. */
export interface ScanReceiver {
  /** Takes the code; without it an own merchant code opens its store. The flag is true for an unmapped code too. */
  onProcessQR?: (record: unknown, success: boolean) => void;
  /** A code has been dealt with; comes before `onProcessQR` and before the store opens. */
  closeScanner?: () => void;
  relaunchScanner?: (types: string[]) => void;
  didInitNewOnboarding?: () => void;
  /** With both, another provider's code must have exactly this payment address. */
  taskInstanceId?: string;
  vpa?: string;
}

export interface ScanSheetState {
  isVisible: boolean;
  /**
   * Set together with `scanData` when a sheet is shown; undefined from the start of a scan until
   * then.
   */
  qrType?: string;
  /** Another provider's shop, or the error record of an own code. */
  scanData: UnknownRecord;
  /**
   * Filled by a request of its own, so it may change before or after the sheet appears.
   */
  availableTasks: UnknownRecord;
}

const NO_TASKS = { tasksPresent: false };
const NO_SHEET: ScanSheetState = { isVisible: false, scanData: {}, availableTasks: NO_TASKS };

/**
 * Needs both ids: a `storeId` with an empty or absent `merchantId` still counts as untagged.
 */
export const isTaggedShop = ({ storeId, merchantId }: UnknownRecord): boolean =>
  Boolean(storeId && merchantId);

/** Takes an accepted code where it leads: back to the flow that asked for it, to its store, or to a sheet of actions. */
export class ScanDispatcher {
  readonly state = new ViewState(NO_SHEET);
  private readonly provider = new ScanManagerDataProvider();

  /**
   * The receiver comes as a function and is asked anew at each use, so an answer that took long
   * still meets what the host wants by then.
   */
  constructor(
    private readonly life: ScreenLife,
    private readonly getReceiver: () => ScanReceiver,
  ) {}

  /** Asks for the permission early, and gives the events that follow a position. Nobody waits for it. */
  onMount(): void {
    void LocationHelper.enableLocation();
  }

  processQR(result: ScanResult): void {
    // A second scan makes the first one's `isNewest` false, so late answers are dropped. The reset
    // comes before the branches because the look-ups fill in only parts of the state: without it
    // the last shop's tasks would show beside the new shop until its own count came.
    const isNewest = this.life.newest('scan');
    this.state.set(NO_SHEET);
    switch (result.type) {
      case Constants.INTERNAL_QRCODE:
        void this.processInternalQr(result, isNewest);
        break;
      case Constants.COMPETITION_QRCODE:
        this.processCompetitionQr(readText(result, 'code'), isNewest);
        break;
      // This kind carries its code inside `data`, the two plain kinds below at the top level of
      // the result.
      case Constants.DAZEZADI_QRCODE:
        this.handOver({ code: readText(result.data, 'code') });
        break;
      case Constants.QRCODE:
      case Constants.BARCODE:
        this.handOver({ code: result.code });
        break;
      default:
        invalidQR(Constants.INVALID_QRCODE);
    }
  }

  /**
   * Hides the sheet but keeps `scanData`, since the event below is still built from it; the next
   * `processQR` clears it.
   */
  readonly closeScanAction = (): void => {
    this.state.update({ isVisible: false });
    this.getReceiver().closeScanner?.();
    const { scanData } = this.state.value;
    postBulkEvent(AnalyticsEvents.UNV_SCAN_ACTION_CLOSED, {
      ...this.shopFields(),
      offerAvailable: scanData.offerAvailable,
      ...errorToEventData(readRecord(scanData, 'error')),
    });
  };

  readonly reOpenScan = (types: string[]): void => {
    this.getReceiver().relaunchScanner?.(types);
    this.state.update({ isVisible: false });
    postBulkEvent(AnalyticsEvents.UNV_SCAN_TO_STORE_SELECTED, this.shopFields());
  };

  readonly triggerAddNewMerchant = (): void => {
    const { didInitNewOnboarding, taskInstanceId, vpa } = this.getReceiver();
    const { scanData } = this.state.value;
    didInitNewOnboarding?.();
    this.provider.initNewMerchant();
    NavigationHelper.replace(ROUTERS.AddMerchant);
    // `scanData` is spread last, so its own `vpa` replaces the one the host expects, whereas
    // `shopFields` sends both. `sectorIds` goes out as text: the list `['a', 'b']` becomes
    // `["a","b"]`, while a string is kept, as stringifying it again would add quotes.
    postBulkEvent(AnalyticsEvents.UNV_SCAN_MERCHANT_ONBD_SELECTED, {
      taskInstanceId,
      vpa,
      ...scanData,
      sectorIds:
        typeof scanData.sectorIds === 'string' ? scanData.sectorIds : JSON.stringify(scanData.sectorIds),
    });
  };

  /** The host lives all day, so only a new fix tells whether the agent stands at this shop. */
  readonly openCompetitionSurvey = async (): Promise<void> => {
    const { scanData } = this.state.value;
    // Counted under its own key, so a second tap outdates the first without dropping the answers
    // of the scan.
    const isNewest = this.life.newest('survey');
    const fix = this.provider.updateLocation();
    postBulkEvent(AnalyticsEvents.UNV_SCAN_COMPETITION_SURVEY_SELECTED, {
      ...this.shopFields(),
      offerAvailable: scanData.offerAvailable,
    });
    const location = await fix;
    // A new scan swaps `scanData` for another object, so comparing by identity tells whether the
    // sheet still shows the shop that was tapped. The check is also passed on, because fetching
    // the form's address gives the agent time to move on once more.
    const isWanted = () => isNewest() && this.life.isOnTop && this.state.value.scanData === scanData;
    if (location && isWanted())
      await this.provider.openUntaggedCompetitionSurvey(scanData, location, isWanted);
  };

  private handOver(record: unknown): void {
    const { closeScanner, onProcessQR } = this.getReceiver();
    closeScanner?.();
    onProcessQR?.(record, true);
  }

  /**
   * A host with `onProcessQR` gets the mapped record, or for a failed look-up just the code and
   * the message, as in `{ code: 'Q1', errorMsg: 'Unmapped' }`. Without that callback a mapped code
   * opens its store and a failed one fills the error sheet.
   */
  private async processInternalQr({ data, uri }: ScanResult, isNewest: () => boolean): Promise<void> {
    const code = readText(data, 'code');
    // The look-up calls back before its promise settles, so this flag is final once the `await`
    // below returns.
    let isAnswered = false;
    const onAnswer: LookUpCallback = (isMapped, record = {}) => {
      isAnswered = true;
      if (!isNewest()) return;
      if (this.getReceiver().onProcessQR) {
        this.handOver(isMapped ? record : { code, errorMsg: record.errorMsg });
      } else if (isMapped) {
        this.openStore(record, uri);
      } else {
        this.showScanError(record, uri);
      }
    };
    await this.provider.getQrCodeDetails(code, onAnswer, () => isNewest() && this.life.isOnTop);
    // A failure that was dealt with elsewhere must not leave the empty scanner over the screen.
    if (!isAnswered && isNewest()) this.getReceiver().closeScanner?.();
  }

  private openStore(merchantInfo: UnknownRecord, uri: string | undefined): void {
    // Taken before `closeScanner`, so nothing the host does in there can change the answer.
    const hasLeft = !this.life.isOnTop;
    this.getReceiver().closeScanner?.();
    // The store must not cover what the agent has turned to meanwhile.
    if (hasLeft) return;
    NavigationHelper.push(ROUTERS.StoreDetail, { merchantInfo });
    postBulkEvent(AnalyticsEvents.UNV_SCAN_TO_STORE, {
      MID: readText(merchantInfo, 'merchantId'),
      SID: readText(merchantInfo, 'storeId'),
      uri,
    });
  }

  /**
   * Leaves the scanner open: closing it waits for `closeScanAction`.
   */
  private showScanError(error: UnknownRecord, uri: string | undefined): void {
    const qrType = Constants.INTERNAL_QRCODE;
    this.state.update({ isVisible: true, qrType, scanData: error });
    postBulkEvent(AnalyticsEvents.UNV_SCAN_ERROR_ACTION, { qrType, errorMsg: error.errorMsg, uri });
  }

  /**
   * Both requests start at once and neither waits for the other. The profile decides whether a
   * sheet opens; the count only fills in `availableTasks`, and a failed count falls back to
   * `NO_TASKS`, so it cannot hold up or spoil the sheet.
   */
  private processCompetitionQr(code: string, isNewest: () => boolean): void {
    const isAwaited = () => isNewest() && this.life.isOnTop;
    const onTasks: LookUpCallback = (_success, availableTasks = NO_TASKS) => {
      if (isNewest()) this.state.update({ availableTasks });
    };
    const onProfile: LookUpCallback = (_success, profile) => {
      if (isNewest()) this.onCompetitorProfile(code, profile);
    };
    void this.provider.getAvailableTasks(code, onTasks, isAwaited);
    void this.provider.checkCompetitorQR(code, onProfile, isAwaited);
  }

  /**
   * Without both a task and an expected address, any shop is shown, and one without a profile is
   * shown by its bare code. With both, the profile's `vpa` must be equal to the letter: `SHOP@x`
   * against `shop@x` is a mismatch, and so is a missing profile. A mismatch closes the scanner and
   * alerts instead of showing the sheet.
   */
  private onCompetitorProfile(code: string, profile: UnknownRecord | undefined): void {
    const { taskInstanceId, vpa, closeScanner } = this.getReceiver();
    const check = { code, vpa, taskInstanceId, scannedVPA: profile?.vpa };
    if (!taskInstanceId || !vpa) {
      this.showShopActions(profile ?? { vpa: code });
    } else if (profile?.vpa === vpa) {
      this.showShopActions(profile);
      postBulkEvent(AnalyticsEvents.QR_VPA_MATCH, check);
    } else {
      const { TITLE, MESSAGE, BTN_TEXT } = ScanActionTexts.QR_MISMATCH_ALERT;
      closeScanner?.();
      askAgent({ heading: TITLE, primaryMsg: MESSAGE, primaryBtnTxt: BTN_TEXT });
      postBulkEvent(AnalyticsEvents.QR_VPA_MISMATCH_ALERT, check);
    }
  }

  private showShopActions(scanData: UnknownRecord): void {
    const qrType = Constants.COMPETITION_QRCODE;
    // `availableTasks` is left out on purpose of the update, since the count may have arrived
    // before the profile.
    this.state.update({ isVisible: true, qrType, scanData });
    const { vpa, providerName, latitude, longitude, profileState, merchantId, storeId, businessName } =
      scanData;
    const fields = { qrType, vpa, providerName, latitude, longitude, profileState };
    if (isTaggedShop(scanData)) {
      postBulkEvent(AnalyticsEvents.UNV_SCAN_TAGGED_ACTION, { ...fields, merchantId, storeId, businessName });
    } else {
      postBulkEvent(AnalyticsEvents.UNV_SCAN_UNTAGGED_ACTION, fields);
    }
  }

  /**
   * `vpa` is the address the host expects, `scannedVPA` the one in the sheet. Call it before
   * `scanData` is replaced, or the event describes no shop.
   */
  private shopFields() {
    const { taskInstanceId, vpa } = this.getReceiver();
    const {
      storeId,
      merchantId,
      vpa: scannedVPA,
      providerName,
      latitude,
      longitude,
    } = this.state.value.scanData;
    return { taskInstanceId, vpa, storeId, merchantId, scannedVPA, providerName, latitude, longitude };
  }
}
