import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { ScanDeviceQR } from '../../common/device/ScanDeviceQR';
import { InventoryStrings } from '../../InventoryStrings';
import { ScanDeviceProviderImpl } from './ScanDeviceProviderImpl';

/** Looks any device up by its label. */
export const ScanDevice = () => {
  const provider = useDataProvider((life) => new ScanDeviceProviderImpl(life));

  return (
    <ScanDeviceQR
      isContinuousScan
      headingText={InventoryStrings.DEVICE_DETAIL.GET_INVENTORY_DETAIL}
      primaryBtnPress={provider.navigateToDeviceIDForm}
      onScanResult={provider.verifyBtn}
    />
  );
};
