/*
 * Builds a table of functions that each look up one colour in the theme they are handed. Nothing
 * is read when the table is made, so a style gets the colour of the theme it is drawn with.
 */
import type { ColorToken } from '../theme/useThemeInComp';

/**
 * Taken from the theme's type: a group that the theme lacks does not compile.
 */
type GroupName = keyof Parameters<ColorToken>[0]['theme']['color'];

/**
 * The `const` parameter keeps the member names as literals, so a misspelt Color.Main member is a
 * type error.
 */
const colorTokens = <const Member extends string>(group: GroupName, members: readonly Member[]) => {
  const entries = members.map((member): [Member, ColorToken] => [
    member,
    ({ theme }) => {
      // The wider type admits members that the theme's group lacks: Main.brand gives undefined,
      // and its property stays unset.
      const colors: Partial<Record<string, string>> = theme.color[group];
      return colors[member];
    },
  ]);
  // fromEntries forgets the keys, which are exactly the given members.
  return Object.fromEntries(entries) as Readonly<Record<Member, ColorToken>>;
};

/** Colours by role, resolved against the theme each time a style is worked out. */
export const Color = {
  Main: colorTokens('main', ['primary', 'secondary', 'dark', 'medium', 'disabled', 'brand']),
  Tag: colorTokens('tag', [
    'success',
    'error',
    'alert',
    'bgPending',
    'bgSuccess',
    'bgError',
    'bgProgress',
    'highlight',
  ]),
  Text: colorTokens('text', [
    'dark',
    'medium',
    'placeholder',
    'primary',
    'secondary',
    'lite',
    'liteAlpha',
    'disabled',
    'tagGreen',
    'tagBrown',
    'tagLightBrown',
    'error',
  ]),
  Status: colorTokens('status', ['success', 'error', 'alert', 'disabled']),
  Icon: colorTokens('icon', ['primary', 'secondary', 'dark', 'medium', 'mediumLite', 'lite', 'disabled']),
  StatusHeader: colorTokens('statusHeader', ['regular', 'error', 'pending']),
  Separator: colorTokens('separator', ['medium', 'lite', 'fail', 'success']),
  Background: colorTokens('background', [
    'medium',
    'mediumLite',
    'lite',
    'mediumTertiary',
    'primaryTint',
    'secondaryTint',
    'fadedTransparent',
    'tertiaryTint',
    'separatorLite',
    'subtleActive',
  ]),
};
