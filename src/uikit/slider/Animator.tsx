/*
 * Draws a sheet as two absolutely placed panels that share one animated position, and moves it by
 * drag or through the ref handle. Both ways end in `moveTo`, which records the new side in
 * `restingSide` and springs the position to that side's point. The gesture handlers are made once,
 * so they read the geometry through a ref that is renewed after each commit.
 */
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, PanResponder, type ViewStyle } from 'react-native';
import { useThemeInComp } from '../theme/useThemeInComp';
import { draggedTop, type SheetGeometry, type SheetSide, sideAfterDrag } from './sheetGeometry';

export interface SliderHandle {
  scrollUpView: () => void;
  scrollDownView: () => void;
}

/** What a sheet looks like and holds. */
export interface SheetProps {
  /** Height of the sheet when it is fully shown. */
  containerHeight: number;
  roundedEdges?: boolean;
  shadow?: boolean;
  backgroundColor?: string;
  /** The part of the sheet that takes drags. */
  headerComponent?: ReactNode;
  headerHeight: number;
  children?: ReactNode;
  ref?: Ref<SliderHandle>;
}

export interface AnimatorProps extends SheetProps {
  /** The resting side; its point is worked out anew at each use, since the frame may have changed. */
  restingSide: RefObject<SheetSide>;
  geometry: SheetGeometry;
  frameWidth: number;
}

/** Moves the two panels of a sheet, its header and its body, as one. */
export const Animator = ({
  restingSide,
  geometry,
  frameWidth,
  containerHeight,
  backgroundColor,
  roundedEdges = true,
  shadow = true,
  headerComponent,
  headerHeight,
  children,
  ref,
}: AnimatorProps) => {
  const { theme } = useThemeInComp();
  // Later geometry does not touch this value: after a frame change the sheet keeps its place until
  // the next drag or handle call.
  const [position] = useState(() => new Animated.ValueXY({ x: 0, y: geometry[restingSide.current] }));
  const latestGeometry = useRef(geometry);
  useLayoutEffect(() => {
    latestGeometry.current = geometry;
  });

  // Built once, because PanResponder keeps the state of a running gesture in its closure and a
  // render in mid-drag would otherwise lose it.
  const [sheet] = useState(() => {
    const moveTo = (side: SheetSide) => {
      // Recorded before the spring ends, so a drag that starts in mid-flight counts from the
      // target point and not from where the sheet is just then.
      restingSide.current = side;
      // `left` and `top` are layout properties, which the native driver cannot animate.
      Animated.spring(position, {
        toValue: { x: 0, y: latestGeometry.current[side] },
        useNativeDriver: false,
      }).start();
    };
    const release = (dy: number) => moveTo(sideAfterDrag(restingSide.current, dy, latestGeometry.current));
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dy }) =>
        position.setValue({ x: 0, y: draggedTop(restingSide.current, dy, latestGeometry.current) }),
      onPanResponderRelease: (_event, { dy }) => release(dy),
      // The system can still take the gesture away; settling as on a release keeps the sheet from
      // stopping between its two sides.
      onPanResponderTerminate: (_event, { dy }) => release(dy),
    });
    return { moveTo, panHandlers };
  });

  useImperativeHandle(
    ref,
    () => ({ scrollUpView: () => sheet.moveTo('up'), scrollDownView: () => sheet.moveTo('down') }),
    [sheet],
  );

  const cornerRadius = roundedEdges ? theme.n10 : 0;
  // The extra `overshoot` in the height keeps the lower end filled while the sheet is pulled above
  // its upper position.
  const panel: ViewStyle = {
    position: 'absolute',
    width: frameWidth,
    height: containerHeight + geometry.overshoot,
    backgroundColor,
    borderTopLeftRadius: cornerRadius,
    borderTopRightRadius: cornerRadius,
    ...(shadow && { shadowColor: theme.black, elevation: 5 }),
  };
  const place = { left: position.x, top: position.y };
  return (
    <>
      <Animated.View style={[panel, place]} {...sheet.panHandlers}>
        {headerComponent}
      </Animated.View>
      <Animated.View style={[panel, { marginTop: headerHeight, paddingBottom: headerHeight }, place]}>
        {children}
      </Animated.View>
    </>
  );
};
Animator.displayName = 'Animator';
