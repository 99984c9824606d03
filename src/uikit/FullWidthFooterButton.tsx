import styled from 'styled-components/native';
import { ButtonTypesEnum } from './ButtonTypesEnum';
import {
  getBorderTopColor,
  getBorderTopWidth,
  getButtonBgColor,
  getButtonTextColor,
} from './fullWidthFooterButtonColors';
import { Heading } from './Heading';
import { KefPressable } from './KefPressable';
import { Spacing } from './Spacing';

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
