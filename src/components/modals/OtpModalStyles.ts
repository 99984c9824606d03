import { StyleSheet } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import { windowSize } from '../../host/platform';

/**
 * The passcode dialogs' styles. A digit's box is `input`, with `errorInput` on top while an error shows, else
 * with `inputFocus` while it has the focus.
 */
export const OtpModalStyles = (theme: DefaultTheme) => {
  const { height, width } = windowSize();
  const { main, tag, text } = theme.color;
  return StyleSheet.create({
    input: {
      width: width * 0.125,
      marginRight: width * 0.025,
      borderBottomWidth: width * 0.003,
      borderBottomColor: main.disabled,
      color: text.dark,
      fontSize: height * 0.03,
      textAlign: 'center',
    },
    inputFocus: { borderBottomColor: main.secondary },
    errorInput: { borderBottomColor: tag.error },
    inputContainer: { flexDirection: 'row', justifyContent: 'center', marginTop: height * 0.04 },
    errorOTP: { flexWrap: 'wrap', marginTop: 12, color: tag.error, textAlign: 'left' },
    textContainer: { flexDirection: 'row', height: height * 0.04, width: width * 0.8 },
    timeText: { color: text.medium, fontSize: height * 0.018 },
    buttonWrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 62 },
    modalContent: { padding: 25 },
    close: { marginRight: 5 },
  });
};
