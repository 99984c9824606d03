/*
 * Checks that the frame only reports a wish to close and that its visibility follows the prop
 * alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { ModalWrapper } from './ModalWrapper';

const frame = (isVisible: boolean, onClose?: () => void) => (
  <ModalWrapper isVisible={isVisible} onClose={onClose}>
    <Text>Languages</Text>
  </ModalWrapper>
);

it('asks to be closed by a tap outside and by the back key, and leaves it to its owner', () => {
  const close = jest.fn();
  const { rerender } = renderWithTheme(frame(false, close));
  expect(screen.queryByText('Languages')).toBeNull();

  rerender(frame(true, close));
  // A tap on the content must not count as one outside it.
  fireEvent.press(screen.getByText('Languages'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Dismiss'));
  expect(close).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByText('Languages'), 'requestClose');
  expect(close).toHaveBeenCalledTimes(2);
  // Two requests to close have been made, yet the content stays, because isVisible is still true.
  // Only the next rerender takes it away.
  expect(screen.getByText('Languages')).toBeOnTheScreen();

  rerender(frame(false, close));
  expect(screen.queryByText('Languages')).toBeNull();
});
