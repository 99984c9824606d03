/*
 * Tests the filter sheet on two levels. The table drives the provider alone, feeding each
 * resulting selection into the next tap, and compares the final one. The later tests render the
 * sheet inside a small listing that owns the open state and the applied selection, and check
 * through a shared log what the listing is told and in which order.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { FilterList } from './FilterList';
import { FilterListDataProviderImpl } from './FilterListDataProviderImpl';
import type { FilterSelection } from './filterTypes';

const option = (key: string) => ({ key, displayText: `Option ${key}` });
const one = { key: 'one', displayText: 'One', multipleSelect: false, options: [option('p'), option('q')] };
const other = { key: 'other', displayText: 'Other', options: [option('r')] };
const many = { key: 'many', displayText: 'Many', multipleSelect: true, options: ['x', 'y', 'z'].map(option) };

/** The selection after taps on "category option" pairs. */
const afterTaps = (taps: string, applied: FilterSelection, isCategoryMultiSelectEnabled: boolean) => {
  // Plays the part of the sheet's state: the setter must have run before the next tap is handled,
  // or that tap would start from an old selection.
  let selectedFilters = applied;
  const provider = new FilterListDataProviderImpl({
    setSelectedFilters: (selection) => {
      selectedFilters = selection;
    },
    setRefresh: jest.fn(),
    setSelectedFilterCategory: jest.fn(),
  });
  for (const tap of taps.split(', ')) {
    const [key, filterOption = ''] = tap.split(' ');
    // An unknown key becomes a group with nothing but that key, so "constructor x" tests a name
    // that every plain object inherits.
    const selectedFilterCategory = [one, other, many].find((group) => group.key === key) ?? { key: `${key}` };
    provider.handleSelection({
      filterOption,
      selectedFilterCategory,
      selectedFilters,
      isCategoryMultiSelectEnabled,
    });
  }
  return selectedFilters;
};

test.each<[string, FilterSelection, boolean, FilterSelection]>([
  ['other r', { one: 'p' }, false, { other: 'r' }],
  ['other r, other r', { one: 'p' }, false, {}],
  ['other r', { one: 'p' }, true, { one: 'p', other: 'r' }],
  ['one p, one q', {}, false, { one: 'q' }],
  ['one p, one q, one q', { other: 'r' }, true, { other: 'r' }],
  ['many x, many y', {}, false, { many: ['x', 'y'] }],
  ['many x, many y, many x', {}, true, { many: ['y'] }],
  ['many x, many y, many x, many y', { one: 'p' }, true, { one: 'p' }],
  ['many x, many y, one p', {}, false, { one: 'p' }],
  ['many y', { many: 'x' }, false, { many: ['x', 'y'] }],
  ['constructor x', {}, true, { constructor: 'x' } as unknown as FilterSelection],
])('taps on %s over %j (several categories: %s) give %j', (taps, applied, isEnabled, expected) => {
  // The applied selection belongs to the caller, so a tap must build a new object; a change in
  // place would alter this text.
  const before = JSON.stringify(applied);
  expect(afterTaps(taps, applied, isEnabled)).toEqual(expected);
  expect(JSON.stringify(applied)).toBe(before);
});

const told: unknown[] = [];

/**
 * Props given by a test come last and replace the defaults. Clearing is only logged and leaves the
 * applied selection as it was, so what the sheet shows after "CLEAR" comes from its own copy.
 */
const Listing = (props: Partial<ComponentProps<typeof FilterList>>) => {
  const [isOpen, setIsOpen] = useState(false);
  const [applied, setApplied] = useState<FilterSelection>({ one: 'p' });
  return (
    <FilterList
      filters={[one, many]}
      selectedFilters={applied}
      isCategoryMultiSelectEnabled
      showFilters={isOpen}
      openFilterList={() => setIsOpen(true)}
      onClose={() => {
        told.push('close');
        setIsOpen(false);
      }}
      didSelectFilter={(selection) => {
        told.push(selection);
        setApplied(selection);
      }}
      clearAllSelectedFilters={() => told.push('clear')}
      routeName="Report Filters"
      {...props}
    />
  );
};

const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  // Emptied in place, because the listing's callbacks write to this same array in all tests.
  told.length = 0;
});

test('taps are dropped by closing, applied by "APPLY" and counted per category', () => {
  renderWithTheme(<Listing />);
  press('Filters');
  press('Option q');
  fireEvent.press(screen.getByLabelText('Close'));
  press('Filters');
  // The tap on q had replaced p in the sheet's copy; p is checked again because opening starts
  // from the applied selection.
  expect(screen.getByRole('checkbox', { name: 'Option p', checked: true })).toBeOnTheScreen();

  press('Many');
  press('Option x');
  press('Option z');
  // The name and the badge are read as one text: "Many" and the count 2 for x and z.
  expect(screen.getByRole('tab', { name: /Many/ })).toHaveTextContent('Many2');
  press('APPLY');
  // The first "close" is the Close button's, and q was never reported. "APPLY" hands over the
  // selection before it closes.
  expect(told).toEqual(['close', { one: 'p', many: ['x', 'z'] }, 'close']);
  expect(screen.queryByText('Many')).toBeNull();
});

test('"CLEAR" tells the listing at once and leaves the sheet open', () => {
  renderWithTheme(<Listing />);
  press('Filters');
  press('CLEAR');
  expect(told).toEqual(['clear']);
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  press('APPLY');
  // The listing still holds p as applied, yet the empty copy is what gets sent.
  expect(told).toEqual(['clear', {}, 'close']);
});

test('a press without a configuration asks for it; the sheet follows without a selected category', () => {
  const providefilterOptions = jest.fn();
  const { rerender } = renderWithTheme(<Listing filters={[]} providefilterOptions={providefilterOptions} />);
  press('Filters');
  expect(providefilterOptions).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Report Filters')).toBeNull();
  // The listing is open since the press, so the arrival of the filters is enough to show the
  // sheet, with no second tap.
  rerender(<Listing />);
  expect(screen.getByText('Report Filters')).toBeOnTheScreen();
  expect(screen.queryByText('Option p')).toBeNull();
  press('One');
  expect(screen.getByText('Option p')).toBeOnTheScreen();
});

test('the default button can be disabled; a button of the caller is its own affair', () => {
  const { rerender } = renderWithTheme(<Listing disabled />);
  press('Filters');
  expect(screen.queryByText('Report Filters')).toBeNull();
  // Still disabled, but that flag goes to the default button alone, so this one opens the sheet.
  rerender(<Listing disabled renderFilterButton={(open) => <Text onPress={open}>Choose</Text>} />);
  press('Choose');
  expect(screen.getByText('Report Filters')).toBeOnTheScreen();
});
