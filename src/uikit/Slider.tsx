import { useRef } from 'react';
import { View } from 'react-native';
import { Animator, type SheetProps } from './Animator';
import { type SheetSide, sheetGeometry } from './sheetGeometry';
import { useScreenFrame } from './useScreenFrame';

export interface SliderProps extends SheetProps {
  startUp?: boolean;
  /** Raises both resting positions. */
  offset?: number;
  /** Distance between the resting positions. */
  downDisplay?: number;
}

/** A sheet over the lower part of a screen that rests either up or down and is dragged by its header. */
export const Slider = ({
  startUp = true,
  offset = 0,
  downDisplay,
  backgroundColor = '#ffffff',
  children,
  ...sheet
}: SliderProps) => {
  const frame = useScreenFrame();
  const restingSide = useRef<SheetSide>(startUp ? 'up' : 'down');
  const { containerHeight } = sheet;
  const geometry = sheetGeometry({ frameHeight: frame.height, containerHeight, offset, downDisplay });
  return (
    <Animator
      {...sheet}
      restingSide={restingSide}
      geometry={geometry}
      frameWidth={frame.width}
      backgroundColor={backgroundColor}
    >
      {children}
      {/* Covers what shows below the sheet while it is pulled above its upper position. */}
      <View style={{ height: geometry.overshoot, backgroundColor }} />
    </Animator>
  );
};
Slider.displayName = 'Slider';
