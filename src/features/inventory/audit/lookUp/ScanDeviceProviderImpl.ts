import { topScreen, whenBackOn } from '../../../../navigation/openScreens';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readRecord, readShown } from '../../../../utils/read';
import { openDeviceIDForm } from '../../common/device/DeviceIDForm';
import { getUpdateAtDate, readInstant, refusalMsg } from '../../InventoryHelper';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';

const { SCAN_DEVICE, BOTTON_TEXT, RECEIVE_INVENTORY, DEVICE_DETAIL } = InventoryStrings;

const LOOK_UP_SCREENS = [ROUTE_KEYS.ScanQRDevice, ROUTE_KEYS.DeviceIDForm, ROUTE_KEYS.DeviceScanSuccess];

export class ScanDeviceProviderImpl {
  /** The camera reports the same label again and again. */
  private readonly lookUps = new OneAtATime();

  constructor(private readonly life: ScreenLife) {}

  /** The details take the place of the scanner or the form, whichever asked. */
  readonly verifyBtn = (scannerInput: string): void => {
    const asker = topScreen();
    void this.lookUps.run(async () => {
      try {
        const { data } = await InventoryDataSource.deviceDetailByQr({ scannerInput });
        const deviceDetail = readRecord(data, 'data');
        whenBackOn(asker, () => NavigationHelper.replace(ROUTE_KEYS.DeviceScanSuccess, { deviceDetail }));
      } catch (failure) {
        showErrorModal(asker, { body: refusalMsg(failure, RECEIVE_INVENTORY.NO_DEVICE_FOUND) });
      }
    });
  };

  readonly navigateToDeviceIDForm = (): void => {
    if (this.lookUps.isBusy) return;
    openDeviceIDForm({
      title: SCAN_DEVICE.SCAN_DEVICE_QR,
      inputTitle: SCAN_DEVICE.ENTER_DEVICE_ID,
      verifyBtnPress: this.verifyBtn,
      buttonTitle: BOTTON_TEXT.SEARCH,
      onBackPress: this.navigateToInventoryDashboard,
    });
  };

  readonly navigateToInventoryDashboard = (): void =>
    void wayOut(this.life, ROUTE_KEYS.InventoryDashboard, { flow: LOOK_UP_SCREENS });

  /** After a typed id the scanner is still open beneath: another one would have to be closed twice. */
  readonly navigateToScan = (): void => void wayOut(this.life, ROUTE_KEYS.ScanQRDevice);

  createScannedDeviceDetailRows(detail: unknown): { label: string; value: string }[] {
    return [
      { label: DEVICE_DETAIL.INVENTORY_ID, value: readShown(detail, 'maskedAssetId') },
      { label: DEVICE_DETAIL.INVENTORY_TYPE, value: readShown(detail, 'assetType') },
      { label: DEVICE_DETAIL.INVENTORY_STATE, value: readShown(detail, 'assetStatus') },
      { label: DEVICE_DETAIL.OWNED_BY, value: readShown(detail, 'ownerName') },
      { label: DEVICE_DETAIL.LAST_UPDATE_AT, value: getUpdateAtDate(readInstant(detail, 'updatedAt')) },
      { label: DEVICE_DETAIL.BRAND_CODE, value: readShown(detail, 'brandCode') },
      { label: DEVICE_DETAIL.DEVICE_VARIANT, value: readShown(detail, 'deviceVariantType') },
    ];
  }
}
