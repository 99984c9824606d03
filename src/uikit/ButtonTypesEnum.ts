/** Kinds of the full-width footer button. */
export enum ButtonTypesEnum {
  PRIMARY = 0,
  SECONDARY = 1,
}
