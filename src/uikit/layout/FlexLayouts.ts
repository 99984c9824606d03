/*
 * Offers flexbox arrangements in two forms: styled components to use as elements, and a style
 * sheet whose entries are combined with other styles. The components grow by extension, from a
 * bare row or column through alignment to flex: 1, so a change to a base reaches all that extend
 * it. The style sheet repeats its values instead, so such a change does not reach it.
 */
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';

/* Plain views for rows and columns; "Flex1" ones fill the room that is left. */

export const FlexRow = styled.View`flex-direction: row;`;
export const FlexRowAlignCenter = styled(FlexRow)`align-items: center;`;
/**
 * Extends the bare row, so children are centred along it but still stretch to its height.
 */
export const FlexRowJustifyCenter = styled(FlexRow)`justify-content: center;`;
export const FlexRowCenter = styled(FlexRowAlignCenter)`justify-content: center;`;

export const FlexColumn = styled.View`flex-direction: column;`;
/**
 * In a column the axes swap: align-items centres sideways, justify-content up and down.
 */
export const FlexColumnAlignCenter = styled(FlexColumn)`align-items: center;`;
export const FlexColumnJustifyCenter = styled(FlexColumn)`justify-content: center;`;
export const FlexColumnCenter = styled(FlexColumnAlignCenter)`justify-content: center;`;

export const ScreenContainer = styled(FlexColumn)`flex: 1;`;
/**
 * A second name for the same component, not a copy.
 */
export const Flex1 = ScreenContainer;
/**
 * The flex of 1 counts along the parent's direction: inside a column this row grows in height.
 */
export const Flex1Row = styled(FlexRow)`flex: 1;`;
export const Flex1RowAlignCenter = styled(FlexRowAlignCenter)`flex: 1;`;
export const Flex1RowCenter = styled(FlexRowCenter)`flex: 1;`;
export const Flex1ColumnAlignCenter = styled(FlexColumnAlignCenter)`flex: 1;`;
export const Flex1ColumnCenter = styled(FlexColumnCenter)`flex: 1;`;

/** Layout styles that screens combine with their own. */
export const FlexStyles = StyleSheet.create({
  flex1: { flex: 1 },
  flexColumn: { flexDirection: 'column' },
  flexColumnAlignCenter: { flexDirection: 'column', alignItems: 'center' },
  flexColumnCenter: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  flexColumnFlexStart: { flexDirection: 'column', justifyContent: 'flex-start' },
  flexColumnJustifyCenter: { flexDirection: 'column', justifyContent: 'center' },
  flexColumnSpaceBtw: { flexDirection: 'column', alignItems: 'center', justifyContent: 'space-between' },
  flexRow: { flexDirection: 'row' },
  flexRowAlignCenter: { flexDirection: 'row', alignItems: 'center' },
  flexRowCenter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  flexRowFlexStart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  flexRowJustifyCenter: { flexDirection: 'row', justifyContent: 'center' },
  flexRowSpaceBtw: { flexDirection: 'row', justifyContent: 'space-between' },
  flexRowSpaceBtwAlignCenter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icon: { height: 20, width: 20 },
  loaderContainer: { flexDirection: 'column', alignItems: 'center', flex: 1, justifyContent: 'center' },
});
