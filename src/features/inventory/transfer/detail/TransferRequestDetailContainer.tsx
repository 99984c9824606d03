/*
 * Shows the page of one transfer request. The outer component reads the route's props, and the
 * inner one creates the provider, starts the load on opening and follows the provider's state.
 * That state picks the loader, the detail or an error notice, while the footer sends the agent's
 * decision back to the same provider.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { MaskedLoader } from '../../../../components/layout/MaskedLoader';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { readShown, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { getReqReceiveAgentName } from '../../InventoryHelper';
import { InventoryStrings } from '../../InventoryStrings';
import { DecisionFooter } from './DecisionFooter';
import { RequestDetail } from './RequestDetail';
import { TransferRequestDetailProviderImpl } from './TransferRequestDetailProviderImpl';

interface TransferRequestDetailProps {
  requestId: string;
  /** The kind of list that the request was opened from. */
  requestType: string;
}

const OneRequest = ({ requestId, requestType }: TransferRequestDetailProps) => {
  // The provider takes the id once, when it is created. A new id therefore needs a new OneRequest,
  // which the key in the container below brings about.
  const provider = useDataProvider((life) => new TransferRequestDetailProviderImpl(life, requestId));
  const { isLoading, request, isDeciding } = useObservable(provider.state);
  const { TRANSFER_INVENTORY, ERROR, SOMETHING_WENT_WRONG } = InventoryStrings;
  useOnOpen(provider.getPendingRequestDetail);

  // A missing request means a failed load only once isLoading is false. Until then the loader
  // covers this choice, so the notice does not flash up first.
  const loaded = request ? (
    <RequestDetail request={request} agentName={getReqReceiveAgentName(requestType, request)} />
  ) : (
    <InventoryNotice title={ERROR.DEFAULT_ERROR} message={SOMETHING_WENT_WRONG} />
  );

  return (
    <TitledPage title={TRANSFER_INVENTORY.TRANSFER_REQUESTS} ignoresBackKey>
      <Flex1>{isLoading ? <Loader /> : loaded}</Flex1>
      <DecisionFooter provider={provider} requestType={requestType} />
      {isDeciding ? <MaskedLoader /> : null}
    </TitledPage>
  );
};

/** A push can name another request while one is open: rows and consent of the first must not count for it. */
export const TransferRequestDetailContainer = (props: Partial<TransferRequestDetailProps>) => {
  // The id serves as key too: when it changes, React drops the old OneRequest with its state and
  // mounts a fresh one that loads from the start. With an empty id nothing is fetched, and the
  // page ends on the error notice.
  const requestId = readShown(props, 'requestId');
  return <OneRequest key={requestId} requestId={requestId} requestType={readText(props, 'requestType')} />;
};
