import { useEffect, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { useThemeInComp } from '../../uikit/useThemeInComp';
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

  useEffect(() => entries.current[focus.box]?.focus(), [focus]);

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
          onChangeText={(text) => onChange(box, text)}
          onKeyPress={(event) => {
            if (event.nativeEvent.key !== 'Backspace') return;
            event.preventDefault();
            onBackspace(box);
          }}
          onFocus={() => setFocused(box)}
          onSubmitEditing={box === last ? onSubmit : undefined}
          keyboardType="numeric"
          returnKeyType={box === last ? 'done' : 'next'}
          maxLength={1}
        />
      ))}
    </View>
  );
};
