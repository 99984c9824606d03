import { memo } from 'react';
import { BackButtonRow } from '../../../uikit/bars/BackButton';
import { KitIcons } from '../../../uikit/images/KitIcons';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { KefPressable } from '../../../uikit/touchables/KefPressable';

export interface BackButtonProps {
  iconColor?: string;
  onBackPress?: () => void;
}

const Pressable = KefPressable``;

/** A back arrow that leaves the way back to its caller. */
export const BackButton = memo(({ iconColor, onBackPress }: BackButtonProps) => {
  const { theme } = useThemeInComp();
  return (
    <BackButtonRow>
      <Pressable noRipple aria-label="Back" onPress={onBackPress}>
        <SvgIcon svg={KitIcons.icons.backButton} fill={iconColor || theme.color.background.lite} />
      </Pressable>
    </BackButtonRow>
  );
});
BackButton.displayName = 'BackButton';
