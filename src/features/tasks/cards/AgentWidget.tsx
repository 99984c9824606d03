/*
 * Shows a one-line strip about who is responsible for a task. With an agent's name it shows that
 * name and a phone control; without one it offers a link to the agents who could serve the
 * location. The choice rests on the name alone, and the link posts an analytics event before it
 * navigates.
 */
import styled from 'styled-components/native';
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { AppLocation } from '../../../context/AppContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H12GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { PhoneCallWidget } from '../shared/PhoneCallWidget';
import { TaskConstants } from '../shared/TaskConstants';
import type { AgentMeta } from '../shared/taskRecords';

const Row = styled(FlexRowAlignCenter)`
  min-height: ${Spacing.S40}px;
  gap: ${Spacing.S8}px;
  padding: 0 ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${Color.Background.tertiaryTint};
`;

/**
 * Takes the free width, which pushes the phone control or the link to the right edge.
 */
const Caption = styled(Body.S().Regular)`
  flex: 1;
  color: ${Color.Text.placeholder};
`;

/** Who holds a task; when nobody does, the way to those who could. */
export const AgentWidget = ({
  agentMeta = {},
  location,
}: {
  agentMeta?: AgentMeta;
  /**
   * May be missing; the agent screen is then opened with undefined coordinates, so the link works
   * without a position.
   */
  location?: AppLocation;
}) => {
  const viewAgents = () => {
    // Marked as not bulk, since the link is pressed on a single strip.
    postEvent(AnalyticsEvents.ESCALATION_LIST_VIEW_ALL_SERVICEABLE_AGENT, { bulk: false, eventData: {} });
    NavigationHelper.navigate(ROUTERS.ServiceableAgent, {
      latitude: location?.lat,
      longitude: location?.lon,
    });
  };
  // An empty name counts as nobody, and the phone control is then left out even if agentMeta
  // carries a cta.
  return agentMeta.name ? (
    <Row>
      <Caption>
        {TaskConstants.ASSIGNED_TO}
        <H12GreyText>{agentMeta.name}</H12GreyText>
      </Caption>
      <PhoneCallWidget phoneWidget={agentMeta.cta} workflow={AppConstants.WORKFLOW_TYPE.TASK_END_POINT} />
    </Row>
  ) : (
    <Row>
      <Caption>{TaskConstants.SERVICEABLE_AGENTS}</Caption>
      <DebouncedTouchable hitSlop={10} onPress={viewAgents}>
        <H12AccentBoldText>{TaskConstants.VIEW}</H12AccentBoldText>
      </DebouncedTouchable>
    </Row>
  );
};
