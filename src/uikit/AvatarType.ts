/** Shape of an avatar's remote picture. */
export const AvatarType = {
  CIRCULAR: 'CIRCULAR',
  DEFAULT: 'DEFAULT',
} as const;

export type AvatarShape = (typeof AvatarType)[keyof typeof AvatarType];
