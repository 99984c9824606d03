import { useEffect } from 'react';
import { useScreenLife } from '../../navigation/useScreenLife';
import { unseenChange } from '../../routing/followUp';
import { useLatest } from '../../uikit/hooks/useLatest';

/** Loads a list again after a change whose agent had left before its answer: the list may have been read too early. */
export const useReloadAfterChange = (reload: () => unknown): void => {
  const life = useScreenLife();
  const latest = useLatest(reload);
  useEffect(() => {
    let forget = () => {};
    const onChange = () => {
      forget();
      forget = life.whenOnTop(() => void latest.current());
    };
    unseenChange.subscribe(onChange);
    return () => void unseenChange.unsubscribe(onChange);
  }, [life, latest]);
};
