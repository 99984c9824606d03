/*
 * Presses two marks, found by role, name and checked state, to show that the id comes back as
 * given.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { RadioButton } from './RadioButton';

test('a radio mark reports its id and bears a missing handler', () => {
  const onSelection = jest.fn();
  renderWithTheme(
    <>
      <RadioButton accessibilityLabel="one" />
      <RadioButton accessibilityLabel="two" id={2} selected onSelection={onSelection} />
    </>,
  );
  // Without `onSelection` this press must do nothing, and not throw.
  fireEvent.press(screen.getByRole('radio', { name: 'one', checked: false }));
  fireEvent.press(screen.getByRole('radio', { name: 'two', checked: true }));
  expect(onSelection.mock.calls).toEqual([[2]]);
});
