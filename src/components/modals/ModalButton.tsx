import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { DebouncedTouchable } from '../../uikit/touchables/OpacityTouchable';

const Block = styled.View`
  width: 100%;
  height: 40px;
  justify-content: center;
`;

const Action = styled(DebouncedTouchable)<{ $color: string }>`
  height: 40px;
  align-items: center;
  justify-content: center;
  border-bottom-left-radius: 8px;
  border-bottom-right-radius: 8px;
  background-color: ${({ $color }) => $color};
`;

const Label = styled(Body.M().Bold)<{ $isDisabled: boolean }>`
  font-size: 14px;
  color: ${({ $isDisabled }) => ($isDisabled ? Color.Text.medium : Color.Text.lite)};
`;

export interface ModalButtonProps {
  loading?: boolean;
  buttonDisabled?: boolean;
  submit?: () => void;
  children?: ReactNode;
}

/** The action at the lower edge of a dialog card. */
export const ModalButton = ({
  loading = false,
  buttonDisabled = false,
  submit,
  children,
}: ModalButtonProps) => {
  const { theme } = useThemeInComp();
  const { main, separator } = theme.color;
  return (
    <Block>
      {loading ? (
        <ActivityIndicator color={main.secondary} aria-label="Loading" />
      ) : (
        <Action
          $color={buttonDisabled ? separator.medium : main.secondary}
          disabled={buttonDisabled}
          onPress={submit}
        >
          <Label $isDisabled={buttonDisabled} numberOfLines={1}>
            {children}
          </Label>
        </Action>
      )}
    </Block>
  );
};
