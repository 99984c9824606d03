/*
 * Draws a narrow strip that identifies a transfer request by its masked id, with its date beside
 * it.
 */
import styled from 'styled-components/native';
import { FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getTransferDate, maskString } from '../InventoryHelper';
import { InventoryStrings } from '../InventoryStrings';
import type { TransferRecord } from './TransferRecord';

/**
 * Wrapping lets the date move to a second line when both texts do not fit side by side. A request
 * without createdAt shows the id alone.
 */
const Strip = styled(FlexRow)`
  flex-wrap: wrap;
  justify-content: space-between;
  padding: ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${Color.Background.mediumTertiary};
`;

/** Which request this is, and when it was raised. */
export const RequestIdStrip = ({ request }: { request: TransferRecord }) => (
  <Strip>
    <H12GreyText>
      {InventoryStrings.TRANSFER_INVENTORY.ID + maskString(request.transferRequestId)}
    </H12GreyText>
    {request.createdAt ? <H12GreyText>{getTransferDate(request.createdAt)}</H12GreyText> : null}
  </Strip>
);
