/*
 * Checks the rules of four basic components by what they render: the merged style of a button or a
 * grid cell, and whether a press gets through. The tests on presses render the same tree again
 * with one prop changed, so they show that the block ends with its cause.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { renderWithTheme } from '../../test/renderWithTheme';
import { Button, type ButtonProps } from './buttons/Button';
import { DisableView } from './layout/DisableView';
import { GridView } from './layout/GridView';
import { NoteText } from './text/NoteText';
import { AppTheme } from './theme/AppTheme';
import { initialWindowWidth } from './tokens/PixelCalculator';

const { text, main } = AppTheme.color;

// Each row holds the rule, the props and the part of the style that must follow from them.
test.each<[string, ButtonProps, object]>([
  [
    'a height of 0 gives way to that of the type',
    { type: 'primary', height: 0 },
    { minHeight: AppTheme.n48 },
  ],
  ['a dashed button keeps its own height', { type: 'dashed', height: 7 }, { minHeight: AppTheme.n48 }],
  ['the fill colours the border too', { buttonColor: 'red' }, { borderColor: 'red' }],
  ['but not while disabled', { buttonColor: 'red', disabled: true }, { borderColor: text.medium }],
  [
    'a primary border ignores the fill',
    { type: 'primary', buttonColor: 'red' },
    { borderColor: main.secondary },
  ],
  [
    "the caller's style wins",
    { style: { borderRadius: 3, width: 5 }, width: 9 },
    { borderRadius: 3, width: 9 },
  ],
])('Button: %s', (_rule, props, look) => {
  renderWithTheme(<Button text="Go" {...props} />);
  // Flattening merges the style array with later entries winning, and toMatchObject compares just
  // the keys named in the row.
  expect(StyleSheet.flatten(screen.getByRole('button').props.style)).toMatchObject(look);
});

test('a loading button shows no label and takes no press, but takes the first one after that', () => {
  const onPress = jest.fn();
  // Finds the button by its accessible name, since the label is not on screen while it loads; the
  // name falls back to `text`.
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  const { rerender } = renderWithTheme(<Button text="Go" loading onPress={onPress} />);
  press();
  expect(screen.queryByText('Go')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();

  rerender(<Button text="Go" onPress={onPress} />);
  press();
  // Exactly one call: the press made while loading was dropped, not kept for later.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled view keeps presses from the buttons in it', () => {
  const onPress = jest.fn();
  const view = (isDisabled: boolean) => (
    <DisableView isDisabled={isDisabled}>
      <Button text="Go" onPress={onPress} />
    </DisableView>
  );
  const { rerender } = renderWithTheme(view(true));
  fireEvent.press(screen.getByText('Go'));
  expect(onPress).not.toHaveBeenCalled();
  rerender(view(false));
  fireEvent.press(screen.getByText('Go'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the cells of a line share what margins and gaps leave of the window, without filling it to the last', () => {
  // Two items in a line of four: the width must follow mainAxisItems, not the number of items.
  renderWithTheme(
    <GridView
      items={[{ id: 'a' }, { key: 'b' }]}
      renderItem={(_item, index) => <Text>{index}</Text>}
      mainAxisItems={4}
      totalMargin={16}
      columnGap={8}
    />,
  );
  // Climbs from the text to the element that carries the cell's style; a further wrapper around
  // the text would need a further step.
  const cell = screen.getByText('1').parent?.parent;
  const { flexBasis } = StyleSheet.flatten(cell?.props.style);
  // The 40 is the margin of 16 plus three gaps of 8 between four cells. A window 760 wide leaves
  // 720, so about 180 for each cell.
  expect(flexBasis).toBeCloseTo((initialWindowWidth() - 40) / 4, 1);
  // Strictly less, because four cells that came out even a fraction wider would no longer fit in
  // the line.
  expect(flexBasis).toBeLessThan((initialWindowWidth() - 40) / 4);
});

test('a note offers its action only when there is one to run', () => {
  const onPress = jest.fn();
  // CTAText alone must not bring up a button; the handler decides.
  const { rerender } = renderWithTheme(<NoteText title="Note:" text="Wait" CTAText="Change" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<NoteText title="Note:" text="Wait" CTAText="Change" CTAOnPress={onPress} />);
  fireEvent.press(screen.getByText('Change'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
