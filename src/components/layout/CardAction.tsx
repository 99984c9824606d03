import styled from 'styled-components/native';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { Heading } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { PixelCalculator } from '../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../uikit/tokens/Spacing';
import { KefPressable } from '../../uikit/touchables/KefPressable';

const Action = KefPressable`
  flex-direction: row;
  align-items: center;
  align-self: flex-end;
  margin-left: ${Spacing.S8}px;
`;

const RowArrow = styled.View`
  align-self: flex-end;
  margin-left: ${Spacing.S8}px;
`;

const ActionText = styled(Heading.H6().Bold)`
  font-size: ${() => PixelCalculator.getSize(12)}px;
  color: ${Color.Text.secondary};
`;

interface CardActionProps {
  text: string | undefined;
  icon: SvgDrawing | undefined;
  iconSize: number | undefined;
  label: string;
  onPress: (() => void) | undefined;
}

/** The action at the right of a card's title. */
export const CardAction = ({ text, icon, iconSize, label, onPress }: CardActionProps) => {
  const drawing = <SvgIcon svg={icon} width={iconSize} height={iconSize} />;
  // The arrow of a row that is pressed as a whole is part of that row, not a button within it.
  if (!onPress && !text) return <RowArrow>{drawing}</RowArrow>;
  return (
    <Action
      noRipple
      disabled={!onPress}
      onPress={onPress}
      aria-label={label}
      style={{ pointerEvents: onPress ? 'auto' : 'none' }}
    >
      {text ? <ActionText>{text}</ActionText> : null}
      {drawing}
    </Action>
  );
};
