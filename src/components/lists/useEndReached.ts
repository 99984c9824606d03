import { useRef } from 'react';

/**
 * Properties for a list that asks for its next page within the last twentieth of its height, once for each scroll
 * gesture: a page that has failed is not asked for over and over. An end that is reached in between waits for the next
 * gesture, and with `waitsForGesture` so does the very first.
 */
export const useEndReached = (loadMore: () => unknown, { waitsForGesture = false } = {}) => {
  const gesture = useRef({ isSpent: waitsForGesture, isOwed: false }).current;
  const onEndReached = () => {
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
