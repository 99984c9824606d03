/*
 * Puts the received requests and the history side by side as two tabs. Both use the same list
 * screen and differ only in the requestType passed to it, which selects the source and the look of
 * the rows.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { InventoryTabs } from '../../common/InventoryTabs';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryStrings } from '../../InventoryStrings';
import { TransferRequestContainer } from './TransferRequestContainer';

const { TRANSFER_INVENTORY } = InventoryStrings;
const { RECEIVED_REQUESTS, HISTORY } = InventoryConstants;

export const TransferRequestRootAppBar = () => (
  <RootAppBar hideClose title={TRANSFER_INVENTORY.TRANSFER_REQUESTS} />
);

interface TransferRequestTabsProps {
  /** Chooses the tab shown first. */
  requestType?: string;
}

/**
 * Only RECEIVED_REQUESTS opens the first tab. Any other value, or none at all, opens the history,
 * so a caller who wants the waiting requests must say so.
 */
export const TransferRequestTabs = ({ requestType }: TransferRequestTabsProps) => (
  <InventoryTabs
    screen={TransferRequestContainer}
    tabs={[
      {
        name: ROUTERS.ReceiveList,
        label: TRANSFER_INVENTORY.PENDING_REVIEW,
        props: { requestType: RECEIVED_REQUESTS },
      },
      { name: ROUTERS.ReceiveHistory, label: TRANSFER_INVENTORY.HISTORY, props: { requestType: HISTORY } },
    ]}
    initialRoute={requestType === RECEIVED_REQUESTS ? ROUTERS.ReceiveList : ROUTERS.ReceiveHistory}
  />
);
