/*
 * Draws the copy icon at a fixed 14 by 14, in the theme's medium text colour unless the caller
 * gives a fill.
 */
import { IconRegistry } from '../../constants/IconRegistry';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

export interface CopyIconProps {
  icon?: SvgDrawing;
  iconFill?: string;
}

export const CopyIcon = ({ icon = IconRegistry.CopyToClipboard, iconFill }: CopyIconProps) => {
  const { theme } = useThemeInComp();
  return <SvgIcon svg={icon} fill={iconFill ?? theme.color.text.medium} width={14} height={14} />;
};
