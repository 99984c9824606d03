/*
 * Draws the help pill of a package header and leaves what a press does to the caller.
 */
import { memo } from 'react';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import { GlobalHelp } from './GlobalHelp';

export interface HelpWidgetProps {
  iconColor?: string;
  onHelpPress?: () => void;
}

const Pressable = KefPressable`
  border-radius: ${Spacing.S16}px;
`;

export const HelpWidget = memo(({ iconColor, onHelpPress }: HelpWidgetProps) => {
  // The theme gives the size, 72 by 32 in name like the drawing's own scene, and the colour when
  // iconColor is missing or empty.
  const { theme } = useThemeInComp();
  return (
    <Pressable aria-label="Help" onPress={onHelpPress}>
      <SvgIcon
        svg={GlobalHelp}
        width={theme.n72}
        height={theme.n32}
        fill={iconColor || theme.color.background.lite}
      />
    </Pressable>
  );
});
HelpWidget.displayName = 'HelpWidget';
