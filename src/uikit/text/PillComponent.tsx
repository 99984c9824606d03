/*
 * Draws a given text, bold and centred, in a box of fixed height whose side padding and corner
 * radius share one spacing token. Without a type the box is still drawn, empty.
 */
import styled from 'styled-components/native';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';
import { Body } from './textStyles';

const PillBox = styled.View`
  height: ${Spacing.S12}px;
  justify-content: center;
  padding: 0 ${Spacing.S8}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.error};
`;

const PillText = styled(Body.XXS().Bold)`
  color: ${Color.Text.lite};
  text-align: center;
`;

/** A small tag; every kind has the same colour. */
export const PillComponent = ({ type }: { type?: string }) => (
  <PillBox>
    <PillText>{type}</PillText>
  </PillBox>
);
