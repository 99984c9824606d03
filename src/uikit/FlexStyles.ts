import { StyleSheet } from 'react-native';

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
