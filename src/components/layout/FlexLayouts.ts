/*
 * Builds each layout by wrapping a simpler one and adding one rule, so a style changed in
 * `FlexRow` or `FlexColumn` reaches everything derived from it.
 */
import styled from 'styled-components/native';

/* Plain views for rows and columns; "Flex1" ones fill the room that is left. */

export const FlexRow = styled.View`flex-direction: row;`;
export const FlexRowAlignCenter = styled(FlexRow)`align-items: center;`;
export const FlexRowJustifyCenter = styled(FlexRow)`justify-content: center;`;
/**
 * Centred both ways: the wrapped view brings `align-items`.
 */
export const FlexRowCenter = styled(FlexRowAlignCenter)`justify-content: center;`;

export const FlexColumn = styled.View`flex-direction: column;`;
export const FlexColumnAlignCenter = styled(FlexColumn)`align-items: center;`;
export const FlexColumnJustifyCenter = styled(FlexColumn)`justify-content: center;`;
export const FlexColumnCenter = styled(FlexColumnAlignCenter)`justify-content: center;`;

export const ScreenContainer = styled(FlexColumn)`flex: 1;`;
/**
 * The same component under a second name, not a copy, so restyling one restyles both.
 */
export const Flex1 = ScreenContainer;
export const Flex1Row = styled(FlexRow)`flex: 1;`;
export const Flex1RowAlignCenter = styled(FlexRowAlignCenter)`flex: 1;`;
export const Flex1RowCenter = styled(FlexRowCenter)`flex: 1;`;
export const Flex1ColumnAlignCenter = styled(FlexColumnAlignCenter)`flex: 1;`;
export const Flex1ColumnCenter = styled(FlexColumnCenter)`flex: 1;`;
