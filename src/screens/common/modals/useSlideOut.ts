import { useRef, useState } from 'react';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { NavigationHelper } from '../../../routing/NavigationHelper';

/** A modal route that hides first and steps back on the next frame, once, whatever asks it to close. */
export const useSlideOut = (afterClose?: () => void) => {
  const [isVisible, setIsVisible] = useState(true);
  const isClosing = useRef(false);

  const close = () => {
    if (isClosing.current) {
      return;
    }
    isClosing.current = true;
    setIsVisible(false);
    requestAnimationFrame(() => {
      NavigationHelper.goBack();
      afterClose?.();
    });
  };

  // When the step back took another screen, this one would lie unseen over the one beneath.
  useFocusedEffectWrapper(() => {
    if (isClosing.current) NavigationHelper.goBack();
  });
  return { isVisible, close };
};
