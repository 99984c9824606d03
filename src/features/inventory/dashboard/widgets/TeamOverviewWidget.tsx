/*
 * Loads a team's numbers of active and inactive agents on mounting and draws a card for each
 * number that isn't zero. The action stores the answer at `data.userData` and its outcome in the
 * API status, and `TeamCounts` turns these into an error line, the cards or nothing. A press opens
 * the team screen for the chosen group.
 */
import styled from 'styled-components/native';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../../uikit/touchables/KefPressable';
import { readNumber } from '../../../../utils/read';
import { readApiStatus } from '../../framework/ApiAction';
import { quenboView } from '../../framework/AppQuenboUI';
import { ActionTriggers } from '../../framework/frameworkEnums';
import type { ViewMaps } from '../../framework/frameworkTypes';
import { GET_TEAM_OVERVIEW, getAction } from '../../framework/inventoryUrls';
import { eventOperation, updateOperation } from '../../framework/Operation';
import { RedirectionAction } from '../../framework/RedirectionAction';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import { WidgetCardRow, WidgetFigure, WidgetSection } from './WidgetSection';

/**
 * Joins the action that records the status with `TeamCounts`, which reads it.
 */
const API_STATUS_KEYS = { TEAM_OVERVIEW: 'teamOverview' };

const createGetTeamOverview = () => {
  // Stores the whole answer and not single fields, so `TeamCounts` finds `activeAgents` and
  // `inactiveAgents` below `userData`.
  const setAgentCount = updateOperation('data.userData', '{{args}}');
  const setApiError = updateOperation('error.stats', '{{args.data}}');
  const callSuccessEvent = eventOperation(AnalyticsEvents.TEAM_OVERVIEW_SUCCESS, {
    activeAgent: '{{args.activeAgents}}',
    inactiveAgents: '{{args.inactiveAgents}}',
  });
  const callFailureEvent = eventOperation(AnalyticsEvents.TEAM_OVERVIEW_FAILURE);

  return getAction(GET_TEAM_OVERVIEW, API_STATUS_KEYS.TEAM_OVERVIEW)
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .onSuccess({ dataPath: 'data.data', operations: [setAgentCount, callSuccessEvent] })
    .onError({ operations: [setApiError, callFailureEvent] });
};

/**
 * With 0.5 each, two cards fill the row evenly, and a card on its own keeps to half of it and
 * doesn't stretch.
 */
const Card = KefPressable`
  flex: 0.5;
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S16}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.mediumTertiary};
`;

const CardMessage = Body.S().Regular;

/**
 * Has side padding of its own because it is drawn outside `WidgetSection`, whose padding the cards
 * rely on.
 */
const FailureLine = styled(Body.S().Regular)`
  padding: 0 ${Spacing.S16}px;
  color: ${Color.Tag.error};
`;

const TeamViewCard = ({
  title,
  message,
  onPress,
}: {
  title: number;
  message: string;
  onPress: () => void;
}) => (
  <Card onPress={onPress}>
    <WidgetFigure>{title}</WidgetFigure>
    <CardMessage numberOfLines={2}>{message}</CardMessage>
  </Card>
);

interface TeamOverviewProps {
  /** Whose team; without it, the signed-in agent's. */
  agentId?: string;
}

const TeamCounts = ({ data, apiStatus, agentId }: TeamOverviewProps & ViewMaps) => {
  const { isError, message } = readApiStatus(apiStatus, API_STATUS_KEYS.TEAM_OVERVIEW);
  // Comes before the counts are looked at, so a failure shows its message and isn't taken for an
  // empty team.
  if (isError) return <FailureLine numberOfLines={2}>{message}</FailureLine>;

  const { ACTIVE_AGENTS, INACTIVE_AGENTS } = InventoryStrings.TEAM_OVERVIEW_WIDGET;
  // With 4 active and 0 inactive agents just the active card remains. The `activeAgent` flag
  // travels with its count, so the press names the right group even when the other card has been
  // dropped.
  const cards = [
    { activeAgent: true, label: ACTIVE_AGENTS, count: readNumber(data, 'userData.activeAgents') },
    { activeAgent: false, label: INACTIVE_AGENTS, count: readNumber(data, 'userData.inactiveAgents') },
  ].filter(({ count }) => count !== 0);
  // Returns before the section is drawn, so its heading and border disappear along with the cards.
  if (cards.length === 0) return null;

  // The labels serve as React keys and therefore have to differ. `agentId` goes along with the
  // press, so the screen that opens concerns the same team.
  return (
    <WidgetSection heading={InventoryStrings.TEAM_OVERVIEW.TEAM_OVERVIEW_HEADING}>
      <WidgetCardRow>
        {cards.map(({ activeAgent, label, count }) => (
          <TeamViewCard
            key={label}
            title={count}
            message={label}
            onPress={() => RedirectionAction.push(ROUTE_KEYS.TeamOverviewTab, { activeAgent, agentId })}
          />
        ))}
      </WidgetCardRow>
    </WidgetSection>
  );
};

/** The active and inactive agents of a team. For somebody without a team it takes no room. */
export const TeamOverviewWidget = quenboView<TeamOverviewProps>((ui) =>
  ui.addAction(createGetTeamOverview()).addComponent(TeamCounts),
);
