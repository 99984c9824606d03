/*
 * Gives the bar at a tab's foot, its buttons and the line with the count one look, built from the
 * common tokens.
 */
import styled from 'styled-components/native';
import { H14GreyBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

export const FootBar = styled.View`
  flex-direction: row;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
  background-color: ${Color.Background.lite};
`;

/**
 * With flex: 1 the buttons share the row equally: two take half each, a lone one fills the bar.
 */
export const BarButton = styled(DebouncedTouchable)`
  flex: 1;
  min-height: ${Spacing.S48}px;
  align-items: center;
  justify-content: center;
`;

export const CountLine = styled(H14GreyBoldText)`
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;
