import { IconRegistry } from '../../constants/IconRegistry';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

/** At the end of a row that leads to another screen. */
export const RightArrow = () => {
  const { theme } = useThemeInComp();
  return (
    <SvgIcon
      svg={IconRegistry.ArrowRight}
      fill={theme.color.icon.mediumLite}
      width={theme.n16}
      height={theme.n16}
    />
  );
};
