import styled from 'styled-components/native';
import { Spacing } from '../../../uikit/tokens/Spacing';

export const Padded = styled.View`
  padding: ${Spacing.S16}px;
`;

/** The room that a `FooterButton`, which lies over the page, needs beneath the content. */
export const FooterRoom = styled.View`
  height: ${Spacing.S56}px;
`;
