import { memo, type ReactNode } from 'react';
import { ActivityIndicator, TouchableHighlight } from 'react-native';
import styled, { type DefaultTheme } from 'styled-components/native';
import { useThemeInComp } from '../theme/useThemeInComp';
import { PRESSED_OPACITY } from '../touchables/OpacityTouchable';
import { withPreventDoubleClick } from '../touchables/usePressGuard';

export interface FullWidthButtonProps {
  children?: ReactNode;
  submit?: () => void;
  buttonDisabled?: boolean;
  /** The step is done. */
  complete?: boolean;
  /** A request is running. */
  loading?: boolean;
}

const activeColor = (theme: DefaultTheme, complete: boolean) =>
  complete ? theme.color.tag.success : theme.color.main.secondary;

const Bar = styled.View<{ $complete: boolean }>`
  position: absolute;
  bottom: 0;
  left: 0;
  width: 100%;
  height: 56px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme, $complete }) => activeColor(theme, $complete)};
`;

const Touchable = styled(withPreventDoubleClick(TouchableHighlight))<{ $color: string }>`
  width: 100%;
  height: 56px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  background-color: ${({ $color }) => $color};
`;

const Label = styled.Text<{ $disabled: boolean }>`
  flex-shrink: 1;
  padding: 0 16px;
  text-align: center;
  font-family: ${({ theme }) => theme.fontFamily};
  font-size: 14px;
  font-weight: ${({ theme }) => theme.fontWeight.bold};
  color: ${({ theme, $disabled }) => ($disabled ? theme.color.text.medium : theme.color.background.lite)};
`;

/** The submit bar of form screens, fixed to the bottom edge. */
export const Button = memo(
  ({ children, submit, buttonDisabled = false, complete = false, loading = false }: FullWidthButtonProps) => {
    const { theme } = useThemeInComp();
    const color = activeColor(theme, complete);
    return (
      <Bar $complete={complete}>
        {loading ? (
          <ActivityIndicator color={theme.color.background.lite} aria-label="Loading" />
        ) : (
          <Touchable
            accessibilityRole="button"
            $color={buttonDisabled ? theme.color.main.disabled : color}
            underlayColor={color}
            activeOpacity={PRESSED_OPACITY}
            disabled={buttonDisabled}
            onPress={submit}
          >
            <Label $disabled={buttonDisabled} numberOfLines={2}>
              {children}
            </Label>
          </Touchable>
        )}
      </Bar>
    );
  },
);
Button.displayName = 'Button';
