/*
 * Chooses between the live photo and a fixed portrait by permission, so a role without it does not
 * mount AgentProfileImage and sends no status request.
 */
import { View } from 'react-native';
import { AppConstants } from '../../../constants/AppConstants';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';
import { AgentProfileImage, type AgentProfileImageProps } from './AgentProfileImage';

/** The agent's ID photo; roles without one get the default portrait. */
export const ProfileImage = (props: AgentProfileImageProps) => {
  const { theme } = useThemeInComp();
  // The margin sits on the wrapper and so holds for both portraits.
  return (
    <View style={{ marginRight: theme.n16 }}>
      {checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_GET_IMAGE_STATUS_ACCESS) ? (
        <AgentProfileImage {...props} />
      ) : (
        <AgentIdImages.ProfileImage />
      )}
    </View>
  );
};
