import { act, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

/** One gesture that brings the last list on the screen to its end. */
export const scrollToEnd = (): Promise<void> =>
  act(async () => {
    const list = screen.UNSAFE_getAllByType(FlatList).at(-1)?.props;
    list?.onScrollBeginDrag?.();
    list?.onEndReached?.({ distanceFromEnd: 0 });
  });
