import styled, { css, type DefaultTheme } from 'styled-components/native';
import { Body, Heading } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

/** The state that colours the label, the outline and the text at the right. */
export interface FieldState {
  $inError: boolean;
  $isFocused: boolean;
  $isDisabled: boolean;
}

type Context = FieldState & { theme: DefaultTheme };

const labelColor = ({ $inError, $isFocused, theme }: Context) => {
  const { tag, text } = theme.color;
  if ($inError) {
    return tag.error;
  }
  return $isFocused ? text.secondary : text.dark;
};

const outlineColor = ({ $inError, $isFocused, $isDisabled, theme }: Context) => {
  const { tag, text, separator } = theme.color;
  if ($inError) {
    return tag.error;
  }
  if ($isFocused) {
    return text.secondary;
  }
  return $isDisabled ? separator.lite : separator.medium;
};

const rightTextColor = ({ $inError, $isFocused, theme }: Context) => {
  const { tag, text, main } = theme.color;
  if ($inError) {
    return tag.error;
  }
  return $isFocused ? text.dark : main.medium;
};

const fontFamily = ({ $isBold }: { $isBold: boolean }) => ($isBold ? 'Roboto-Bold' : 'Roboto-Regular');

export const Label = styled(Heading.H6().Regular)<FieldState>`
  margin-bottom: ${Spacing.S4}px;
  color: ${labelColor};
`;

export const OptionalMark = styled.Text`
  font-weight: normal;
`;

export const Box = styled.View<
  FieldState & { $height: number; $isMultiline: boolean; $backgroundColor?: string }
>`
  flex-direction: row;
  height: ${({ $height }) => $height}px;
  border-radius: ${Spacing.S8}px;
  border-style: solid;
  border-width: ${({ $inError, $isFocused, theme }) => ($inError || $isFocused ? theme.n2 : theme.n1)}px;
  border-color: ${outlineColor};
  background-color: ${({ $isDisabled, $backgroundColor, theme }) =>
    $isDisabled ? theme.color.background.mediumLite : ($backgroundColor ?? theme.colors.transparent)};
  ${({ $isMultiline, theme }) =>
    $isMultiline
      ? css`
          align-items: flex-start;
          padding: ${theme.n14}px ${theme.n16}px;
        `
      : css`
          align-items: center;
          padding: 0 ${theme.n16}px;
        `}
`;

export const FixedValue = styled(Body.L().Regular)<{
  $textSize: number;
  $isBold: boolean;
  $rightMargin: number;
}>`
  color: ${Color.Text.dark};
  font-size: ${({ $textSize }) => $textSize}px;
  font-family: ${fontFamily};
  margin-right: ${({ $rightMargin }) => $rightMargin}px;
`;

/** It fills the box as far as its height is known, so that a tap anywhere in the box starts typing. */
const entryHeight = ({ $isMultiline, $grows, theme }: EntryInputs & { theme: DefaultTheme }) => {
  if ($isMultiline) {
    return css`
      min-height: ${theme.n100 - theme.n28}px;
      vertical-align: top;
    `;
  }
  return !$grows && 'align-self: stretch;';
};

interface EntryInputs {
  $textSize: number;
  $isBold: boolean;
  $isMultiline: boolean;
  $grows: boolean;
}

export const Entry = styled.TextInput<EntryInputs>`
  flex: 1;
  ${entryHeight}
  padding-top: 0;
  padding-bottom: 0;
  color: ${Color.Text.dark};
  font-size: ${({ $textSize }) => $textSize}px;
  font-family: ${fontFamily};
  include-font-padding: false;
`;

export const RightFixedText = styled.Text<
  FieldState & { $fontSize: number; $leftMargin: number; $rightMargin: number }
>`
  margin-left: ${({ $leftMargin }) => $leftMargin}px;
  margin-right: ${({ $rightMargin }) => $rightMargin}px;
  font-size: ${({ $fontSize }) => $fontSize}px;
  font-family: Roboto-Regular;
  color: ${rightTextColor};
`;

export const ErrorLine = styled(Body.S().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Status.error};
`;

export const HintLine = styled(Body.S().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.placeholder};
`;
