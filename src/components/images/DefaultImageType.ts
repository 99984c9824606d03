/** Kinds of placeholder pictures. */
export const DefaultImageType = {
  BACKGROUND: 'BACKGROUND',
  ICON: 'ICON',
} as const;

export type DefaultImageKind = (typeof DefaultImageType)[keyof typeof DefaultImageType];
