import { textStyles } from './textStyles';

/** Text-style factories: call one where a styled text is defined, not while drawing. */
export const Heading = {
  H1: () => textStyles(({ theme }) => theme.title.H1.fontsize),
  H2: () => textStyles(({ theme }) => theme.title.H2.fontsize),
  H3: () => textStyles(({ theme }) => theme.title.H3.fontsize),
  H4: () => textStyles(({ theme }) => theme.title.H4.fontsize),
  H5: () => textStyles(({ theme }) => theme.title.H5.fontsize),
  H6: () => textStyles(({ theme }) => theme.title.H6.fontsize),
};
