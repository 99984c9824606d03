/*
 * Draws a cross that hands its press to the caller and, unlike the back arrow, has no navigation
 * of its own to fall back on.
 */
import { memo } from 'react';
import { IconRegistry } from '../../constants/IconRegistry';
import { isBackHeld } from '../../navigation/holdBack';
import { SvgIcon } from '../images/SvgIcon';
import { useThemeInComp } from '../theme/useThemeInComp';
import { OpacityTouchable } from '../touchables/OpacityTouchable';

export interface CloseWidgetProps {
  iconColor?: string;
  /**
   * Without it the cross still shows, but a press does nothing.
   */
  onClosePress?: () => void;
}

export const CloseWidget = memo(({ iconColor, onClosePress }: CloseWidgetProps) => {
  const { theme } = useThemeInComp();
  // Asks at the press, not at render, so a hold that began in between counts.
  const close = () => {
    if (!isBackHeld()) onClosePress?.();
  };
  return (
    <OpacityTouchable aria-label="Close" style={{ paddingRight: theme.n6 }} onPress={close}>
      <SvgIcon
        svg={IconRegistry.Close}
        width={theme.n20}
        height={theme.n20}
        fill={iconColor || theme.color.background.lite}
      />
    </OpacityTouchable>
  );
});
CloseWidget.displayName = 'CloseWidget';
