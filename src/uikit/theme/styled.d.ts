/*
 * Gives DefaultTheme the shape inferred from AppTheme, so theme reads are type-checked.
 */
import 'styled-components/native';
import type { AppTheme } from './AppTheme';

type Theme = typeof AppTheme;

declare module 'styled-components/native' {
  export interface DefaultTheme extends Theme {}
}
