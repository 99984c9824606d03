import styled from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

/** The white panel of everything that rises from the bottom of the screen. */
export const SheetPanel = styled.View`
  flex-shrink: 1;
  border-top-left-radius: ${Spacing.S12}px;
  border-top-right-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;
