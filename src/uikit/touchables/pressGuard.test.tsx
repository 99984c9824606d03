/*
 * Holds four controls to the same press behaviour: one run for a quick series, the newest handler,
 * and silence while disabled. Each test draws a control from the table and finds it by its text or
 * role; fake timers let the quiet period pass at once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { Button as KitButton } from '../buttons/Button';
import { Button as FullWidthButton } from '../buttons/FullWidthButton';
import { KefPressable } from './KefPressable';
import { DebouncedTouchable } from './OpacityTouchable';

interface Control {
  onPress: () => void;
  disabled?: boolean;
}

const Pressable = KefPressable`
  padding: 8px;
`;

/**
 * The full-width button names its inputs differently, so each entry maps the common onPress and
 * disabled to its own control.
 */
const controls: [string, (control: Control) => React.ReactElement][] = [
  [
    'DebouncedTouchable',
    (control) => (
      <DebouncedTouchable {...control}>
        <Text>Save</Text>
      </DebouncedTouchable>
    ),
  ],
  [
    'KefPressable',
    (control) => (
      <Pressable {...control}>
        <Text>Save</Text>
      </Pressable>
    ),
  ],
  ['Button', (control) => <KitButton text="Save" {...control} />],
  [
    'full-width Button',
    ({ onPress, disabled = false }) => (
      <FullWidthButton submit={onPress} buttonDisabled={disabled}>
        Save
      </FullWidthButton>
    ),
  ],
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByText('Save'));

test.each(controls)('%s runs its action once for a series of quick taps', (_name, draw) => {
  const onPress = jest.fn();
  renderWithTheme(draw({ onPress }));

  // Taps come 600 ms apart, each inside the 1000 ms quiet period of the one before, though the
  // series lasts far longer. The pause must therefore count from the latest tap, not the first.
  for (let tap = 0; tap < 9; tap++) {
    press();
    jest.advanceTimersByTime(600);
  }
  // One call with an empty argument list: the press event is not handed on.
  expect(onPress.mock.calls).toEqual([[]]);

  // With the 600 ms after the last tap this makes 1500 ms of quiet, enough for the next tap to
  // count.
  jest.advanceTimersByTime(900);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each(controls)('%s calls the handler of its latest drawing, and none while disabled', (_name, draw) => {
  const first = jest.fn();
  const second = jest.fn();
  const { rerender } = renderWithTheme(draw({ onPress: first, disabled: true }));
  press();
  // No time passes between the two presses, so the second handler runs only if the disabled press
  // started no quiet period.
  rerender(draw({ onPress: second }));
  press();

  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test.each(controls.slice(0, 3))('%s drawn small is touched in an area of 44 units', (_name, draw) => {
  renderWithTheme(draw({ onPress: () => {} }));
  const button = screen.getByRole('button');
  // The test renderer measures nothing, so the size is sent by hand.
  fireEvent(button, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 90, height: 24 } } });

  // A height of 24 lacks 20 of 44, hence 10 above and below; a width of 90 needs nothing.
  expect(screen.getByRole('button').props.hitSlop).toEqual({ left: 0, right: 0, top: 10, bottom: 10 });
});
