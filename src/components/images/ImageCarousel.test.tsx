/*
 * Checks that the carousel's dots and its scroll position stay in step, by feeding it layout and
 * scroll events by hand and reading which dot is selected.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { ImageCarousel } from './ImageCarousel';

const carousel = (...images: string[]) => (
  <ImageCarousel images={images} height={260} renderImage={(image) => <Text>{image}</Text>} />
);
const shownDot = () => screen.getByRole('button', { selected: true });

test('the dots follow a swipe, turn the page and keep within the pictures', () => {
  const { rerender } = renderWithTheme(carousel('QR', 'QR', 'BRANDING'));
  const strip = screen.getByTestId('imageCarousel');
  // Sets the page width to 300, on which the offsets below depend.
  fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 300 } } });
  expect(screen.getAllByText('QR')).toHaveLength(2);
  expect(shownDot()).toHaveAccessibleName('Photo 1 of 3');

  fireEvent.press(screen.getByLabelText('Photo 3 of 3'));
  // The third page starts at 2 × 300.
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ x: 600 });
  // 590 / 300 is about 1.97 and rounds to place 2, the third picture.
  fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: 590 } } });
  expect(shownDot()).toHaveAccessibleName('Photo 3 of 3');

  rerender(carousel('QR', 'BRANDING'));
  // The place is still 2, but with two pictures it is held to 1, the last one.
  expect(shownDot()).toHaveAccessibleName('Photo 2 of 2');
  rerender(carousel('QR'));
  // A single picture has no dots.
  expect(screen.queryByRole('button')).toBeNull();
});
