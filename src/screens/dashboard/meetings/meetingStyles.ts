import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

export const Message = styled(Body.L().Regular)`
  text-align: center;
`;

export const CODE_SIZE = 260;

/** Keeps the code's place, so that the text above stays where it is when the code comes. */
export const CodeFrame = styled.View`
  width: ${CODE_SIZE}px;
  height: ${CODE_SIZE}px;
`;

export const TimeBand = styled.View`
  align-items: center;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  background-color: ${Color.Tag.error};
`;

export const TimeText = styled(Body.M().Bold)`
  color: ${Color.Text.lite};
  font-variant: tabular-nums;
`;
