/*
 * Renders both sheets with the theme and finds their parts by label, role and text. The tests
 * cover how the plain sheet reports being left, which buttons the picture sheet builds from its
 * props and in what order, and which presses reach its callbacks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { BottomSheet } from './BottomSheet';
import { BottomSheetWithImage } from './BottomSheetWithImage';

it('tells of a tap outside and of the back key', () => {
  const leave = jest.fn();
  renderWithTheme(
    <BottomSheet onBackDropPress={leave}>
      <Text>Tasks</Text>
    </BottomSheet>,
  );
  fireEvent.press(screen.getByText('Tasks'));
  expect(leave).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Dismiss'));
  // Fired on the text, the event climbs the tree until it finds a handler, which is the modal's
  // onRequestClose.
  fireEvent(screen.getByText('Tasks'), 'requestClose');
  expect(leave).toHaveBeenCalledTimes(2);
});

// Labels are compared in tree order, which tells the layouts apart: in a row the secondary button
// comes first, stacked the primary one does. A secondary text alone gives an empty list, because
// the whole footer hangs on btnTxt.
it.each([
  ['none without a first one', { secondaryBtnTxt: 'LATER' }, []],
  ['one', { btnTxt: 'DONE' }, ['DONE']],
  ['two in a row', { btnTxt: 'DONE', secondaryBtnTxt: 'LATER' }, ['LATER', 'DONE']],
  [
    'two stacked',
    { btnTxt: 'DONE', secondaryBtnTxt: 'LATER', isFooterButtonLayoutVertical: true },
    ['DONE', 'LATER'],
  ],
])('has buttons: %s', (_case, props, labels) => {
  renderWithTheme(<BottomSheetWithImage {...props} />);
  expect(screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(labels);
});

it('is left by its cross and its buttons alone', () => {
  const [close, proceed, later] = [jest.fn(), jest.fn(), jest.fn()];
  renderWithTheme(
    <BottomSheetWithImage
      onCloseClick={close}
      btnTxt="DONE"
      onButtonClick={proceed}
      secondaryBtnTxt="LATER"
      onSecondaryButtonClick={later}
    />,
  );
  fireEvent.press(screen.getByLabelText('Dismiss'));
  // The tap outside has reached none of them, since the picture sheet hands BottomSheet no
  // onBackDropPress.
  for (const action of [close, proceed, later]) {
    expect(action).not.toHaveBeenCalled();
  }
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent.press(screen.getByText('DONE'));
  fireEvent.press(screen.getByText('LATER'));
  for (const action of [close, proceed, later]) {
    expect(action).toHaveBeenCalledTimes(1);
  }
});
