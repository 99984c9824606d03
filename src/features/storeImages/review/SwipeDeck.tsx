import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { animatesNatively } from '../../../host/platform';
import { useLatest } from '../../../uikit/hooks/useLatest';

export type SwipeDirection = 'left' | 'right' | 'up';
type Side = Exclude<SwipeDirection, 'up'>;

export interface SwipeDeckHandle {
  /** Sends the top card off as a gesture would. */
  swipe(direction: SwipeDirection): void;
}

interface Swiping {
  ref?: Ref<SwipeDeckHandle>;
  /** The sides to which a finger may throw the top card. */
  canSwipe: Record<Side, boolean>;
  /** Shown on a card that is dragged to that side. */
  labels: Record<Side, ReactNode>;
  /** After the card has left. */
  onSwiped: (direction: SwipeDirection) => void;
}

const FLIGHT_MS = 200;
const DRAG_STARTS_AT = 10;
/** Shares of the screen's width. */
const LABEL_SHOWS_AT = 1 / 8;
const LEAVES_AT = 1 / 4;

const sideOf = (dx: number): Side => (dx < 0 ? 'left' : 'right');

const SwipeCard = ({
  ref,
  isTop,
  children,
  ...swiping
}: Swiping & { isTop: boolean; children: ReactNode }) => {
  const { width, height } = useWindowDimensions();
  const latest = useLatest({ ...swiping, width, height });
  const [drag, setDrag] = useState<{ label?: Side; isFar?: boolean }>();
  const isLeaving = useRef(false);

  const [{ offset, swipe, panHandlers }] = useState(() => {
    const offset = new Animated.ValueXY();
    const moveTo = (x: number, y: number) =>
      Animated.timing(offset, { toValue: { x, y }, duration: FLIGHT_MS, useNativeDriver: animatesNatively });
    const swipe = (direction: SwipeDirection) => {
      if (isLeaving.current) return;
      isLeaving.current = true;
      const { width, height } = latest.current;
      const flight =
        direction === 'up' ? moveTo(0, -height) : moveTo((direction === 'left' ? -1.5 : 1.5) * width, 0);
      flight.start(({ finished }) => finished && latest.current.onSwiped(direction));
    };
    const isOpenTo = (dx: number) => !isLeaving.current && latest.current.canSwipe[sideOf(dx)];
    const isPast = (share: number, dx: number) => isOpenTo(dx) && Math.abs(dx) > share * latest.current.width;
    const settleBack = () => {
      setDrag(undefined);
      if (!isLeaving.current) moveTo(0, 0).start();
    };
    const { panHandlers } = PanResponder.create({
      // Up and down the finger scrolls the card.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        isOpenTo(dx) && Math.abs(dx) > Math.max(DRAG_STARTS_AT, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dx }) => {
        if (isLeaving.current) return;
        offset.setValue({ x: isOpenTo(dx) ? dx : 0, y: 0 });
        const label = isPast(LABEL_SHOWS_AT, dx) ? sideOf(dx) : undefined;
        const isFar = isPast(LEAVES_AT, dx);
        setDrag((last) => (last && last.label === label && last.isFar === isFar ? last : { label, isFar }));
      },
      onPanResponderRelease: (_event, { dx }) => (isPast(LEAVES_AT, dx) ? swipe(sideOf(dx)) : settleBack()),
      onPanResponderTerminate: settleBack,
    });
    return { offset, swipe, panHandlers };
  });
  useImperativeHandle(ref, () => ({ swipe }), [swipe]);
  useEffect(() => () => offset.stopAnimation(), [offset]);

  const rotate = offset.x.interpolate({ inputRange: [-width, width], outputRange: ['-12deg', '12deg'] });
  return (
    <Animated.View
      {...panHandlers}
      aria-hidden={!isTop}
      style={[
        styles.card,
        isTop ? styles.top : styles.untouchable,
        { transform: [...offset.getTranslateTransform(), { rotate }] },
      ]}
    >
      {/* Else the end of a drag would count as a tap on what lies under the pointer. */}
      <View style={[styles.content, drag && styles.untouchable, drag?.isFar && styles.faded]}>
        {children}
      </View>
      {drag?.label ? (
        <View style={[styles.label, styles[drag.label]]}>{swiping.labels[drag.label]}</View>
      ) : null}
    </Animated.View>
  );
};

interface SwipeDeckProps<Card> extends Swiping {
  cards: readonly Card[];
  /** Of the top card. The owner moves it on after a swipe; a new `key` brings cards back that have left. */
  position: number;
  renderCard: (card: Card) => ReactNode;
}

/** A stack that shows two cards, of which the upper one can be thrown off. */
export const SwipeDeck = <Card,>({ ref, cards, position, renderCard, ...swiping }: SwipeDeckProps<Card>) =>
  [...cards.entries()].slice(position, position + 2).map(([place, card]) => (
    <SwipeCard key={place} ref={place === position ? ref : undefined} isTop={place === position} {...swiping}>
      {renderCard(card)}
    </SwipeCard>
  ));

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 12, right: 12, bottom: 12, left: 12, userSelect: 'none' },
  top: { zIndex: 1 },
  content: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  faded: { opacity: 0.5 },
  label: { position: 'absolute', top: 24 },
  // On the edge that stays in view.
  left: { right: 24 },
  right: { left: 24 },
});
