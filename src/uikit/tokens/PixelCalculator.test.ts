/*
 * Checks length scaling, image sizes and image addresses for various windows and pixel ratios. As
 * the window width is remembered at first use, most tests go through startOn, which loads the kit
 * anew for a given window.
 */
import type * as ReactNative from 'react-native';
import { PixelRatio } from 'react-native';
import type * as ThemeModule from '../theme/AppTheme';
import type * as CalculatorModule from './PixelCalculator';
import { getUri } from './PixelCalculator';

/** The kit as it starts on a phone whose window is `width` wide. */
const startOn = (width: number, pixelRatio = 2) => {
  // Without fresh modules the width of the first case would hold for all later ones.
  jest.resetModules();
  // Taken after the reset, so that the window is set on the same react-native instance that the
  // modules loaded below will use.
  const { Dimensions, PixelRatio } = jest.requireActual<typeof ReactNative>('react-native');
  const window = { width, height: 800, scale: pixelRatio, fontScale: 1 };
  // Has to come before AppTheme is loaded, which scales its lengths on import.
  Dimensions.set({ window, screen: window });
  jest.spyOn(PixelRatio, 'get').mockReturnValue(pixelRatio);
  return {
    Dimensions,
    ...jest.requireActual<typeof CalculatorModule>('./PixelCalculator'),
    ...jest.requireActual<typeof ThemeModule>('../theme/AppTheme'),
  };
};

// Half of the deviation counts: at 411, 16 would grow to 18.27 in proportion, halfway is 17.13,
// rounded 17. At 400, 9 gives 9.5 and rounds up to 10.
test.each([
  [360, 16, 16],
  [411, 16, 17],
  [320, 16, 15],
  [400, 9, 10],
  [360, 1.5, 2],
  [411, 0, 0],
])('on a window %d wide, a length of %d becomes %d', (width, size, scaled) => {
  expect(startOn(width).PixelCalculator.getSize(size)).toBe(scaled);
});

test.each([
  [1, 100],
  [1.5, 200],
  [3, 200],
])('at %d pixels a unit, a picture for 100 units is asked for at %d', (ratio, size) => {
  expect(startOn(360, ratio).PixelCalculator.getImageSize(100)).toBe(size);
});

test('the theme is scaled once: a window that changes later leaves it', () => {
  const { AppTheme, Dimensions, PixelCalculator } = startOn(411);
  const window = { width: 800, height: 411, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });

  // From the first width: 48 goes halfway to 54.8, so 51. A width of 800 would give 77.
  expect(PixelCalculator.getSize(48)).toBe(51);
  expect(AppTheme).toMatchObject({
    n48: 51,
    spacingL: 17,
    title: { H1: { fontsize: 34 } },
    body: { S: { fontsize: 13 } },
    btnPrimaryBg: '#0073d8',
  });
});

test.each([
  [1, 'https://img.example/40/60/{name}.png'],
  [2.75, 'https://img.example/80/120/{name}.png'],
])('with a pixel ratio of %s', (ratio, uri) => {
  // The getUri imported at the top belongs to the first set of modules, so the spy goes on the
  // PixelRatio imported there too.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  expect(getUri('https://img.example/{width}/{height}/{name}.png', 40, 60)).toBe(uri);
});
