/*
 * Shows a short text in a rounded box whose height and radius come from the theme.
 */
import styled from 'styled-components/native';
import { Body } from './Body';
import { Spacing } from './Spacing';

/**
 * The height is fixed, so the text has to fit on one line.
 */
const PillBox = styled.View`
  height: ${({ theme }) => theme.n12}px;
  justify-content: center;
  padding: 0 ${Spacing.S8}px;
  border-radius: ${({ theme }) => theme.n8}px;
  background-color: ${({ theme }) => theme.color.tag.error};
`;

/**
 * The colour is added to the style that the factory returns once, at load.
 */
const PillText = styled(Body.XXS().Bold)`
  color: ${({ theme }) => theme.color.text.lite};
  text-align: center;
`;

/** A small tag; every kind has the same colour. */
export const PillComponent = ({ type }: { type?: string }) => (
  <PillBox>
    <PillText>{type}</PillText>
  </PillBox>
);
