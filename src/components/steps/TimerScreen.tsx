/*
 * Shows one of two states, chosen by isTimeout alone. While waiting it has the owner's texts, a
 * spinner and a small line at the foot; after a timeout it has fixed texts, another icon colour
 * and a button that goes back. No timer runs here, so the state changes only when the owner passes
 * a new prop.
 */
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { useAnnouncement } from '../../uikit/hooks/useAnnouncement';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Page } from '../layout/Page';
import { Content, Headline, SmallLine } from './outcomeStyles';
import { StepAction } from './StepAction';

const Explanation = styled(Body.M().Regular)`
  font-size: 14px;
  color: ${Color.Text.dark};
  text-align: center;
`;

export interface TimerScreenProps {
  /**
   * Title and message count only while waiting; a timeout puts fixed texts in their place.
   */
  title?: string;
  message?: string;
  /**
   * Nothing is remembered from it, so turning it back to false restores the waiting state.
   */
  isTimeout?: boolean;
  /** Screens hand over their own navigation, which is not needed here. */
  navigation?: unknown;
}

/** Waits for a device. Its owner runs the countdown and binds the back key. */
export const TimerScreen = ({ title, message, isTimeout = false }: TimerScreenProps) => {
  const { theme } = useThemeInComp();
  const { main, tag } = theme.color;
  // Both texts are picked before the markup, so that the screen and the announcement say the same.
  const headline = isTimeout ? AppConstants.TIME_OUT_TEXT : title;
  const explanation = isTimeout ? AppConstants.DAZEZADI_TIMEOUT_MSG : message;
  // Called on every render, as hooks must be, with undefined while there is nothing to announce.
  // After a timeout the two texts are joined into one string, with a full stop between them.
  useAnnouncement(isTimeout ? `${headline}. ${explanation}` : undefined);
  return (
    <Page>
      <Content>
        <SvgIcon
          svg={IconRegistry.Timer}
          width={160}
          height={160}
          fill={isTimeout ? tag.error : tag.success}
        />
        <Headline role="heading">{headline}</Headline>
        <Explanation>{explanation}</Explanation>
        {isTimeout ? null : <ActivityIndicator size={36} color={main.secondary} aria-label="Loading" />}
      </Content>
      {isTimeout ? (
        <StepAction text={AppConstants.GOT_IT_TEXT} onPress={NavigationHelper.goBack} />
      ) : (
        <SmallLine>{AppConstants.BACK_PREVENT_MSG}</SmallLine>
      )}
    </Page>
  );
};
