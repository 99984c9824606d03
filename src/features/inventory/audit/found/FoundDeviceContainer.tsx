import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { readText } from '../../../../utils/read';
import { ScanDeviceQR } from '../../common/device/ScanDeviceQR';
import { InventoryStrings } from '../../InventoryStrings';
import { FoundDeviceProviderImpl } from './FoundDeviceProviderImpl';

interface FoundDeviceProps {
  assetType?: string;
}

/** Brings a device that was reported lost back into the inventory. */
export const FoundDeviceContainer = (props: FoundDeviceProps) => {
  const provider = useDataProvider(() => new FoundDeviceProviderImpl());
  const assetType = readText(props, 'assetType') || undefined;

  return (
    <ScanDeviceQR
      headingText={InventoryStrings.FOUND_DEVICE.DEVICE_ID_TITLE}
      assetType={assetType}
      primaryBtnPress={() => provider.navigateToDeviceForm(assetType)}
      onScanResult={provider.markAsFound}
    />
  );
};
