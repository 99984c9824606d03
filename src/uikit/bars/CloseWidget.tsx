import { memo } from 'react';
import { IconRegistry } from '../../constants/IconRegistry';
import { SvgIcon } from '../images/SvgIcon';
import { useThemeInComp } from '../theme/useThemeInComp';
import { OpacityTouchable } from '../touchables/OpacityTouchable';

export interface CloseWidgetProps {
  iconColor?: string;
  onClosePress?: () => void;
}

export const CloseWidget = memo(({ iconColor, onClosePress }: CloseWidgetProps) => {
  const { theme } = useThemeInComp();
  return (
    <OpacityTouchable aria-label="Close" style={{ paddingRight: theme.n6 }} onPress={() => onClosePress?.()}>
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
