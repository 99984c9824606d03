/**
 * Names the button kinds; the union type below follows its values.
 */
export const ButtonTypes = {
  primary: 'primary',
  default: 'default',
  dashed: 'dashed',
  link: 'link',
  image: 'image',
} as const;

export type ButtonType = (typeof ButtonTypes)[keyof typeof ButtonTypes];
