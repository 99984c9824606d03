import { View } from 'react-native';
import styled from 'styled-components/native';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { CopyIcon } from '../../../components/layout/CopyIcon';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { shareText } from '../../../host/share';
import { showShortToast } from '../../../host/toast';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../utils/read';
import { AgentIDDataProvider } from '../shared/agentId/AgentIDDataProvider';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';

const PHOTO_SIZE = 40;
const CODE_PLACEHOLDER = '<referralCode>';

const Agent = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S24}px ${Spacing.S16}px ${Spacing.S16}px;
  background-color: ${Color.Background.secondaryTint};
`;

/** Until it has loaded, the default portrait shows beneath it. */
const Photo = styled.Image`
  position: absolute;
  width: ${PHOTO_SIZE}px;
  height: ${PHOTO_SIZE}px;
  border-radius: ${PHOTO_SIZE / 2}px;
`;

const Name = Heading.H4().Bold;
const text = Body.M();

const Referral = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Background.tertiaryTint};
`;

const ReferralCode = styled(text.Bold)`
  flex: 1;
  text-align: right;
`;

interface RenderProfileProps {
  showReferralCode: boolean;
  referralCodeShareText: string;
}

/** The drawer's head: who is signed in, and the code with which they bring others in. */
export const RenderProfile = ({ showReferralCode, referralCodeShareText }: RenderProfileProps) => {
  const agent = UserContext.getInstance().getUserInfo();
  const referralCode = readText(agent, 'referralCode');
  // Roles without an ID photo load none: what is kept is that of an agent who was signed in before.
  const photo =
    checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_GET_IMAGE_STATUS_ACCESS) &&
    new AgentIDDataProvider().getAgentIDImageURL();
  // Without a text around it the code itself is shared.
  const message = referralCodeShareText || CODE_PLACEHOLDER;
  // A code may hold what "replace" would read as a pattern.
  const share = () => {
    shareText(message.replace(CODE_PLACEHOLDER, () => referralCode)).catch(() =>
      showShortToast(AppConstants.SOMETHING_WENT_WRONG),
    );
  };
  return (
    <>
      <Agent>
        <View>
          <AgentIdImages.ProfileImage imageSize={PHOTO_SIZE} />
          {photo ? <Photo source={{ uri: photo }} /> : null}
        </View>
        <Flex1>
          <Name numberOfLines={2}>{readText(agent, 'name')}</Name>
          <text.Regular>{readText(agent, 'phoneNumber')}</text.Regular>
        </Flex1>
      </Agent>
      {showReferralCode ? (
        <Referral>
          <text.Regular>{CommonStrings.REFERRAL_CODE}</text.Regular>
          <ReferralCode>{referralCode}</ReferralCode>
          <DebouncedTouchable aria-label="Share referral code" onPress={share}>
            <CopyIcon />
          </DebouncedTouchable>
        </Referral>
      ) : null}
    </>
  );
};
