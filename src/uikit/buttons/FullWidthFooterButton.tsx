import styled from 'styled-components/native';
import { Heading } from '../text/textStyles';
import type { ColorToken } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';
import { KefPressable } from '../touchables/KefPressable';

/** Kinds of the full-width footer button. */
export enum ButtonTypesEnum {
  PRIMARY = 0,
  SECONDARY = 1,
}

export const getButtonBgColor = (type: ButtonTypesEnum, disabled: boolean): ColorToken => {
  if (type === ButtonTypesEnum.SECONDARY) {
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

export const getBorderTopColor = (type: ButtonTypesEnum): ColorToken =>
  type === ButtonTypesEnum.SECONDARY ? Color.Separator.lite : Color.Background.lite;

export interface FullWidthFooterButtonProps {
  buttonTitle?: string;
  buttonPress?: () => void;
  disabled?: boolean;
  type?: ButtonTypesEnum;
}

const Bar = KefPressable<{ $type: ButtonTypesEnum; disabled: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S16}px;
  background-color: ${({ $type, disabled }) => getButtonBgColor($type, disabled)};
  border-top-width: ${({ $type }) => getBorderTopWidth($type)}px;
  border-top-color: ${({ $type }) => getBorderTopColor($type)};
`;

const Title = styled(Heading.H4().Bold)<{ $type: ButtonTypesEnum; $disabled: boolean }>`
  color: ${({ $type, $disabled }) => getButtonTextColor($type, $disabled)};
  flex-shrink: 1;
  text-align: center;
`;

/** A bar at the foot of a screen, as wide as its container. */
export const FullWidthFooterButton = ({
  buttonTitle,
  buttonPress,
  disabled = false,
  type = ButtonTypesEnum.PRIMARY,
}: FullWidthFooterButtonProps) => (
  <Bar $type={type} disabled={disabled} onPress={buttonPress}>
    <Title $type={type} $disabled={disabled} numberOfLines={2}>
      {buttonTitle}
    </Title>
  </Bar>
);
