/*
 * Shows a warning card when the profile recommends KYC, and opens the KYC page on a tap. The
 * profile alone decides whether it appears: the card keeps no state and sends no request, so it
 * goes once the parent passes a profile without the flag. The tap hands the same profile on, so
 * card and page work from the same data.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { UserInfo } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readFlag } from '../../../utils/read';

/**
 * The last margin value leaves the bottom at 0, so the space beneath is up to what follows.
 */
const Card = styled.View`
  flex-direction: row;
  gap: ${Spacing.S12}px;
  margin: ${Spacing.S8}px ${Spacing.S8}px 0;
  padding: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Status.alert};
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

/**
 * Takes the width left beside the icon, so long texts wrap inside the card.
 */
const Texts = styled.View`
  flex: 1;
  gap: ${Spacing.S4}px;
`;

const Title = Heading.H4().Bold;

const Message = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const Proceed = styled(DebouncedTouchable)`
  align-self: flex-end;
  justify-content: center;
  min-height: ${Spacing.S32}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px;
  border-radius: ${Spacing.S16}px;
  background-color: ${Color.Main.secondary};
`;

const ProceedText = styled(Body.S().Bold)`
  color: ${Color.Text.lite};
`;

/** Reminds an agent who should verify their identity, and leads there. */
export const UserKycInfoWidget = ({ userProfile }: { userProfile: UserInfo }) => {
  const { theme } = useThemeInComp();
  // Stands after the theme hook, because React needs the same hooks on every render. The path
  // reaches into the nested userKycdetails.
  if (!readFlag(userProfile, 'userKycdetails.kycRecommended')) return null;

  // The config value may be of another type; anything but a string leaves the message blank.
  const infoText = getGeneralConfigValue(GeneralConfigKeys.KYC_INFO_TEXT);
  const proceed = () => {
    // With navHeader the container draws a page with an app bar, never the sheet.
    NavigationHelper.navigate(ROUTERS.UserKycContainer, { navHeader: true, userProfile });
    postBulkEvent(AnalyticsEvents.USER_KYC_WIDGET_CTA, {
      userId: userProfile.userId,
      screen: ROUTERS.ZubDashboard,
    });
  };
  return (
    <Card>
      <SvgIcon svg={IconRegistry.Warning} fill={theme.color.tag.alert} />
      <Texts>
        <Title>{CommonStrings.KYC_INFO_TITLE_TEXT}</Title>
        <Message>{typeof infoText === 'string' ? infoText : null}</Message>
        <Proceed onPress={proceed}>
          <ProceedText>{CommonStrings.PROCEED}</ProceedText>
        </Proceed>
      </Texts>
    </Card>
  );
};
