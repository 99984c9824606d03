import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';
import { letTimePass } from './steps';

/** One gesture that brings the last list on the screen to its end. */
export const scrollToEnd = (): Promise<void> =>
  act(async () => {
    const list = screen.UNSAFE_getAllByType(FlatList).at(-1)?.props;
    list?.onScrollBeginDrag?.();
    list?.onEndReached?.({ distanceFromEnd: 0 });
  });

/** Lays the last list out with room to spare. The list itself decides whether that is an end to report. */
export async function layOutShortList(contentHeight = 600): Promise<void> {
  // It draws its rows a moment after it has got them.
  await letTimePass(100);
  const view = screen.UNSAFE_getAllByType(FlatList).at(-1)?.findByType(ScrollView);
  await act(async () => {
    fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 600 } } });
    fireEvent(view, 'contentSizeChange', 360, contentHeight);
  });
}
