import { memo } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { isBackHeld } from '../../navigation/holdBack';
import { hasJustGoneBack } from '../../navigation/navigationActions';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { SvgIcon } from '../images/SvgIcon';
import { useThemeInComp } from '../theme/useThemeInComp';
import { OpacityTouchable } from '../touchables/OpacityTouchable';

export const BackButtonRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export interface BackButtonProps {
  iconColor?: string;
  onLeftPress?: () => void;
}

/** A back arrow; without an action of its own it leaves the screen. */
export const BackButton = memo(({ iconColor, onLeftPress }: BackButtonProps) => {
  const { theme } = useThemeInComp();
  const goBack = () => {
    // The second tap of a double tap meets the arrow of the screen beneath: that one stays, with what was typed.
    if (hasJustGoneBack() || isBackHeld()) return;
    if (onLeftPress) onLeftPress();
    else NavigationHelper.goBack();
  };
  return (
    <BackButtonRow>
      <OpacityTouchable aria-label="Back" onPress={goBack}>
        <SvgIcon svg={IconRegistry.ArrowBack} fill={iconColor || theme.color.background.lite} />
      </OpacityTouchable>
    </BackButtonRow>
  );
});
BackButton.displayName = 'BackButton';
