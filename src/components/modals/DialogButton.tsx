import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { DebouncedTouchable } from '../../uikit/touchables/OpacityTouchable';

const Row = styled.View`
  flex-direction: row;
  flex-shrink: 1;
  width: 100%;
  height: 62px;
`;

const Action = styled(DebouncedTouchable)<{ $isFirst: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  border-top-width: 1px;
  border-right-width: ${({ $isFirst }) => ($isFirst ? 1 : 0)}px;
  border-color: ${Color.Main.disabled};
`;

const Label = styled(Body.L().Bold)<{ $isDisabled: boolean }>`
  font-size: 18px;
  text-align: center;
  color: ${({ $isDisabled, theme }) =>
    $isDisabled ? theme.color.separator.medium : theme.color.main.secondary};
`;

export interface DialogButtonProps {
  button1Text?: string;
  button1Disabled?: boolean;
  button1Function?: () => void;
  button2Text?: string;
  button2Disabled?: boolean;
  button2Function?: () => void;
}

/** Up to two text buttons side by side, at the lower edge of a dialog. A button without a text is left out. */
export const DialogButton = ({
  button1Text,
  button1Disabled = false,
  button1Function,
  button2Text,
  button2Disabled = false,
  button2Function,
}: DialogButtonProps) => (
  <Row>
    {button1Text ? (
      <Action $isFirst disabled={button1Disabled} onPress={button1Function}>
        <Label $isDisabled={button1Disabled}>{button1Text}</Label>
      </Action>
    ) : null}
    {button2Text ? (
      <Action $isFirst={false} disabled={button2Disabled} onPress={button2Function}>
        <Label $isDisabled={button2Disabled}>{button2Text}</Label>
      </Action>
    ) : null}
  </Row>
);
