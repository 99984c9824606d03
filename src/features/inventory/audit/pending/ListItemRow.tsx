import styled from 'styled-components/native';
import { H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import type { ColorToken } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { DevicePicture, PressableInventoryRow, RowArrow, RowLines } from '../../common/rowParts';
import { StateTag } from '../../common/StateTag';
import { getAuditDueDateTxt } from '../../InventoryHelper';
import type { PendingDevice } from './PendingDevice';

const DueText = styled(Body.S().Regular)<{ $color: ColorToken }>`
  color: ${({ $color }) => $color};
`;

interface ListItemRowProps extends PendingDevice {
  noBorder?: boolean;
  onClick: (assetId?: string, assetType?: string) => void;
}

export const ListItemRow = ({ noBorder, onClick, ...device }: ListItemRowProps) => {
  const { dueDay, color } = getAuditDueDateTxt(device.auditDueBy, device.lastOwnershipClaimedAt);

  return (
    <PressableInventoryRow $noBorder={noBorder} onPress={() => onClick(device.assetId, device.assetType)}>
      <DevicePicture />
      <RowLines>
        <StateTag state={device.assetStatus} color={Color.Tag.success} background={Color.Tag.bgSuccess} />
        <H14PrimaryText>{device.maskedAssetId}</H14PrimaryText>
        <DueText $color={color || Color.Text.medium}>{dueDay}</DueText>
      </RowLines>
      <RowArrow width={12} height={12} />
    </PressableInventoryRow>
  );
};
