import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** The smallest area that a thumb hits reliably, in layout units. */
const MIN_TOUCH_LENGTH = 44;

interface TouchInputs {
  hitSlop?: Insets | number | null;
  onLayout?: ((event: LayoutChangeEvent) => void) | null;
}

const missingOnEachSide = (length: number) => Math.max(0, Math.ceil((MIN_TOUCH_LENGTH - length) / 2));

/**
 * Widens the touch area of a control that is drawn smaller than a thumb; what is drawn stays as it is.
 * An area that the caller gives holds.
 */
export const useTouchArea = ({ hitSlop, onLayout }: TouchInputs) => {
  const [margins, setMargins] = useState({ horizontal: 0, vertical: 0 });
  const measure = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    const horizontal = missingOnEachSide(width);
    const vertical = missingOnEachSide(height);
    if (horizontal !== margins.horizontal || vertical !== margins.vertical) {
      setMargins({ horizontal, vertical });
    }
    onLayout?.(event);
  };
  const { horizontal, vertical } = margins;
  const widened = { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
  return { hitSlop: hitSlop ?? widened, onLayout: measure };
};
