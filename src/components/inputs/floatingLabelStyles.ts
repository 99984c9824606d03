import styled, { type DefaultTheme } from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

export interface LineState {
  $inError: boolean;
  $isFocused: boolean;
  $activeColor: string | undefined;
  $underlineColor: string | undefined;
}

const UNDERLINE = 1;
const MARKED_UNDERLINE = 2;

/** The colour of the error, else that of the focus, else the one of a field at rest. */
export const stateColor = (
  theme: DefaultTheme,
  { $inError, $isFocused, $activeColor }: Omit<LineState, '$underlineColor'>,
  colorAtRest: string,
): string => {
  if ($inError) {
    return theme.color.tag.error;
  }
  return $isFocused ? ($activeColor ?? theme.color.main.secondary) : colorAtRest;
};

/** The space above the line takes the floating label. */
export const Row = styled.View<LineState>`
  flex-direction: row;
  align-items: center;
  padding-top: 12px;
  border-style: solid;
  border-color: transparent;
  border-bottom-width: ${({ $inError, $isFocused }) => ($inError || $isFocused ? MARKED_UNDERLINE : UNDERLINE)}px;
  border-bottom-color: ${({ theme, ...state }) =>
    stateColor(theme, state, state.$underlineColor ?? theme.color.background.medium)};
`;

export const Icon = styled.Image`
  width: 24px;
  height: 24px;
  margin-right: ${Spacing.S8}px;
`;

export const Prefix = styled.Text<{ $lineColor: string }>`
  margin-right: ${Spacing.S8}px;
  font-family: Roboto-Regular;
  font-size: ${({ theme }) => theme.n10}px;
  color: ${Color.Main.primary};
  border-style: solid;
  border-color: transparent;
  border-bottom-width: 1px;
  border-bottom-color: ${({ $lineColor }) => $lineColor};
`;

/** The label is placed against this box, so that it rests after the prefix. */
export const LabelledEntry = styled.View`
  flex: 1;
`;

export const Entry = styled.TextInput`
  min-height: 46px;
  padding: 0;
  font-family: Roboto-Regular;
  font-size: ${({ theme }) => theme.n16}px;
  color: ${Color.Main.dark};
`;

export const ErrorLine = styled.Text`
  margin-top: ${Spacing.S4}px;
  font-family: Roboto-Regular;
  font-size: ${({ theme }) => theme.n12}px;
  color: ${Color.Tag.error};
`;
