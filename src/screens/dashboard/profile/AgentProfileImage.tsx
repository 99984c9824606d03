/*
 * Shows the agent's photo and ties its state to the provider. Gaining focus asks for the state,
 * the provider writes the answer back through the two state setters, and an effect then passes the
 * new status to the parent and into the provider's record. The upload gate reads that record, so a
 * press can lead to the picker only after the effect has stored NOT_UPLOAD.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';
import { AgentIDProfileImageDataProvider } from './AgentIDProfileImageDataProvider';

export interface AgentProfileImageProps {
  agentId: string;
  onStatusUpdate?: (status: string) => void;
}

const Frame = styled(DebouncedTouchable)`
  width: 74px;
  height: 74px;
`;

/** Until it has loaded, the default portrait shows beneath it. */
const Photo = styled.Image`
  position: absolute;
  width: 74px;
  height: 74px;
  border-radius: 74px;
`;

const Mark = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
`;

/**
 * Rendered last, so it lies over both photo and mark.
 */
const BusyLayer = styled.View`
  position: absolute;
  width: 74px;
  height: 74px;
  border-radius: 74px;
  align-items: center;
  justify-content: center;
  background-color: rgba(33, 33, 33, 0.4);
`;

/**
 * An unknown state, '', and an approved photo bear no mark.
 */
const IconStatus = ({ status }: { status: string }) => {
  switch (status) {
    case AgentIDUploadStatus.PENDING_APPROVAL:
      return <AgentIdImages.PendingStatusIcon />;
    case AgentIDUploadStatus.REJECTED:
    case AgentIDUploadStatus.NOT_UPLOAD:
      return <AgentIdImages.CameraIcon />;
    default:
      return null;
  }
};

/** The signed-in agent's photo with a mark of its state; a press lets an agent without a photo send one. */
export const AgentProfileImage = ({ agentId, onStatusUpdate }: AgentProfileImageProps) => {
  const { theme } = useThemeInComp();
  const [{ status, ImageUrl }, updateStatus] = useState({ status: '', ImageUrl: '' });
  const [isLoading, updateLoading] = useState(false);
  const provider = useDataProvider(
    () => new AgentIDProfileImageDataProvider({ updateStatus, updateLoading }),
  );

  // On a return again where the service has not answered: the home screen stands all day.
  useFocusedEffectWrapper(() => {
    // An empty status means no answer yet; NOT_UPLOAD is an answer too and ends the asking.
    if (!status) void provider.getAgentImageStatus(agentId);
  }, [status]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told when the state of the photo changes
  useEffect(() => {
    // Runs on mount as well, so the parent first hears an empty status.
    onStatusUpdate?.(status);
    provider.setAgentIDForTaskStatus(agentId, status);
  }, [status]);

  return (
    <Frame
      activeOpacity={1}
      aria-label="Your ID photo"
      aria-busy={isLoading}
      onPress={() => {
        // During an upload the status is still NOT_UPLOAD, so the provider's own gate would let a
        // second press open the picker again.
        if (!isLoading) provider.uploadImageAction();
      }}
    >
      <AgentIdImages.ProfileImage />
      {status === AgentIDUploadStatus.APPROVED ? <Photo source={{ uri: ImageUrl }} /> : null}
      <Mark>
        <IconStatus status={status} />
      </Mark>
      {isLoading ? (
        <BusyLayer>
          <ActivityIndicator size="large" color={theme.color.background.lite} />
        </BusyLayer>
      ) : null}
    </Frame>
  );
};
