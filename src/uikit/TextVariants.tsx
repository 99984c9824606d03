/*
 * Builds the text components once, when the module loads, by giving the Regular or Bold face of a
 * body or heading style a colour. Some variants wrap another variant instead of the face itself;
 * the outer colour then overrides the inner one.
 */
import styled from 'styled-components/native';
import { Body } from './Body';
import { Color } from './Color';
import { Heading } from './Heading';

/*
 * Ready-made texts: size, colour word, bold face. Primary is the dark text colour, Accent the blue one.
 * H12PrimaryText is bold, unlike its larger namesakes.
 */
const bodyXS = Body.XS();
/**
 * One call for each size: the variants below share its faces.
 */
const bodyS = Body.S();
const bodyM = Body.M();
const bodyL = Body.L();
const bodyXL = Body.XL();
const headingH2 = Heading.H2();

export const H10GreyText = styled(bodyXS.Regular)`
  color: ${Color.Text.medium};
`;

export const H10WhiteBoldText = styled(bodyXS.Bold)`
  color: ${Color.Text.lite};
`;

/**
 * This grey comes from the main palette; the other colours set here come from the text palette.
 */
export const H12LightGreyText = styled(bodyS.Regular)`
  color: ${Color.Main.medium};
`;

export const H12GreyText = styled(bodyS.Regular)`
  color: ${Color.Text.medium};
`;

export const H12WhiteText = styled(bodyS.Regular)`
  color: ${Color.Text.lite};
`;

/**
 * Sets no colour of its own, so it shows the one that Body.S gives its bold face.
 */
export const H12PrimaryText = bodyS.Bold;

/**
 * A second name for the same component, not a copy: a change to H12PrimaryText changes both.
 */
export const H12PrimaryBoldText = H12PrimaryText;

export const H12AccentBoldText = styled(H12PrimaryText)`
  color: ${Color.Text.secondary};
`;

export const H14WhiteText = styled(bodyM.Regular)`
  color: ${Color.Text.lite};
`;

/**
 * Wraps the white text for its size and face. A rule other than colour added to H14WhiteText would
 * reach this text and H14GreyText too.
 */
export const H14PrimaryText = styled(H14WhiteText)`
  color: ${Color.Text.dark};
`;

export const H14GreyText = styled(H14WhiteText)`
  color: ${Color.Text.medium};
`;

export const H14GreyBoldText = styled(bodyM.Bold)`
  color: ${Color.Text.medium};
`;

export const H14PrimaryBoldText = styled(H14GreyBoldText)`
  color: ${Color.Text.dark};
`;

export const H14GreenBoldText = styled(H14GreyBoldText)`
  color: ${Color.Text.primary};
`;

export const H16PrimaryText = styled(bodyL.Regular)`
  color: ${Color.Text.dark};
`;

export const H16PrimaryBoldText = styled(bodyL.Bold)`
  color: ${Color.Text.dark};
`;

export const H16WhiteBoldText = styled(H16PrimaryBoldText)`
  color: ${Color.Text.lite};
`;

export const H16AccentBoldText = styled(H16PrimaryBoldText)`
  color: ${Color.Text.secondary};
`;

export const H20PrimaryText = styled(bodyXL.Regular)`
  color: ${Color.Text.dark};
`;

export const H20GreyBoldText = styled(bodyXL.Bold)`
  color: ${Color.Text.medium};
`;

export const H20PrimaryBoldText = styled(H20GreyBoldText)`
  color: ${Color.Text.dark};
`;

export const H24PrimaryBoldText = styled(headingH2.Bold)`
  color: ${Color.Text.dark};
`;

export const H24WhiteBoldText = styled(H24PrimaryBoldText)`
  color: ${Color.Text.lite};
`;
