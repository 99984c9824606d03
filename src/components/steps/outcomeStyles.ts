/*
 * Gives SuccessScreen and TimerScreen the same centred content, headline and small line, so a
 * change here shows on both.
 */
import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';

/* What the screens that end or await a step have in common. */

export const Content = styled.ScrollView.attrs({
  contentContainerStyle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
  },
})`
  flex: 1;
`;

export const Headline = styled(Body.XL().Bold)`
  font-size: 20px;
  color: ${Color.Text.dark};
  text-align: center;
`;

/**
 * Stands below the scrolling content, outside its padding, and so brings its own at the sides and
 * the bottom.
 */
export const SmallLine = styled(Body.S().Regular)`
  padding: 0 16px 24px;
  font-size: 12px;
  color: ${Color.Text.medium};
  text-align: center;
`;
