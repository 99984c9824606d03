/*
 * Centres the heading and body text of the course screens; the subtitle also takes the medium text
 * colour.
 */
import styled from 'styled-components/native';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';

export const Title = styled(Heading.H3().Bold)`
  text-align: center;
`;

export const Subtitle = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;
