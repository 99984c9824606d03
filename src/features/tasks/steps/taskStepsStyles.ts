/*
 * Styles the rows above the steps and the two forms of a step card: an open one is a plain column,
 * a closed one a pressable row.
 */
import styled, { css } from 'styled-components/native';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';

/** One of the rows between the app bar and the steps. */
export const HeadRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  min-height: ${Spacing.S48}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
  background-color: ${Color.Background.lite};
`;

/**
 * Takes the width its neighbours in the row leave over.
 */
export const RowText = styled(H14PrimaryText)`
  flex: 1;
`;

/**
 * Shared by both cards, so that spacing and background stay the same when a step opens or closes;
 * each card adds only its own layout.
 */
const stepCard = css`
  gap: ${Spacing.S12}px;
  margin-top: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

export const OpenStep = styled.View`
  ${stepCard}
  align-items: flex-start;
`;

export const ClosedStep = styled(OpacityTouchable)`
  ${stepCard}
  flex-direction: row;
  align-items: center;
`;

export const FocusedTitle = styled(Body.L().Bold)`
  color: ${Color.Main.primary};
`;
