import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { Loader } from '../../../../uikit/status/Loader';
import { useObservable } from '../../../../utils/useObservable';
import { DeviceScanner } from '../../common/device/DeviceScanner';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { InventoryStrings } from '../../InventoryStrings';
import { ReceiveInventoryScanProviderImpl } from './ReceiveInventoryScanProviderImpl';

interface ReceiveInventoryScanProps {
  /** The giving agent. */
  agentId: string;
  assetType: string;
  /** Without it a request is opened. */
  transferRequestId?: string;
}

/** Adds one device after the other to a request, by their labels. */
export const ReceiveInventoryScan = ({
  agentId,
  assetType,
  transferRequestId,
}: ReceiveInventoryScanProps) => {
  const provider = useDataProvider(
    (life) =>
      new ReceiveInventoryScanProviderImpl(life, {
        fromEntityId: agentId,
        assetType,
        transferRequestId: transferRequestId || undefined,
      }),
  );
  const { draft, errorMsg, isAdding, banner } = useObservable(provider.state);
  const { TRANSFER_INVENTORY, BOTTON_TEXT, ERROR } = InventoryStrings;
  useOnOpen(provider.init);

  const opening = errorMsg ? (
    <InventoryNotice title={ERROR.DEFAULT_ERROR} message={errorMsg} retryBtn={provider.init} />
  ) : (
    <Loader />
  );

  return (
    <TitledPage title={TRANSFER_INVENTORY.SCAN_INVENTORY} ignoresBackKey>
      {draft.transferRequestId ? (
        <DeviceScanner
          isContinuousScan
          loading={isAdding}
          onDeviceRead={provider.verifyDevice}
          primaryBtnPress={provider.navigateToRecieveForm}
          messageText={banner?.txt}
          messageType={banner?.type}
          footerBtnTxt={BOTTON_TEXT.PROCEED}
          footerBtnClick={provider.initTransfer}
        />
      ) : (
        opening
      )}
    </TitledPage>
  );
};
