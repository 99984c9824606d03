/*
 * Shows a team in two tabs, active and inactive agents. Both use the same list screen and differ
 * only in the flag they pass to it.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { InventoryTabs } from '../../common/InventoryTabs';
import { InventoryStrings } from '../../InventoryStrings';
import { TeamOverviewListContainer } from './TeamOverviewListContainer';

export const TeamOverviewRootAppBar = () => (
  <RootAppBar hideClose title={InventoryStrings.TEAM_OVERVIEW.TEAM_LIST} />
);

interface TeamOverviewTabsProps {
  /** Opens on the active agents. */
  activeAgent?: boolean;
  /** Whose team; without it, the signed-in agent's. */
  agentId?: string;
}

/**
 * Only an explicit true opens the active tab; false and a missing value both open the inactive
 * one.
 */
export const TeamOverviewTabs = ({ activeAgent, agentId }: TeamOverviewTabsProps) => {
  const { ACTIVE_AGENTS, INACTIVE_AGENTS } = InventoryStrings.TEAM_OVERVIEW_WIDGET;

  // The key changes with the agent, so another agent's team starts with fresh tabs instead of the
  // loaded ones.
  return (
    <InventoryTabs
      key={JSON.stringify(agentId)}
      screen={TeamOverviewListContainer}
      tabs={[
        { name: ROUTERS.ActiveTeamOverviewList, label: ACTIVE_AGENTS, props: { isActive: true, agentId } },
        {
          name: ROUTERS.InactiveTeamOverviewList,
          label: INACTIVE_AGENTS,
          props: { isActive: false, agentId },
        },
      ]}
      initialRoute={activeAgent === true ? ROUTERS.ActiveTeamOverviewList : ROUTERS.InactiveTeamOverviewList}
    />
  );
};
