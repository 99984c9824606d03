import {
  ActivityIndicator,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import styled, { type DefaultTheme } from 'styled-components/native';
import { TestIdInjector } from '../../utils/TestIdInjector';
import { type SvgDrawing, SvgIcon } from '../images/SvgIcon';
import { H12AccentBoldText } from '../text/TextVariants';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Spacing } from '../tokens/Spacing';
import { KefPressable } from '../touchables/KefPressable';

export const ButtonTypes = {
  primary: 'primary',
  default: 'default',
  dashed: 'dashed',
  link: 'link',
  image: 'image',
} as const;

export type ButtonType = (typeof ButtonTypes)[keyof typeof ButtonTypes];

export const IconPosition = {
  left: 'left',
  right: 'right',
} as const;

export type IconSide = (typeof IconPosition)[keyof typeof IconPosition];

export interface ButtonProps {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner stands in place of the label, and a press does nothing. */
  loading?: boolean;
  type?: ButtonType;
  svgIcon?: SvgDrawing;
  svgIconColor?: string;
  svgIconSize?: number;
  iconPosition?: IconSide;
  iconTextSpacing?: number;
  textStyle?: StyleProp<TextStyle>;
  height?: number;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  buttonColor?: string;
  buttonBorderColor?: string;
  /** What a screen reader says for a button without a text. */
  accessibilityLabel?: string;
}

interface Look {
  type: ButtonType;
  disabled: boolean;
  height?: number;
  buttonColor?: string;
  buttonBorderColor?: string;
  theme: DefaultTheme;
}

const buttonHeight = ({ type, height, theme }: Look) => {
  if (type === ButtonTypes.dashed) {
    return theme.n48;
  }
  return height || (type === ButtonTypes.primary ? theme.n48 : theme.n32);
};

const hasBorder = (type: ButtonType) => type !== ButtonTypes.link && type !== ButtonTypes.image;

const fillColor = ({ type, disabled, buttonColor, theme }: Look) => {
  const { main, background } = theme.color;
  if (buttonColor) {
    return buttonColor;
  }
  switch (type) {
    case ButtonTypes.primary:
      return disabled ? main.disabled : main.secondary;
    case ButtonTypes.dashed:
      return main.secondary;
    case ButtonTypes.link:
      return theme.colors.transparent;
    default:
      return background.lite;
  }
};

const borderColor = ({ type, disabled, buttonColor, buttonBorderColor, theme }: Look) => {
  const { main, text } = theme.color;
  if (buttonBorderColor) {
    return buttonBorderColor;
  }
  if (type === ButtonTypes.primary) {
    return disabled ? main.disabled : text.secondary;
  }
  if (disabled) {
    return text.medium;
  }
  return buttonColor || (hasBorder(type) ? text.secondary : text.lite);
};

const labelColor = ({ type, disabled, theme }: Pick<Look, 'type' | 'disabled' | 'theme'>) => {
  const { text } = theme.color;
  if (disabled) {
    return text.medium;
  }
  return type === ButtonTypes.primary ? text.lite : text.secondary;
};

const Container = KefPressable<Omit<Look, 'theme'>>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: ${buttonHeight}px;
  border-width: ${({ type, theme }) => (hasBorder(type) ? theme.n1 : 0)}px;
  border-color: ${borderColor};
  background-color: ${fillColor};
  border-style: ${({ type }) => (type === ButtonTypes.dashed ? 'dashed' : 'solid')};
`;

const Label = styled(H12AccentBoldText)<{ $type: ButtonType; $disabled: boolean }>`
  color: ${({ $type, $disabled, theme }) => labelColor({ type: $type, disabled: $disabled, theme })};
  margin-bottom: ${Spacing.S2}px;
  flex-shrink: 1;
  text-align: center;
`;

/** The kit's pill-shaped button. */
export const Button = ({
  text,
  onPress,
  disabled = false,
  loading = false,
  type = ButtonTypes.default,
  svgIcon,
  svgIconColor = '#fff',
  svgIconSize,
  iconPosition = IconPosition.left,
  iconTextSpacing,
  textStyle,
  height,
  width,
  style,
  buttonColor,
  buttonBorderColor,
  accessibilityLabel = text,
}: ButtonProps) => {
  const { theme } = useThemeInComp();
  const gap = iconTextSpacing ?? theme.n4;
  // Not in the template: it would set each corner and side, which the caller's own radius could not replace.
  const shape = {
    borderRadius: type === ButtonTypes.dashed ? theme.n8 : theme.n100,
    paddingHorizontal: theme.n16,
  };
  const icon = <SvgIcon svg={svgIcon} fill={svgIconColor} width={svgIconSize} height={svgIconSize} />;
  return (
    <TestIdInjector testId={text}>
      <Container
        noRipple
        type={type}
        disabled={disabled}
        onPress={loading ? undefined : onPress}
        height={height}
        buttonColor={buttonColor}
        buttonBorderColor={buttonBorderColor}
        style={[shape, style, width !== undefined && { width }]}
        aria-label={accessibilityLabel}
        aria-busy={loading}
      >
        {loading ? (
          <ActivityIndicator color={labelColor({ type, disabled, theme })} />
        ) : (
          <>
            {svgIcon && iconPosition === IconPosition.left ? (
              <View style={text ? { marginRight: gap } : null}>{icon}</View>
            ) : null}
            {text ? (
              <Label $type={type} $disabled={disabled} numberOfLines={2} style={textStyle}>
                {text}
              </Label>
            ) : null}
            {svgIcon && iconPosition === IconPosition.right ? (
              <View style={text ? { marginLeft: gap } : null}>{icon}</View>
            ) : null}
          </>
        )}
      </Container>
    </TestIdInjector>
  );
};
