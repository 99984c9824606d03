/*
 * Puts together one theme object when the module loads, and so fixes its lengths then: the first
 * getSize call settles the window width for good. Text sizes, spacing, the flat lengths and the
 * n-table go through the scaler, while plain entries such as toastHeight and scrollWhenFooter stay
 * as written. The parts are spread into one level, where a later entry replaces an earlier one of
 * the same name.
 */
import { PixelCalculator } from '../tokens/PixelCalculator';
import { scaledTable, scaleLengths } from '../tokens/ScaledSizes';
import { colorGroups } from './colorGroups';
import { flatColors } from './flatColors';
import { flatLengths } from './flatLengths';

/**
 * Can be taken off its object because getSize does not use `this`.
 */
const { getSize } = PixelCalculator;

/**
 * Both numbers are scaled and rounded separately: on a window 411 wide, 32 and 40 become 34 and
 * 43.
 */
const textSize = (fontsize: number, lineHeight: number) => ({
  fontsize: getSize(fontsize),
  lineHeight: getSize(lineHeight),
});

/**
 * Held apart because the modal entries below reuse two of these families.
 */
const fonts = {
  fontFamily: 'sans-serif',
  fontFamilyBold: 'sans-serif-medium',
  btnFontFamily: 'Roboto-Medium',
};

/**
 * Already scaled here, so aliases such as fontSizeH1 copy from it; scaling them once more would
 * enlarge them twice on a wide window.
 */
const lengths = scaleLengths(flatLengths);

const spacing = scaleLengths({
  spacingXS: 2,
  spacingS: 4,
  spacingM: 8,
  spacingL: 16,
  spacingXL: 24,
  spacingXXL: 32,
  spacingXXXL: 40,
});

/** The app's only theme. */
export const AppTheme = {
  colors: { transparent: 'transparent' },
  color: colorGroups,
  ...spacing,
  title: {
    H1: textSize(32, 40),
    H2: textSize(24, 32),
    H3: textSize(20, 24),
    H4: textSize(16, 24),
    H5: textSize(14, 16),
    H6: textSize(12, 16),
  },
  body: {
    XL: textSize(20, 24),
    L: textSize(16, 24),
    M: textSize(14, 20),
    S: textSize(12, 16),
    XS: textSize(10, 12),
    XXS: textSize(8, 10),
  },
  ...fonts,
  fontWeight: { bold: '700', regular: '400' } as const,
  ...flatColors,
  ...lengths,
  androidRipple: true,
  btnUppercaseAndroidText: true,
  scrollWhenFooter: 82,
  loaderZIndex: 100,
  toastDuration: 4000,
  toastHeight: 60,
  fontSizeH1: lengths.h1,
  fontSizeH2: lengths.h2,
  fontSizeH3: lengths.h3,
  androidRippleColor: flatColors.darkerGrey,
  androidRippleColorDark: flatColors.darkerGrey,
  btnDisabledBg: flatColors.lightGrey,
  btnPrimaryBg: flatColors.primary,
  btnBorderColorPrimary: flatColors.primary,
  btnBorderColorLink: flatColors.transparent,
  btnSuccessBg: flatColors.success,
  btnErrorBg: flatColors.error,
  primaryTextColor: flatColors.primaryText,
  modalHeaderTextSize: lengths.modalHeader,
  modalBodyTextSize: lengths.h3,
  modalHeaderFontFamily: fonts.fontFamilyBold,
  modalBodyFontFamily: fonts.fontFamily,
  modalBodyLineHeight: lengths.lineHeightH2,
  modalHeaderTextColor: flatColors.primaryText,
  modalBodyTextColor: flatColors.darkerGrey,
  ...scaledTable([
    1, 2, 4, 6, 8, 10, 11, 12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 32, 34, 36, 40, 42, 48, 50, 56, 60, 64, 72,
    80, 88, 90, 94, 96, 100, 112, 120, 130, 140, 144, 150, 154, 160, 180, 200, 210, 250, 256, 260, 280, 290,
    300, 320, 330, 350, 360, 390, 400,
  ]),
};
