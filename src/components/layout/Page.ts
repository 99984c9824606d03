import styled from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';

/** Fills the screen with the plain background. */
export const Page = styled.View`
  flex: 1;
  background-color: ${Color.Background.lite};
`;
