import { openScreens, placeOf, whenBackOn } from '../../navigation/openScreens';
import { useScreenLife } from '../../navigation/useScreenLife';
import { useOnOpen } from './useOnOpen';

/**
 * For a success that moves on by itself, as it was told when it opened. Its step is done, so it also does after one
 * step back; but it waits while another screen is on top, and does nothing once the step has closed too.
 */
export const useMoveOnAfter = (delay: number, moveOn: (() => void) | undefined): void => {
  const life = useScreenLife();
  useOnOpen(() => {
    if (!moveOn) return;
    const step = openScreens()[placeOf(life) - 1];
    setTimeout(() => {
      const shown = life.isOpen ? life : step;
      if (shown) whenBackOn(shown, moveOn);
    }, delay);
  });
};
