/*
 * Lets the agent type in a device id and hands it to the provider, which checks and adds the
 * device. The form keeps no draft of its own: the route's props go to the provider once, and a
 * mask covers the page while an add is running.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { MaskedLoader } from '../../../../components/layout/MaskedLoader';
import { Page } from '../../../../components/layout/Page';
import { useObservable } from '../../../../utils/useObservable';
import { DeviceIdEntry } from '../../common/device/DeviceIDForm';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { ReceiveInventoryFormProviderImpl } from './ReceiveInventoryFormProviderImpl';

/** Adds a device whose label cannot be scanned. Every way off it leads to the scanner of the same request. */
export const ReceiveInventoryForm = ({ fromEntityId, assetType, transferRequestId }: TransferDraft) => {
  // Only these three fields of the draft are passed on; the provider builds the scanner's params
  // from them.
  const provider = useDataProvider(
    (life) => new ReceiveInventoryFormProviderImpl(life, { fromEntityId, assetType, transferRequestId }),
  );
  const { isAdding } = useObservable(provider.state);

  return (
    <Page>
      <DeviceIdEntry
        title={InventoryStrings.TRANSFER_INVENTORY.ENTER_DEVICE_ID}
        label={InventoryStrings.SCAN_DEVICE.ENTER_DEVICE_ID}
        buttonTitle={InventoryStrings.BOTTON_TEXT.ADD}
        onSubmit={provider.verifyDevice}
        onBack={provider.returnToScanner}
      />
      {isAdding ? <MaskedLoader /> : null}
    </Page>
  );
};
