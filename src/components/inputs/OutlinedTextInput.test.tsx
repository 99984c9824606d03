/*
 * Checks the box's colours, height and message in its different states, reading looks from the
 * rendered styles. The box is found by climbing from the entry, and the focus is held inside the
 * component, so it is set by firing the event.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AppTheme } from '../../uikit/theme/AppTheme';
import { OutlinedTextInput } from './OutlinedTextInput';

const { tag, text, separator, background, main } = AppTheme.color;

const entry = () => screen.getByLabelText('City');

/**
 * Takes null as well, since the climb in box can run past the root.
 */
const style = (element: { props: { style?: unknown } } | null | undefined) =>
  StyleSheet.flatten(element?.props.style as object) as Record<string, unknown>;

/**
 * Stops at the nearest ancestor with a border width, so a border on a view between entry and box
 * would be taken for the outline.
 */
const box = () => {
  let element = entry().parent;
  while (element && style(element)?.borderWidth === undefined) {
    element = element.parent;
  }
  return style(element);
};

// After the props and the focus come the colours of label and outline, the outline's width and the
// colour of the right-hand text. Error wins over both focus and disabled, though the disabled
// background stays.
test.each([
  ['at rest', {}, false, text.dark, separator.medium, AppTheme.n1, main.medium],
  ['focused', {}, true, text.secondary, text.secondary, AppTheme.n2, text.dark],
  ['disabled', { disabled: true }, false, text.dark, separator.lite, AppTheme.n1, main.medium],
  ['in error', { errorState: { error: true } }, true, tag.error, tag.error, AppTheme.n2, tag.error],
  [
    'disabled and in error',
    { disabled: true, errorState: { error: true } },
    false,
    tag.error,
    tag.error,
    AppTheme.n2,
    tag.error,
  ],
])(
  '%s: label, outline and the text at the right',
  (_state, props, isFocused, label, outline, width, right) => {
    renderWithTheme(<OutlinedTextInput label="City" rightFixedValue="km" {...props} />);
    if (isFocused) {
      fireEvent(entry(), 'focus');
    }

    expect(style(screen.getByText('City')).color).toBe(label);
    expect(box()).toMatchObject({
      borderColor: outline,
      borderWidth: width,
      backgroundColor: 'disabled' in props ? background.mediumLite : 'transparent',
    });
    expect(style(screen.getByText('km')).color).toBe(right);
  },
);

test('the message shows only together with the error', () => {
  const { rerender } = renderWithTheme(
    <OutlinedTextInput label="City" errorState={{ error: false, errorMsg: 'Too short' }} />,
  );
  expect(screen.queryByText('Too short')).toBeNull();
  rerender(<OutlinedTextInput label="City" errorState={{ error: true, errorMsg: 'Too short' }} />);
  expect(screen.getByText('Too short')).toBeOnTheScreen();
});

const { n6, n16, n28, n48, n100 } = AppTheme;

// The steps are pairs of content height and expected box height. A plain box ignores 90; a
// multiline one turns 300 into 300 + n28 but stays at n100 for 20 and 10; a growing one adds n48 -
// n16 - n6 and has no such floor, as the content of 4 shows.
test.each<[ComponentProps<typeof OutlinedTextInput>, number, number[]]>([
  [{}, n48, [90, n48]],
  [{ multiline: true }, n100, [20, n100, 300, 300 + n28, 10, n100]],
  [{ grow: true }, n48, [80, 80 + n48 - n16 - n6, 4, 4 + n48 - n16 - n6]],
])('with %j the box is %d high, then follows its content', (props, first, steps) => {
  renderWithTheme(<OutlinedTextInput label="City" {...props} />);
  expect(box().height).toBe(first);
  for (let step = 0; step < steps.length; step += 2) {
    fireEvent(entry(), 'contentSizeChange', { nativeEvent: { contentSize: { height: steps[step] } } });
    expect(box().height).toBe(steps[step + 1]);
  }
});

test('typed text reaches the caller, whose own focus and editable settings are not used', () => {
  const onFocus = jest.fn();
  const onChangeText = jest.fn();
  // Typed as object, these get past the props type, which leaves them out. Were editable false in
  // force, changeText would not reach the handler.
  const handedOn: object = { onFocus, editable: false, submitBehavior: 'newline' };
  renderWithTheme(<OutlinedTextInput {...handedOn} label="City" onChangeText={onChangeText} multiline />);
  fireEvent(entry(), 'focus');
  fireEvent.changeText(entry(), 'Pune');

  expect(onChangeText).toHaveBeenCalledWith('Pune');
  expect(onFocus).not.toHaveBeenCalled();
  expect(entry().props.submitBehavior).toBe('blurAndSubmit');
});
