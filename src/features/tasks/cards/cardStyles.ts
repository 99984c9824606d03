/*
 * Shared styled pieces for task cards and for rows that look like them, holding layout and colour
 * but no behaviour.
 */
import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

/**
 * Chips that don't fit move to the next line, with a smaller gap between lines than between
 * neighbours.
 */
export const WrappingRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  row-gap: ${Spacing.S4}px;
  column-gap: ${Spacing.S8}px;
`;

/**
 * Stays on one line and may shrink, so it can sit inside a `WrappingRow`.
 */
export const TightRow = styled.View`
  flex-direction: row;
  align-items: center;
  flex-shrink: 1;
  gap: ${Spacing.S4}px;
`;

/**
 * The left padding is wider because `PriorityTaskCardBorder` lays a strip of 8 px over that edge.
 */
export const CardContent = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S12}px ${Spacing.S12}px ${Spacing.S12}px ${Spacing.S20}px;
`;

/** The row of buttons at a card's foot. */
export const CardFoot = styled.View`
  flex-direction: row;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
`;

export const Separator = styled.View`
  height: 1px;
  background-color: ${Color.Separator.medium};
`;

/**
 * A radius of half the side makes the square a circle.
 */
export const Dot = styled.View`
  width: 4px;
  height: 4px;
  border-radius: 2px;
  background-color: ${Color.Main.disabled};
`;

/** The ground on which cards lie. */
export const CardGround = styled.View`
  flex: 1;
  background-color: ${Color.Background.mediumLite};
`;

export const AccentText = styled(Body.M().Bold)`
  color: ${Color.Text.secondary};
`;
