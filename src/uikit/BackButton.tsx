/*
 * Draws the themed arrow inside a touchable and sends a tap either to the caller's handler or to
 * the navigation helper.
 */
import { memo } from 'react';
import { IconRegistry } from '../constants/IconRegistry';
import { NavigationHelper } from '../routing/NavigationHelper';
import { BackButtonRow } from './BackButtonRow';
import { OpacityTouchable } from './OpacityTouchable';
import { SvgIcon } from './SvgIcon';
import { useThemeInComp } from './useThemeInComp';

export interface BackButtonProps {
  /**
   * When absent or empty, the theme's light background colour is used.
   */
  iconColor?: string | undefined;
  /**
   * Runs instead of going back, so a handler that should also leave must navigate itself.
   */
  onLeftPress?: (() => void) | undefined;
}

/** A back arrow; without an action of its own it leaves the screen. */
export const BackButton = memo(({ iconColor, onLeftPress }: BackButtonProps) => {
  const { theme } = useThemeInComp();
  return (
    <BackButtonRow>
      <OpacityTouchable
        aria-label="Back"
        onPress={() => (onLeftPress ? onLeftPress() : NavigationHelper.goBack())}
      >
        <SvgIcon svg={IconRegistry.ArrowBack} fill={iconColor || theme.color.background.lite} />
      </OpacityTouchable>
    </BackButtonRow>
  );
});
BackButton.displayName = 'BackButton';
