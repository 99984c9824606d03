/*
 * Maps the theme onto the options of a top tab bar, with one colour for both the active label and
 * its indicator. The result is a plain object, so a changed theme needs a new call.
 */
import type { TabBarOptions } from '../../navigation/TabStack';
import type { AppTheme } from '../theme/AppTheme';

export const getTopTabsConfig = ({
  color,
  fontFamily,
  fontWeight,
}: Pick<typeof AppTheme, 'color' | 'fontFamily' | 'fontWeight'>): TabBarOptions => ({
  activeTintColor: color.main.secondary,
  inactiveTintColor: color.text.medium,
  labelStyle: {
    textAlign: 'center',
    textTransform: 'none',
    fontFamily,
    fontWeight: fontWeight.bold,
    fontSize: 14,
  },
  style: { backgroundColor: color.background.lite },
  indicatorStyle: { borderBottomWidth: 4, borderRadius: 2, borderBottomColor: color.main.secondary },
  isLazy: true,
  headerShown: false,
});
