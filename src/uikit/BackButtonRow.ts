/*
 * Centres children vertically and spreads them apart; a lone child stays left.
 */
import styled from 'styled-components/native';

export const BackButtonRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;
