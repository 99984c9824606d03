/*
 * Draws the arrow of a package header and hands the caller's handler directly to the pressable,
 * with no navigation of its own.
 */
import { memo } from 'react';
import { KitIcons } from '../../components/images/KitIcons';
import { BackButtonRow } from '../../uikit/BackButtonRow';
import { KefPressable } from '../../uikit/KefPressable';
import { SvgIcon } from '../../uikit/SvgIcon';
import { useThemeInComp } from '../../uikit/useThemeInComp';

export interface BackButtonProps {
  iconColor?: string;
  onBackPress?: () => void;
}

const Pressable = KefPressable``;

/** A back arrow that leaves the way back to its caller. */
export const BackButton = memo(({ iconColor, onBackPress }: BackButtonProps) => {
  const { theme } = useThemeInComp();
  // The colour falls back with `||`, so an empty iconColor gets the theme's colour just as a
  // missing one does.
  return (
    <BackButtonRow>
      <Pressable noRipple aria-label="Back" onPress={onBackPress}>
        <SvgIcon svg={KitIcons.icons.backButton} fill={iconColor || theme.color.background.lite} />
      </Pressable>
    </BackButtonRow>
  );
});
BackButton.displayName = 'BackButton';
