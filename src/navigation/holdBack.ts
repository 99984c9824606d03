import { AppConstants } from '../constants/AppConstants';
import { addBackKeyListener } from '../host/backKey';
import { showShortToast } from '../host/toast';
import type { ScreenLife } from './ScreenLife';

/** A lost answer must not hold the agent. */
const PATIENCE_MS = 10_000;

const holds = new Set<{ life: ScreenLife; text: string }>();

/** Ask before an arrow or a link of the screen on top steps back. True when it must wait, which a toast says. */
export const isBackHeld = (): boolean => {
  const hold = [...holds].find(({ life }) => life.isOnTop);
  if (hold) showShortToast(hold.text);
  return hold !== undefined;
};

/**
 * Back waits for this answer, for ten seconds at most: the system's key and the arrows of the app bars. Only for what
 * a second press would make a second time at the server.
 */
export const holdBack = async <Answer>(
  life: ScreenLife,
  answer: Promise<Answer>,
  text: string = AppConstants.REQUEST_IN_PROCESS,
): Promise<Answer> => {
  const hold = { life, text };
  holds.add(hold);
  // The newest listener is asked first, so this one comes before the screen's own.
  const backKey = addBackKeyListener(isBackHeld);
  const release = () => {
    holds.delete(hold);
    backKey.remove();
  };
  const timer = setTimeout(release, PATIENCE_MS);
  try {
    return await answer;
  } finally {
    clearTimeout(timer);
    release();
  }
};
