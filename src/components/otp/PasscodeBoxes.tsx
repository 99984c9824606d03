import { useEffect, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { OtpModalStyles } from '../modals/OtpModalStyles';

export interface PasscodeBoxesProps {
  otp: readonly string[];
  /** A new record moves the focus to its box. */
  focus: { box: number };
  hasError: boolean;
  onChange: (box: number, text: string) => void;
  onBackspace: (box: number) => void;
  /** The "done" key of the last box. */
  onSubmit: () => void;
}

/** One entry for each digit of a passcode, as the passcode dialogs have them. */
export const PasscodeBoxes = ({
  otp,
  focus,
  hasError,
  onChange,
  onBackspace,
  onSubmit,
}: PasscodeBoxesProps) => {
  const styles = OtpModalStyles(useThemeInComp().theme);
  const entries = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState(focus.box);
  const last = otp.length - 1;

  // Not at the first drawing: an entry that has the focus before its dialog shows gets no keyboard on a phone.
  const lastFocus = useRef(focus);
  useEffect(() => {
    if (lastFocus.current !== focus) {
      lastFocus.current = focus;
      entries.current[focus.box]?.focus();
    }
  }, [focus]);

  /** On a slow phone the next digits arrive before the focus has moved on; they go to the empty boxes behind. */
  const enter = (box: number, text: string) => {
    if (text.length <= 1) {
      onChange(box, text);
    } else if (text.startsWith(otp[box] ?? '')) {
      [...text].forEach((digit, i) => {
        if (otp[box + i] === '') onChange(box + i, digit);
      });
    }
  };

  const look = (box: number) => {
    if (hasError) return styles.errorInput;
    return box === focused && styles.inputFocus;
  };

  return (
    <View style={styles.inputContainer}>
      {otp.map((digit, box) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          key={box}
          ref={(entry) => {
            entries.current[box] = entry;
          }}
          aria-label={`Passcode digit ${box + 1}`}
          style={[styles.input, look(box)]}
          value={digit}
          onChangeText={(text) => enter(box, text)}
          onKeyPress={(event) => {
            if (event.nativeEvent.key !== 'Backspace') return;
            event.preventDefault();
            onBackspace(box);
          }}
          onFocus={() => setFocused(box)}
          onSubmitEditing={box === last ? onSubmit : undefined}
          // A digit that is typed into a filled box takes the place of the old one.
          selectTextOnFocus
          keyboardType="numeric"
          returnKeyType={box === last ? 'done' : 'next'}
        />
      ))}
    </View>
  );
};
