/*
 * Checks how the footer's main action changes its look with its surroundings and state, and that
 * each side runs its own handler. Looks are compared as flattened styles, the button's and the
 * title's apart, because height and fill sit on one and font and text colour on the other.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AppTheme } from '../theme/AppTheme';
import { FooterButton, type FooterButtonProps } from './FooterButton';

const { color, n16, n24, n40, n48, n56, n100 } = AppTheme;
/**
 * An element without a style gives an empty object, so the comparison fails on the missing keys.
 */
const lookOf = (element: { props: { style?: unknown } }) =>
  StyleSheet.flatten(element.props.style as TextStyle) ?? {};

// Each row holds the case, the props, then the expected style of the button and of the title. The
// last row is disabled as well, yet expects the warning colours: errorType outranks
// rightButtonDisabled.
test.each<[string, FooterButtonProps, TextStyle, TextStyle]>([
  [
    'beside a link',
    { leftButtonTitle: 'Skip' },
    { minHeight: n40, borderBottomLeftRadius: n100, backgroundColor: color.main.secondary },
    { fontSize: n16, color: color.text.lite },
  ],
  ['alone', {}, { minHeight: n48, borderBottomLeftRadius: n100 }, { fontSize: n24 }],
  [
    'alone from edge to edge',
    { hasRoundedCorners: false },
    { minHeight: n56, borderBottomLeftRadius: 0 },
    { fontSize: n16 },
  ],
  [
    'disabled',
    { rightButtonDisabled: true },
    { backgroundColor: color.background.medium },
    { color: color.text.lite },
  ],
  [
    'that warns',
    { errorType: true, rightButtonDisabled: true },
    { backgroundColor: color.background.lite, borderTopColor: color.separator.medium },
    { color: color.tag.error },
  ],
])('the main action %s', (_place, props, button, title) => {
  renderWithTheme(<FooterButton rightButtonTitle="Save" {...props} />);
  expect(lookOf(screen.getByRole('button', { name: 'Save' }))).toMatchObject(button);
  expect(lookOf(screen.getByText('Save'))).toMatchObject(title);
});

// Each row disables one side only, so swapped handlers or flags would show.
test.each([
  [false, true],
  [true, false],
])('each side runs its own action, unless it is disabled: %s, %s', (isLeftOff, isRightOff) => {
  const [left, right] = [jest.fn(), jest.fn()];
  renderWithTheme(
    <FooterButton
      leftButtonTitle="Skip"
      leftButtonPress={left}
      leftButtonDisabled={isLeftOff}
      rightButtonTitle="Save"
      rightButtonPress={right}
      rightButtonDisabled={isRightOff}
    />,
  );
  fireEvent.press(screen.getByText('Skip'));
  fireEvent.press(screen.getByText('Save'));
  // `[[]]` stands for one call without arguments, so the press event must not be passed on to the
  // handler; `[]` stands for no call.
  expect([left.mock.calls, right.mock.calls]).toEqual([isLeftOff ? [] : [[]], isRightOff ? [] : [[]]]);
});
