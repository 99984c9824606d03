import { ActivityIndicator } from 'react-native';
import styled, { type DefaultTheme } from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { DebouncedTouchable } from '../../uikit/touchables/OpacityTouchable';

/** A bar across the screen, or a pill beside a progress bar. */
type Shape = 'bar' | 'pill';

interface Look {
  $shape: Shape;
  $isDisabled: boolean;
}

const shapes: Record<Shape, string> = {
  bar: 'min-height: 56px; padding: 8px 16px;',
  pill: 'min-height: 40px; padding: 4px 24px; max-width: 160px; border-radius: 20px;',
};

const Block = styled(DebouncedTouchable)<Look>`
  align-items: center;
  justify-content: center;
  background-color: ${({ $isDisabled, theme }) =>
    $isDisabled ? theme.color.main.disabled : theme.color.main.secondary};
  ${({ $shape }) => shapes[$shape]}
`;

const labelColor = (theme: DefaultTheme, isDisabled: boolean) =>
  isDisabled ? theme.color.text.medium : theme.color.text.lite;

const Label = styled(Body.M().Bold)<{ $isDisabled: boolean }>`
  font-size: 14px;
  text-align: center;
  color: ${({ theme, $isDisabled }) => labelColor(theme, $isDisabled)};
`;

const RAISED = { boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.25)' };

export interface StepActionProps {
  text?: string;
  onPress?: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** The spinner takes presses too. */
  staysPressable?: boolean;
  shape?: Shape;
}

/** What leads to the next step. While something runs it shows a spinner, whether disabled or not. */
export const StepAction = ({
  text = '',
  onPress,
  isLoading = false,
  isDisabled = false,
  staysPressable = false,
  shape = 'bar',
}: StepActionProps) => {
  const { theme } = useThemeInComp();
  return (
    <Block
      $shape={shape}
      $isDisabled={isDisabled && !isLoading}
      style={shape === 'bar' && RAISED}
      disabled={(isLoading && !staysPressable) || isDisabled}
      onPress={onPress}
      aria-label={text}
      aria-busy={isLoading}
    >
      {isLoading ? (
        <ActivityIndicator color={theme.color.text.lite} />
      ) : (
        <Label $isDisabled={isDisabled} numberOfLines={3}>
          {text}
        </Label>
      )}
    </Block>
  );
};
