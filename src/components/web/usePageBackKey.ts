import { addBackKeyListener } from '../../host/backKey';
import { useFocusedEffectWrapper } from '../../navigation/useFocusedEffectWrapper';

/**
 * The system's back key steps through a web page while its screen is on top. From beneath another screen it
 * would step through a page that nobody sees. The first render's function serves for good.
 */
export const usePageBackKey = (stepBack: () => void): void => {
  useFocusedEffectWrapper(() => {
    const listener = addBackKeyListener(() => {
      stepBack();
      return true;
    });
    return () => listener.remove();
  });
};
