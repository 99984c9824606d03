import { type DefaultTheme, useTheme } from 'styled-components/native';

/** What the styling layer hands to a rule, and what `useThemeInComp` returns. */
export interface StyleContext {
  theme: DefaultTheme;
}

/** A colour of the current theme; without a value the property stays unset. */
export type ColorToken = (context: StyleContext) => string | undefined;

/** A whole number of layout units; a style template adds `px` behind it. */
export type SpacingToken = (context: StyleContext) => number;

/** The current theme, in the form that the design tokens take. */
export const useThemeInComp = (): StyleContext => ({ theme: useTheme() });
