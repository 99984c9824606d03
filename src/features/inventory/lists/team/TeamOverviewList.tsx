/*
 * Turns a team's raw entries into typed summaries and draws them as a list under a banner with the
 * total. The container reads the entries and passes both in; pressing a row opens that agent's
 * detail screen.
 */
import styled from 'styled-components/native';
import { GenericList } from '../../../../components/lists/GenericList';
import { H12GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readNumber, readShown, readText } from '../../../../utils/read';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { PressableInventoryRow, RowArrow, RowLines } from '../../common/rowParts';
import { StateTag } from '../../common/StateTag';
import { RedirectionAction } from '../../framework/RedirectionAction';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';

const { TEAM_OVERVIEW } = InventoryStrings;

export interface AgentAssetSummary {
  agentId: string;
  agentName: string;
  agentNumber: string;
  agentType: string;
  deviceCount: number;
}

/**
 * Entries arrive as unknown data, so each field goes through a reader for its kind and the rows
 * below can rely on the types.
 */
export const readAgentAssetSummary = (entry: unknown): AgentAssetSummary => ({
  agentId: readShown(entry, 'agentId'),
  agentName: readText(entry, 'agentName'),
  agentNumber: readShown(entry, 'agentNumber'),
  agentType: readText(entry, 'agentType'),
  deviceCount: readNumber(entry, 'deviceCount'),
});

const TotalBanner = styled(H14PrimaryBoldText)`
  margin: ${Spacing.S16}px ${Spacing.S16}px ${Spacing.S4}px;
  padding: ${Spacing.S12}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.secondaryTint};
`;

/**
 * The name travels along with the id because the detail screen uses it as its title, while the id
 * decides whose data is loaded there. The tag joins the count and its label into one text.
 */
const TeamListRow = ({ agentId, agentName, agentNumber, agentType, deviceCount }: AgentAssetSummary) => (
  <PressableInventoryRow
    onPress={() => RedirectionAction.push(ROUTE_KEYS.AgentInventoryDetail, { agentId, agentName })}
  >
    <RowLines>
      <H14PrimaryText>{`${agentName} (${agentType})`}</H14PrimaryText>
      <H12GreyText>{agentNumber}</H12GreyText>
    </RowLines>
    <StateTag
      state={deviceCount + TEAM_OVERVIEW.INVENTORY}
      color={Color.Tag.success}
      background={Color.Background.primaryTint}
    />
    <RowArrow />
  </PressableInventoryRow>
);

/**
 * The total is the caller's figure and is not summed from the rows, so the two can differ. At 0
 * the banner is left out, whereas the notice for an empty list depends on the agents alone. The
 * index in the key separates two entries with the same id.
 */
export const TeamOverviewList = ({ agents, total }: { agents: AgentAssetSummary[]; total: number }) => (
  <>
    {total === 0 ? null : <TotalBanner>{TEAM_OVERVIEW.TOTAL_INVENTORY + total}</TotalBanner>}
    <GenericList
      data={agents}
      keyExtractor={({ agentId }, index) => agentId + index}
      renderItem={({ item }) => <TeamListRow {...item} />}
      ListEmptyComponent={<InventoryNotice message={TEAM_OVERVIEW.NO_AGENT} />}
    />
  </>
);
