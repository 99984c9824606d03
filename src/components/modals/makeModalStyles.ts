/*
 * Builds a style sheet from the theme's colours and the window height. The height is read at each
 * call, so a sheet that is kept does not follow a later change of the window.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import { windowSize } from '../../host/platform';

/** Card and texts of the older dialogs, whose button sits on the card's lower edge. */
export const makeModalStyles = (theme: DefaultTheme) => {
  const { height } = windowSize();
  const { background, separator, text } = theme.color;
  // Both content styles share this; in a window 800 high the top margin is 80, and `modalContent`
  // adds a minimum height of about 335.
  const card: ViewStyle = {
    marginTop: height * 0.1,
    padding: 22,
    paddingBottom: 0,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: separator.medium,
    backgroundColor: background.lite,
  };
  return StyleSheet.create({
    modalHeader: { color: text.dark, fontSize: 20, marginBottom: 15 },
    content: { color: text.medium, fontSize: 16 },
    modalContent: { ...card, minHeight: height * 0.419 },
    modalContent2: card,
  });
};
