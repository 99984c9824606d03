import type { ReactNode } from 'react';
import { Slider } from './Slider';
import { useScreenFrame } from './useScreenFrame';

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
