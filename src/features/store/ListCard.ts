/*
 * Styled pieces for pages built of cards: the framed card, a hairline that divides its parts, and
 * a text in a muted colour.
 */
import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

/** One of a column of cards: a ticket, an order, a product's section. */
export const ListCard = styled.View`
  margin: ${Spacing.S8}px ${Spacing.S8}px 0;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

/**
 * The margin is vertical only, so the line stops at the card's own side padding.
 */
export const CardSeparator = styled.View`
  height: 1px;
  margin: ${Spacing.S12}px 0;
  background-color: ${Color.Separator.lite};
`;

export const CardNote = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;
