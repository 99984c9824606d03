import { useTheme } from 'styled-components/native';
import type { StyleContext } from './tokenTypes';

/** The current theme, in the form that the design tokens take. */
export const useThemeInComp = (): StyleContext => ({ theme: useTheme() });
