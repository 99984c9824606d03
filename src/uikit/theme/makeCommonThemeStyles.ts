import { StyleSheet } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';

/** Styles shared by the form screens. */
export const makeCommonThemeStyles = (theme: DefaultTheme) =>
  StyleSheet.create({
    SelectBusinessContainer: { marginHorizontal: 20, marginTop: 4 },
    container: { flexGrow: 2, marginHorizontal: 20, paddingBottom: 70 },
    contentBackground: { backgroundColor: theme.color.background.lite, flex: 1 },
    defaultText: {
      color: theme.color.text.dark,
      fontFamily: theme.fontFamily,
      fontSize: 16,
      fontWeight: theme.fontWeight.regular,
      lineHeight: 20,
    },
  });
