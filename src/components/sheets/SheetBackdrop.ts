import styled from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';

/** Dims the screen behind what stands at its lower edge. */
export const SheetBackdrop = styled.View`
  flex: 1;
  justify-content: flex-end;
  background-color: ${Color.Background.fadedTransparent};
`;
