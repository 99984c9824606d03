/*
 * Chooses fill, title colour and top border for the two kinds of button, with no state of its own.
 */
import { ButtonTypesEnum } from './ButtonTypesEnum';
import { Color } from './Color';
import type { ColorToken } from './tokenTypes';

export const getButtonBgColor = (type: ButtonTypesEnum, disabled: boolean): ColorToken => {
  if (type === ButtonTypesEnum.SECONDARY) {
    // The disabled flag has no say here: a disabled secondary button differs in its title colour
    // only.
    return Color.Background.lite;
  }
  return disabled ? Color.Main.disabled : Color.Main.secondary;
};

export const getButtonTextColor = (type: ButtonTypesEnum, disabled: boolean): ColorToken => {
  if (type === ButtonTypesEnum.SECONDARY) {
    return disabled ? Color.Text.disabled : Color.Text.secondary;
  }
  return disabled ? Color.Text.medium : Color.Text.lite;
};

export const getBorderTopWidth = (type: ButtonTypesEnum): number =>
  type === ButtonTypesEnum.SECONDARY ? 1 : 0;

/**
 * The primary kind's colour stays unseen, since its border is 0 wide.
 */
export const getBorderTopColor = (type: ButtonTypesEnum): ColorToken =>
  type === ButtonTypesEnum.SECONDARY ? Color.Separator.lite : Color.Background.lite;
