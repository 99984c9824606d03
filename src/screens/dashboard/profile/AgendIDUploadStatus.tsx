import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import type { ColorToken } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';
import { AgentIdTexts } from '../shared/agentId/AgentIdTexts';

const ProfileIDImageStatus = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S12}px;
  border-radius: 12px;
  background-color: ${Color.Tag.bgPending};
`;

const Message = styled(Body.S().Regular)<{ $color: ColorToken }>`
  flex: 1;
  color: ${({ $color }) => $color};
`;

const banners: Partial<Record<string, { Icon: () => React.ReactNode; color: ColorToken; text: string }>> = {
  [AgentIDUploadStatus.PENDING_APPROVAL]: {
    Icon: AgentIdImages.LiteInfoIcon,
    color: Color.Tag.alert,
    text: AgentIdTexts.picture_submitted_successfully,
  },
  [AgentIDUploadStatus.REJECTED]: {
    Icon: AgentIdImages.CancelledIcon,
    color: Color.Tag.error,
    text: AgentIdTexts.picture_rejected,
  },
  [AgentIDUploadStatus.NOT_UPLOAD]: {
    Icon: AgentIdImages.InfoIcon,
    color: Color.Tag.error,
    text: AgentIdTexts.upload_your_picture,
  },
};

/** Tells the agent what their ID photo waits for. */
export const AgendIDUploadStatus = ({ status }: { status: string }) => {
  const banner = banners[status];
  if (!banner) return null;
  const { Icon, color, text } = banner;
  return (
    <ProfileIDImageStatus>
      <Icon />
      <Message $color={color}>{text}</Message>
    </ProfileIDImageStatus>
  );
};
