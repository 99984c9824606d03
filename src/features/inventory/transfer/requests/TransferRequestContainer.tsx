/*
 * Shows one list of transfer requests, whose kind comes in as requestType. The provider's pager
 * holds the rows; the component loads it on opening, refreshes it after a change and feeds it to
 * the list. A pressed row leads through the provider to the detail page. The sent requests get a
 * titled page of their own around the same list.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import { Page } from '../../../../components/layout/Page';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { GenericList } from '../../../../components/lists/GenericList';
import { usePagedList } from '../../../../components/lists/usePagedList';
import { useObservable } from '../../../../utils/useObservable';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { retryOnScroll } from '../../common/rowParts';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryStrings } from '../../InventoryStrings';
import { RequestListRow } from './RequestListRow';
import { TransferRequestProviderImpl } from './TransferRequestProviderImpl';

/** After a decision the agent goes on to the dashboard. It loads again when they come back here. */
export const TransferRequestContainer = ({ requestType }: { requestType: string }) => {
  // The provider takes requestType when it is created, so each kind of list is given its own
  // mounted container.
  const provider = useDataProvider((life) => new TransferRequestProviderImpl(life, requestType));
  const { requests, navigateToRequestDetails } = provider;
  const { NO_REQUEST_MESSAGE, DEFAULT_ERROR_MSG } = InventoryStrings.RECEIVE_INVENTORY;
  const list = usePagedList(requests);
  // Tells a list that has not answered yet from one that answered with no rows. Without it an
  // agent would read that there are no requests while the first page is still on its way.
  const hasAnswer = useObservable(requests.state).pageCount > 0;
  useOnOpen(() => requests.load());
  useReloadAfterChange(requests.refresh);

  // An empty answer and a failed one have separate notices, so a failure does not pass for an
  // empty list. Scrolling is tied to the pager's retry.
  return (
    <Page>
      <GenericList
        {...list}
        {...retryOnScroll(requests.retry)}
        showLoader={!hasAnswer}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => (
          <RequestListRow
            request={item}
            requestType={requestType}
            onListItemPress={navigateToRequestDetails}
          />
        )}
        ListEmptyComponent={<InventoryNotice message={NO_REQUEST_MESSAGE} />}
        ErrorComponent={<InventoryNotice message={DEFAULT_ERROR_MSG} />}
      />
    </Page>
  );
};

export const SentRequestsContainer = () => (
  <TitledPage title={InventoryStrings.TRANSFER_INVENTORY.REQUESTS_SENT} ignoresBackKey>
    <TransferRequestContainer requestType={InventoryConstants.SENT_REQUESTS} />
  </TitledPage>
);
