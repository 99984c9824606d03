/*
 * Draws five components first without and then with a failure, and compares what reaches the
 * platform's announcement call. The rows of one table supply the drawings, and a single spy,
 * cleared before each test, records the calls for all of them.
 */
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { InputWithFloatingLabel } from '../../components/inputs/InputWithFloatingLabel';
import { OutlinedTextInput } from '../../components/inputs/OutlinedTextInput';
import { OtpTextInputs } from '../../components/otp/OtpTextInputs';
import { TimerScreen } from '../../components/steps/TimerScreen';
import { ErrorComponent } from '../status/ErrorComponent';

const readOut = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
beforeEach(() => readOut.mockReset());

/**
 * Title, drawing for either state, and expected text. The anchors at both ends make extra words
 * fail; the timer's pattern fixes only the beginning.
 */
const views: [string, (hasFailed: boolean) => ReactElement, RegExp][] = [
  [
    'an outlined entry',
    (error) => <OutlinedTextInput label="City" errorState={{ error, errorMsg: 'Too short' }} />,
    /^Too short$/,
  ],
  [
    'an entry on a line',
    (error) => <InputWithFloatingLabel label="City" error={error} errorMsg="Too short" />,
    /^Too short$/,
  ],
  ['a passcode', (error) => <OtpTextInputs otpLength={5} error={error ? 'Wrong' : ''} />, /^Wrong$/],
  [
    'a list that could not be loaded',
    (error) => <ErrorComponent errorText={error ? 'No shops' : ''} extraMsg={error ? 'Try again' : ''} />,
    /^No shops\. Try again$/,
  ],
  [
    'a device that does not answer',
    (error) => <TimerScreen title="Wait" isTimeout={error} />,
    /^Time Out\. /,
  ],
];

test.each(views)('a screen reader says the failure of %s once, when it comes up', (_name, draw, text) => {
  const { rerender } = renderWithTheme(draw(false));
  expect(readOut).not.toHaveBeenCalled();
  rerender(draw(true));
  // Drawing the same failure again must add no call, even though the outlined entry gets a new
  // errorState object.
  rerender(draw(true));
  expect(readOut.mock.calls).toEqual([[expect.stringMatching(text)]]);
});
