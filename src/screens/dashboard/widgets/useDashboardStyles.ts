/*
 * Builds the dashboard's style sheet from a theme and hands the same sheet to the components that
 * use the same theme object. `card` is the common ground of the containers, and `row` extends it
 * for cards whose parts stand side by side, so a change to either reaches the cards built on it.
 */
import { StyleSheet } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

/** The look that the dashboard's cards share. */
export const makeDashboardStyles = (theme: DefaultTheme) => {
  const { background, main, tag, text } = theme.color;
  const white = { color: text.lite };
  const card = {
    marginTop: theme.n8,
    marginHorizontal: theme.n8,
    borderRadius: theme.n12,
    backgroundColor: background.lite,
  };
  // `as const` keeps `row` and `center` as literal types; widened to plain strings they would not
  // fit the style types.
  const row = {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.n12,
    minHeight: theme.n72,
    paddingVertical: theme.n12,
    paddingHorizontal: theme.n16,
  } as const;
  // In `badgeRow` the indent shrinks with a factor of 1000 against the badge's 1: were both
  // equally wide, 1000 of 1001 missing units would come off the indent. The negative left and
  // right let the row reach beyond the icon's box.
  return StyleSheet.create({
    headerTitle: { marginHorizontal: theme.n16 },

    profileContainer: { ...card, padding: theme.n12 },

    widgetContainer: { ...card, paddingVertical: theme.n12 },
    widgetItem: { alignItems: 'center', marginTop: theme.n12, paddingHorizontal: theme.n2 },
    widgetIcon: {
      width: theme.n48,
      height: theme.n48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme.n16,
    },
    widgetTitle: {
      marginTop: theme.n4,
      lineHeight: theme.body.S.lineHeight,
      textAlign: 'center',
    },
    // As wide as the tile: a longer text takes the indent's place before it is cut.
    badgeRow: {
      position: 'absolute',
      top: -theme.n4,
      left: -theme.n14,
      right: -theme.n14,
      flexDirection: 'row',
    },
    badgeIndent: { flexShrink: 1000, width: theme.n30 + theme.n14 },
    badge: {
      flexShrink: 1,
      minWidth: theme.n18,
      alignItems: 'center',
      paddingHorizontal: theme.n6,
      paddingVertical: theme.n1,
      borderRadius: theme.n10,
      backgroundColor: tag.error,
    },
    badgeText: white,

    sosContainer: row,
    sosImage: { width: theme.n48, height: theme.n48 },
    sosTexts: { flex: 1 },
    sosSubtitle: { color: text.medium },
    sosButton: {
      justifyContent: 'center',
      minHeight: theme.n36,
      paddingHorizontal: theme.n16,
      borderRadius: theme.n20,
      backgroundColor: tag.error,
    },
    sosButtonText: white,

    scorecardContainer: row,
    scorecardTitle: { flex: 1 },
    scorecardLink: { color: main.secondary },

    successBanner: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      paddingVertical: theme.n6,
      paddingHorizontal: theme.n16,
      backgroundColor: tag.success,
    },
    successBannerText: white,
  });
};

/**
 * Sheets are found by the identity of the theme: one changed in place would keep its old sheet.
 * The weak keys let a sheet go together with a theme that is no longer used.
 */
const stylesOf = new WeakMap<object, ReturnType<typeof makeDashboardStyles>>();

/** Two dozen parts of the dashboard share one sheet. */
export const useDashboardStyles = () => {
  const { theme } = useThemeInComp();
  const styles = stylesOf.get(theme) ?? makeDashboardStyles(theme);
  // After a hit this stores the same sheet again; after a miss it spares the next component the
  // building.
  stylesOf.set(theme, styles);
  return styles;
};
