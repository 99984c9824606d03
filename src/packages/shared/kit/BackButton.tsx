/*
 * Draws the header's back arrow and passes a press on to the caller, unless going back is being
 * held at that moment.
 */
import { memo } from 'react';
import { isBackHeld } from '../../../navigation/holdBack';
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
  // Asks at the time of the press, not of the render, so a hold that began after the last render
  // still counts. The wrapper also keeps the press event from the caller's handler.
  const goBack = () => {
    if (!isBackHeld()) onBackPress?.();
  };
  return (
    <BackButtonRow>
      <Pressable noRipple aria-label="Back" onPress={goBack}>
        <SvgIcon svg={KitIcons.icons.backButton} fill={iconColor || theme.color.background.lite} />
      </Pressable>
    </BackButtonRow>
  );
});
BackButton.displayName = 'BackButton';
