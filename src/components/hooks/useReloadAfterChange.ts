import { useEffect } from 'react';
import { useScreenLife } from '../../navigation/useScreenLife';
import { unseenChange } from '../../routing/followUp';
import { useLatest } from '../../uikit/hooks/useLatest';

/** The services' lists take a moment to show a change. */
const RELOAD_DELAY_MS = 1000;

/** Loads a list again after a change whose agent had left before its answer: the list may have been read too early. */
export const useReloadAfterChange = (reload: () => unknown): void => {
  const life = useScreenLife();
  const latest = useLatest(reload);
  useEffect(() => {
    let forget = () => {};
    const reloadSoon = life.debounce(RELOAD_DELAY_MS, () => {
      forget();
      forget = life.whenOnTop(() => void latest.current());
    });
    unseenChange.subscribe(reloadSoon);
    return () => void unseenChange.unsubscribe(reloadSoon);
  }, [life, latest]);
};
