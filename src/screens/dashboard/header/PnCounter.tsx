/*
 * Draws the unread number in a rounded badge over the top right corner of its parent, or nothing
 * when the count is not positive.
 */
import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

/** Grows to the left, so that a large number stays inside the header. */
const Circle = styled.View`
  position: absolute;
  top: ${({ theme }) => -theme.n6}px;
  right: ${({ theme }) => -theme.n8}px;
  min-width: ${Spacing.S16}px;
  height: ${Spacing.S16}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S4}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.error};
`;

const Count = styled(Body.XS().Bold)`
  color: ${Color.Background.lite};
`;

/**
 * Testing `pnCount > 0` rather than the number itself keeps a bare 0 from being rendered outside a
 * text element.
 */
export const PnCounter = ({ pnCount }: { pnCount: number }) =>
  pnCount > 0 ? (
    <Circle>
      <Count>{pnCount}</Count>
    </Circle>
  ) : null;
