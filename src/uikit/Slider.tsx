import { type ReactNode, type Ref, useRef } from 'react';
import { View } from 'react-native';
import { Animator, type SliderHandle } from './Animator';
import { type SheetSide, sheetGeometry } from './sheetGeometry';
import { useScreenFrame } from './useScreenFrame';

export interface SliderProps {
  /** Height of the sheet when it is fully shown. */
  containerHeight: number;
  startUp?: boolean;
  /** Raises both resting positions. */
  offset?: number;
  /** Distance between the resting positions. */
  downDisplay?: number;
  roundedEdges?: boolean;
  shadow?: boolean;
  backgroundColor?: string;
  /** The part of the sheet that takes drags. */
  headerComponent?: ReactNode;
  headerHeight: number;
  children?: ReactNode;
  ref?: Ref<SliderHandle>;
}

/** A sheet over the lower part of a screen that rests either up or down and is dragged by its header. */
export const Slider = ({
  containerHeight,
  startUp = true,
  offset = 0,
  downDisplay,
  roundedEdges = true,
  shadow = true,
  backgroundColor = '#ffffff',
  headerComponent,
  headerHeight,
  children,
  ref,
}: SliderProps) => {
  const frame = useScreenFrame();
  const restingSide = useRef<SheetSide>(startUp ? 'up' : 'down');
  const geometry = sheetGeometry({ frameHeight: frame.height, containerHeight, offset, downDisplay });
  return (
    <Animator
      ref={ref}
      restingSide={restingSide}
      geometry={geometry}
      frameWidth={frame.width}
      containerHeight={containerHeight}
      backgroundColor={backgroundColor}
      roundedEdges={roundedEdges}
      shadow={shadow}
      headerComponent={headerComponent}
      headerHeight={headerHeight}
    >
      {children}
      {/* Covers what shows below the sheet while it is pulled above its upper position. */}
      <View style={{ height: geometry.overshoot, backgroundColor }} />
    </Animator>
  );
};
Slider.displayName = 'Slider';
