import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useScreenFrame } from '../layout/WindowFrame';
import { Animator, type SheetProps } from './Animator';
import { type SheetSide, sheetGeometry } from './sheetGeometry';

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

/** What stays in view of a sheet that rests down. */
const STRIP_HEIGHT = 140;

export interface SliderWrapperProps {
  headerHeight: number;
  headerComponent?: ReactNode;
  children?: ReactNode;
}

/** A sheet over three quarters of the screen that starts down. */
export const SliderWrapper = ({ headerHeight, headerComponent, children }: SliderWrapperProps) => {
  const containerHeight = (useScreenFrame().height / 100) * 75;
  return (
    <Slider
      containerHeight={containerHeight}
      startUp={false}
      downDisplay={containerHeight - STRIP_HEIGHT}
      headerHeight={headerHeight}
      headerComponent={headerComponent}
    >
      {children}
    </Slider>
  );
};
