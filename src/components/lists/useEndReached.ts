import { useLayoutEffect, useRef } from 'react';

/**
 * Properties for a list that asks for its next page within the last twentieth of its height, once for each scroll
 * gesture: a page that has failed is not asked for over and over. An end that is reached in between waits for the next
 * gesture, and with `waitsForGesture` so does the very first. An empty list reports its end too: that doesn't count,
 * and the rows that follow start afresh.
 */
export const useEndReached = (
  loadMore: () => unknown,
  rows: readonly unknown[],
  { waitsForGesture = false } = {},
) => {
  const gesture = useRef({ isSpent: waitsForGesture, isOwed: false }).current;
  const isEmpty = rows.length === 0;
  useLayoutEffect(() => {
    if (isEmpty) Object.assign(gesture, { isSpent: waitsForGesture, isOwed: false });
  }, [gesture, isEmpty, waitsForGesture]);

  const onEndReached = () => {
    if (isEmpty) return;
    gesture.isOwed = gesture.isSpent;
    gesture.isSpent = true;
    if (!gesture.isOwed) loadMore();
  };
  const onGesture = () => {
    gesture.isSpent = false;
    if (gesture.isOwed) onEndReached();
  };
  return {
    onEndReachedThreshold: 0.05,
    onEndReached,
    onScrollBeginDrag: onGesture,
    onMomentumScrollBegin: onGesture,
  };
};
