/*
 * Renders the dialog with different props and checks what can be pressed and in which order its
 * parts appear. Handlers are mocks, so a press shows which button it reached.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { BasicDialog } from './BasicDialog';

// The query for a single button throws if it finds two, so this also proves that a second handler
// without a label draws nothing.
it('draws its first button without a label too', () => {
  const press = jest.fn();
  renderWithTheme(
    <BasicDialog primaryMsg="Saved" onPimaryBtnClick={press} onSecondaryBtnClick={jest.fn()} />,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
});

it('offers a second way out when that has a label', () => {
  const first = jest.fn();
  const second = jest.fn();
  renderWithTheme(
    <BasicDialog
      primaryBtnTxt="STAY"
      onPimaryBtnClick={first}
      secondaryBtnTxt="LEAVE"
      onSecondaryBtnClick={second}
    />,
  );
  fireEvent.press(screen.getByText('LEAVE'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

// The spinner replaces the whole row, so even labelled buttons are gone.
it('cannot be left while it is busy', () => {
  renderWithTheme(<BasicDialog heading="Saving" primaryBtnTxt="OK" secondaryBtnTxt="CANCEL" showLoader />);
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it.each([
  ['above-heading', ['Picture', 'Heading', 'Message']],
  [undefined, ['Heading', 'Message', 'Picture']],
  ['elsewhere', ['Heading', 'Message']],
])('places its children %s', (childrenPosition, texts) => {
  renderWithTheme(
    <BasicDialog heading="Heading" primaryMsg="Message" childrenPosition={childrenPosition}>
      <Text>Picture</Text>
    </BasicDialog>,
  );
  // Matches come in the order of the tree, so comparing the lists checks position as well as
  // presence. Undefined falls back to below the heading.
  expect(screen.getAllByText(/Picture|Heading|Message/).map(({ props }) => props.children)).toEqual(texts);
});
