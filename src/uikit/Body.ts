import { textStyles } from './textStyles';

/** Text-style factories: call one where a styled text is defined, not while drawing. */
export const Body = {
  XXS: () => textStyles(({ theme }) => theme.body.XXS.fontsize),
  XS: () => textStyles(({ theme }) => theme.body.XS.fontsize),
  S: () => textStyles(({ theme }) => theme.body.S.fontsize),
  M: () => textStyles(({ theme }) => theme.body.M.fontsize),
  L: () => textStyles(({ theme }) => theme.body.L.fontsize),
  XL: () => textStyles(({ theme }) => theme.body.XL.fontsize),
};
