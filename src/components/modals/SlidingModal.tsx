import { type ReactNode, useEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions } from 'react-native';
import { animatesNatively } from '../../host/platform';
import { useLatest } from '../../uikit/hooks/useLatest';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { OutsideArea } from './OutsideArea';
import { ScreenModal } from './ScreenModal';

const ENTER_MS = 300;
const EXIT_MS = 500;
const BACKDROP_MS = 600;
const BACKDROP_OPACITY = 0.7;

/** A sideways drag of this length throws the content out; a shorter one is a trembling finger. */
const SWIPE_LENGTH = 60;

export interface SlidingModalProps {
  isVisible: boolean;
  /** The edge that the content comes from and stays at. */
  from?: 'bottom' | 'left';
  onBackKey?: () => void;
  onBackdropPress?: () => void;
  /** For content at the left edge: it was swiped back to that edge. */
  onSwipeOut?: () => void;
  /** As a function it is built, and its modules run, when the modal first opens. */
  children?: ReactNode | (() => ReactNode);
}

/**
 * Slides its content in over a dimmed screen. It never hides itself: its owner answers the back key, a tap
 * outside the content or a swipe by clearing `isVisible`.
 */
export const SlidingModal = (props: SlidingModalProps) => {
  const { isVisible } = props;
  const [isOpen, setOpen] = useState(isVisible);

  // Opens at once; it closes when the content has left the screen.
  if (isVisible && !isOpen) {
    setOpen(true);
  }

  return isOpen ? <Presentation {...props} setOpen={setOpen} /> : null;
};

const Presentation = ({
  isVisible,
  from = 'bottom',
  onBackKey,
  onBackdropPress,
  onSwipeOut,
  setOpen,
  children,
}: SlidingModalProps & { setOpen: (isOpen: boolean) => void }) => {
  const { theme } = useThemeInComp();
  const window = useWindowDimensions();
  const [content] = useState(() => new Animated.Value(0));
  const [backdrop] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const toValue = isVisible ? 1 : 0;
    const move = (value: Animated.Value, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: animatesNatively });
    const motion = Animated.parallel([
      move(content, isVisible ? ENTER_MS : EXIT_MS),
      move(backdrop, BACKDROP_MS),
    ]);
    let isCurrent = true;
    motion.start(() => {
      if (!isCurrent) return;
      // A screen that opens above takes the content away, which ends the motion on its way.
      content.setValue(toValue);
      backdrop.setValue(toValue);
      if (!isVisible) setOpen(false);
    });
    return () => {
      isCurrent = false;
      motion.stop();
    };
  }, [isVisible, content, backdrop, setOpen]);

  const swipeOut = useLatest(onSwipeOut);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // Taps and vertical scrolling stay with the content.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => dx < -10 && -dx > 2 * Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        if (dx < -SWIPE_LENGTH) {
          swipeOut.current?.();
        }
      },
    }),
  );

  const travel = (outside: number) => content.interpolate({ inputRange: [0, 1], outputRange: [outside, 0] });
  const transform =
    from === 'left' ? [{ translateX: travel(-window.width) }] : [{ translateY: travel(window.height) }];
  const opacity = backdrop.interpolate({ inputRange: [0, 1], outputRange: [0, BACKDROP_OPACITY] });
  return (
    <ScreenModal transparent onRequestClose={isVisible ? onBackKey : undefined}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: theme.color.text.dark, opacity }]} />
      <OutsideArea onPress={isVisible ? onBackdropPress : undefined} />
      <Animated.View
        style={[
          styles.frame,
          from === 'bottom' && styles.atBottom,
          // What slides out takes no second press.
          !isVisible && styles.leaving,
          { transform },
        ]}
        {...(onSwipeOut && panHandlers)}
      >
        {typeof children === 'function' ? children() : children}
      </Animated.View>
    </ScreenModal>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  leaving: { pointerEvents: 'none' },
});
