/*
 * Lays out one loaded request in a scrolling page: the other agent, the number of devices, the
 * request's id strip and a numbered line for each device. It holds no state and draws only what
 * the props give it.
 */
import styled from 'styled-components/native';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import {
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H20PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { Padded } from '../../common/pageSpacing';
import { InventoryStrings } from '../../InventoryStrings';
import { RequestIdStrip } from '../RequestIdStrip';
import type { TransferRecord } from '../TransferRecord';

const Content = styled(Padded)`
  gap: ${Spacing.S12}px;
`;

export const RequestDetail = ({ request, agentName }: { request: TransferRecord; agentName?: string }) => {
  const { INVENTORY_REQUESTED, INVENTORY } = InventoryStrings.TRANSFER_INVENTORY;
  // Both counts below come from this list and not from assetCount, which is read from another
  // field, so they agree with the rows shown.
  const assets = request.maskedAssetIdObjList;

  // An assetType of 'SIM_CARD' with two devices reads 'SIM CARD:  2', and the rows count from 1.
  // The index stands in as key where assetId is empty, so that such rows do not share one.
  return (
    <KefScrollView>
      <Content>
        <H20PrimaryBoldText role="heading">{agentName}</H20PrimaryBoldText>
        <H14GreyText>{assets.length + INVENTORY_REQUESTED}</H14GreyText>
        <RequestIdStrip request={request} />
        <H14PrimaryBoldText>{`${request.assetType.replaceAll('_', ' ')}:  ${assets.length}`}</H14PrimaryBoldText>
        {assets.map(({ assetId, maskedAssetId }, index) => (
          <FlexRow key={assetId || index}>
            <H14GreyText style={{ flex: 1 }}>{INVENTORY + (index + 1)}</H14GreyText>
            <H14PrimaryText style={{ flex: 2 }}>{`:  ${maskedAssetId}`}</H14PrimaryText>
          </FlexRow>
        ))}
      </Content>
    </KefScrollView>
  );
};
