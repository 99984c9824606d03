import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { makeDashboardStyles } from './makeDashboardStyles';

const stylesOf = new WeakMap<object, ReturnType<typeof makeDashboardStyles>>();

/** Two dozen parts of the dashboard share one sheet. */
export const useDashboardStyles = () => {
  const { theme } = useThemeInComp();
  const styles = stylesOf.get(theme) ?? makeDashboardStyles(theme);
  stylesOf.set(theme, styles);
  return styles;
};
