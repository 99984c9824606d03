import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** The smallest area that a thumb hits reliably, in layout units. */
const MIN_TOUCH_LENGTH = 44;

const missingOnEachSide = (length: number) => Math.max(0, Math.ceil((MIN_TOUCH_LENGTH - length) / 2));

/** Widens the touch area of a control that is drawn smaller than a thumb; what is drawn stays as it is. */
export const useTouchArea = (onLayout?: (event: LayoutChangeEvent) => void) => {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const measure = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    const horizontal = missingOnEachSide(width);
    const vertical = missingOnEachSide(height);
    const isSame = (hitSlop?.left ?? 0) === horizontal && (hitSlop?.top ?? 0) === vertical;
    if (!isSame) {
      setHitSlop({ left: horizontal, right: horizontal, top: vertical, bottom: vertical });
    }
    onLayout?.(event);
  };
  return { hitSlop, onLayout: measure };
};
