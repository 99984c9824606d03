/*
 * Builds the landing page's style sheet from the theme's colours. The page calls it again when the
 * theme changes, so no colour is fixed here. Two shared fragments, one for the white-ground cards
 * and one for the action buttons, are spread into several entries.
 */
import { StyleSheet } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';

export const makeLandingPageStyles = ({ color }: DefaultTheme) => {
  const card = { borderRadius: 12, backgroundColor: color.background.lite };
  // Without `as const` the strings would widen to `string`, which the style types refuse. With
  // `flex: 1` both buttons get equal widths.
  const action = {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  // Picture and text share spare height 55 to 45: with 100 left over, the picture grows from 200
  // to 255. The background is 110% wide and starts at -5%, so 5% sticks out on each side and the
  // section's hidden overflow cuts it off.
  return StyleSheet.create({
    container: { flexGrow: 1, gap: 8, padding: 8, backgroundColor: color.separator.lite },
    section: { ...card, flexGrow: 1, overflow: 'hidden' },
    imageContainer: { flexGrow: 55, flexBasis: 200 },
    backgroundImage: { position: 'absolute', top: 0, left: '-5%', width: '110%', height: '100%' },
    deviceImage: { position: 'absolute', top: '8%', width: '100%', height: '90%' },
    introductionInfoContainer: {
      flexGrow: 45,
      minHeight: 164,
      justifyContent: 'center',
      gap: 8,
      padding: 16,
    },
    introducingText: { fontSize: 12, letterSpacing: 1 },
    heading: { fontSize: 26, lineHeight: 34 },
    subheading: { fontSize: 14, opacity: 0.72 },
    actionContainer: { flexDirection: 'row', gap: 8, marginTop: 16 },
    startNowButton: { ...action, borderRadius: 100, backgroundColor: color.main.secondary },
    startNowButtonText: { textAlign: 'center', color: color.background.lite },
    watchDemo: { ...action, gap: 8 },
    watchDemoImg: { width: 22, height: 22 },
    watchDemoText: { flexShrink: 1, fontSize: 12 },
    optionContainer: { ...card, flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16 },
    optionItemContainer: { flex: 1, alignItems: 'center', gap: 8 },
    optionIconContainer: { padding: 12, borderRadius: 22, backgroundColor: color.main.secondary },
    optionItemText: { fontSize: 12, textAlign: 'center' },
  });
};
