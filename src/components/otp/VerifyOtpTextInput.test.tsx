/*
 * Types into the field through a small owner that keeps the passcode, and checks which text is
 * accepted, when it is verified and when an error shows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { VerifyOtpTextInput } from './VerifyOtpTextInput';

const verify = jest.fn();

const Login = ({ apiError = '' }) => {
  const [otp, setOtp] = useState('');
  return (
    <VerifyOtpTextInput
      otp={otp}
      onChange={setOtp}
      verifyOtp={verify}
      invalidOtpErrorMsg="Enter 5 digits"
      verifyOtpApiErrorMsg={apiError}
    />
  );
};

const field = () => screen.getByLabelText('OTP');
const type = (text: string) => fireEvent.changeText(field(), text);
const submit = () => fireEvent(field(), 'submitEditing');

beforeEach(() => verify.mockClear());

it('takes digits alone and verifies them only when they are complete and submitted', () => {
  renderWithTheme(<Login />);
  type('0123');
  // One wrong character rejects the whole change, so the owner is not told and the field keeps its
  // four digits.
  type('0123x');
  expect(field().props.value).toBe('0123');
  submit();
  expect(screen.getByText('Enter 5 digits')).toBeOnTheScreen();

  type('01234');
  expect(screen.queryByText('Enter 5 digits')).toBeNull();
  expect(verify).not.toHaveBeenCalled();
  submit();
  expect(verify).toHaveBeenCalledWith('01234');

  // Emptying the field has to pass the digit check as well, or the last digit could not be
  // deleted.
  type('');
  expect(field().props.value).toBe('');
});

it('shows the failure of a request until the next digit, and again when it changes', () => {
  const { rerender } = renderWithTheme(<Login />);
  rerender(<Login apiError="Wrong OTP" />);
  expect(screen.getByText('Wrong OTP')).toBeOnTheScreen();
  type('1');
  expect(screen.queryByText('Wrong OTP')).toBeNull();
  // The component reacts to a change of the message. Without this empty step the second "Wrong
  // OTP" would equal the first and stay unseen.
  rerender(<Login apiError="" />);
  rerender(<Login apiError="Wrong OTP" />);
  expect(screen.getByText('Wrong OTP')).toBeOnTheScreen();
});
