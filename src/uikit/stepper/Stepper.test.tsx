/*
 * Renders a row of three steps and checks title styles, number colours, connecting lines and the
 * index handed to the press callback. Expected colours are read from the theme, so a changed
 * palette does not break the tests.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AppTheme } from '../theme/AppTheme';
import { type StepItem, Stepper } from './Stepper';

const { color } = AppTheme;
const lookOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

/** The lines that join the steps, by colour. */
const connectors = () =>
  screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten<ViewStyle>(props.style))
    .filter((style) => style?.right === '-50%')
    .map(({ borderTopColor }) => borderTopColor);

/**
 * One step for each stage of progress; the last also sets its own colour, which must win over the
 * one its status would give.
 */
const steps: StepItem[] = [
  { id: 'type', status: 'COMPLETED', title: 'Choose Hotspot Type' },
  { id: 'sector', status: 'FOCUSED', title: 'Choose Sector' },
  { id: 'map', status: 'PENDING', title: 'See the map', titleStyles: { color: 'red' } },
];

test('each step looks as far as the agent has got, and all but the last lead on', () => {
  renderWithTheme(<Stepper stepperInfo={steps} />);
  expect(lookOf('Choose Hotspot Type')).toMatchObject({ color: color.text.dark, fontWeight: 'normal' });
  expect(lookOf('Choose Sector')).toMatchObject({ color: color.text.dark, fontWeight: 'bold' });
  expect(lookOf('See the map')).toMatchObject({ color: 'red', fontWeight: 'normal' });
  // A completed step draws a checked icon in place of its number.
  expect(screen.queryByText('1')).toBeNull();
  expect(lookOf('2').color).toBe(color.status.success);
  expect(lookOf('3').color).toBe(color.main.disabled);
  // Three steps give two lines, each coloured by the step it starts from: the completed first
  // step, then the focused second.
  expect(connectors()).toEqual([color.status.success, color.main.disabled]);
});

test('a press tells which step it was', () => {
  const onPress = jest.fn();
  renderWithTheme(<Stepper stepperInfo={steps} onPress={onPress} />);
  fireEvent.press(screen.getByText('Choose Sector'));
  // The index counts from zero, so the second step reports 1.
  expect(onPress.mock.calls).toEqual([[1]]);
});
