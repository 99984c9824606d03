import { useEffect, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OtpTextInputs } from './OtpTextInputs';

/** Its text takes no room, so that a tap on any box sets the unseen caret behind the last digit. */
const InvisibleField = styled.TextInput`
  position: absolute;
  top: 0;
  width: 100%;
  height: ${Spacing.S56}px;
  font-size: 1px;
  color: transparent;
  background-color: transparent;
`;

export interface VerifyOtpTextInputProps {
  otp?: string;
  onChange?: (otp: string) => void;
  otpLength?: number;
  verifyOtp?: (otp: string) => void;
  /** Shown when an incomplete passcode is submitted. */
  invalidOtpErrorMsg?: string;
  /** Shown at each change to another text; clear it before a new request. */
  verifyOtpApiErrorMsg?: string;
}

/** The entry of a passcode, which its owner keeps. */
export const VerifyOtpTextInput = ({
  otp = '',
  onChange,
  otpLength = 5,
  verifyOtp,
  invalidOtpErrorMsg = '',
  verifyOtpApiErrorMsg = '',
}: VerifyOtpTextInputProps) => {
  const [error, setError] = useState('');
  const isComplete = otp.length === otpLength;

  useEffect(() => {
    if (verifyOtpApiErrorMsg) {
      setError(verifyOtpApiErrorMsg);
    }
  }, [verifyOtpApiErrorMsg]);

  const change = (text: string) => {
    if (AppConstants.TEXT_INPUT_NUMBER_REGEX.test(text)) {
      setError('');
      onChange?.(text);
    }
  };

  const submit = () => {
    if (isComplete) {
      verifyOtp?.(otp);
    } else {
      setError(invalidOtpErrorMsg);
    }
  };

  return (
    <View>
      <OtpTextInputs otp={otp} otpLength={otpLength} error={error} />
      <InvisibleField
        autoFocus
        caretHidden
        selectionColor="transparent"
        underlineColorAndroid="transparent"
        aria-label="OTP"
        autoComplete="one-time-code"
        keyboardType="number-pad"
        returnKeyType="done"
        submitBehavior={isComplete ? 'blurAndSubmit' : 'submit'}
        maxLength={otpLength}
        value={otp}
        onChangeText={change}
        onSubmitEditing={submit}
      />
    </View>
  );
};
