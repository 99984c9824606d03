import styled from 'styled-components/native';
import { Body } from '../../../uikit/Body';
import { Color } from '../../../uikit/Color';
import { Heading } from '../../../uikit/Heading';

export const Title = styled(Heading.H3().Bold)`
  text-align: center;
`;

export const Subtitle = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;
