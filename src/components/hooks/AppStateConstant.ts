/**
 * Gives the app's states as constants with literal string types.
 */
export const AppStateConstant = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
} as const;
