import styled from 'styled-components/native';
import type { SpacingToken } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';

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

/** Text-style factories: call one where a styled text is defined, not while drawing. */
export const Body = {
  XXS: () => textStyles(({ theme }) => theme.body.XXS.fontsize),
  XS: () => textStyles(({ theme }) => theme.body.XS.fontsize),
  S: () => textStyles(({ theme }) => theme.body.S.fontsize),
  M: () => textStyles(({ theme }) => theme.body.M.fontsize),
  L: () => textStyles(({ theme }) => theme.body.L.fontsize),
  XL: () => textStyles(({ theme }) => theme.body.XL.fontsize),
};

/** Text-style factories: call one where a styled text is defined, not while drawing. */
export const Heading = {
  H1: () => textStyles(({ theme }) => theme.title.H1.fontsize),
  H2: () => textStyles(({ theme }) => theme.title.H2.fontsize),
  H3: () => textStyles(({ theme }) => theme.title.H3.fontsize),
  H4: () => textStyles(({ theme }) => theme.title.H4.fontsize),
  H5: () => textStyles(({ theme }) => theme.title.H5.fontsize),
  H6: () => textStyles(({ theme }) => theme.title.H6.fontsize),
};
