import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { AppConstants } from '../../../../constants/AppConstants';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { Loader } from '../../../../uikit/status/Loader';
import { useObservable } from '../../../../utils/useObservable';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferDraft } from '../TransferDraft';
import { ReviewInventory } from './ReviewInventory';
import { ReviewInventoryProviderImpl } from './ReviewInventoryProviderImpl';

const ReviewBody = ({ provider }: { provider: ReviewInventoryProviderImpl }) => {
  const { isLoading, hasFailed, assetList } = useObservable(provider.state);

  if (isLoading) return <Loader />;
  if (hasFailed) {
    return (
      <InventoryNotice
        url={AppConstants.ERROR_IMAGE_URL}
        title={InventoryStrings.RECEIVE_INVENTORY.NO_REQUEST_MESSAGE}
        retryBtn={provider.fetchTransferReqDetail}
      />
    );
  }
  return (
    <>
      <ReviewInventory
        assetList={assetList}
        removeTransferAsset={provider.removeTransferPopUp}
        scanMore={provider.navigateToScan}
      />
      <FullWidthFooterButton
        buttonTitle={InventoryStrings.BOTTON_TEXT.REQUEST_TRANSFER}
        disabled={assetList.length === 0}
        buttonPress={provider.submitTransferRequest}
      />
    </>
  );
};

/** The devices of a request before it is sent. The arrow returns to the scanner; the back key leaves the request. */
export const ReviewInventoryContainer = ({ fromEntityId, assetType, transferRequestId }: TransferDraft) => {
  const provider = useDataProvider(
    (life) => new ReviewInventoryProviderImpl(life, { fromEntityId, assetType, transferRequestId }),
  );
  useOnOpen(provider.fetchTransferReqDetail);
  useReloadAfterChange(provider.fetchTransferReqDetail);

  return (
    <TitledPage
      title={InventoryStrings.TRANSFER_INVENTORY.REVIEW_INVENTORY}
      ignoresBackKey
      onBack={provider.goBack}
    >
      <ReviewBody provider={provider} />
    </TitledPage>
  );
};
