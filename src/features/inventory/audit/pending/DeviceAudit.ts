import { postBulkEvent } from '../../../../analytics/postEvent';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showShortToast } from '../../../../host/toast';
import { topScreen } from '../../../../navigation/openScreens';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import type { RestResult } from '../../../../net/types';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readFlag, readText } from '../../../../utils/read';
import { openDeviceIDForm } from '../../common/device/DeviceIDForm';
import type { DeviceTextHandler, ScanDeviceQRProps } from '../../common/device/ScanDeviceQR';
import { resultLeadingTo } from '../../common/FullScreenMessage';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryEvents } from '../../InventoryEvents';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import { AUDIT_FLOW } from './PendingDevice';

const { AUDIT_INVENTORY, SCAN_DEVICE, LOST_DEVICE } = InventoryStrings;
const { ASSET_STATE, FOS_AGENT, TONQUIL, LOST_CLOSE_BUTTON, BUTTON } = InventoryConstants;

interface Report {
  assetId: string | undefined;
  send: (body: object) => Promise<RestResult>;
  body: object;
  events: [initiate: string, success: string, failure: string];
  eventData: object;
  result: Parameters<typeof resultLeadingTo>[1];
}

const isLost = (scannerInput: string | undefined): Promise<boolean> =>
  InventoryDataSource.deviceDetailByQr({ scannerInput }).then(
    ({ data }) => readText(data, 'data.assetStatus') === ASSET_STATE.LOST,
    () => false,
  );

/** The audit of one listed device: it is scanned or typed and claimed, or reported lost. */
export class DeviceAudit {
  /** By the device's id: the same one must not be claimed and reported lost at once. */
  private readonly reports = new Map<string, { turns: OneAtATime; loss: OnceOnly }>();

  constructor(private readonly life: ScreenLife) {}

  readonly navigateToScanDeviceQr = (assetId?: string, assetType?: string): void => {
    if (!this.life.isOnTop) return;
    postBulkEvent(InventoryEvents.NAVIGATE_SCAN_DEVICEQR_EVENT, AUDIT_FLOW);
    NavigationHelper.push(ROUTE_KEYS.ScanDeviceQR, {
      assetId,
      assetType,
      headingText: AUDIT_INVENTORY.AUDIT_DEVICE_SCAN,
      secondaryBtnText: SCAN_DEVICE.MARK_AS_LOST,
      primaryBtnPress: () => this.navigateToDeviceForm(assetId, assetType),
      secondaryBtnClick: () => this.markDeviceLostConfirmation(assetId, assetType),
      onScanResult: this.checkForSameAsset,
      showScanner: true,
    } satisfies ScanDeviceQRProps);
  };

  private navigateToDeviceForm(assetId?: string, assetType?: string): void {
    if (this.isReporting(assetId)) return;
    postBulkEvent(InventoryEvents.NAVIGATE_DEVICEFORM_EVENT, AUDIT_FLOW);
    openDeviceIDForm({
      assetId,
      assetType,
      title: AUDIT_INVENTORY.DEVICE_ID_TITLE,
      inputTitle: AUDIT_INVENTORY.ENTER_DEVICE_ID,
      inputSubTitle: AUDIT_INVENTORY.ENTER_DEVICE_ID_SUBTITLE,
      verifyBtnPress: this.checkForSameAsset,
    });
  }

  private readonly checkForSameAsset: DeviceTextHandler = (readId, assetType, listedId) => {
    if (this.isReporting(listedId)) return;
    if (readId.toUpperCase() === listedId?.toUpperCase()) this.claimDevice(readId, assetType);
    else showErrorModal(topScreen(), { body: AUDIT_INVENTORY.INVALID_ASSET_ID });
  };

  private claimDevice(assetId: string, assetType: string = TONQUIL): void {
    this.report({
      assetId,
      send: InventoryDataSource.claimAsset,
      body: { assetId, assetType, entityType: FOS_AGENT },
      events: [
        InventoryEvents.CLAIM_ASSET_DEVICE_INITIATE,
        InventoryEvents.CLAIM_ASSET_DEVICE_SUCCESS,
        InventoryEvents.CLAIM_ASSET_DEVICE_FAILURE,
      ],
      eventData: { assetId, assetType },
      result: { svgImage: IconRegistry.SuccessCircle, title: AUDIT_INVENTORY.DEVICE_AUDIT_SUCCESS },
    });
  }

  private markDeviceLostConfirmation(assetId?: string, assetType?: string): void {
    if (this.isReporting(assetId)) return;
    const scanner = topScreen();
    postBulkEvent(InventoryEvents.MARK_LOST_POPUP);
    showErrorModal(scanner, {
      heading: LOST_CLOSE_BUTTON.MARK_AS_LOST,
      body: LOST_CLOSE_BUTTON.HEADER,
      isCancellable: true,
      primaryBTN: {
        actionText: AppConstants.BUTTON_CONFIRM,
        action: () => this.markDeviceAsLost(assetId, assetType),
      },
      secondaryBTN: { actionText: BUTTON.EXIT, action: () => wayOut(scanner) },
    });
  }

  private markDeviceAsLost(assetId?: string, assetType?: string): void {
    this.report({
      assetId,
      send: (body) =>
        this.reportsOn(assetId).loss.send(
          () => InventoryDataSource.markAsLostAsset(body),
          () => isLost(assetId),
        ),
      body: { assetId, assetType, entityType: FOS_AGENT },
      events: [
        InventoryEvents.MARK_DEVICE_LOST_INITIATE,
        InventoryEvents.MARK_DEVICE_LOST_SUCCESS,
        InventoryEvents.MARK_DEVICE_LOST_FAILURE,
      ],
      eventData: { assetId, assetType: assetType ?? 'assetType' },
      result: {
        svgImage: IconRegistry.CircleErrorRed,
        title: LOST_DEVICE.LOST_DEVICE_TITLE,
        message: LOST_DEVICE.LOST_DEVICE_MESSAGE,
      },
    });
  }

  /** The label may be written in another case than the list. */
  private reportsOn(assetId = '') {
    const device = assetId.toUpperCase();
    const reports = this.reports.get(device) ?? { turns: new OneAtATime(), loss: new OnceOnly() };
    this.reports.set(device, reports);
    return reports;
  }

  private isReporting(assetId?: string): boolean {
    const { isBusy } = this.reportsOn(assetId).turns;
    if (isBusy) showShortToast(AppConstants.REQUEST_IN_PROCESS);
    return isBusy;
  }

  /** The answer belongs to the scanner or form on which the agent asked, not to the list beneath. */
  private report({
    assetId,
    send,
    body,
    events: [initiate, success, failure],
    eventData,
    result,
  }: Report): void {
    const asker = topScreen();
    const showResult = () =>
      NavigationHelper.push(ROUTE_KEYS.FullScreenMessage, resultLeadingTo(ROUTE_KEYS.AuditInventory, result));

    void this.reportsOn(assetId).turns.run(async () => {
      postBulkEvent(initiate, eventData);
      const answer = await send(body);
      const hasSucceeded = readFlag(answer.data, 'success');
      if (!hasSucceeded) showErrorModal(asker, { body: getErrorMsg(answer), orToast: true });
      else followUp(asker, showResult, result.title);
      postBulkEvent(hasSucceeded ? success : failure, eventData);
    });
  }
}
