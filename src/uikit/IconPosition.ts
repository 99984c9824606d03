/**
 * Names the two sides; the union below follows its values.
 */
export const IconPosition = {
  left: 'left',
  right: 'right',
} as const;

export type IconSide = (typeof IconPosition)[keyof typeof IconPosition];
