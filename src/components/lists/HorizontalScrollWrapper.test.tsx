/*
 * Checks that the strip scrolls sideways and hides both indicators unless the caller asks for the
 * horizontal one.
 */
import { screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { HorizontalScrollWrapper } from './HorizontalScrollWrapper';

// An undefined value still triggers the default parameter, so handing on an unset property hides
// the indicator.
test.each([
  [undefined, false],
  [true, true],
])('a strip whose caller hands on %s for the indicator draws it: %s', (asked, isDrawn) => {
  renderWithTheme(<HorizontalScrollWrapper showsHorizontalScrollIndicator={asked} />);
  expect(screen.UNSAFE_getByType(ScrollView).props).toMatchObject({
    horizontal: true,
    showsHorizontalScrollIndicator: isDrawn,
    showsVerticalScrollIndicator: false,
  });
});
