/*
 * Shows a strip that leads to the agent's ID card, or nothing at all. Each render reads the
 * agent's id and status anew, and the strip needs both the right status and a user permission. A
 * press reports the event first and then pushes the card screen, both with the id read in that
 * render.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AgentIDDataProvider } from '../../../screens/dashboard/shared/agentId/AgentIDDataProvider';
import { AgentIDUploadStatus } from '../../../screens/dashboard/shared/agentId/AgentIDUploadStatus';
import { H12AccentBoldText, H12GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { Separator } from '../cards/cardStyles';

const Strip = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

/**
 * Takes the width that the SHOW ID text leaves, so a long note wraps instead of pushing that text
 * out of the row.
 */
const Note = styled(H12GreyText)`
  flex: 1;
  padding-left: ${Spacing.S8}px;
  border-left-width: 2px;
  border-left-color: ${Color.Tag.alert};
`;

const NoteMark = styled(Body.S().Bold)`
  color: ${Color.Tag.alert};
`;

/** Opens the agent's ID card, once the photo on it is approved. */
export const ShowIDInTask = () => {
  // Nothing here subscribes to the status, so a later approval shows only when this component
  // renders again.
  const { agentId, agentIdStatus } = new AgentIDDataProvider().getAgentIDForTaskStatus();
  if (
    agentIdStatus !== AgentIDUploadStatus.APPROVED ||
    !checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_GET_SHOW_ID_ACCESS)
  ) {
    // Leaves before the fragment, so the separator goes together with the strip.
    return null;
  }
  // The card screen is told that the task list is its parent, as a fixed route name.
  const open = () => {
    postBulkEvent(AnalyticsEvents.ENTITY_LISTING_SHOW_ID, { agentId });
    NavigationHelper.push(ROUTERS.DigitalIDCardScreen, { agentId, parentScreen: ROUTERS.TaskList });
  };
  return (
    <>
      <Separator />
      <Strip onPress={open}>
        <Note>
          <NoteMark>{'Note: '}</NoteMark>
          {' Show your ID card to the merchant \nto gain their trust'}
        </Note>
        <H12AccentBoldText>SHOW ID</H12AccentBoldText>
      </Strip>
    </>
  );
};
