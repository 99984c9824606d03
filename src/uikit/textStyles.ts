import styled from 'styled-components/native';
import { Color } from './Color';
import type { SpacingToken } from './tokenTypes';

/** A pair of new text styles of one size; the weight comes from the font family alone. */
export const textStyles = (fontSize: SpacingToken) => {
  const Regular = styled.Text`
    font-size: ${fontSize}px;
    color: ${Color.Main.dark};
    font-family: Roboto-Regular;
  `;
  const Bold = styled(Regular)`
    font-family: Roboto-Bold;
  `;
  return { Regular, Bold };
};
