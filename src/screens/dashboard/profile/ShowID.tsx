/*
 * Renders a text link to the digital ID card, or nothing when the photo is not approved or the
 * role lacks the permission. A press posts an analytics event and then navigates to the card,
 * naming the dashboard as parent screen.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { AgentIDDataStore } from '../shared/agentId/AgentIDDataStore';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';
import { AgentIdTexts } from '../shared/agentId/AgentIdTexts';

const Label = styled(Body.S().Bold)`
  color: ${Color.Main.secondary};
`;

interface ShowIDProps {
  /**
   * Empty while the photo's state is unknown, which hides the link.
   */
  status: string;
  agentId: string;
}

/** Opens the agent's digital ID card, once the photo on it is approved. */
export const ShowID = ({ status, agentId }: ShowIDProps) => {
  // Both conditions must hold: an approved photo alone does not show the link to a role without
  // the show-ID permission.
  if (
    status !== AgentIDUploadStatus.APPROVED ||
    !checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_GET_SHOW_ID_ACCESS)
  ) {
    return null;
  }
  const open = () => {
    const { agentId: storedAgentId } = AgentIDDataStore.getInstance().getAgentIDStatus();
    postBulkEvent(AnalyticsEvents.AGENTID_SHOWID_HOME_CLICKED, { agentId: storedAgentId });
    // Opens the card of the agent given in the props.
    NavigationHelper.navigate(ROUTERS.DigitalIDCardScreen, {
      agentId,
      parentScreen: ROUTERS.ZubDashboard,
    });
  };
  return (
    <DebouncedTouchable activeOpacity={1} aria-label={AgentIdTexts.showID} onPress={open}>
      <Label>{AgentIdTexts.showID}</Label>
    </DebouncedTouchable>
  );
};
