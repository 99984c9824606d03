/*
 * Each entry is a function that picks one length out of the theme, so a size is read when a style
 * is worked out and follows the theme in force there. The letters lead to the theme's named
 * spacings, the S-numbers to its n-values.
 */
import type { SpacingToken } from './tokenTypes';

/**
 * Returns its argument as it is; the call only types the arrow's parameter, so the entries can
 * destructure `theme` without annotations.
 */
const token = (read: SpacingToken) => read;

/** The spacing scale; write `${Spacing.S16}px` in a style template. */
export const Spacing = {
  XS: token(({ theme }) => theme.spacingXS),
  S: token(({ theme }) => theme.spacingS),
  M: token(({ theme }) => theme.spacingM),
  L: token(({ theme }) => theme.spacingL),
  XL: token(({ theme }) => theme.spacingXL),
  XXL: token(({ theme }) => theme.spacingXXL),
  XXXL: token(({ theme }) => theme.spacingXXXL),
  S2: token(({ theme }) => theme.n2),
  S4: token(({ theme }) => theme.n4),
  S6: token(({ theme }) => theme.n6),
  S8: token(({ theme }) => theme.n8),
  S10: token(({ theme }) => theme.n10),
  S12: token(({ theme }) => theme.n12),
  S14: token(({ theme }) => theme.n14),
  S16: token(({ theme }) => theme.n16),
  S20: token(({ theme }) => theme.n20),
  S24: token(({ theme }) => theme.n24),
  S30: token(({ theme }) => theme.n30),
  S32: token(({ theme }) => theme.n32),
  S40: token(({ theme }) => theme.n40),
  S48: token(({ theme }) => theme.n48),
  S56: token(({ theme }) => theme.n56),
  S64: token(({ theme }) => theme.n64),
  S72: token(({ theme }) => theme.n72),
  S80: token(({ theme }) => theme.n80),
};
