import { useRef, useState } from 'react';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useAskIsOnTop } from '../../../navigation/useIsOnTop';
import { NavigationHelper } from '../../../routing/NavigationHelper';

/** A modal route that hides first and steps back on the next frame, once, whatever asks it to close. */
export const useSlideOut = (afterClose?: () => void) => {
  const [isVisible, setIsVisible] = useState(true);
  const isClosing = useRef(false);
  const isOnTop = useAskIsOnTop();

  const close = () => {
    if (isClosing.current) {
      return;
    }
    isClosing.current = true;
    setIsVisible(false);
    requestAnimationFrame(() => {
      NavigationHelper.goBack();
      // It took a screen that had opened this very moment: this one never lost the focus, and gains none.
      if (isOnTop()) NavigationHelper.goBack();
      afterClose?.();
    });
  };

  // When the step back took another screen, this one would lie unseen over the one beneath.
  useFocusedEffectWrapper(() => {
    if (isClosing.current) NavigationHelper.goBack();
  });
  return { isVisible, close };
};
