/*
 * Checks the address that getUri builds at two pixel ratios.
 */
import { PixelRatio } from 'react-native';
import { getUri } from './getUri';

// At 2.75 the sizes double to 80 and 120, not 110 and 165; {name} stays.
test.each([
  [1, 'https://img.example/40/60/{name}.png'],
  [2.75, 'https://img.example/80/120/{name}.png'],
])('with a pixel ratio of %s', (ratio, uri) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  expect(getUri('https://img.example/{width}/{height}/{name}.png', 40, 60)).toBe(uri);
});
