/*
 * Presses both kinds of dialog button by their text and counts the handler calls, so that a
 * disabled button stays silent and a loading one trades its text for a spinner.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { DialogButton } from './DialogButton';
import { ModalButton } from './ModalButton';

it('lets a dialog have one, two or disabled buttons', () => {
  const resend = jest.fn();
  const submit = jest.fn();
  const buttons = (button1Text: string) => (
    <DialogButton
      button1Text={button1Text}
      button1Disabled
      button1Function={resend}
      button2Text="SUBMIT"
      button2Function={submit}
    />
  );
  const { rerender } = renderWithTheme(buttons('RESEND'));
  fireEvent.press(screen.getByText('RESEND'));
  fireEvent.press(screen.getByText('SUBMIT'));
  expect(resend).not.toHaveBeenCalled();
  expect(submit).toHaveBeenCalledTimes(1);

  // With an empty text the first button is not drawn at all, though its handler and its disabled
  // flag are still passed; SUBMIT alone is left to count.
  rerender(buttons(''));
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

// Each row holds the state's name, the flags spread onto the button and the calls expected from
// one press.
it.each([
  ['ready', {}, 1],
  ['disabled', { buttonDisabled: true }, 0],
])('submits a dialog when it is %s', (_state, flags, times) => {
  const submit = jest.fn();
  renderWithTheme(
    <ModalButton submit={submit} {...flags}>
      VERIFY
    </ModalButton>,
  );
  fireEvent.press(screen.getByText('VERIFY'));
  expect(submit).toHaveBeenCalledTimes(times);
});

it('shows only a spinner while a dialog is being submitted', () => {
  renderWithTheme(
    <ModalButton loading buttonDisabled>
      VERIFY
    </ModalButton>,
  );
  expect(screen.queryByText('VERIFY')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
});
