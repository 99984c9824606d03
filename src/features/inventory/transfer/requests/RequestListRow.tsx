/*
 * Draws one request in a list as a pressable block: the other agent's name, the number of devices
 * and the id strip. The kind of list decides which agent is named and what stands at the right
 * edge.
 */
import styled from 'styled-components/native';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText, H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { PressableInventoryRow, RowArrow, RowLines } from '../../common/rowParts';
import { StateTag } from '../../common/StateTag';
import { InventoryConstants } from '../../InventoryConstants';
import { getReqReceiveAgentName } from '../../InventoryHelper';
import { InventoryStrings } from '../../InventoryStrings';
import { RequestIdStrip } from '../RequestIdStrip';
import type { TransferRecord } from '../TransferRecord';

const Block = styled(PressableInventoryRow)`
  flex-direction: column;
  align-items: stretch;
`;

const DeviceCount = styled(H14GreyText)`
  text-decoration-line: underline;
`;

interface RequestListRowProps {
  request: TransferRecord;
  requestType: string;
  /**
   * Gets the request's id and not the record, as the detail page loads the request anew.
   */
  onListItemPress: (transferRequestId: string) => void;
}

export const RequestListRow = ({ request, requestType, onListItemPress }: RequestListRowProps) => {
  // Outside the history the state is left empty, and the row shows an arrow. A past request shows
  // its state as a tag, or the arrow if the record names none.
  const state = requestType === InventoryConstants.HISTORY ? request.currentTransferRequestState : '';

  return (
    <Block onPress={() => onListItemPress(request.transferRequestId)}>
      <FlexRowAlignCenter>
        <RowLines>
          <H16PrimaryBoldText>{getReqReceiveAgentName(requestType, request)}</H16PrimaryBoldText>
          <DeviceCount>{request.assetCount + InventoryStrings.INVENTORY}</DeviceCount>
        </RowLines>
        {state ? <StateTag state={state} /> : <RowArrow />}
      </FlexRowAlignCenter>
      <RequestIdStrip request={request} />
    </Block>
  );
};
