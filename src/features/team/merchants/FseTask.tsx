/*
 * Shows the open onboardings of one agent, or an empty view when the passed record names no agent.
 * The screen reads the agent's id, reports its opening, and hands the id and the row component to
 * the pending list. That list in turn gives the row its record, its index and its press handler.
 * While the store reports a running request, a loader covers the whole screen.
 */
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { EmptyState } from '../../../components/lists/EmptyState';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { useIsRequestRunning } from '../../../store/storeHooks';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H12GreyText, H12PrimaryText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import type { PendingRowProps } from '../../onboarding/shared/PendingMerchantList';
import { PendingMerchantList } from '../../onboarding/shared/PendingMerchantList';
import { MerchantAvatar } from '../../store/shared/MerchantAvatar';

const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const Stage = styled(H12PrimaryText)`
  color: ${Color.Tag.alert};
`;

/**
 * The row knows nothing of what a press does, since the handler comes in from the list. The name
 * is read once because the avatar and the title both need it.
 */
const AgentPendingRow = ({ row, index, onPress }: PendingRowProps) => {
  const name = readText(row, 'name');
  return (
    <Row onPress={onPress}>
      <MerchantAvatar name={name} index={index} />
      <Flex1>
        <H16PrimaryText numberOfLines={1}>{name}</H16PrimaryText>
        <H12GreyText>{` ${readShown(row, 'phoneNumber')}  |  ${readText(row, 'merchantId')} `}</H12GreyText>
        <Stage>{ownEntry(AppConstants.ONBOARDING_STAGES, readText(row, 'onboardingStage'))}</Stage>
      </Flex1>
    </Row>
  );
};

/** The viewed agent's merchants whose onboarding is still open; the manager can take one up. */
export const FseTask = ({ userInfo }: { userInfo?: UnknownRecord }) => {
  const isRequestRunning = useIsRequestRunning();
  // An empty id chooses the empty view below, so the list is not asked for merchants without an
  // agent.
  const agentId = readText(userInfo, 'agentId');
  // This stands before the choice of view, so the opening is reported for the empty view too, then
  // with an empty openedFor.
  useOnOpen(() => postBulkEvent(AnalyticsEvents.AGENT_PENDING_ONBOARDING_SCREEN, { openedFor: agentId }));
  // The loader is laid over the list and does not replace it, so the list stays mounted and keeps
  // its state while a request runs.
  return (
    <Page>
      {agentId ? (
        <PendingMerchantList agentId={agentId} Row={AgentPendingRow} />
      ) : (
        <EmptyState url={AppConstants.IMAGE_URL.NO_MERCHANT} text={AppConstants.NO_MERCHANTS_AVAILABLE} />
      )}
      {isRequestRunning ? (
        <Page style={StyleSheet.absoluteFill}>
          <Loader />
        </Page>
      ) : null}
    </Page>
  );
};
