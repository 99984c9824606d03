import styled from 'styled-components/native';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';

export const RING_RADIUS = 45;
export const RING_WIDTH = 6;
const RING_SIZE = 2 * RING_RADIUS + RING_WIDTH;

const Part = styled.View`
  align-items: center;
  justify-content: center;
  padding: ${Spacing.S24}px;
`;

export const Upper = styled(Part)`
  flex: 3;
  gap: ${Spacing.S16}px;
  background-color: ${Color.StatusHeader.error};
`;

export const Lower = styled(Part)`
  flex: 2;
  gap: ${Spacing.S8}px;
  background-color: ${Color.Main.dark};
`;

export const Title = styled(Heading.H1().Bold)`
  font-size: 48px;
  color: ${Color.Text.lite};
  text-align: center;
`;

export const Line = styled(Body.L().Regular)`
  color: ${Color.Text.lite};
  text-align: center;
`;

export const HoldCircle = styled.View<{ $isHeld: boolean }>`
  width: ${RING_SIZE}px;
  height: ${RING_SIZE}px;
  align-items: center;
  justify-content: center;
  border-radius: ${RING_SIZE}px;
  ${({ $isHeld, theme }) => $isHeld && `background-color: ${theme.color.tag.error};`}
`;

export const Seconds = styled(Body.XL().Bold)`
  position: absolute;
  color: ${Color.Text.lite};
`;

/** Lies over the ring, which so keeps its full contrast while it is held. */
export const HoldArea = KefPressable`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  border-radius: ${RING_SIZE}px;
`;

export const CrossButton = KefPressable``;

export const CloseCorner = KefPressable`
  position: absolute;
  top: ${Spacing.S16}px;
  right: ${Spacing.S16}px;
  padding: ${Spacing.S8}px;
`;
