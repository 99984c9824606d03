/*
 * Makes text components by laying one colour over a shared Regular or Bold base. Each size factory
 * runs once at module load, so the variants of a size extend the same pair, while size and colour
 * stay functions of the theme and are worked out at drawing. The number in a name is the unscaled
 * font size: XS is 10, S 12, M 14, L 16, XL 20.
 */
import styled from 'styled-components/native';
import type { ColorToken } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Body, Heading } from './textStyles';

/*
 * Ready-made texts: size, colour word, bold face. Primary is the dark text colour, Accent the blue one.
 * H12PrimaryText is bold, unlike its larger namesakes.
 */
const bodyXS = Body.XS();
const bodyS = Body.S();
const bodyM = Body.M();
const bodyL = Body.L();
const bodyXL = Body.XL();
/**
 * The 24 texts come from the title scale, as the body scale ends at 20.
 */
const headingH2 = Heading.H2();

/**
 * The added rule follows the base's own and so replaces Color.Main.dark, which textStyles gives to
 * both weights.
 */
const inColor = (Text: typeof bodyS.Regular | typeof bodyS.Bold, color: ColorToken) => styled(Text)`
  color: ${color};
`;

export const H10GreyText = inColor(bodyXS.Regular, Color.Text.medium);
export const H10WhiteBoldText = inColor(bodyXS.Bold, Color.Text.lite);

export const H12LightGreyText = inColor(bodyS.Regular, Color.Main.medium);
export const H12GreyText = inColor(bodyS.Regular, Color.Text.medium);
export const H12WhiteText = inColor(bodyS.Regular, Color.Text.lite);
/**
 * No colour is laid over it, so it keeps Color.Main.dark, whereas the other Primary texts take
 * Color.Text.dark.
 */
export const H12PrimaryText = bodyS.Bold;
/**
 * A second name for the same component, not a copy.
 */
export const H12PrimaryBoldText = H12PrimaryText;
export const H12AccentBoldText = inColor(bodyS.Bold, Color.Text.secondary);

export const H14WhiteText = inColor(bodyM.Regular, Color.Text.lite);
export const H14PrimaryText = inColor(bodyM.Regular, Color.Text.dark);
export const H14GreyText = inColor(bodyM.Regular, Color.Text.medium);
export const H14GreyBoldText = inColor(bodyM.Bold, Color.Text.medium);
export const H14PrimaryBoldText = inColor(bodyM.Bold, Color.Text.dark);
export const H14GreenBoldText = inColor(bodyM.Bold, Color.Text.primary);

export const H16PrimaryText = inColor(bodyL.Regular, Color.Text.dark);
export const H16PrimaryBoldText = inColor(bodyL.Bold, Color.Text.dark);
export const H16WhiteBoldText = inColor(bodyL.Bold, Color.Text.lite);
export const H16AccentBoldText = inColor(bodyL.Bold, Color.Text.secondary);

export const H20PrimaryText = inColor(bodyXL.Regular, Color.Text.dark);
export const H20GreyBoldText = inColor(bodyXL.Bold, Color.Text.medium);
export const H20PrimaryBoldText = inColor(bodyXL.Bold, Color.Text.dark);

export const H24PrimaryBoldText = inColor(headingH2.Bold, Color.Text.dark);
export const H24WhiteBoldText = inColor(headingH2.Bold, Color.Text.lite);
