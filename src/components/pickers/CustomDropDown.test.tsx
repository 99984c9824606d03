/*
 * Opens the field by its text, taps rows in the sheet and compares what `onSelect` and
 * `handleSubmit` receive. Further cases cover a caller that changes or rebuilds its value while
 * the sheet is open, the texts of the field, and callers that replace the sheet or the rows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { CustomDropDown } from './CustomDropDown';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const close = () => fireEvent.press(screen.getByLabelText('Close'));

const items = ['A', 'B', 'C'].map((value) => ({ value, displayText: `Item ${value}` }));

/**
 * Lies outside the component so that the test can read what was submitted.
 */
const submitted: unknown[] = [];

/** Builds its list of choices anew at each render. */
const SeveralPlans = () => {
  // The count itself is not used; raising it at each tap makes the owner render again, which hands
  // the sheet a fresh array with the same content.
  const [, redraw] = useState(0);
  const [chosen, setChosen] = useState(['A']);
  return (
    <CustomDropDown
      label="Plan"
      multiSelect
      items={items}
      selectedValue={[...chosen]}
      onSelect={() => redraw((count) => count + 1)}
      handleSubmit={(selection = []) => {
        submitted.push(selection);
        setChosen(selection);
      }}
    />
  );
};

it('reports each tap, but commits by its button alone', () => {
  const onSelect = jest.fn();
  const handleSubmit = jest.fn();
  renderWithTheme(
    <CustomDropDown label="Plan" items={items} onSelect={onSelect} handleSubmit={handleSubmit} />,
  );
  press('Plan');
  press('Item A');
  press('Item B');
  close();
  // The taps arrive one by one and in order, whereas closing by the icon submits nothing.
  expect(onSelect.mock.calls).toEqual([['A'], ['B']]);
  expect(handleSubmit).not.toHaveBeenCalled();

  // The tap on B outlives the closing of the sheet, so it is still marked here and can be
  // submitted without another tap.
  press('Plan');
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([
    screen.getByRole('radio', { name: 'Item B' }),
  ]);
  press('Submit');
  expect(handleSubmit.mock.calls).toEqual([['B']]);
  expect(screen.queryByText('Item B')).toBeNull();
});

it('hands over nothing when nothing was chosen, and what the caller chose meanwhile', () => {
  const handleSubmit = jest.fn();
  const field = (selectedValue?: string) => (
    <CustomDropDown label="Plan" items={items} selectedValue={selectedValue} handleSubmit={handleSubmit} />
  );
  const { rerender } = renderWithTheme(field());
  press('Plan');
  press('Submit');
  press('Plan');
  press('Item A');
  // A new value from the caller replaces the tap on A that was not yet submitted, which is why the
  // second submit gives C.
  rerender(field('C'));
  press('Submit');
  expect(handleSubmit.mock.calls).toEqual([[undefined], ['C']]);
});

it('keeps the taps of several choices while the caller builds the same list again', () => {
  renderWithTheme(<SeveralPlans />);
  // This is the field, which shows the bare value; the row of the same choice reads "Item A".
  press('A');
  press('Item B');
  press('Item A');
  // From A, the tap on B gives A and B, the first tap on A leaves B, and the second puts A behind
  // it. The order is that of the taps, not of the items.
  press('Item A');
  press('Submit');
  expect(submitted).toEqual([['B', 'A']]);
  expect(screen.getByText('BA')).toBeOnTheScreen();
});

// An empty string counts as no choice, so the label stands alone as it does without a value. The
// sheet is closed, hence its texts are not among those found.
it.each([
  [{}, ['Plan']],
  [{ selectedValue: '' }, ['Plan']],
  [{ selectedValue: 'A' }, ['Plan', 'A']],
  [{ selectedValue: 'A', customSelectedValue: <Text>₹100 a month</Text> }, ['Plan', '₹100 a month']],
])('%#. the field shows %s', (props, texts) => {
  renderWithTheme(<CustomDropDown label="Plan" items={items} {...props} />);
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});

it('leaves the press to a caller that asks for it, and the rows to one that draws them', () => {
  const onDropClicked = jest.fn();
  const { rerender } = renderWithTheme(
    <CustomDropDown label="Plan" items={items} onDropClicked={onDropClicked} />,
  );
  press('Plan');
  expect(onDropClicked).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Item A')).toBeNull();

  const renderItemRow = ({ value }: { value: string }, isSelected: boolean) => (
    <Text>{`${value} ${isSelected}`}</Text>
  );
  // Without `onDropClicked` the press opens the sheet again, now with rows that the caller draws
  // from the item and its chosen state.
  rerender(<CustomDropDown label="Plan" items={items} selectedValue="B" renderItemRow={renderItemRow} />);
  press('Plan');
  expect(screen.getByText('A false')).toBeOnTheScreen();
  expect(screen.getByText('B true')).toBeOnTheScreen();
});
