import { IconRegistry } from '../../../../constants/IconRegistry';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { placeOf, topScreen } from '../../../../navigation/openScreens';
import { isUnanswered } from '../../../../net/resultHandlers';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readFlag } from '../../../../utils/read';
import { openDeviceIDForm } from '../../common/device/DeviceIDForm';
import type { DeviceTextHandler } from '../../common/device/ScanDeviceQR';
import { resultLeadingTo } from '../../common/FullScreenMessage';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';

const { FOUND_DEVICE } = InventoryStrings;

const resultOf = (isFound: boolean) =>
  resultLeadingTo(
    ROUTE_KEYS.InventoryDashboard,
    isFound
      ? {
          svgImage: IconRegistry.PingSuccess,
          title: FOUND_DEVICE.FOUND_DEVICE_TITLE,
          message: FOUND_DEVICE.FOUND_DEVICE_MESSAGE,
        }
      : {
          svgImage: IconRegistry.ErrorFilled,
          title: FOUND_DEVICE.DEVICE_IS_LOST,
          message: FOUND_DEVICE.DEVICE_IS_LOST_MESSAGE,
        },
  );

export class FoundDeviceProviderImpl {
  /** A second call for the same device would be refused, and its answer cover the success. */
  private readonly requests = new OneAtATime();

  readonly markAsFound: DeviceTextHandler = (assetId, assetType) => {
    const asker = topScreen();
    void this.requests.run(async () => {
      const result = await InventoryDataSource.markAsFoundAsset({
        assetId,
        assetType,
        entityType: InventoryConstants.FOS_AGENT,
      });
      const isFound = readFlag(result.data, 'success');
      // Only the service can say that a device was not lost.
      if (!isFound && (isUnanswered(result) || placeOf(asker) < 0))
        showErrorModal(asker, { body: getErrorMsg(result), orToast: true });
      else {
        const showResult = () => NavigationHelper.push(ROUTE_KEYS.FullScreenMessage, resultOf(isFound));
        followUp(asker, showResult, FOUND_DEVICE.FOUND_DEVICE_MESSAGE);
      }
    });
  };

  navigateToDeviceForm(assetType?: string): void {
    if (this.requests.isBusy) return;
    openDeviceIDForm({
      title: FOUND_DEVICE.DEVICE_ID_TITLE,
      inputTitle: FOUND_DEVICE.ENTER_DEVICE_ID,
      inputSubTitle: FOUND_DEVICE.ENTER_DEVICE_ID_SUBTITLE,
      verifyBtnPress: this.markAsFound,
      assetType,
    });
  }
}
