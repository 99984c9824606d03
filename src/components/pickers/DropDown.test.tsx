/*
 * Checks the drop-down by what is on screen: the sheet's rows exist only while it is open, so
 * finding or missing a row's text tells its state. `field` supplies defaults that each test
 * overrides.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AppTheme } from '../../uikit/theme/AppTheme';
import { DropDown } from './DropDown';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const close = () => fireEvent.press(screen.getByLabelText('Close'));

const field = (props: Partial<ComponentProps<typeof DropDown>> = {}) => (
  <DropDown
    fieldName="State"
    routeName="Select State"
    currentItemValue="Select State..."
    dropdownItemList={['Goa', 'Kerala']}
    handleChange={jest.fn()}
    {...props}
  />
);

it('reports a row at the first tap and closes', () => {
  const handleChange = jest.fn();
  renderWithTheme(field({ handleChange, currentValue: 'Goa' }));
  expect(screen.queryByText('Kerala')).toBeNull();
  press('Select State...');
  // The current value's row takes the accent colour, the others the plain dark one.
  expect(screen.getByText('Goa')).toHaveStyle({ color: AppTheme.color.main.secondary });
  expect(screen.getByText('Kerala')).toHaveStyle({ color: AppTheme.color.text.dark });
  press('Kerala');
  // Kerala is the second row, so its index is 1.
  expect(handleChange.mock.calls).toEqual([['Kerala', 'State', 1]]);
  expect(screen.queryByText('Kerala')).toBeNull();
});

it('opens by itself when its texts arrive after the press', () => {
  const { rerender } = renderWithTheme(field({ dropdownItemList: [] }));
  press('Select State...');
  // A text query matches the whole string, so the prompt "Select State..." isn't mistaken for the
  // sheet's title.
  expect(screen.queryByText('Select State')).toBeNull();
  rerender(field());
  expect(screen.getByText('Goa')).toBeOnTheScreen();
  close();
  expect(screen.queryByText('Goa')).toBeNull();
});
